import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../base/Picture';
import { fitPx } from '../kit/sizes';

/** A star that is begun counts as full. */
export function StarRating({ index = 0, maxCount = 5 }: { index?: number; maxCount?: number }) {
  const [stars] = useState(() => Array.from({ length: maxCount }, (_, star) => star));
  return (
    <View style={styles.row} accessibilityLabel={`${index}星`}>
      {stars.map((star) => (
        <Picture key={star} source={index > star ? full() : empty()} style={styles.star} />
      ))}
    </View>
  );
}

const full = () => require('../../resource/imgs/starFull.png') as number;
const empty = () => require('../../resource/imgs/starEmpty.png') as number;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: fitPx(8) },
  star: { width: fitPx(17), height: fitPx(16) },
});
