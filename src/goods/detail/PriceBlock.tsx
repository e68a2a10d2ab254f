import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { fill } from '../../components/kit/fill';
import { color } from '../../components/kit/theme';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import type { GoodsDetailModel } from './GoodsDetailModel';

/** The price of the chosen sku; labels alone until it is known. */
export const PriceBlock = observer(function PriceBlock({ model }: { model: GoodsDetailModel }) {
  const { record } = model.sku;
  if (model.goodsIsFlash) return <FlashPrice model={model} />;
  return (
    <View style={styles.plain}>
      <AppText style={[styles.sign, styles.red]}>
        {'¥ '}
        <AppText style={styles.amount}>{record?.vipPrice}</AppText>
      </AppText>
      {record ? <AppText style={styles.struck}>{`¥${record.nowPrice}`}</AppText> : null}
    </View>
  );
});

const FlashPrice = observer(function FlashPrice({ model }: { model: GoodsDetailModel }) {
  const { goodsFlashState: state, sku } = model;
  const { record } = sku;
  const isAnnounced = state === 1;
  const amount = isAnnounced ? record?.vipPrice : record?.actInfo.actPrice;
  const struck = isAnnounced ? `¥${record?.nowPrice}` : `会员价¥${record?.vipPrice}`;
  return (
    <>
      <View style={styles.flash}>
        <Picture
          source={require('../../resource/imgs/goods/flashBackground.png') as number}
          contentFit="fill"
          style={fill}
        />
        <View style={styles.flashPrices}>
          <AppText style={[styles.sign, styles.white]}>
            ¥<AppText style={styles.flashAmount}>{amount}</AppText>
          </AppText>
          {record ? <AppText style={[styles.struck, styles.paleWhite]}>{struck}</AppText> : null}
        </View>
        <View style={styles.clock}>
          <AppText style={styles.clockTitle}>{state === 2 ? '限时特卖' : '即将特卖'}</AppText>
          {record && !isAnnounced ? (
            <CountdownTimer
              deadline={record.actInfo.ending}
              containerStyle={styles.digits}
              textStyle={styles.digitsText}
              symbolStyle={styles.colon}
            />
          ) : null}
        </View>
      </View>
      {isAnnounced ? (
        <View style={styles.notice}>
          <AppText style={styles.tag}>特卖预告</AppText>
          <AppText style={styles.noticeText}>
            {record ? `${record.actInfo.actStartTimeStr}  特卖价：￥${record.actInfo.actPrice}` : ''}
          </AppText>
        </View>
      ) : null}
    </>
  );
});

const red = color.price;

const styles = StyleSheet.create({
  plain: {
    paddingHorizontal: 16,
    paddingTop: 14,
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    backgroundColor: color.card,
  },
  sign: { fontSize: 17, lineHeight: 36, fontWeight: '600' },
  amount: { fontSize: 32, fontWeight: '700' },
  flashAmount: { fontSize: 28, fontWeight: '700' },
  struck: { fontSize: 14, color: color.hint, textDecorationLine: 'line-through' },
  red: { color: red },
  white: { color: color.white },
  paleWhite: { marginTop: -3, fontSize: 12, lineHeight: 16, color: 'rgba(255,255,255,0.9)' },
  flash: { height: 60, flexDirection: 'row' },
  flashPrices: { width: '57%', paddingLeft: 16, justifyContent: 'center' },
  clock: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5 },
  clockTitle: { fontSize: 13, fontWeight: '600', color: red },
  digits: { minWidth: 20, height: 20, paddingHorizontal: 3, borderRadius: 4, backgroundColor: red },
  digitsText: { fontSize: 12, fontWeight: '600', color: color.white },
  colon: { fontSize: 12, color: red },
  notice: {
    paddingHorizontal: 16,
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: color.card,
  },
  tag: {
    paddingHorizontal: 6,
    fontSize: 11,
    lineHeight: 18,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: red,
    color: red,
  },
  noticeText: { fontSize: 13, color: red },
});
