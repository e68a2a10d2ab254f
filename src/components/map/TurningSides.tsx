import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

type Props = { isTurned: boolean; front: ReactNode; back: ReactNode };

/** Two sides of a page, like those of a card: one turns away, then the other comes. */
export function TurningSides({ isTurned, front, back }: Props) {
  const [shown, setShown] = useState(isTurned);
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (shown === isTurned) return;
    const away = isTurned ? -1 : 1;
    const step = (toValue: number) => Animated.timing(turn, { toValue, duration: 180, useNativeDriver: false });
    const leaving = step(away);
    leaving.start(({ finished }) => {
      if (!finished) return;
      setShown(isTurned);
      turn.setValue(-away);
      step(0).start(() => turn.setValue(0));
    });
    return () => leaving.stop();
  }, [isTurned, shown, turn]);
  const rotateY = turn.interpolate({ inputRange: [-1, 1], outputRange: ['-90deg', '90deg'] });
  return (
    <Animated.View style={[styles.side, { transform: [{ perspective: 850 }, { rotateY }] }]}>
      {shown ? back : front}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ side: { flex: 1 } });
