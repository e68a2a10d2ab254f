import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useBarHeight } from '../bars/BarFrame';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Card } from '../cards/Card';
import { fill } from '../kit/fill';
import { color, gradients, room } from '../kit/theme';
import { Steps, type Step } from './Steps';

const pictures = {
  pay: () => require('../../resource/imgs/orders/state0.png') as number,
  pack: () => require('../../resource/imgs/orders/state1.png') as number,
  way: () => require('../../resource/imgs/orders/state3.png') as number,
  done: () => require('../../resource/imgs/orders/state4.png') as number,
};

export type OrderState = {
  /** "等待付款" */
  title: string;
  /** What comes next, in one short line. */
  note?: string;
  picture?: keyof typeof pictures;
  steps?: readonly Step[];
};

/** How far an order has come, large, at the top of its page. The first card lies half on it. */
export function OrderHead({ title, note, picture, steps }: OrderState) {
  const barHeight = useBarHeight();
  return (
    <View>
      <View style={[styles.ground, { height: barHeight + 148 }]}>
        <LinearGradient colors={gradients.state} locations={[0.6, 1]} start={[0, 0]} end={[1, 0.2]} style={fill} />
        <LinearGradient colors={[`${color.page}00`, color.page]} locations={[0.55, 1]} style={fill} />
      </View>
      <View style={[styles.state, { marginTop: barHeight }]}>
        <View style={styles.words}>
          <AppText size="figure" tone="white" accessibilityRole="header" numberOfLines={1}>
            {title}
          </AppText>
          {note ? (
            <AppText size="note" tone="white" numberOfLines={2}>
              {note}
            </AppText>
          ) : null}
        </View>
        {picture ? <Picture source={pictures[picture]()} style={styles.picture} /> : null}
      </View>
      {steps?.length ? (
        <Card>
          <Steps steps={steps} />
        </Card>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
  state: {
    minHeight: 72,
    paddingHorizontal: room.xl,
    paddingBottom: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.l,
  },
  words: { flex: 1 },
  picture: { width: 56, height: 56 },
});
