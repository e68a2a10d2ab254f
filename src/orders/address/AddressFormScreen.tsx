import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavBar } from '../../components/bars/NavBar';
import { AppSwitch } from '../../components/base/AppSwitch';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { ChoiceRow, FormRow } from '../../components/forms/FormRow';
import { color } from '../../components/kit/theme';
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
    <View style={styles.page}>
      <NavBar title={model.isEdit ? '编辑收货人' : '新建收货人'} />
      <View style={styles.body}>
        <KeyboardScroll>
          <AppText style={styles.hint}>温馨提示：请确保收货人为真实姓名，否则可能无法收货</AppText>
          <Fields model={model} />
        </KeyboardScroll>
        <SaveButton onPress={() => void model.save()} />
        <LoadingView isShow={model.saving.busy} />
      </View>
      <Regions model={model} />
    </View>
  ),
});

type Part = { model: AddressForm };

const Fields = observer(function Fields({ model }: Part) {
  const { stored, draft, isEdit, type } = model;
  // What is stored reads as content, what is asked for as a hint.
  const placeholderTextColor = isEdit ? color.soft : color.hint;
  return (
    <>
      <FormRow
        label="收货人："
        placeholder={stored.receiverName || '请输入姓名'}
        placeholderTextColor={placeholderTextColor}
        autoComplete="name"
        onChangeText={(text) => type('receiverName', text)}
      />
      <FormRow
        label="手机号："
        placeholder={stored.mobile || '请填写收货人手机号'}
        placeholderTextColor={placeholderTextColor}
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
        placeholder={stored.address || '街道、楼牌号'}
        placeholderTextColor={placeholderTextColor}
        autoComplete="street-address"
        multiline
        rowStyle={styles.street}
        style={styles.streetInput}
        onChangeText={(text) => type('address', text)}
      />
      <View style={styles.default}>
        <AppText style={styles.defaultLabel}>设为默认地址</AppText>
        <AppSwitch accessibilityLabel="设为默认地址" value={draft.isDefault !== 0} onValueChange={model.setDefault} />
      </View>
    </>
  );
});

function SaveButton({ onPress }: { onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return <PrimaryButton title="保存并使用" onPress={onPress} style={[styles.save, { marginBottom: 15 + bottom }]} />;
}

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
  page: { flex: 1, backgroundColor: color.page },
  body: { flex: 1 },
  hint: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontSize: 12,
    lineHeight: 17,
    color: color.accentText,
    backgroundColor: color.page,
  },
  street: { alignItems: 'flex-start', paddingVertical: 15 },
  streetInput: { height: 66, lineHeight: 22, textAlignVertical: 'top' },
  default: {
    height: 56,
    marginTop: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.card,
  },
  defaultLabel: { fontSize: 15, color: color.text },
  save: { marginTop: 10, marginHorizontal: 16 },
});
