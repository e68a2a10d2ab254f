import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '../../components/base/Picture';
import { colors } from '../../components/kit/colors';

type Props = { before?: ReactNode; children: ReactNode; after?: ReactNode };

/** The same field in the same place, whether it is typed in or shows the last search. */
export function SearchBar({ before, children, after }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: 50 + top, paddingTop: top }]}>
      {before}
      <View style={styles.field}>
        <Picture source={require('../../resource/imgs/mall/search.png') as number} style={styles.icon} />
        {children}
      </View>
      {after}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, backgroundColor: colors.white },
  field: {
    flex: 1,
    height: 36,
    borderRadius: 18,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.backgroundF4F4F4,
  },
  icon: { width: 16, height: 16 },
});
