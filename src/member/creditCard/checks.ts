/*
 * Keeps the rules for an application form as ordered pairs of a test and the message for its
 * failure. `faultIn` runs a list from the top and stops at the first failure, so the order of the
 * entries decides which message appears.
 */
import { checkIDCard, isPhoneAvailable } from '../../core/util/validation';
import type { Form } from './Application';

/**
 * The test may return the field itself: an empty text or a 0 then counts as a failure.
 */
type Check = [isGood: (form: Form) => unknown, otherwise: string];

export const identityChecks: Check[] = [
  [({ name }) => name, '请输入姓名'],
  [({ cardNo }) => checkIDCard(cardNo), '请输入有效身份证号'],
  [({ cardDate }) => cardDate, '请输入证件有效期'],
  [({ mobile }) => isPhoneAvailable(mobile), '请输入正确的手机号'],
];

export const workChecks: Check[] = [
  [({ companyTitle }) => companyTitle, '请输入单位名称!'],
  [({ companyCity }) => companyCity, '请输入单位城市!'],
  [({ companyAddress }) => companyAddress, '请输入单位地址!'],
  [({ areaCode }) => areaCode, '请输入区号!'],
  [({ companyPhone }) => companyPhone, '请输入公司电话!'],
  [({ workYear }) => workYear, '请输入工作年限!'],
];

/**
 * `index` is the place in `linkman`; a missing entry fails on its name.
 */
const contactChecks = (index: number, name: string): Check[] => [
  [({ linkman }) => linkman[index]?.name, `请输入${name}姓名`],
  [({ linkman }) => isPhoneAvailable(linkman[index]?.mobile ?? ''), `请输入正确的${name}手机号`],
  [({ linkman }) => linkman[index]?.relation, `请选择与${name}的关系`],
];

export const personalChecks: Check[] = [
  [({ homeCity }) => homeCity, '请输入住宅城市'],
  [({ homeAddress }) => homeAddress, '请输入住宅地址'],
  [({ email }) => email, '请输入电子邮箱'],
  ...contactChecks(0, '直系亲属'),
  ...contactChecks(1, '其他联系人'),
];

/** What is still missing or wrong, the first of it. */
export const faultIn = (form: Form, checks: readonly Check[]): string | undefined =>
  checks.find(([isGood]) => !isGood(form))?.[1];
