import { MemberAddress, MemberBonusCertifiId, MemberEdit, MemberEmail } from '../../../core/api/shopPaths';

type TextField = {
  title: string;
  label?: string;
  placeholder: string;
  hint: string;
  /** Said when nothing was typed. */
  missing: string;
  path: string;
  /** What the server calls the text. */
  field: string;
};

/** The items of the profile that are one typed text. */
export const textFields = {
  name: {
    title: '修改姓名',
    placeholder: '请填写你的姓名',
    hint: '姓名要求为2-20个汉字或2-40个英文,支持空格和"",不能中英混搭',
    missing: '请填写你的姓名',
    path: MemberEdit,
    field: 'name',
  },
  nickname: {
    title: '修改昵称',
    placeholder: '请填写你的昵称',
    hint: '昵称要求为2-20个汉字或2-40个英文,支持空格和"",不能中英混搭',
    missing: '请填写你的昵称',
    path: MemberEdit,
    field: 'nickName',
  },
  address: {
    title: '修改地址',
    label: '详细地址',
    placeholder: '请填写您的常用地址,非必填',
    hint: '您的地址将默认为收货地址,请确保正确',
    missing: '请填写你的地址',
    path: MemberAddress,
    field: 'address',
  },
  cardNo: {
    title: '证件号码',
    placeholder: '请填写正确的证件号码',
    hint: '身份证、签证、护照、户口本、军人证、港澳通行证、居住证等。',
    missing: '请填写你的身份证号',
    path: MemberBonusCertifiId,
    field: 'cardId',
  },
  email: {
    title: '绑定邮箱',
    placeholder: '请填写正确的邮箱地址',
    hint: '邮箱将作为出团通知书',
    missing: '请填写你的邮箱',
    path: MemberEmail,
    field: 'email',
  },
} as const satisfies Record<string, TextField>;

export type TextFieldName = keyof typeof textFields;

export const isTextField = (type: string): type is TextFieldName => Object.hasOwn(textFields, type);
