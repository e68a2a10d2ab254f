import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import type { IconName } from '../kit/iconPaths';
import { room } from '../kit/theme';

type Props = { name?: string; icon?: IconName; /** At the right end. */ children?: ReactNode };

/** Who sells what a card shows. */
export function SellerHead({ name, icon = 'store', children }: Props) {
  return (
    <View style={styles.head}>
      {name ? <Icon name={icon} size={18} /> : null}
      <AppText size="body" bold numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s, marginBottom: room.m },
  name: { flex: 1 },
});
