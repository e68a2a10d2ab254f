/*
 * Draws two bold texts at the ends of a row, with a thin line between them and a note above and
 * below it. The caller supplies all four texts ready to show.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { color, room } from '../../components/kit/theme';

type Props = Record<'from' | 'to' | 'above' | 'below', string>;

/** The first and the last day of a journey, and who goes from where between them. */
export const TripSpan = ({ from, to, above, below }: Props) => (
  <View style={styles.row}>
    <AppText size="body" bold>
      {from}
    </AppText>
    <View style={styles.middle}>
      <AppText size="note" tone="soft" style={styles.words}>
        {above}
      </AppText>
      <View style={styles.line} />
      <AppText size="note" tone="soft" style={styles.words}>
        {below}
      </AppText>
    </View>
    <AppText size="body" bold>
      {to}
    </AppText>
  </View>
);

/**
 * `middle` takes the width that the two ends leave, so longer ends shorten the line. The line
 * needs its width of 100%, as centred items are not stretched and it has no content to give it a
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m, marginTop: room.m },
  middle: { flex: 1, alignItems: 'center', gap: 2 },
  words: { textAlign: 'center' },
  line: { width: '100%', height: 1, backgroundColor: color.line },
});
