import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { width } from '../kit/sizes';
import { color, corner, room } from '../kit/theme';
import { Carousel } from '../pictures/Carousel';

type Props = {
  pictures: readonly string[];
  /** Height by width: 1 for goods, 0.75 for hotels and tours. */
  ratio?: number;
  /** How long a picture rests before the next comes, in milliseconds; 0 leaves the turning to the user. */
  autoplay?: number;
  /** Lies over the lower edge: a countdown, a name. */
  children?: ReactNode;
  /** The number of the picture stands beside that, which leaves it room, instead of above. */
  isCountBeside?: boolean;
};

/** The pictures at the top of a `DetailPage`, as wide as the screen, and which of them is seen. */
export function Gallery({ pictures, ratio = 1, autoplay = 0, children, isCountBeside = false }: Props) {
  const [shown, setShown] = useState(0);
  const size = { width, height: Math.round(width * ratio) };
  return (
    <View style={[size, styles.area]}>
      <Carousel
        // The stand-in of a missing picture also stands in for missing all.
        data={pictures.length > 0 ? pictures : ['']}
        {...size}
        loop={autoplay > 0}
        autoplay={autoplay}
        dots={false}
        onSnap={setShown}
        renderItem={(picture) => <Picture source={picture} style={size} />}
      />
      <View pointerEvents="box-none" style={styles.foot}>
        {pictures.length > 1 ? (
          <View style={[styles.count, isCountBeside && styles.beside]} pointerEvents="none">
            <AppText size="mini" tone="white" style={styles.figures}>
              {`${shown + 1}/${pictures.length}`}
            </AppText>
          </View>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: color.card },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  count: {
    alignSelf: 'flex-end',
    margin: room.m,
    paddingHorizontal: room.s,
    paddingVertical: 3,
    borderRadius: corner.round,
    backgroundColor: color.overPicture,
  },
  beside: { position: 'absolute', right: 0, bottom: 0, zIndex: 1 },
  figures: { fontVariant: ['tabular-nums'] },
});
