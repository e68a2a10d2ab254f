import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';

const side = Math.floor((width - 2 * room.l - 2 * room.xs) / 3);

type Props = { pictures: readonly string[]; onPress?: (index: number) => void };

/** Square pictures, three in a row; four of them in twos. */
export function Thumbnails({ pictures, onPress }: Props) {
  const inRow = pictures.length === 4 ? 2 : 3;
  return (
    <View style={[styles.grid, { width: inRow * side + (inRow - 1) * room.xs }]}>
      {pictures.map((picture, index) => (
        <Touch
          key={index}
          disabled={!onPress}
          accessibilityRole={onPress ? 'button' : 'none'}
          accessibilityLabel={onPress ? `查看第${index + 1}张图片` : undefined}
          onPress={() => onPress?.(index)}
        >
          <Picture source={picture} style={styles.picture} />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: room.xs },
  picture: { width: side, height: side, borderRadius: corner.tag },
});
