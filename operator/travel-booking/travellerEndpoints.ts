/*
 * Lets a member list, save and delete the people in their own traveller book. The books live in
 * the travellers slice, keyed by member id, and each change stores a new array under that key.
 * Entries are replaced and not altered, so an order that holds a traveller keeps the details it
 * was booked with.
 */
import { OrderCreateTourist, OrderDeleteTourist, OrderGetTouristByUserId } from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { travellers, type Traveller } from './travellers';

export function travellerEndpoints(op: Operator): void {
  op.onMember('GET', at.tour + OrderGetTouristByUserId, (call, state) => {
    const [page, size] = call.segments.map(Number);
    const own = state.get(travellers).get(call.member.id) ?? [];
    // totalNum is the number of pages: 18 people at 15 a page give 2. A size of 0 or none counts
    // as 15.
    return ok({
      data: {
        totalNum: Math.ceil(own.length / (size || 15)),
        item: call.page(own, size || 15, page).map((one) => ({
          ...one,
          touristTypeName: one.touristType === 1 ? '儿童' : '成人',
        })),
      },
    });
  });

  op.onMember('POST', at.tour + OrderCreateTourist, (call, state) => {
    const book = state.get(travellers);
    const own = book.get(call.member.id) ?? [];
    // 0 stands for a new traveller; any other id must be in the member's own book.
    const id = call.number('touristId');
    if (id && !own.some(({ touristId }) => touristId === id)) throw new Refusal('该出行人已被删除');
    const paperNum = call.text('paperNum');
    // Paper numbers must differ within one book only, and an edited entry may keep its own.
    if (own.some((one) => one.touristId !== id && one.paperNum === paperNum)) throw new Refusal('该证件号已存在');

    // A new id is one above the highest in all books, and at least 101, so no two members share
    // one.
    const saved: Traveller = {
      touristId: id || Math.max(100, ...[...book.values()].flat().map(({ touristId }) => touristId)) + 1,
      name: call.text('name'),
      sex: call.number('sex'),
      paperType: call.number('paperType'),
      paperNum,
      touristType: call.number('touristType'),
      tel: call.text('tel'),
      isSelf: call.number('isSelf'),
      psptEndDate: call.text('psptEndDate'),
      cardLssueAt: call.text('cardLssueAt'),
      firstName: call.text('firstName'),
      lastName: call.text('lastName'),
      birthday: call.text('birthDay'),
    };
    // A book has one owner.
    const rest = saved.isSelf ? own.map((one) => ({ ...one, isSelf: 0 })) : own;
    // An edited traveller keeps the place in the list, a new one comes first.
    book.set(call.member.id, id ? rest.map((one) => (one.touristId === id ? saved : one)) : [saved, ...rest]);
    return ok();
  });

  op.onMember('GET', `${at.tour + OrderDeleteTourist}/`, (call, state) => {
    const book = state.get(travellers);
    const own = book.get(call.member.id) ?? [];
    const rest = own.filter(({ touristId }) => String(touristId) !== call.segments[0]);
    // Nothing was removed, so the id was unknown or already deleted.
    if (rest.length === own.length) throw new Refusal('该出行人已被删除');
    book.set(call.member.id, rest);
    return ok();
  });
}
