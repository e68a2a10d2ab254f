import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppSwitch } from '../../components/base/AppSwitch';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { Tip } from '../../components/cards/Tip';
import { ChoiceRow, FormRow } from '../../components/forms/FormRow';
import { AddressSheet } from '../../components/regions/AddressSheet';
import { asRegion } from '../../components/regions/regionLevels';
import { LoadingView } from '../../components/states/LoadingView';
import { gScreen } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { regionText, type DeliveryAddress } from '../shared/deliveryAddress';
import { AddressForm } from './AddressForm';

export const AddressFormScreen = defineScreen({
  params: {
    type: param.number(1),
    item: param.record<DeliveryAddress>(),
    refresh: param.callback<(address: DeliveryAddress) => void>(),
  },
  model: (context, params) => new AddressForm(context, params),
  view: ({ model }) => (
    <Page title={model.isEdit ? '编辑收货人' : '新建收货人'}>
      <View style={styles.body}>
        <KeyboardScroll>
          <Tip>温馨提示：请确保收货人为真实姓名，否则可能无法收货</Tip>
          <Fields model={model} />
        </KeyboardScroll>
        <PageFoot>
          <PrimaryButton title="保存并使用" onPress={() => void model.save()} />
        </PageFoot>
        <LoadingView isShow={model.saving.busy} />
      </View>
      <Regions model={model} />
    </Page>
  ),
});

type Part = { model: AddressForm };

const Fields = observer(function Fields({ model }: Part) {
  const { draft, type } = model;
  return (
    <>
      <Card flush>
        <FormRow
          label="收货人："
          placeholder="请输入姓名"
          value={draft.receiverName}
          autoComplete="name"
          onChangeText={(text) => type('receiverName', text)}
        />
        <FormRow
          label="手机号："
          placeholder="请填写收货人手机号"
          value={draft.mobile}
          autoComplete="tel-national"
          keyboardType="number-pad"
          maxLength={11}
          onChangeText={(text) => type('mobile', text)}
        />
        <ChoiceRow
          label="所在地区："
          value={regionText(draft)}
          placeholder="请选择所在区域"
          trailing={<Icon name="map-pin" tone="accent" />}
          onPress={model.openRegions}
        />
        <FormRow
          label="详细地址："
          placeholder="街道、楼牌号"
          value={draft.address}
          autoComplete="street-address"
          multiline
          rowStyle={styles.street}
          style={styles.streetInput}
          onChangeText={(text) => type('address', text)}
        />
      </Card>
      <Card flush>
        <Row
          title="设为默认地址"
          value={<AppSwitch accessibilityLabel="设为默认地址" value={draft.isDefault !== 0} onValueChange={model.setDefault} />}
        />
      </Card>
    </>
  );
});

const Regions = observer(function Regions({ model }: Part) {
  const { draft, isChoosing } = model;
  return (
    <AddressSheet
      visible={isChoosing}
      height={gScreen.height - 200}
      province={asRegion({ id: draft.proviceId, name: draft.proviceName })}
      city={asRegion({ id: draft.cityId, name: draft.cityName })}
      area={asRegion({ id: draft.zoneId, name: draft.zoneName })}
      town={asRegion({ id: draft.townId, name: draft.townName })}
      onAddressSelected={model.choose}
      onClose={model.closeRegions}
    />
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  street: { alignItems: 'flex-start', paddingVertical: 15 },
  streetInput: { height: 66, lineHeight: 22, textAlignVertical: 'top' },
});
