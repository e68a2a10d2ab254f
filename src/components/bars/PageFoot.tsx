import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../base/AppText';
import { Badge } from '../base/Badge';
import { Icon } from '../base/Icon';
import { Price } from '../base/Price';
import { WorkTouch, type WorkTouchProps } from '../base/WorkTouch';
import type { IconName } from '../kit/iconPaths';
import { room, useColors, type ColorName } from '../kit/theme';

type Props = {
  /** The buttons. One that stands alone takes the full width. */
  children: ReactNode;
  /** What the member pays; `undefined` keeps its room until it is known, and leaving it out leaves no room. */
  amount?: string | number;
  /** Dark where it is ordered already. */
  tone?: ColorName;
  /** Before the amount: "合计". */
  label?: string;
  /** Below the amount: what it contains. */
  note?: string;
  /** Several small buttons, at the right end. */
  end?: boolean;
  /** Above the tab bar, which keeps off the screen's edge itself. */
  inTab?: boolean;
};

/** The one foot of a screen: amount left, main button right. It stands below the scrolling part, never over it. */
export function PageFoot({ children, label, tone, note, end, inTab = false, ...sum }: Props) {
  const { bottom } = useSafeAreaInsets();
  const colors = useColors();
  const isAlone = !end && !('amount' in sum) && Children.toArray(children).length === 1;
  return (
    <View style={[styles.foot, edge(colors.line), { backgroundColor: colors.card, paddingBottom: inTab ? 0 : bottom }]}>
      <View style={[styles.row, end && styles.end]}>
        {'amount' in sum ? (
          <View style={styles.sum}>
            <View style={styles.figures}>
              {label ? <AppText size="note">{label}</AppText> : null}
              <Price amount={sum.amount} tone={tone} />
            </View>
            {note ? (
              <AppText size="mini" tone="hint" numberOfLines={1}>
                {note}
              </AppText>
            ) : null}
          </View>
        ) : null}
        {isAlone ? <View style={styles.alone}>{children}</View> : children}
      </View>
    </View>
  );
}

type SpotProps = { icon: IconName; title: string; badge?: number; onPress: WorkTouchProps['onPress']; filled?: boolean };

/** A small way out of the page, left of the buttons: the home, the cart, the service. */
export function FootSpot({ icon, title, badge, onPress, filled }: SpotProps) {
  return (
    <WorkTouch accessibilityLabel={filled ? `已${title}` : undefined} hitSlop={6} style={styles.spot} onPress={onPress}>
      <View>
        <Icon name={icon} filled={filled} tone={filled ? 'accent' : 'text'} />
        <Badge count={badge} style={styles.badge} />
      </View>
      <AppText size="mini" tone="soft">
        {title}
      </AppText>
    </WorkTouch>
  );
}

/** What scrolls goes on below it. */
const edge = (line: string) => ({ boxShadow: `0 -1px 0 ${line}, 0 -6px 16px rgba(51,36,28,0.04)` });

const styles = StyleSheet.create({
  foot: { zIndex: 1 },
  row: { minHeight: 64, paddingHorizontal: room.m, flexDirection: 'row', alignItems: 'center', gap: room.m },
  end: { justifyContent: 'flex-end', gap: room.s },
  alone: { flex: 1, minHeight: 44 },
  sum: { flex: 1, paddingLeft: room.xs, paddingVertical: room.xs },
  // A long label goes above the amount.
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  spot: { minWidth: 40, alignItems: 'center', gap: 2 },
  badge: { position: 'absolute', top: -6, left: 12 },
});
