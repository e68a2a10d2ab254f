import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { fill } from '../../../components/kit/fill';
import { fitPx, height, width } from '../../../components/kit/sizes';
import { color, type } from '../../../components/kit/theme';
import { Carousel } from '../../../components/pictures/Carousel';
import { isIphoneX } from '../../env/device';

type Props = { pictures: string[]; placeholder: number; onFinish: () => void };

/** Pages of full-screen pictures; the last one leads into the app. */
export function Guide({ pictures, placeholder, onFinish }: Props) {
  return (
    <Carousel
      data={pictures}
      width={width}
      height={height}
      autoplay={0}
      loop={false}
      dots={false}
      renderItem={(picture, index) => (
        <View style={styles.page}>
          <Picture source={picture} placeholder={placeholder} style={fill} />
          {index === pictures.length - 1 ? (
            <Touch style={styles.enter} onPress={onFinish}>
              <AppText style={styles.label}>立即体验</AppText>
            </Touch>
          ) : null}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  enter: {
    position: 'absolute',
    bottom: fitPx(157) + (isIphoneX ? 34 : 0),
    width: fitPx(394),
    height: fitPx(100),
    borderRadius: fitPx(50),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  label: { ...type.title, color: color.white },
});
