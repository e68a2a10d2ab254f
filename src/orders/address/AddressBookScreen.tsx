import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, type } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { gScreen } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId, type Id } from '../../core/util/read';
import type { DeliveryAddress } from '../shared/deliveryAddress';
import { AddressBook } from './AddressBook';
import { AddressRow } from './AddressRow';

export const AddressBookScreen = defineScreen({
  params: {
    refresh: param.callback<(address: DeliveryAddress) => void>(),
    address: param.record<DeliveryAddress>(),
    isPersonal: param.flag(),
    type: param.number(),
    lotteryId: asId,
    refreshLottery: param.callback<() => void>(),
  },
  model: (context, params) => new AddressBook(context, params),
  view: ({ model }) => (
    <LoadFrame loader={model.book} title="收货地址管理">
      {(addresses) => (
        <>
          <Addresses model={model} addresses={addresses} />
          <PageFoot>
            <PrimaryButton title="去添加+" style={styles.add} onPress={model.add} />
          </PageFoot>
          <LoadingView isShow={model.claiming.busy} />
        </>
      )}
    </LoadFrame>
  ),
});

type Props = { model: AddressBook; addresses: DeliveryAddress[] };

const Addresses = observer(function Addresses({ model, addresses }: Props) {
  const [open, setOpen] = useState<Id>();
  /** While a row stands open, a tap on any of them only closes it. */
  const press = (address: DeliveryAddress) => {
    setOpen(undefined);
    if (open === undefined) model.select(address);
  };
  return (
    <List
      data={addresses}
      extraData={open}
      keyExtractor={({ addressId }) => String(addressId)}
      contentContainerStyle={styles.list}
      refreshing={model.book.busy}
      onRefresh={model.start}
      ListEmptyComponent={<Empty />}
      renderItem={({ item }) => (
        <AddressRow
          address={item}
          isOpen={open === item.addressId}
          onOpen={(opens) => setOpen(opens ? item.addressId : undefined)}
          onPress={() => press(item)}
          onEdit={() => model.edit(item)}
          onDelete={() => {
            setOpen(undefined);
            void model.remove(item);
          }}
        />
      )}
    />
  );
});

function Empty() {
  return (
    <View style={styles.empty}>
      <Picture source={require('../../resource/imgs/orders/addressEmpty.png') as number} style={styles.map} />
      <AppText style={styles.emptyText}>暂无收货地址</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  add: { flex: 1 },
  list: { padding: 12, gap: 10 },
  empty: { alignItems: 'center', marginTop: gScreen.height / 10 },
  map: { width: 162, height: 126 },
  emptyText: { marginTop: 16, ...type.body, color: color.hint },
});
