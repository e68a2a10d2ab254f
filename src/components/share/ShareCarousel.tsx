import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { Picture } from '../base/Picture';
import { fitPx, width } from '../kit/sizes';
import { color } from '../kit/theme';
import { useSlides } from '../slides/useSlides';
import { ShareTarget } from './ShareTarget';

const card = { width: fitPx(558), height: fitPx(897) };
const step = card.width + fitPx(24);

type Props = {
  pictures: readonly string[];
  onDrag: () => void;
  onClose: () => void;
  onSave: (picture: string | undefined) => void;
  onShare: () => void;
};

/** The share pictures side by side, the neighbours peeping in, and what can be done with the middle one. */
export function ShareCarousel({ pictures, onDrag, onClose, onSave, onShare }: Props) {
  const { position, x, panHandlers } = useSlides({ count: pictures.length, width: step });
  const takeHold = () => {
    onDrag();
    return false;
  };
  return (
    <Pressable accessible={false} onPress={onClose} style={styles.whole}>
      <View onStartShouldSetResponderCapture={takeHold}>
        <Animated.View {...panHandlers} style={[styles.row, { transform: [{ translateX: x }] }]}>
          {pictures.map((picture, index) => (
            <Pressable key={index} accessible={false} style={styles.card}>
              <Picture source={picture} style={card} accessibilityLabel="分享图片" />
            </Pressable>
          ))}
        </Animated.View>
      </View>
      <View style={styles.targets}>
        <ShareTarget text="保存" icon="save" light onPress={() => onSave(pictures[position])} />
        <ShareTarget text="分享好友" icon="chat" light onPress={onShare} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  whole: { width },
  row: { flexDirection: 'row', minHeight: card.height, paddingLeft: (width - card.width) / 2 },
  card: { ...card, marginRight: step - card.width, borderRadius: 12, overflow: 'hidden', backgroundColor: color.card },
  targets: { flexDirection: 'row', justifyContent: 'center', marginTop: fitPx(40), columnGap: fitPx(140) },
});
