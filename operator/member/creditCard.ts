/*
 * Takes applications for a credit card and tells when one was made. An application is kept by
 * member, with its time, only after the form proves complete. Nothing here removes it, so a member
 * can apply once.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';

/** Applications by member; the bank looks at one at a time. */
const applications = slice(() => new Map<number, { at: number; form: object }>());

/**
 * Each must be a string that isn't empty. `companyBranchPhone` is not among them because it may be
 * empty; `isWhole` asks just that it is a string.
 */
const texts = [
  'name',
  'mobile',
  'cardNo',
  'cardDate',
  'companyTitle',
  'companyCity',
  'companyAddress',
  'areaCode',
  'companyPhone',
  'workYear',
  'homeCity',
  'homeAddress',
  'email',
];

/**
 * Takes real numbers only: 2 passes for a last of 3, but 0, 4 and the string '2' don't.
 */
const isCode = (value: unknown, last: number) => Number.isInteger(value) && Number(value) >= 1 && Number(value) <= last;

/**
 * A `linkman` that is no array counts as no people and fails on the length instead of throwing.
 * The two contacts must come in order, type 1 and then type 2.
 */
function isWhole(form: Record<string, unknown>): boolean {
  const people = Array.isArray(form.linkman) ? (form.linkman as Record<string, unknown>[]) : [];
  return (
    texts.every((field) => typeof form[field] === 'string' && form[field] !== '') &&
    typeof form.companyBranchPhone === 'string' &&
    isCode(form.marriage, 3) &&
    isCode(form.edu, 5) &&
    people.length === 2 &&
    people.every(({ type, name, mobile, relation }, index) => type === index + 1 && name && mobile && isCode(relation, 3))
  );
}

export function apply(state: State, memberId: number, form: Record<string, unknown>): void {
  // The form is checked first, so an incomplete second application is told about the form, not
  // about the earlier one.
  if (!isWhole(form)) throw new Refusal('申请资料不完整');
  if (state.get(applications).has(memberId)) throw new Refusal('您已提交过申请，请耐心等待');
  state.get(applications).set(memberId, { at: state.clock.now(), form });
}

export function appliedAt(state: State, memberId: number): string {
  const found = state.get(applications).get(memberId);
  if (!found) throw new Refusal('暂无申请记录');
  return state.clock.minute(found.at);
}
