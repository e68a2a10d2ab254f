import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';
import { Carousel } from '../../components/pictures/Carousel';
import type { Entry } from './entry';

type Props = { ads: readonly Entry[]; ratio: number; onOpen: (ad: Entry) => void };

/** Banners above a list, each of which leads somewhere. */
export function AdCarousel({ ads, ratio, onOpen }: Props) {
  const size = { width: width - 2 * room.m, height: Math.round((width - 2 * room.m) * ratio) };
  return (
    <View style={styles.area}>
      <Carousel
        data={ads}
        {...size}
        dots={false}
        renderItem={(ad) => (
          <Touch activeOpacity={0.9} accessibilityLabel={ad.name || '广告'} onPress={() => onOpen(ad)}>
            <Picture source={ad.picture} style={size} />
          </Touch>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { margin: room.m, borderRadius: corner.card, overflow: 'hidden' } });
