import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color } from '../../components/kit/theme';
import { SearchField } from '../../components/forms/SearchField';

type Props = { before?: ReactNode; children: ReactNode; after?: ReactNode };

/** The same field in the same place, whether it is typed in or shows the last search. */
export function SearchBar({ before, children, after }: Props) {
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
