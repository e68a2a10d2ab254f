import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import type { SmsCode } from './SmsCode';
import { useContryChoice } from './useContryChoice';

/** Stands before a phone input: the dialling code, and the way to another. */
export const ContryCodeButton = observer(function ContryCodeButton({ sms }: { sms: SmsCode }) {
  const choose = useContryChoice(sms);
  return (
    <Touch accessibilityLabel={`国家或地区 ${sms.contryCode}`} style={styles.button} onPress={choose}>
      <AppText style={styles.code}>{sms.contryCode}</AppText>
      <Icon name="chevron-down" size={14} tone="mark" style={styles.arrow} />
      <View style={styles.divider} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', height: 44 },
  code: { ...type.body, color: color.text },
  arrow: { marginLeft: 4 },
  divider: { width: StyleSheet.hairlineWidth, height: 20, marginHorizontal: 12, backgroundColor: color.off },
});
