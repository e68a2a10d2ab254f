import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { color, room } from '../../components/kit/theme';

/** Each kind of card has a strip of its own. */
const strips = {
  partner: ['#3B7FD1', '#6FB4F2'],
  annual: ['#DE3610', '#FF7D50'],
  ski: ['#4A5FC1', '#8FA4F3'],
  spring: ['#1E8A7E', '#54C3B4'],
  plain: [color.memberCard, color.member],
} as const;

type Props = {
  look: keyof typeof strips;
  title: string;
  /** At the right end of the strip. */
  aside?: ReactNode;
  number?: string;
  password?: string;
  text: string;
};

/** An annual card: its name on a coloured strip, its number once there is one, and what it is for. */
export function CardFace({ look, title, aside, number, password = '', text }: Props) {
  return (
    <Card flush>
      <LinearGradient colors={strips[look]} start={[0, 0]} end={[1, 0]} style={styles.strip}>
        <AppText size="title" tone="white" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        {aside}
      </LinearGradient>
      <View style={styles.body}>
        {number ? (
          <>
            <SumLine label="卡号：" value={number} />
            <SumLine label="密码：" value={password} />
          </>
        ) : null}
        <AppText size="body" tone="soft">
          {text}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.m },
  title: { flex: 1 },
  body: { padding: room.l, gap: room.xs },
});
