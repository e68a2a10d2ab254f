/*
 * Shows the sale of the day as a card with a countdown and its goods, three to a row. It keeps no
 * state: the sale comes ready from the model's content, and taps and the end of the clock go back
 * through callbacks. HomeHeader ties the end of the clock to the model's reload, so it is a new
 * answer from the server that changes the card.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color, corner, room, type } from '../../components/kit/theme';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import type { SaleGoods, Seckill } from './homeContent';

type Props = {
  /**
   * Its deadline is missing when the server sent no time of its own; the card then stands without
   * a countdown.
   */
  seckill: Seckill;
  onOpen: (goods: SaleGoods) => void;
  onMore: () => void;
  /** The clock has run out. */
  onEnd: () => void;
};

export function SeckillStrip({ seckill, onOpen, onMore, onEnd }: Props) {
  // isOver was settled when the answer was read and does not turn by itself as the clock reaches
  // zero. Until a newer sale takes its place, the card stays.
  if (seckill.isOver) return null;
  // A sale that is still to come is shown as well: with a start of 100, an end of 200 and a
  // present of 70 the clock counts 30 down to the start, and onEnd then means that the sale
  // begins.
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Picture source={require('../../resource/imgs/mall/flash.png') as number} style={styles.icon} />
        <AppText style={styles.title}>今日秒杀</AppText>
        {seckill.deadline ? <CountdownTimer deadline={seckill.deadline} onEnd={onEnd} /> : null}
        <Touch accessibilityLabel="更多秒杀" hitSlop={4} style={styles.more} onPress={onMore}>
          <Icon name="chevron-right" size={18} tone="mark" />
        </Touch>
      </View>
      <AppText style={styles.subtitle}>爆款限时秒杀抢购</AppText>
      <View style={styles.goods}>
        {seckill.goods.map((goods, index) => (
          <Touch key={index} style={styles.cell} onPress={() => onOpen(goods)}>
            <Picture source={goods.picture} style={styles.cover} />
            <AppText numberOfLines={1} style={styles.name}>
              {goods.name}
            </AppText>
            <View style={styles.priceLine}>
              <AppText size="mini" tone="accentText">
                秒杀价：
              </AppText>
              <AppText size="mini" tone="accentText">
                <AppText style={styles.price}>{goods.price}</AppText>元
              </AppText>
            </View>
          </Touch>
        ))}
      </View>
    </View>
  );
}

/**
 * Three cells of 33.33% come to 99.99%, so a fourth goes to the next row. The price line's
 * negative margin takes back the cell's side padding and gives the price the full width of the
 * cell.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: room.m, paddingVertical: room.m, borderRadius: corner.card, backgroundColor: color.card },
  heading: { flexDirection: 'row', alignItems: 'center', paddingLeft: room.l },
  icon: { width: 18, height: 18, marginRight: 4 },
  title: { ...type.title, color: color.text, marginRight: room.s },
  subtitle: { paddingHorizontal: room.l, ...type.note, color: color.hint },
  goods: { flexDirection: 'row', flexWrap: 'wrap', marginTop: room.xs, paddingHorizontal: room.s },
  cell: { width: '33.33%', alignItems: 'center', paddingVertical: 6, paddingHorizontal: room.xs },
  cover: { width: '100%', aspectRatio: 1, borderRadius: corner.inner },
  name: { marginTop: 6, ...type.note, color: color.text },
  // Where room is short the price takes a line of its own.
  priceLine: {
    marginTop: 2,
    marginHorizontal: -room.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'baseline',
  },
  price: { fontSize: type.body.fontSize, fontWeight: '700' },
  more: { width: 40, height: 36, marginLeft: 'auto', alignItems: 'center', justifyContent: 'center' },
});
