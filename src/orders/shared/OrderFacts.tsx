/*
 * Draws a heading with a coloured marker and below it label and value pairs, in the order given.
 * Values can be selected, so that a member can copy an order number, for example.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';

/** A block of an order's page: each fact on a line of its own. */
export function OrderFacts({ title, facts }: { title: string; facts: [label: string, value: string][] }) {
  // The label is also the React key, so no label may occur twice within one block. An empty list
  // leaves the heading standing alone; a caller that does not want this must leave the block out.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Picture source={pictures.titleOrange} style={styles.marker} />
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
      </View>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText selectable style={styles.value}>
            {value}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Labels keep a fixed width of 80, so all values start at one edge and long ones wrap within their
 * column.
 */
const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 12, backgroundColor: color.card },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  marker: { width: 4, height: 16 },
  title: { marginLeft: 8, fontSize: 16, fontWeight: '600', color: color.text },
  fact: { flexDirection: 'row', marginTop: 10 },
  label: { width: 80, fontSize: 14, lineHeight: 20, color: color.hint },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: color.text },
});
