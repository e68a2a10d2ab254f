import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';

import { FormRow } from '../forms/FormRow';
import type { SmsCode } from './SmsCode';
import { SmsCodeControl } from './SmsCodeControl';

type Props = Omit<ComponentProps<typeof FormRow>, 'trailing'> & {
  sms: SmsCode;
  /** On the button that sends a code. */ send?: string;
  suffix?: string;
};

/** The row of a form for a code that comes by SMS. */
export const CodeRow = observer(function CodeRow({ sms, send = '发送验证码', suffix, ...row }: Props) {
  return (
    <FormRow
      label="验证码"
      placeholder="请输入验证码"
      keyboardType="number-pad"
      {...row}
      value={sms.code}
      onChangeText={sms.setCode}
      trailing={<SmsCodeControl sms={sms} idle={send} suffix={suffix} />}
    />
  );
});
