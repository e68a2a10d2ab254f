/*
 * Draws a card as a strip with the title, and below it the number and password, if there is a
 * number, and the text. The look is a key into `strips` and decides the picture only; the layout
 * is the same for each. It keeps no state, so pages can use it for a card that is offered as well
 * as for one that was issued.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { fill } from '../../components/kit/fill';
import { color, room } from '../../components/kit/theme';

/** By the kind of card. */
const strips = {
  // Wrapped in functions, so that a picture is required only when its look is drawn.
  partner: () => require('../../resource/imgs/member/cardHead1.png') as number,
  annual: () => require('../../resource/imgs/member/cardHead2.png') as number,
  spring: () => require('../../resource/imgs/member/cardHead3.png') as number,
  ski: () => require('../../resource/imgs/member/cardHead4.png') as number,
};

/**
 * Taken from the keys of `strips`, so a new entry there widens the type by itself.
 */
export type CardLook = keyof typeof strips;

type Props = {
  /**
   * Without a look the strip shows just its background colour.
   */
  look?: CardLook;
  title: string;
  /** At the right end of the strip. */
  aside?: ReactNode;
  /**
   * Undefined or empty hides the password line too, as one check covers both.
   */
  number?: string;
  password?: string;
  text: string;
};

/** An annual card: its name on a coloured strip, its number once there is one, and what it is for. */
export function CardFace({ look, title, aside, number, password = '', text }: Props) {
  return (
    <Card flush>
      <View style={styles.strip}>
        {look ? <Picture source={strips[look]()} style={fill} /> : null}
        <AppText size="title" tone="white" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        {aside}
      </View>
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

/**
 * `title` takes the free width and is held to one line, which keeps `aside` at the right end
 * however long the name is.
 */
const styles = StyleSheet.create({
  strip: {
    backgroundColor: color.memberCard,
    minHeight: 52,
    paddingHorizontal: room.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  title: { flex: 1 },
  body: { padding: room.l, gap: room.xs },
});
