import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { corner, room } from '../../components/kit/theme';

/** By the number of covers: the rows, each with its height by the whole width and the widths inside it. */
const layouts: Record<number, readonly { height: number; widths: readonly number[] }[]> = {
  1: [{ height: 0.56, widths: [1] }],
  2: [{ height: 0.52, widths: [1, 1] }],
  4: [
    { height: 0.42, widths: [396, 290] },
    { height: 0.29, widths: [322, 364] },
  ],
  5: [
    { height: 0.42, widths: [396, 290] },
    { height: 0.29, widths: [1, 1, 1] },
  ],
};

/** One to five covers side by side; of more, none. */
export function Collage({ covers }: { covers: readonly string[] }) {
  if (covers.length === 3) return <Trio covers={covers} />;
  const rows = layouts[covers.length] ?? [];
  const before = (row: number) => rows.slice(0, row).reduce((sum, { widths }) => sum + widths.length, 0);
  return rows.map(({ height, widths }, row) => (
    <View key={row} style={[styles.row, { aspectRatio: 1 / height }]}>
      {widths.map((width, index) => (
        <Picture key={index} source={covers[before(row) + index]} style={[styles.picture, { flex: width }]} />
      ))}
    </View>
  ));
}

/** One large cover, and two below each other beside it. */
const Trio = ({ covers: [first, second, third] }: { covers: readonly string[] }) => (
  <View style={[styles.row, { aspectRatio: 690 / 388 }]}>
    <Picture source={first} style={[styles.picture, { flex: 400 }]} />
    <View style={styles.column}>
      <Picture source={second} style={[styles.picture, { flex: 1 }]} />
      <Picture source={third} style={[styles.picture, { flex: 1 }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: room.xs },
  column: { flex: 286, gap: room.xs },
  picture: { borderRadius: corner.tag },
});
