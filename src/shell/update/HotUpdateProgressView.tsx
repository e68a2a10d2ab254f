import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { fill } from '../../components/kit/fill';
import { fitPx } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import type { HotUpdateProgress } from './HotUpdateProgress';

export const HotUpdateProgressView = observer(function HotUpdateProgressView({ model }: { model: HotUpdateProgress }) {
  const { progress, percent } = model;
  return (
    <View style={styles.card}>
      <Picture source={require('../../resource/imgs/hotUpdateBg.png') as number} style={fill} contentFit="fill" />
      <AppText style={styles.title}>正在下载最新版本</AppText>
      <View style={styles.track} role="progressbar" aria-valuenow={percent} aria-valuemin={0} aria-valuemax={100}>
        <LinearGradient
          colors={['#56E3FF', '#33A7FE']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.fill, { width: progress * trackWidth }]}
        />
        <Picture source={require('../../resource/imgs/huojian.png') as number} style={styles.rocket} />
        <AppText
          style={progress < roomForText ? styles.beside : [styles.percent, { right: trackWidth * (1 - progress) + fitPx(12) }]}
        >{`${percent}%`}</AppText>
      </View>
      <AppText style={styles.wait}>新版本正在努力的更新中，请稍等</AppText>
    </View>
  );
});

const trackWidth = fitPx(480);
/** Below this the fill is shorter than its percentage, which then stands beside it. */
const roomForText = 0.16;

const styles = StyleSheet.create({
  card: { width: fitPx(533), height: fitPx(434), alignItems: 'center' },
  title: { marginTop: fitPx(106), fontSize: 15, color: color.white },
  track: {
    width: trackWidth,
    height: fitPx(34),
    marginTop: 'auto',
    borderRadius: fitPx(17),
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: color.page,
  },
  fill: { height: '100%', borderRadius: fitPx(17) },
  percent: { position: 'absolute', fontSize: 12, color: color.white },
  beside: { marginLeft: fitPx(8), fontSize: 12, color: color.hint },
  rocket: { width: fitPx(47), height: fitPx(25) },
  wait: { marginTop: fitPx(28), marginBottom: fitPx(32), fontSize: 12, color: color.hint },
});
