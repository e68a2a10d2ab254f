import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fitPx, width } from '../../components/kit/sizes';
import { Carousel } from '../../components/pictures/Carousel';
import type { Entry } from '../shared/entry';
import { PageIndicator } from './PageIndicator';
import { SearchRow } from './SearchRow';
import { useBannerTint } from './useBannerTint';
import { color } from '../../components/kit/theme';

export const bannerHeight = fitPx(425);

type Props = {
  banners: readonly Entry[];
  onOpen: (entry: Entry) => void;
  onSearch: () => void;
};

/** The banners with the search over them. Their colour shows until the pictures have come. */
export function BannerArea({ banners, onOpen, onSearch }: Props) {
  const { top } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const { tint, follow } = useBannerTint(banners);
  if (banners.length === 0) return <View style={{ height: top }} />;
  return (
    <View>
      <Animated.View style={[styles.backdrop, { backgroundColor: tint }]} />
      <Carousel
        data={banners}
        width={width}
        height={bannerHeight}
        autoplay={3000}
        dots={false}
        onSnap={setPage}
        onOffset={follow}
        renderItem={(entry) => (
          <Touch activeOpacity={1} accessibilityLabel={entry.name || '广告'} style={fill} onPress={() => onOpen(entry)}>
            <Picture source={entry.picture} placeholder={null} style={fill} />
          </Touch>
        )}
      />
      <View style={styles.page} pointerEvents="none">
        <PageIndicator initPage={page % banners.length} maxPage={banners.length} style={styles.pill} />
      </View>
      <View style={[styles.search, { top }]}>
        <SearchRow onPress={onSearch} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: fitPx(323) },
  page: { position: 'absolute', left: 0, right: 0, bottom: fitPx(10), alignItems: 'center' },
  pill: {
    width: fitPx(70),
    height: fitPx(30),
    borderRadius: fitPx(15),
    backgroundColor: color.whiteSoft,
  },
  search: { position: 'absolute', left: 0, right: 0 },
});
