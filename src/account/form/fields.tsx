/*
 * Wires the inputs of a form to their state. The phone and code fields read and write one shared
 * SmsCode, while the password field holds nothing and leaves value and handler to its caller. The
 * caller's props are spread last, so they replace the defaults set here.
 */
import { observer } from 'mobx-react-lite';
import type { TextInputProps } from 'react-native';

import type { SmsCode } from '../../components/sms/SmsCode';
import { SmsCodeControl } from '../../components/sms/SmsCodeControl';
import { Field } from './Field';

type PhoneProps = TextInputProps & { sms: SmsCode; leading?: React.ReactNode };

export const PhoneField = observer(function PhoneField({ sms, ...props }: PhoneProps) {
  return (
    <Field
      placeholder="请输入手机号"
      keyboardType="numeric"
      autoComplete="tel"
      maxLength={11}
      value={sms.phoneNumber}
      onChangeText={sms.setPhoneNumber}
      {...props}
    />
  );
});

type CodeProps = TextInputProps & Omit<React.ComponentProps<typeof SmsCodeControl>, 'ink'> & { sendColor?: string };

/**
 * The four named props are taken out for SmsCodeControl and do not reach Field as such; sendColor
 * arrives at the control as ink.
 */
export const CodeField = observer(function CodeField({ sms, idle, suffix, sendColor, ...props }: CodeProps) {
  return (
    <Field
      placeholder="请输入短信验证码"
      keyboardType="numeric"
      autoComplete="one-time-code"
      maxLength={6}
      value={sms.code}
      onChangeText={sms.setCode}
      trailing={<SmsCodeControl sms={sms} idle={idle} suffix={suffix} ink={sendColor} />}
      {...props}
    />
  );
});

export function PasswordField(props: React.ComponentProps<typeof Field>) {
  return <Field secureTextEntry autoComplete="current-password" {...props} />;
}
