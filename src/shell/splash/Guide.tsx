import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fitPx, height, width } from '../../components/kit/sizes';
import { color, type } from '../../components/kit/theme';
import { Carousel } from '../../components/pictures/Carousel';

type Props = { pictures: string[]; placeholder: number; onFinish: () => void };

/** Pages of full-screen pictures, turned by a drag or a tap; the last one leads into the app. */
export function Guide({ pictures, placeholder, onFinish }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  return (
    <Carousel
      data={pictures}
      width={width}
      height={height}
      autoplay={0}
      loop={false}
      dots={false}
      page={page}
      onSnap={setPage}
      renderItem={(picture, index) => (
        <View style={styles.page}>
          <Picture source={picture} placeholder={placeholder} style={fill} />
          {index === pictures.length - 1 ? (
            <Touch style={[styles.enter, { bottom: fitPx(157) + bottom }]} onPress={onFinish}>
              <AppText style={styles.label}>立即体验</AppText>
            </Touch>
          ) : (
            <Touch activeOpacity={1} accessibilityLabel="下一页" style={fill} onPress={() => setPage(index + 1)} />
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  enter: {
    position: 'absolute',
    width: fitPx(394),
    height: fitPx(100),
    borderRadius: fitPx(50),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  label: { ...type.title, color: color.white },
});
