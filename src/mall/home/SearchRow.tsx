/*
 * Offers the way to the search in two forms: a row with the logo, and the box alone, which other
 * bars place for themselves. Nothing can be typed here: the box is a button that calls onPress,
 * and the caller decides where that leads.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fitPx } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';

/**
 * HomeList uses it too, for the height of its bar and for the offset at which that bar appears.
 */
export const searchRowHeight = 46;

/** The mall's logo, and the box that leads to the search. */
export function SearchRow({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.row}>
      <Picture source={require('../../resource/imgs/mall/logo.png') as number} style={styles.logo} />
      <SearchLink text="会员省钱购" onPress={onPress} />
    </View>
  );
}

type Props = { text?: string; style?: StyleProp<ViewStyle>; onPress: () => void };

/** Looks like a field; a tap leads to where goods are searched. */
export function SearchLink({ text, style, onPress }: Props) {
  // The box is 30 high, and a hitSlop of 8 on both sides makes it 46, the full height of the row.
  // The caller's style comes last, so it can replace the box's colour.
  return (
    <Touch accessibilityLabel="搜索" hitSlop={8} style={[styles.box, style]} onPress={onPress}>
      <Icon name="search" size={16} tone="hint" />
      <View style={styles.divider} />
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { height: searchRowHeight, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  logo: { width: fitPx(70), height: fitPx(50) },
  box: {
    flex: 1,
    height: 30,
    borderRadius: 15,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: color.card,
  },
  divider: { width: 1, height: 12, backgroundColor: color.line },
  text: { flex: 1, fontSize: 13, color: color.hint },
});
