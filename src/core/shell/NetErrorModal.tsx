/*
 * Lays a dimmed cover over the app and slides a card up to its middle in 250 ms. The button does
 * no more than set `netErrorVisible` in the shared store to false.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { fill } from '../../components/kit/fill';
import { height } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { useBackKey } from '../../components/overlay/useBackKey';
import { useServices } from '../screen/contexts';

/** Opens whenever a request fails, and only its button closes it. A browser may be unable to fetch its picture. */
export function NetErrorModal() {
  const { appStore } = useServices();
  const close = () => {
    appStore.netErrorVisible = false;
  };
  // The handler answers true and does nothing else, so the back key never reaches `close`.
  useBackKey(() => true);
  // The ref keeps one value over all renders; a new one would throw the card back down. It starts
  // `height` below its resting place, so with a height of 800 it runs from 800 to 0.
  const offset = useRef(new Animated.Value(height)).current;
  // `offset` never changes, so the slide runs once per mount, and an unmount in the middle of it
  // stops it.
  useEffect(() => {
    const run = Animated.timing(offset, { toValue: 0, duration: 250, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [offset]);
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <Animated.View style={[styles.card, { transform: [{ translateY: offset }] }]}>
        <Picture source={require('../../resource/imgs/netError.png') as number} style={styles.picture} />
        <AppText size="title" bold>网络开小差了</AppText>
        <AppText size="note" tone="soft">请检查网络后再试一次</AppText>
        <PrimaryButton title="我知道了" style={styles.button} onPress={close} />
      </Animated.View>
    </View>
  );
}

/**
 * The card centres its children, which would shrink the button to its title; `stretch` gives it
 * the 290 less the padding on both sides.
 */
const styles = StyleSheet.create({
  dim: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
  card: { width: 290, padding: room.xl, gap: room.xs, alignItems: 'center', borderRadius: corner.card, backgroundColor: color.card },
  picture: { width: 200, height: 125 },
  button: { alignSelf: 'stretch', marginTop: room.l },
});
