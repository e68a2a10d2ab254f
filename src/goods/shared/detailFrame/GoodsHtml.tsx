/*
 * Shows the description's HTML in a card, and a spinner below it until the measured height tells
 * that something is drawn.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Card } from '../../../components/cards/Card';
import { ServerHtml } from '../../../components/html/ServerHtml';
import { color } from '../../../components/kit/theme';

/** The goods' own description, with a spinner until it is drawn. */
export function GoodsHtml({ html }: { html: string }) {
  const [isDrawn, setDrawn] = useState(false);
  // Stands after useState, because React needs the same hooks in each render, with or without a
  // description.
  if (!html) return null;
  return (
    <Card flush title="产品详情">
      <View onLayout={({ nativeEvent }) => setDrawn(nativeEvent.layout.height > 1)}>
        <ServerHtml html={html} scripts />
      </View>
      {isDrawn ? null : <ActivityIndicator color={color.hint} style={styles.spinner} />}
    </Card>
  );
}

const styles = StyleSheet.create({ spinner: { height: 160 } });
