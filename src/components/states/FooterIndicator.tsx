import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';

type Props = { loading?: boolean; hasMore?: boolean; color?: string };

/** The last row of a paged list. */
export function FooterIndicator({ loading = false, hasMore = false, color = '#999999' }: Props) {
  if (!loading && hasMore) return null;
  return (
    <View style={styles.row}>
      {loading ? <ActivityIndicator color={color} /> : <AppText style={{ color }}>没有更多了</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 40, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
