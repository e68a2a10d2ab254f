import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { gColor } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { colors } from '../kit/colors';
import type { SmsCode } from './SmsCode';

type Props = {
  sms: SmsCode;
  idle?: string;
  /** What follows the seconds. */
  suffix?: string;
  /** Colour while it can send. */
  color?: string;
};

/** The end of a code input's line: sends a code, then counts down until it can send another. */
export const SmsCodeControl = observer(function SmsCodeControl({
  sms,
  idle = '获取验证码',
  suffix = 's后重新发送',
  color = gColor.mainColor,
}: Props) {
  const { isSendCodeEnable, time, sending } = sms;
  const disabled = !isSendCodeEnable || sending.busy;
  return (
    <Touch hitSlop={12} disabled={disabled} accessibilityState={{ disabled }} style={styles.control} onPress={sms.send}>
      <AppText style={[styles.label, { color: disabled ? colors.text99 : color }]}>
        {isSendCodeEnable ? idle : `${time}${suffix}`}
      </AppText>
    </Touch>
  );
});

const styles = StyleSheet.create({
  control: { marginLeft: 12, paddingLeft: 14, borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#D8D8D8' },
  label: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'] },
});
