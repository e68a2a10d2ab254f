import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { fill } from '../kit/fill';

/** Covers its parent, and takes its taps, while something is on its way. */
export function LoadingView({ isShow = false }: { isShow?: boolean }) {
  if (!isShow) return null;
  return (
    <View style={styles.cover} accessibilityRole="progressbar" accessibilityLabel="努力加载中..">
      <Picture source={require('../../resource/icons/Loading.gif') as number} style={styles.picture} />
      <AppText style={styles.text}>努力加载中..</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255,255,255,0.6)' },
  picture: { width: 81.5, height: 70 },
  text: { marginTop: 5, fontSize: 12, color: '#999999' },
});
