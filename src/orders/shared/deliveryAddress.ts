import { asId, asNumber, asRecord, asText, type Id } from '../../core/util/read';

/** Where a parcel goes. Screens hand the record on as it is; one without a province is no address yet. */
export type DeliveryAddress = {
  proviceName: string;
  proviceId: Id;
  cityName: string;
  cityId: Id;
  zoneName: string;
  zoneId: Id;
  townName: string;
  /** 0 where the region has no towns. */
  townId: Id;
  address: string;
  receiverName: string;
  mobile: string;
  /** Empty until the address book has saved it. */
  addressId: Id;
  isDefault: number;
};

const given = (id: unknown): boolean => !['', '0'].includes(asText(id));

/** The address book and the order previews name the same fields in different ways. */
export function fromWire(value: unknown): DeliveryAddress {
  const wire = asRecord(value);
  return {
    proviceName: asText(wire.proviceName ?? wire.province_name),
    proviceId: asId(wire.proviceId ?? wire.province_id),
    cityName: asText(wire.cityName ?? wire.city_name),
    cityId: asId(wire.cityId ?? wire.city_id),
    zoneName: asText(wire.zoneName ?? wire.zone_name),
    zoneId: asId(wire.zoneId ?? wire.zone_id),
    townName: asText(wire.townName ?? wire.town_name),
    townId: asId(wire.townId ?? wire.town_id),
    address: asText(wire.address),
    receiverName: asText(wire.receiverName ?? wire.receiver_name),
    mobile: asText(wire.mobile),
    addressId: asId(wire.addressId ?? wire.address_id),
    isDefault: asNumber(wire.isDefault ?? wire.is_default),
  };
}

export function hasRegion(address: Partial<DeliveryAddress> | undefined): address is DeliveryAddress {
  return given(address?.proviceId);
}

function regionPath(address: Partial<DeliveryAddress> | undefined, joiner: string): string {
  if (!hasRegion(address)) return '0';
  const { proviceId, cityId, zoneId, townId } = address;
  return [proviceId, ...[cityId, zoneId, townId].map((id) => (given(id) ? id : '0'))].join(joiner);
}

/** The region as orders carry it: 2-78-51-0. */
export const addressIds = (address?: Partial<DeliveryAddress>) => regionPath(address, '-');

/** The region as questions about stock carry it: 2_78_51_0. */
export const addressCode = (address?: Partial<DeliveryAddress>) => regionPath(address, '_');

/** Which address of the book, beside `addressIds`. */
export const areaId = (address?: Partial<DeliveryAddress>): string | number => (hasRegion(address) ? address.addressId : '0');

/** The region in words. */
export function regionText({ proviceName, cityName, zoneName, townName }: DeliveryAddress): string {
  return [proviceName, cityName, zoneName, townName].filter(Boolean).join(' ');
}
