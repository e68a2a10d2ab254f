import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ServerHtml } from '../../../components/html/ServerHtml';
import { colors } from '../../../components/kit/colors';

/** The goods' own description, with a spinner until it is drawn. */
export function GoodsHtml({ html }: { html: string }) {
  const [isDrawn, setDrawn] = useState(false);
  if (!html) return null;
  return (
    <View style={styles.area}>
      <View onLayout={({ nativeEvent }) => setDrawn(nativeEvent.layout.height > 1)}>
        <ServerHtml html={html} scripts />
      </View>
      {isDrawn ? null : <ActivityIndicator color={colors.text99} style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: colors.white },
  spinner: { height: 160 },
});
