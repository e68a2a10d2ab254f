import { makeModel } from '../../core/util/makeModel';

export const marriages = ['未婚', '已婚', '其他'];
export const educations = ['中专', '大专', '本科', '研究生', '博士'];

/** By the number that the bank gives each kind of contact. */
export const contactKinds = [
  { type: 1, name: '直系亲属', relations: ['父', '母', '兄弟姐妹'] },
  { type: 2, name: '其他联系人', relations: ['同事', '朋友', '同学'] },
] as const;

/** `relation` is 0 until one is chosen. */
export type Contact = { type: number; name: string; mobile: string; relation: number };

const blank = {
  name: '',
  mobile: '',
  cardNo: '',
  cardDate: '',
  companyTitle: '',
  companyCity: '',
  companyAddress: '',
  areaCode: '',
  companyPhone: '',
  companyBranchPhone: '',
  workYear: '',
  homeCity: '',
  homeAddress: '',
  email: '',
  marriage: 1,
  edu: 1,
  linkman: contactKinds.map(({ type }): Contact => ({ type, name: '', mobile: '', relation: 0 })),
};

/** In the order, and by the names, in which the bank gets them. */
export type Form = typeof blank;
export type TextField = { [Field in keyof Form]: Form[Field] extends string ? Field : never }[keyof Form];

/** One application for the co-branded credit card. All its pages show and fill this one record. */
export class Application {
  form: Form = blank;
  /** The bank has it; it is not sent again. */
  isSent = false;

  constructor() {
    makeModel(this);
  }

  fill(fields: Partial<Form>): void {
    this.form = { ...this.form, ...fields };
  }

  fillContact(index: number, fields: Partial<Contact>): void {
    this.fill({ linkman: this.form.linkman.map((contact, at) => (at === index ? { ...contact, ...fields } : contact)) });
  }

  markSent(): void {
    this.isSent = true;
  }
}
