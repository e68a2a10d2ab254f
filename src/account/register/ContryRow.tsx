import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import type { SmsCode } from '../../components/sms/SmsCode';
import { useContryChoice } from '../../components/sms/useContryChoice';

/** The country or region of the number, chosen on a page of its own. */
export const ContryRow = observer(function ContryRow({ sms }: { sms: SmsCode }) {
  const choose = useContryChoice(sms);
  return (
    <Touch style={styles.row} onPress={choose}>
      <AppText numberOfLines={1} style={styles.name}>
        {sms.contry}
      </AppText>
      <AppText style={styles.code}>{sms.contryCode}</AppText>
      <Picture source={pictures.arrowRight} contentFit="contain" style={styles.arrow} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    marginBottom: 14,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: color.fill,
  },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: color.text },
  code: { fontSize: 16, lineHeight: 22, color: color.soft },
  arrow: { width: 7, height: 12, marginLeft: 10 },
});
