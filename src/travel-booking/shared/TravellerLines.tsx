/*
 * Lists the travellers of a booking with their papers and phone numbers. Adults and children are
 * numbered apart and then joined into one list.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Rows } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { paperLine, type Tourist } from './tourist';

type Props = { adults: readonly Tourist[]; young: readonly Tourist[] };

/** Who travels, adults first. */
export function TravellerLines({ adults, young }: Props) {
  // Counts from 1 in each group: two adults and a child become 成人1:, 成人2: and 儿童1:. The group's
  // name keeps the labels distinct, which they must be as React keys.
  const numbered = (name: string, people: readonly Tourist[]) =>
    people.map((tourist, index) => ({ label: `${name}${index + 1}:`, tourist }));
  // The keys follow the place and not the person: without the first adult, the second takes over
  // 成人1:.
  return (
    <Rows>
      {[...numbered('成人', adults), ...numbered('儿童', young)].map(({ label, tourist }) => (
        <View key={label} style={styles.row}>
          <AppText size="note" bold style={styles.label}>
            {label}
          </AppText>
          <View style={styles.facts}>
            <AppText size="note">{`姓名：${tourist.name}`}</AppText>
            <AppText size="note" tone="soft">
              {paperLine(tourist)}
            </AppText>
            <AppText size="note" tone="soft">{`联系电话：${tourist.tel}`}</AppText>
          </View>
        </View>
      ))}
    </Rows>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: room.l, paddingVertical: room.m },
  label: { width: 52 },
  facts: { flex: 1, gap: 2 },
});
