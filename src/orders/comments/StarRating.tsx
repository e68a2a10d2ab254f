import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';

type Props = {
  index?: number;
  size?: number;
  /** With it the stars are there to choose from: at least one. */
  onPick?: (score: number) => void;
  /** What is rated. */
  label?: string;
};

const fullScore = 5;

/** A star that is begun counts as full. */
export function StarRating({ index = 0, size = 14, onPick, label = '' }: Props) {
  const stars = Array.from({ length: fullScore }, (_, star) => {
    const isFull = index > star;
    return <Icon key={star} name="star" size={size} filled tone={isFull ? 'accent' : 'off'} />;
  });
  return (
    <View accessible={!onPick} style={[styles.row, onPick ? null : styles.close]} accessibilityLabel={`${label}${index}星`}>
      {onPick
        ? stars.map((star, place) => (
            <Touch
              key={star.key}
              accessibilityLabel={`${label}${place + 1}星`}
              aria-selected={index === place + 1}
              style={styles.choice}
              onPress={() => onPick(place + 1)}
            >
              {star}
            </Touch>
          ))
        : stars}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  close: { gap: 2 },
  choice: { padding: 6 },
});
