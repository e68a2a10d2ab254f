import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useServices } from '../../core/screen/contexts';
import { after } from '../../core/screen/viewTimers';
import { AppText } from '../base/AppText';
import { width } from '../kit/sizes';
import { color } from '../kit/theme';

type Props = {
  data: readonly string[];
  /** 1: the row starts as soon as the wait is over; else a second later. */
  type?: number;
  /** Together the wait, in milliseconds. */
  rollingInterval?: number;
  rollingTime?: number;
};

/** A row of short texts that crosses the screen once, from right to left. */
export function RollingNotice({ data, type, rollingInterval = 0, rollingTime = 0 }: Props) {
  const { interactions } = useServices();
  const left = useRef(new Animated.Value(width)).current;
  const first = useRef({ type, wait: rollingInterval + rollingTime });

  useEffect(() => {
    let gone = false;
    let cancel = () => {};
    const pause = (milliseconds: number) =>
      new Promise<void>((resolve) => {
        cancel = after(milliseconds, resolve);
      });
    const roll = async () => {
      await interactions.idle();
      if (gone) return;
      await pause(first.current.wait);
      await interactions.idle();
      if (gone) return;
      if (first.current.type !== 1) await pause(1000);
      Animated.timing(left, {
        toValue: -width,
        duration: 10_000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: false,
      }).start();
    };
    void roll();
    return () => {
      gone = true;
      cancel();
      left.stopAnimation();
    };
  }, [interactions, left]);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, { transform: [{ translateX: left }] }]}>
        {data.map((text, index) => (
          <View key={index} style={styles.chip}>
            <AppText style={styles.text}>{text}</AppText>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 10 },
  chip: { paddingVertical: 5, paddingHorizontal: 7, borderRadius: 8, backgroundColor: color.overPicture },
  text: { fontSize: 18, color: color.white },
});
