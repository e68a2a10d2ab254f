import { addressCode, addressIds, areaId, fromWire, hasRegion } from './deliveryAddress';

test.each([
  ['no town', { proviceId: 2, cityId: 78, zoneId: 51, townId: 0, addressId: 9 }, '2-78-51-0', '2_78_51_0', 9],
  ['texts, parts missing', { proviceId: '2', cityId: '', townId: '7', addressId: '9' }, '2-0-0-7', '2_0_0_7', '9'],
  ['no province', { proviceId: 0, cityId: 78, addressId: 9 }, '0', '0', '0'],
  ['province "0"', { proviceId: '0', addressId: 9 }, '0', '0', '0'],
  ['nothing', undefined, '0', '0', '0'],
])('the region of an address with %s', (_name, wire, ids, code, area) => {
  const address = fromWire(wire);
  expect([addressIds(address), addressCode(address), areaId(address)]).toEqual([ids, code, area]);
  expect(hasRegion(address)).toBe(ids !== '0');
});

test('every way in which the servers name the fields gives the same record', () => {
  const record = fromWire({ proviceName: '浙江省', proviceId: 33, receiverName: '林', addressId: 5, isDefault: 1 });
  expect(fromWire({ province_name: '浙江省', province_id: 33, receiver_name: '林', address_id: 5, is_default: 1 })).toEqual(
    record,
  );
  expect(fromWire({ proviceName: '浙江省', proviceId: 33, receiver_name: '林', addressId: 5, is_default: 1 })).toEqual(record);
});
