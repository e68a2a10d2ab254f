import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ServerHtml } from '../../../components/html/ServerHtml';
import { color } from '../../../components/kit/theme';

/** The goods' own description, with a spinner until it is drawn. */
export function GoodsHtml({ html }: { html: string }) {
  const [isDrawn, setDrawn] = useState(false);
  if (!html) return null;
  return (
    <View style={styles.area}>
      <View onLayout={({ nativeEvent }) => setDrawn(nativeEvent.layout.height > 1)}>
        <ServerHtml html={html} scripts />
      </View>
      {isDrawn ? null : <ActivityIndicator color={color.hint} style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: color.card },
  spinner: { height: 160 },
});
