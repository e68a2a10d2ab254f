import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fitPx, height } from '../../components/kit/sizes';
import { useBackKey } from '../../components/overlay/useBackKey';
import { useServices } from '../screen/contexts';

/** Opens whenever a request fails. Only its button, drawn in the picture, closes it. */
export function NetErrorModal() {
  const { appStore } = useServices();
  const close = () => {
    appStore.netErrorVisible = false;
  };
  useBackKey(() => true);
  const offset = useRef(new Animated.Value(height)).current;
  useEffect(() => {
    const run = Animated.timing(offset, { toValue: 0, duration: 250, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [offset]);
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        <Picture source={require('../../resource/imgs/netError.png') as number} style={styles.picture} />
        <Touch accessibilityLabel="我知道了" style={styles.button} onPress={close} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: {
    ...fill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  picture: { width: fitPx(580), height: fitPx(720) },
  button: { position: 'absolute', bottom: fitPx(95), width: fitPx(580), height: fitPx(99) },
});
