import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../base/Scroll';
import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import { Dialog } from '../overlay/Sheet';
import { Carousel } from './Carousel';

type Props = {
  pictures: readonly string[];
  visible: boolean;
  /** The picture it opens with. */
  index?: number;
  onClose: () => void;
  /** Stands at the bottom, such as a button that saves the picture. */
  footer?: (picture: string) => ReactNode;
};

/** All pictures over the whole screen; a tap closes them. */
export function PictureViewer({ visible, onClose, ...album }: Props) {
  return (
    <Dialog visible={visible} onClose={onClose} dim={0.92} style={styles.whole}>
      <Album {...album} onClose={onClose} />
    </Dialog>
  );
}

function Album({ pictures, index = 0, onClose, footer }: Omit<Props, 'visible'>) {
  const [start, setStart] = useState({ index, serial: 0 });
  const [shown, setShown] = useState(index);
  // The carousel turns by itself to what is dragged; a chosen thumbnail starts it anew from there.
  const choose = (next: number) => {
    setStart({ index: next, serial: start.serial + 1 });
    setShown(next);
  };
  return (
    <>
      <AppText style={styles.count}>{`${shown + 1}/${pictures.length}`}</AppText>
      <Carousel
        key={start.serial}
        data={pictures}
        initialIndex={start.index}
        width={gScreen.width}
        height={gScreen.height * 0.68}
        autoplay={0}
        loop={false}
        dots={false}
        onSnap={setShown}
        renderItem={(picture) => (
          <Touch accessibilityLabel="关闭" activeOpacity={1} style={styles.picture} onPress={onClose}>
            <Picture source={picture} contentFit="contain" style={styles.picture} />
          </Touch>
        )}
      />
      {pictures.length > 1 ? (
        <Scroll horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          {pictures.map((picture, place) => (
            <Touch key={place} accessibilityLabel={`查看第${place + 1}张图片`} onPress={() => choose(place)}>
              <Picture source={picture} style={[styles.thumbnail, place === shown ? styles.current : null]} />
            </Touch>
          ))}
        </Scroll>
      ) : null}
      <View style={styles.footer}>{footer?.(pictures[shown] ?? '')}</View>
    </>
  );
}

const styles = StyleSheet.create({
  whole: {
    width: '100%',
    height: '100%',
    borderRadius: 0,
    justifyContent: 'center',
    backgroundColor: 'transparent',
    pointerEvents: 'box-none',
  },
  count: { marginBottom: 12, textAlign: 'center', ...type.body, color: color.white },
  picture: { width: '100%', height: '100%' },
  strip: { flexGrow: 0, marginTop: 14, alignSelf: 'center', maxWidth: '100%' },
  thumbnail: { width: 48, height: 48, marginHorizontal: 4, borderRadius: 4, opacity: 0.5 },
  current: { opacity: 1, borderWidth: 2, borderColor: color.white },
  footer: { marginTop: 14, alignItems: 'center' },
});
