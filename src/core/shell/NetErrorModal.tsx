import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { fill } from '../../components/kit/fill';
import { height } from '../../components/kit/sizes';
import { useBackKey } from '../../components/overlay/useBackKey';
import { useServices } from '../screen/contexts';

/** Opens whenever a request fails, and only its button closes it. A browser may be unable to fetch its picture. */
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
      <Animated.View style={[styles.card, { transform: [{ translateY: offset }] }]}>
        <Picture source={require('../../resource/imgs/netError.png') as number} style={styles.picture} />
        <AppText style={styles.title}>网络开小差了</AppText>
        <AppText style={styles.advice}>请检查网络后再试一次</AppText>
        <PrimaryButton title="我知道了" style={styles.button} onPress={close} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  card: { width: 290, padding: 24, alignItems: 'center', borderRadius: 12, backgroundColor: '#FFFFFF' },
  picture: { width: 200, height: 125 },
  title: { marginTop: 16, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: '#333333' },
  advice: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '#666666' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
