/*
 * Shows the main details of the application for a last look, with the bank's notes below. Nothing
 * can be edited here; the button hands over to the model's `submit` and is busy while the claim is
 * being sent.
 */
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { TextCard } from '../shared/TextCard';
import type { Application, TextField } from './Application';
import { ConfirmModel } from './ConfirmModel';
import { WizardPage } from './WizardPage';

/**
 * `TextField` admits just the fields that hold text, so the numeric `marriage` and `edu` and the
 * `linkman` list can't be put here by mistake. The order is the order on screen.
 */
const shown: [string, TextField][] = [
  ['姓名', 'name'],
  ['身份证号', 'cardNo'],
  ['证件有效期', 'cardDate'],
  ['手机号', 'mobile'],
  ['住宅地址', 'homeAddress'],
  ['单位地址', 'companyAddress'],
];

const notes = [
  '1.如您未达到所申请卡片等级的条件，本行将为您核发同款产品的相应等级或其他产品。',
  '2.卡片和信函默认寄往您的单位地址或学校地址。',
  `3.刷卡默认凭密码+签名，交易密码请致电本行客服${settings.bankHotline}设置。`,
  '4.账单以电子邮件发送，请确认邮箱填写正确。',
];

export const ConfirmScreen = defineScreen({
  params: { man: param.record<Application>() },
  model: (context, { man }) => new ConfirmModel(context, man),
  view: ({ model }) => (
    <WizardPage next={{ title: '确认提交', busy: model.sending.busy, onPress: () => void model.submit() }}>
      <Card title="确认信息">
        {shown.map(([label, field]) => (
          <SumLine key={field} label={label} value={model.application.form[field]} />
        ))}
      </Card>
      <TextCard title="温馨提示" lines={notes} />
    </WizardPage>
  ),
});
