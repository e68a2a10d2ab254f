import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SearchField } from '../../components/forms/SearchField';
import { color } from '../../components/kit/theme';

type Props = { before?: ReactNode; children: ReactNode; after?: ReactNode };

/** The same field in the same place, whether it is typed in or shows the last search. */
export function GoodsSearchBar({ before, children, after }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: 50 + top, paddingTop: top }]}>
      {before}
      <SearchField>{children}</SearchField>
      {after}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, backgroundColor: color.card },
});
