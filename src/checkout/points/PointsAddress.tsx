import { AddressCard } from '../../components/orders/AddressCard';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';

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
