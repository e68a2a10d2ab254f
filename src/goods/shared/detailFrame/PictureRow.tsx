/*
 * Shows the pictures in a square carousel with a counter at the lower right, and lays the children
 * as a band over the lower edge. The carousel reports the picture it stops at, and that index
 * feeds the counter.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { width } from '../../../components/kit/sizes';
import { color } from '../../../components/kit/theme';
import { Carousel } from '../../../components/pictures/Carousel';

/** The goods' pictures, as wide as the screen, and which of them is seen. */
export function PictureRow({ pictures, children }: { pictures: readonly string[]; children?: ReactNode }) {
  // Counts from 0, so with five pictures an index of 1 reads "2/5". Without pictures the counter
  // is left out, as it would read "1/0".
  const [shown, setShown] = useState(0);
  // The counter lets touches through, so a swipe that begins on it still moves the carousel. With
  // a band it takes the later style, which lifts it from 12 to 40.
  return (
    <View style={styles.row}>
      <Carousel
        data={pictures}
        width={width}
        height={width}
        loop={false}
        autoplay={0}
        dots={false}
        onSnap={setShown}
        renderItem={(picture) => <Picture source={picture} style={styles.picture} />}
      />
      {pictures.length > 0 ? (
        <View style={[styles.count, children ? styles.aboveBand : null]} pointerEvents="none">
          <AppText style={styles.countText}>{`${shown + 1}/${pictures.length}`}</AppText>
        </View>
      ) : null}
      {children ? <View style={styles.band}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width, height: width, backgroundColor: color.card },
  picture: { width, height: width },
  count: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    height: 22,
    borderRadius: 11,
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  aboveBand: { bottom: 40 },
  countText: { fontSize: 12, color: color.soft, fontVariant: ['tabular-nums'] },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
