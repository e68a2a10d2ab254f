import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { fill } from '../kit/fill';
import { color } from '../kit/theme';

/** A small grey box with a spinner, where the screen puts it. */
export function LocalIndicator({ isShow = false }: { isShow?: boolean }) {
  if (!isShow) return null;
  return (
    <View style={styles.box}>
      <ActivityIndicator color={color.white} />
    </View>
  );
}

/** The same box over the whole parent. */
export function FullIndicator({ isShow = false }: { isShow?: boolean }) {
  if (!isShow) return null;
  return (
    <View style={styles.cover}>
      <LocalIndicator isShow />
    </View>
  );
}

/** The last row of a list that comes page by page. */
export function FooterIndicator({ loading = false, hasMore = false }: { loading?: boolean; hasMore?: boolean }) {
  if (!loading && hasMore) return null;
  return (
    <View style={styles.footer}>
      {loading ? (
        <ActivityIndicator color={color.hint} />
      ) : (
        <AppText size="note" tone="hint">
          没有更多了
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 100,
    height: 80,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.veil,
  },
  cover: { ...fill, alignItems: 'center', justifyContent: 'center' },
  footer: { height: 40, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
