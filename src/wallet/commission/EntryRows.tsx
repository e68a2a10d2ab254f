import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Row } from '../../components/cards/Row';
import { PersonRow } from '../../components/cards/PersonRow';
import type { BonusEntry } from './shopBonus';

export function EarnedRow({ entry }: { entry: BonusEntry }) {
  return (
    <PersonRow
      avatar={entry.avatar}
      name={entry.name}
      aside={<Price size="s" amount={entry.amount} />}
      notes={[
        <View key="kind" style={styles.line}>
          <AppText size="note" tone="soft" numberOfLines={1} style={styles.kind}>
            {entry.kind}
          </AppText>
          <AppText size="note" tone={entry.credited.startsWith('已') ? 'success' : 'warning'} style={styles.credited}>
            {entry.credited}
          </AppText>
        </View>,
        entry.time,
      ]}
    />
  );
}

export function DrawnRow({ entry }: { entry: BonusEntry }) {
  return (
    <Row
      title={entry.state}
      note={entry.time}
      value={entry.tone ? <Price size="s" amount={entry.amount} tone={entry.tone} /> : null}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  kind: { flexShrink: 1 },
  credited: { flexShrink: 0 },
});
