import type { Form } from '../src/member/creditCard/Application';

/** An application that the bank takes. */
export const creditCardForm: Form = {
  name: '林小满',
  mobile: '13800000001',
  cardNo: '110101199003077758',
  cardDate: '长期有效',
  companyTitle: '云栖科技',
  companyCity: '杭州',
  companyAddress: '文三路 90 号',
  areaCode: '0571',
  companyPhone: '88888888',
  companyBranchPhone: '',
  workYear: '6',
  homeCity: '杭州',
  homeAddress: '西溪路 1 号',
  email: 'xiaoman@example.com',
  marriage: 1,
  edu: 4,
  linkman: [
    { type: 1, name: '林建国', mobile: '13900000088', relation: 3 },
    { type: 2, name: '周远', mobile: '13900000099', relation: 3 },
  ],
};
