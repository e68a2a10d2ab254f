import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNavigator } from '../../core/screen/contexts';
import { StatusBarSigns } from '../../platform/statusBar/StatusBarSigns';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { isLight } from '../kit/isLight';

export type BarSlots = {
  /** Absent: the back arrow. Null: nothing. */
  leftElment?: ReactNode;
  rightElment?: ReactNode;
  /** Takes the place of going back one screen. */
  onBackPress?: () => void;
};

type Props = BarSlots & {
  children: ReactNode;
  arrowColor?: string;
  /** The strip behind the phone's status bar. */
  stripColor?: string;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  /** The middle, such as a search field, takes all the room that the buttons leave. */
  isWide?: boolean;
};

export const rowHeight = 44;

/** How much of a screen's top a bar covers, status bar included. */
export function useBarHeight(): number {
  return useSafeAreaInsets().top + rowHeight;
}

/** What all top bars share: room for the status bar, the way back, and a place for buttons on each side. */
export function BarFrame({
  leftElment,
  rightElment,
  onBackPress,
  children,
  arrowColor,
  stripColor,
  style,
  rowStyle,
  isWide = false,
}: Props) {
  const { top } = useSafeAreaInsets();
  const side = isWide ? styles.fitting : rightElment ? null : styles.free;
  const isDark = arrowColor !== undefined && isLight(arrowColor) && !(stripColor && isLight(stripColor));
  return (
    <View style={style}>
      {isDark ? <LightSigns /> : null}
      <View style={{ height: top, backgroundColor: stripColor }} />
      <View style={[styles.row, rowStyle]}>
        <View style={[styles.left, side]}>
          {leftElment === undefined ? <BackButton color={arrowColor} onPress={onBackPress} /> : leftElment}
        </View>
        {children}
        <View style={[styles.right, side]}>{rightElment}</View>
      </View>
    </View>
  );
}

/** A dark bar wants the phone's own signs light, for as long as its screen is in front. */
const LightSigns = observer(function LightSigns() {
  return useNavigator().isTop() ? <StatusBarSigns light /> : null;
});

export function BackButton({ color, onPress }: { color?: string; onPress?: () => void }) {
  const navigator = useNavigator();
  return (
    <Touch
      accessibilityLabel="返回"
      hitSlop={4}
      style={styles.back}
      onPress={() => (typeof onPress === 'function' ? onPress() : navigator.pop())}
    >
      <Icon name="chevron-left" size={26} tint={color} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { minWidth: 80, height: 40, alignItems: 'flex-start', justifyContent: 'center' },
  right: { minWidth: 80, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  fitting: { minWidth: 0 },
  // Without buttons at the right the title may be longer.
  free: { minWidth: 44 },
  back: { width: 40, height: 40, justifyContent: 'center', paddingLeft: 6 },
});
