import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { pictures } from '../kit/pictures';
import { color, type } from '../kit/theme';
import type { SmsCode } from './SmsCode';
import { useContryChoice } from './useContryChoice';

/** Stands before a phone input: the dialling code, and the way to another. */
export const ContryCodeButton = observer(function ContryCodeButton({ sms }: { sms: SmsCode }) {
  const choose = useContryChoice(sms);
  return (
    <Touch accessibilityLabel={`国家或地区 ${sms.contryCode}`} style={styles.button} onPress={choose}>
      <AppText style={styles.code}>{sms.contryCode}</AppText>
      <Picture source={pictures.arrowIcon} style={styles.arrow} contentFit="contain" />
      <View style={styles.divider} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', height: 44 },
  code: { ...type.body, color: color.text },
  arrow: { width: 8, height: 5, marginLeft: 6 },
  divider: { width: StyleSheet.hairlineWidth, height: 20, marginHorizontal: 12, backgroundColor: color.off },
});
