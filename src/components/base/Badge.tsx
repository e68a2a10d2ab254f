import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { color } from '../kit/theme';
import { AppText } from './AppText';

type Props = { count?: number; /** No number, for news that are not counted. */ dot?: boolean; style?: StyleProp<ViewStyle> };

/** The red number at the corner of an icon. Nothing at 0, "99+" above 99. */
export function Badge({ count = 0, dot = false, style }: Props) {
  if (dot) return <View style={[styles.dot, style]} />;
  if (!(count > 0)) return null;
  return (
    <View style={[styles.badge, style]}>
      <AppText style={styles.text}>{count > 99 ? '99+' : count}</AppText>
    </View>
  );
}

const red = color.danger;

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: red },
  badge: {
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: red,
  },
  text: { fontSize: 10, lineHeight: 16, fontWeight: '600', color: color.white },
});
