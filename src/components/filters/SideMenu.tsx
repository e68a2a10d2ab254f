import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll, type ScrollHandle } from '../base/Scroll';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { room, useColors } from '../kit/theme';

type Props = {
  sections: readonly string[];
  /** The section whose choices stand beside. */
  current: number;
  onSection: (index: number) => void;
  children: ReactNode;
  /** Takes all the room there is, as on a page of its own. */
  whole?: boolean;
};

const rowHeight = 44;
const fewestRows = 8;

/** Sections at the left, the choices of one of them at the right. */
export function SideMenu({ sections, current, onSection, children, whole = false }: Props) {
  const colors = useColors();
  const side = useRef<ScrollHandle>(null);
  // The section that it opens with is in sight.
  const [start] = useState((current - 3) * rowHeight);
  useEffect(() => side.current?.scrollTo({ y: start, animated: false }), [start]);
  return (
    <View style={[styles.menu, whole ? styles.whole : { height: Math.max(sections.length, fewestRows) * rowHeight }]}>
      <Scroll ref={side} flush showsVerticalScrollIndicator={false} style={[styles.side, { backgroundColor: colors.page }]}>
        {sections.map((title, index) => {
          const chosen = index === current;
          return (
            <Touch
              key={index}
              aria-selected={chosen}
              style={[styles.section, chosen && { backgroundColor: colors.card }]}
              onPress={() => onSection(index)}
            >
              {chosen ? <View style={[styles.mark, { backgroundColor: colors.accent }]} /> : null}
              <AppText size="note" tone={chosen ? 'text' : 'soft'} bold={chosen} numberOfLines={1}>
                {title}
              </AppText>
            </Touch>
          );
        })}
      </Scroll>
      {/* Another section begins at its top. */}
      <View key={current} style={styles.choices}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flexShrink: 1, flexDirection: 'row' },
  whole: { flex: 1 },
  side: { flexGrow: 0, flexShrink: 0, flexBasis: 108 },
  section: { height: rowHeight, paddingHorizontal: room.l, justifyContent: 'center' },
  mark: { position: 'absolute', left: 0, top: 14, width: 3, height: 16, borderTopRightRadius: 2, borderBottomRightRadius: 2 },
  choices: { flex: 1 },
});
