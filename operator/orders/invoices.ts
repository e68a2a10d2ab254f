/*
 * Keeps the members' invoice titles in one state slice and lets a member list them, read the
 * current one and save one. Each handler narrows the shared list by `memberId`, so a title is seen
 * and changed only by its owner. Saving puts new titles at the front, which is what makes the
 * first match the newest.
 */
import { InvoiceBaseInfoUrl, InvoiceListUrl } from '../../src/core/api/mainPaths';
import { InvoiceSaveUrl } from '../../src/core/api/otherPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';

interface InvoiceTitle {
  id: number;
  memberId: number;
  /** 1 a company, 2 a person. */
  type: number;
  title: string;
  number: string;
}

const titles = slice((): InvoiceTitle[] => [
  { id: 31, memberId: 10_001, type: 1, title: '杭州云舍酒店管理有限公司', number: '91330106MA2KD12X3Y' },
  { id: 32, memberId: 10_001, type: 2, title: '林小满', number: '' },
]);

export function invoiceEndpoints(op: Operator): void {
  op.onMember('POST', at.main + InvoiceListUrl, (call, state) => {
    const own = state.get(titles).filter(({ memberId }) => memberId === call.member.id);
    const list = call.page(own).map(({ id, type, title, number }) => ({ id, invoiceType: type, title, number }));
    return ok({ data: { list } });
  });

  /** The newest title, and where the member's invoices go. */
  op.onMember('POST', at.main + InvoiceBaseInfoUrl, ({ member }, state) => {
    const first = state.get(titles).find(({ memberId }) => memberId === member.id);
    // A member without titles gets id 0 and type 1. Saving with that id 0 then creates a title
    // instead of looking for one.
    const { id = 0, type: titleType = 1, title = '', number = '' } = first ?? {};
    return ok({ data: { id, titleType, title, number, email: member.email, content: '代订住宿费' } });
  });

  op.onMember('POST', at.main + InvoiceSaveUrl, (call, state) => {
    const [id, type, title, number] = [call.number('id'), call.number('titleType'), call.text('title'), call.text('number')];
    // A company (type 1) needs its number too; a person may leave it blank.
    if (!title || (type === 1 && !number)) throw new Refusal('请填写完整的发票信息');
    const all = state.get(titles);
    const known = all.find((one) => one.id === id && one.memberId === call.member.id);
    // A known id changes in place, an unknown nonzero id is refused, and id 0 adds a title one
    // above the highest id: after 31 and 32 comes 33.
    if (known) Object.assign(known, { type, title, number });
    else if (id) throw new Refusal('发票抬头不存在');
    else all.unshift({ id: Math.max(...all.map((one) => one.id)) + 1, memberId: call.member.id, type, title, number });
    return ok({ msg: '保存成功' });
  });
}
