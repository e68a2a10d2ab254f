/*
 * Draws the sku sheet of normal goods. Price, picture and sale note come from `specInfo`, the last
 * confirmed record, while the spec rows follow `choice`; when the two speak of different skus, the
 * frame is told that it is stale. The foot holds a spinner while a sku is loading, a way to
 * similar goods when it is sold out, and otherwise the buttons to buy.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, type } from '../../components/kit/theme';
import { currentPrice } from '../shared/currentPrice';
import type { GoodsSpecModel } from './GoodsSpecModel';
import { SheetPrice } from './SheetPrice';
import { SpecSheetFrame } from './SpecSheetFrame';

export const GoodsSpecModal = observer(function GoodsSpecModal({ model }: { model: GoodsSpecModel }) {
  const { specInfo, choice, input, isReloading } = model;
  // Where the sku gives no `amount` or `struck`, the prices of the goods itself are shown.
  const { amount, struck } = currentPrice(specInfo);
  // Without `isSale` the state counts as 0 but there is no text, so no note appears. A state of 0
  // with a text shows that text.
  const { saleState = 0, saleDetail } = specInfo.isSale ?? {};
  return (
    <SpecSheetFrame
      choice={choice}
      picture={specInfo.img}
      album={input.data.banner}
      head={
        <>
          <SheetPrice amount={amount || input.data.goodVipPrice} struck={`¥ ${struck || input.data.goodPrice}`} />
          {saleState < 1 && saleDetail ? <AppText style={styles.soldOut}>{saleDetail}</AppText> : null}
        </>
      }
      skuId={model.confirmedSkuId}
      isStale={choice.skuId !== model.confirmedSkuId}
      busy={model.adding.busy}
      onPress={model.press}
      onClose={model.close}
    >
      {isReloading ? (
        <ActivityIndicator color={color.accentText} style={styles.button} />
      ) : model.isSoldOut ? (
        <PrimaryButton kind="quiet" title="热脱销 找相似" style={styles.button} onPress={model.findSimilar} />
      ) : (
        <>
          {input.showShoppingCar ? (
            <PrimaryButton kind="cart" title="加入购物车" style={styles.button} onPress={() => void model.addToCart()} />
          ) : null}
          <PrimaryButton title="立即购买" style={styles.button} onPress={model.buy} />
        </>
      )}
    </SpecSheetFrame>
  );
});

const styles = StyleSheet.create({
  soldOut: { ...type.note, color: color.accentText },
  button: { flex: 1 },
});
