/*
 * Lets a member list, save and delete delivery addresses. Each handler reads its fields from the
 * call, leaves the work to the address book and wraps the result. Adding and editing share one
 * endpoint, and the `addressId` in the call decides between them.
 */
import { AddressAdd, AddressList, DeleteressAdd } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { Refusal } from '../kernel/replies';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { addressBook, deleteAddress, saveAddress, type Address } from './addresses';

function addressOf(call: Call<Member>): Omit<Address, 'addressId'> {
  const names = ['receiverName', 'mobile', 'address', 'proviceName'];
  // A province id of 0 counts as missing. City, zone and town are not checked, since an address
  // may lack them: the seeded home address has an empty town with id 0.
  if (names.some((name) => !call.text(name)) || !call.number('proviceId')) throw new Refusal('请填写完整的收货信息');
  return {
    proviceName: call.text('proviceName'),
    proviceId: call.number('proviceId'),
    cityName: call.text('cityName'),
    cityId: call.number('cityId'),
    zoneName: call.text('zoneName'),
    zoneId: call.number('zoneId'),
    townName: call.text('townName'),
    townId: call.number('townId'),
    address: call.text('address'),
    receiverName: call.text('receiverName'),
    mobile: call.text('mobile'),
    isDefault: call.number('isDefault') === 1 ? 1 : 0,
  };
}

/** The address book answers in `status`. */
export function addressEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + AddressList, (call, state) => ({
    status: 200,
    msg: '操作成功',
    data: addressBook(state, call.member.id),
  }));

  // `addressOf` runs before `saveAddress` is entered, so an incomplete form is refused while the
  // book is still untouched.
  op.onMember('POST', at.shop + AddressAdd, (call, state) => ({
    status: 200,
    msg: '保存成功',
    addressId: saveAddress(state, call.member.id, addressOf(call), call.text('addressId')),
  }));

  op.onMember('POST', at.shop + DeleteressAdd, (call, state) => {
    deleteAddress(state, call.member.id, call.text('addressId'));
    return { status: 200, msg: '删除成功' };
  });
}
