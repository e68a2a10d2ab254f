import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';

/** The ground that the mall's search texts stand on, with a lens before them. */
export function SearchField({ children }: { children: ReactNode }) {
  return (
    <View style={styles.field}>
      <Picture source={pictures.search} style={styles.icon} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 36,
    borderRadius: 18,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: color.page,
  },
  icon: { width: 16, height: 16 },
});
