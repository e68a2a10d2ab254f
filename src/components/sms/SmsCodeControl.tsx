import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { color, type } from '../kit/theme';
import type { SmsCode } from './SmsCode';

type Props = {
  sms: SmsCode;
  idle?: string;
  /** What follows the seconds. */
  suffix?: string;
  /** Colour while it can send. */
  ink?: string;
};

/** The end of a code input's line: sends a code, then counts down until it can send another. */
export const SmsCodeControl = observer(function SmsCodeControl({
  sms,
  idle = '获取验证码',
  suffix = 's后重新发送',
  ink = color.accentText,
}: Props) {
  const { isSendCodeEnable, time, sending } = sms;
  const disabled = !isSendCodeEnable || sending.busy;
  return (
    <Touch disabled={disabled} accessibilityState={{ disabled }} style={styles.control} onPress={sms.send}>
      {isNarrow ? null : <View style={styles.divider} />}
      <AppText style={[styles.label, { color: disabled ? color.hint : ink }]}>
        {isSendCodeEnable ? idle : `${time}${suffix}`}
      </AppText>
    </Touch>
  );
});

/** There the words in the input need the room. */
const isNarrow = width < 360;

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', height: 44, marginLeft: isNarrow ? 8 : 12 },
  divider: { width: StyleSheet.hairlineWidth, height: 20, marginRight: 14, backgroundColor: color.off },
  label: { ...type.note, fontVariant: ['tabular-nums'] },
});
