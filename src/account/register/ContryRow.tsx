/*
 * Shows the `contry` and `contryCode` of the given SmsCode in one pressable line, and a press
 * opens the choice that `useContryChoice` prepares for that same object.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import type { SmsCode } from '../../components/sms/SmsCode';
import { useContryChoice } from '../../components/sms/useContryChoice';

/** The country or region of the number, chosen on a page of its own. */
export const ContryRow = observer(function ContryRow({ sms }: { sms: SmsCode }) {
  // The hook has to run in the render itself, in the same order each time, so only its result goes
  // to `onPress`.
  const choose = useContryChoice(sms);
  return (
    <Touch style={styles.row} onPress={choose}>
      <AppText size="body" numberOfLines={1} style={styles.name}>
        {sms.contry}
      </AppText>
      <AppText size="body" tone="soft">
        {sms.contryCode}
      </AppText>
      <Icon name="chevron-right" size={16} tone="mark" />
    </Touch>
  );
});

/**
 * `flex: 1` on the name takes the spare width, which holds the code and the arrow at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    marginBottom: room.m,
    paddingHorizontal: room.l,
    borderRadius: corner.card,
    backgroundColor: color.fill,
  },
  name: { flex: 1 },
});
