import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Price } from '../base/Price';
import { Touch } from '../base/Touch';
import { Card } from '../cards/Card';
import type { IconName } from '../kit/iconPaths';
import { room, type ColorName } from '../kit/theme';
import { SellerHead } from './SellerHead';

/** The member must act, it went well, or it is over. */
export type OrderTone = 'act' | 'done' | 'over';

const tones: Record<OrderTone, ColorName> = { act: 'accentText', done: 'success', over: 'hint' };

type Props = {
  /** Who sells it. */
  name?: string;
  icon?: IconName;
  state: string;
  tone?: OrderTone;
  /** What stands before the amount. */
  summary: string;
  /** In money, or a view of what else paid for it. */
  amount: string | ReactElement;
  /** Absent where the card tells everything. */
  onPress?: () => void;
  /** What was ordered: `ItemRow`s. */
  children: ReactNode;
  /** Small `PrimaryButton`s, the most wanted last. */
  buttons?: ReactNode;
};

/** One order of a list. Its buttons lie beside the area that opens it, so that each can be reached alone. */
export function OrderCard({ name, icon, state, tone = 'act', summary, amount, onPress, children, buttons }: Props) {
  return (
    <Card>
      <Touch disabled={!onPress} accessibilityRole={onPress ? 'button' : 'none'} style={styles.order} onPress={onPress}>
        <SellerHead name={name} icon={icon}>
          <AppText size="note" tone={tones[tone]} numberOfLines={1} style={styles.state}>
            {state}
          </AppText>
        </SellerHead>
        <View style={styles.items}>{children}</View>
        <View style={styles.sum}>
          <AppText size="note" tone="soft">
            {summary}
          </AppText>
          {typeof amount === 'string' ? <Price size="s" amount={amount} /> : amount}
        </View>
      </Touch>
      {buttons ? (
        <View style={styles.foot}>
          <Touch aria-hidden tabIndex={-1} style={styles.rest} onPress={onPress} />
          {buttons}
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  // Leaves the ring of the keyboard's focus some air.
  order: { margin: -room.s, padding: room.s },
  state: { maxWidth: '50%' },
  items: { gap: room.m },
  sum: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 2, marginTop: room.m },
  foot: { flexDirection: 'row', gap: room.s, marginTop: room.m },
  rest: { flex: 1 },
});
