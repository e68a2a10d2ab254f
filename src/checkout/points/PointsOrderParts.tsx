import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { AddressCard } from '../../components/orders/AddressCard';
import { ItemRow } from '../../components/orders/ItemRow';
import { room } from '../../components/kit/theme';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { coinName } from './pointsGoods';

/** Where the goods go; with `onPress` it can be changed. */
export function PointsAddress({ address, onPress }: { address: DeliveryAddress | undefined; onPress?: () => void }) {
  const { mobile = '', receiverName = '', proviceName = '', cityName = '', zoneName = '', address: street = '' } = address ?? {};
  return (
    <AddressCard
      mobile={mobile}
      receiverName={receiverName}
      place={`收货地址：${proviceName}${cityName}${zoneName}${street}`}
      isDefault={address?.isDefault === 1}
      emptyText="请添加收货地址"
      onPress={onPress}
    />
  );
}

type Item = { picture: string; name: string; spec: string; price: number; number?: string };

/** What is had for coins. */
export const PointsItem = ({ picture, name, spec, price, number }: Item) => (
  <View style={styles.item}>
    <ItemRow
      picture={picture}
      name={name}
      spec={`规格：${spec}`}
      price={<AppText size="body" bold>{`${coinName}：${price}`}</AppText>}
      number={number}
    />
  </View>
);

const styles = StyleSheet.create({ item: { padding: room.l } });
