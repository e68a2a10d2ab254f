import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';

/** A member's card. A blank one lies there until it has come. */
export function CardPicture({ source, style }: { source?: string; style?: StyleProp<ImageStyle> }) {
  return (
    <Picture
      source={source}
      placeholder={require('../../resource/imgs/cardBackImage.png') as number}
      style={[styles.card, style]}
    />
  );
}

const styles = StyleSheet.create({
  // Without a width, phones take the margins above and below off it.
  card: { width: width - 2 * room.l, aspectRatio: 690 / 393, margin: room.l, borderRadius: corner.card, overflow: 'hidden' },
});
