/*
 * Draws the price of the chosen sku in one of three forms: a line to tap when the sku is missing,
 * the flash price, or the plain price. PriceBlock picks the form, and FlashPrice tells an
 * announced sale from the other states by the model's flashState. Both are observers, so a load
 * that brings another record changes the price without further calls.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { color, room } from '../../components/kit/theme';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { FlashState } from '../shared/skuRecord';
import type { GoodsDetailModel } from './GoodsDetailModel';

/** The price of the chosen sku. */
export const PriceBlock = observer(function PriceBlock({ model }: { model: GoodsDetailModel }) {
  const { record, isMissing, load } = model.sku;
  // Has to come first: the forms below can also be drawn without a record, but offer no way to ask
  // for it again.
  if (isMissing) {
    return (
      <Touch style={styles.missing} onPress={() => void load()}>
        <AppText size="body" tone="soft">
          价格加载失败，<AppText tone="accentText">点击刷新</AppText>
        </AppText>
      </Touch>
    );
  }
  if (model.goodsIsFlash) return <FlashPrice model={model} />;
  // Both amounts stay undefined until the record is there.
  return <Price size="l" amount={record?.vipPrice} was={record?.nowPrice} />;
});

const FlashPrice = observer(function FlashPrice({ model }: { model: GoodsDetailModel }) {
  const { flashState: state, sku } = model;
  // The state may be known from the opener while the record is still on its way, hence the checks
  // before its fields are put into a text or a countdown.
  const { record } = sku;
  // Decides which price is the large one. With a vipPrice of 30, a nowPrice of 40 and an actPrice
  // of 20, an announced sale shows 30 with ¥40 struck out and names 20 in the notice below; any
  // other state shows 20 with 会员价¥30 struck out.
  const isAnnounced = state === FlashState.announced;
  // Only the running state reads 限时特卖, the others 即将特卖. The countdown is left out for an announced
  // sale, whose notice gives the start instead; where it runs, its end loads the sku again, which
  // can bring the next state.
  return (
    <>
      <View style={styles.flash}>
        <View style={styles.prices}>
          <Price size="l" amount={isAnnounced ? record?.vipPrice : record?.actInfo.actPrice} />
          {record ? (
            <AppText size="note" tone="hint" style={styles.struck}>
              {isAnnounced ? `¥${record.nowPrice}` : `会员价¥${record.vipPrice}`}
            </AppText>
          ) : null}
        </View>
        <View style={styles.clock}>
          <AppText size="note" tone="accentText" bold>
            {state === FlashState.running ? '限时特卖' : '即将特卖'}
          </AppText>
          {record && !isAnnounced ? (
            <CountdownTimer deadline={record.actInfo.ending} ground="tint" onEnd={() => void sku.load()} />
          ) : null}
        </View>
      </View>
      {isAnnounced && record ? (
        <View style={styles.notice}>
          <Tag look="line">特卖预告</Tag>
          <AppText size="note" tone="accentText">
            {`${record.actInfo.actStartTimeStr}  特卖价：￥${record.actInfo.actPrice}`}
          </AppText>
        </View>
      ) : null}
    </>
  );
});

/**
 * The negative margins pull the tinted band out by room.l at the top and on both sides, and the
 * equal horizontal padding brings its text back into line.
 */
const styles = StyleSheet.create({
  missing: { minHeight: 32, justifyContent: 'center' },
  flash: {
    marginHorizontal: -room.l,
    marginTop: -room.l,
    paddingHorizontal: room.l,
    paddingVertical: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.tint,
  },
  prices: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
  clock: { alignItems: 'flex-end', gap: 6 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: room.s },
});
