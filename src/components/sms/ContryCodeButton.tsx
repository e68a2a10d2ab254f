import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { colors } from '../kit/colors';
import { pictures } from '../kit/pictures';
import type { SmsCode } from './SmsCode';
import { useContryChoice } from './useContryChoice';

/** Stands before a phone input: the dialling code, and the way to another. */
export const ContryCodeButton = observer(function ContryCodeButton({ sms }: { sms: SmsCode }) {
  const choose = useContryChoice(sms);
  return (
    <Touch
      accessibilityLabel={`国家或地区 ${sms.contryCode}`}
      hitSlop={12}
      style={styles.button}
      onPress={choose}
    >
      <AppText style={styles.code}>{sms.contryCode}</AppText>
      <Picture source={pictures.arrowIcon} style={styles.arrow} contentFit="contain" />
    </Touch>
  );
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 12,
    paddingRight: 12,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: '#D8D8D8',
  },
  code: { fontSize: 16, lineHeight: 20, color: colors.text33 },
  arrow: { width: 8, height: 5, marginLeft: 6 },
});
