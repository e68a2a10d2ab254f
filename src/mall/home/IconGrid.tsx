/*
 * Lays out the mall's entries in wrapping rows of five, each a picture over a name of one line,
 * and gives the tapped entry back to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fitPx } from '../../components/kit/sizes';
import { color, corner, room, type } from '../../components/kit/theme';
import type { Entry } from '../shared/entry';

type Props = { icons: readonly Entry[]; onOpen: (entry: Entry) => void };

export function IconGrid({ icons, onOpen }: Props) {
  // An empty card would still take its vertical padding, and a gap in the header's column; null
  // takes neither.
  if (icons.length === 0) return null;
  return (
    <View style={styles.grid}>
      {icons.map((entry, index) => (
        <Touch key={index} style={styles.cell} onPress={() => onOpen(entry)}>
          <Picture source={entry.picture} placeholder={null} contentFit="contain" style={styles.icon} />
          <AppText numberOfLines={1} style={styles.name}>
            {entry.name}
          </AppText>
        </Touch>
      ))}
    </View>
  );
}

/**
 * The name grows with the screen by way of fitPx but never falls below the mini size. Six icons
 * make a row of five and a row of one.
 */
const styles = StyleSheet.create({
  grid: {
    marginHorizontal: room.m,
    paddingVertical: room.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: corner.card,
    backgroundColor: color.card,
  },
  // Five of exactly a fifth do not fit into the width of every phone.
  cell: { width: '19.99%', height: fitPx(152), alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: fitPx(80), height: fitPx(80) },
  name: { maxWidth: '100%', fontSize: Math.max(type.mini.fontSize, fitPx(24)), color: color.text },
});
