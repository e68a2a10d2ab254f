import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { outOfSight } from '../../components/kit/outOfSight';
import { width } from '../../components/kit/sizes';
import { corner, room, shadow } from '../../components/kit/theme';
import { Carousel } from '../../components/pictures/Carousel';
import type { Advertisement } from '../../core/session/memberRecord';
import { asText } from '../../core/util/read';

type Props = { advertisements: readonly Advertisement[]; onPress: (advertisement: Advertisement) => void };

export const advertisement = { width: width - 2 * room.m, height: 76 };

/** They float over the page, so one whose picture has not come covers nothing. */
export const Advertisements = observer(function Advertisements({ advertisements, onPress }: Props) {
  const [front, setFront] = useState(0);
  const [drawn, setDrawn] = useState<readonly string[]>([]);
  const noteDrawn = (url: string) => setDrawn((urls) => (urls.includes(url) ? urls : [...urls, url]));
  const isDrawn = drawn.includes(advertisements[front]?.url ?? '');
  return (
    <View {...outOfSight(!isDrawn)} style={[styles.floating, isDrawn ? null : styles.hidden]}>
      <Carousel
        data={advertisements}
        {...advertisement}
        dots={false}
        swipe={false}
        style={styles.frame}
        onSnap={setFront}
        renderItem={(entry) => (
          <Touch activeOpacity={1} accessibilityLabel={asText(entry.name) || '广告'} onPress={() => onPress(entry)}>
            <Picture source={entry.url} style={advertisement} onLoad={() => noteDrawn(entry.url)} />
          </Touch>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  floating: { position: 'absolute', bottom: room.m, left: room.m },
  hidden: { opacity: 0, pointerEvents: 'none' },
  frame: { borderRadius: corner.card, ...shadow.float },
});
