import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../base/Icon';
import { color, corner, room } from '../kit/theme';

/** The ground that search texts stand on, with a lens before them: an `AppInput`, or words that lead to the search. */
export function SearchField({ children }: { children: ReactNode }) {
  return (
    <View style={styles.field}>
      <Icon name="search" size={16} tone="hint" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 36,
    borderRadius: corner.round,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    backgroundColor: color.page,
  },
});
