import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBarHeight, type BarSlots } from '../bars/BarFrame';
import { LightBar } from '../bars/LightBar';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import type { IconName } from '../kit/iconPaths';
import { fill } from '../kit/fill';
import { fittedSize } from '../kit/fittedSize';
import { width } from '../kit/sizes';
import { color, corner, room, type } from '../kit/theme';

/** The bar above a `MoneyHeader`. */
export function MoneyBar(bar: BarSlots & { title: string }) {
  return (
    <View style={styles.bar}>
      <Ground />
      <LightBar {...bar} />
    </View>
  );
}

/** One picture behind the bar and what follows it. */
function Ground({ top = 0 }) {
  return <Picture source={pictures.money()} contentFit="cover" style={[styles.picture, { top }]} />;
}

type Side = { title: string; onPress: () => void; icon?: IconName; left?: boolean };

type Props = {
  /** As the server sent it; nothing is shown until it is known. */
  amount?: string | number;
  label?: string;
  /** The words stand below the sum. */
  labelBelow?: boolean;
  sign?: string;
  /** Small ways out, at the edges of the screen. */
  sides?: readonly Side[];
  /** Some lie around the sum. */
  coins?: boolean;
  /** Without a sum: just high enough for the card to begin on the coloured ground. */
  short?: boolean;
  /** Between the bar and the sum: a notice. */
  notice?: ReactNode;
  /** Cards over the lower edge. */
  children?: ReactNode;
};

/** The one sum that a page is about, large on a coloured ground, with cards over its lower edge. */
export function MoneyHeader({ amount, label, labelBelow, sign = '￥', sides = [], coins, short, notice, children }: Props) {
  const words = label ? (
    <AppText size="note" tone="white" style={styles.label}>
      {label}
    </AppText>
  ) : null;
  return (
    <View>
      <View>
        <View style={styles.ground}>
          <Ground top={-useBarHeight()} />
        </View>
        <LinearGradient colors={[color.buy, color.page]} style={styles.fading} />
        {notice}
        <View style={[styles.sum, coins && styles.wide, short && styles.short]}>
          {coins ? <Picture source={pictures.coins()} placeholder={null} style={styles.coins} /> : null}
          {labelBelow ? null : words}
          <AppText
            tone="white"
            numberOfLines={1}
            style={[type.hero, { fontSize: fittedSize(amount, width - (sides.length > 0 ? 210 : 80), type.hero.fontSize) }]}
          >
            {amount === undefined || amount === '' ? (
              '\u00a0'
            ) : (
              <>
                {sign ? <AppText style={styles.sign}>{`${sign} `}</AppText> : null}
                {amount}
              </>
            )}
          </AppText>
          {labelBelow ? words : null}
          {sides.map(({ title, onPress, icon, left }) => (
            <Touch key={title} hitSlop={8} style={[styles.side, left ? styles.left : styles.right]} onPress={onPress}>
              <AppText size="note" tone={left ? 'white' : 'accentText'}>
                {title}
              </AppText>
              {icon ? <Icon name={icon} size={14} tone={left ? 'white' : 'accentText'} /> : null}
            </Touch>
          ))}
        </View>
      </View>
      {children}
    </View>
  );
}

const pictures = {
  money: () => require('../../resource/imgs/wallet/headerMoney.png') as number,
  coins: () => require('../../resource/imgs/wallet/headerCoins.png') as number,
};

const styles = StyleSheet.create({
  bar: { backgroundColor: color.buy, overflow: 'hidden' },
  picture: { position: 'absolute', left: 0, right: 0, height: 240 },
  ground: { ...fill, overflow: 'hidden', backgroundColor: color.buy },
  fading: { position: 'absolute', top: '100%', left: 0, right: 0, height: 72 },
  // Else the wider edges of the buttons let the page slide sideways.
  sum: { minHeight: 104, paddingTop: room.m, paddingHorizontal: room.l, alignItems: 'center', overflow: 'hidden' },
  wide: { minHeight: 132 },
  short: { minHeight: 0, height: 48 },
  coins: { position: 'absolute', left: 0, right: 0, bottom: 0, aspectRatio: 375 / 80 },
  label: { lineHeight: 22 },
  sign: { fontSize: 22 },
  side: {
    position: 'absolute',
    top: room.m,
    height: 28,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  right: { right: 0, borderTopLeftRadius: corner.round, borderBottomLeftRadius: corner.round, backgroundColor: color.card },
  left: {
    left: 0,
    borderTopRightRadius: corner.round,
    borderBottomRightRadius: corner.round,
    backgroundColor: color.overPicture,
  },
});
