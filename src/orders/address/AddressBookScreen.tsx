import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { List } from '../../components/base/List';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { LoadingView } from '../../components/states/LoadingView';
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
            <PrimaryButton title="去添加+" onPress={model.add} />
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

const Empty = () => <NoDataView image={require('../../resource/imgs/orders/addressEmpty.png') as number} text="暂无收货地址" />;

const styles = StyleSheet.create({
  list: { padding: 12, gap: 10 },
});
