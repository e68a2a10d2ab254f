import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { ButtonPair, half, PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { color, room } from '../../../components/kit/theme';
import { ClockFace } from '../../../components/time/CountdownTimer';
import { useSecondsLeft } from '../../../components/time/useSecondsLeft';
import { defineScreen } from '../../../core/screen/defineScreen';
import { DetailRow, PlaceRow } from '../../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../../shared/detailFrame/GoodsTitle';
import { FreightRow } from '../FreightRow';
import { SalePage } from '../SalePage';
import { saleParams } from '../saleParams';
import { FlashGoodsModel, type FlashOffer } from './FlashGoodsModel';

/** The page counts down to the end of a flash sale. */
export const FlashSaleGoodsDetailScreen = defineScreen({
  params: saleParams,
  model: (context, given) => new FlashGoodsModel(context, given, 'flash'),
  view: ({ model }) => <FlashPage model={model} hasClock />,
});

export const ActivityGoodsDetailScreen = defineScreen({
  params: saleParams,
  model: (context, given) => new FlashGoodsModel(context, given, 'half'),
  view: ({ model }) => <FlashPage model={model} />,
});

const FlashPage = observer(function FlashPage({ model, hasClock = false }: { model: FlashGoodsModel; hasClock?: boolean }) {
  return (
    <SalePage
      model={model}
      band={hasClock ? ({ ending }) => <Clock ending={ending} /> : undefined}
      foot={({ goods }) => <Foot model={model} goods={goods} />}
    >
      {({ goods, price, listPrice }) => (
        <>
          <GoodsTitle goods={goods}>
            <View style={styles.price}>
              <AppText size="note" tone="accentText" bold style={styles.name}>
                {model.priceName}
              </AppText>
              <Price size="l" amount={price} was={listPrice} wasName={goods.priceName} style={styles.amount} />
            </View>
          </GoodsTitle>
          <Card flush>
            <Rows>
              <PlaceRow label="配送至" place={model.place} />
              <DetailRow label="规格" value={`${goods.skuSale || '请选择规格 数量'}  x1`} onPress={model.buy} />
              <FreightRow goods={goods} />
            </Rows>
          </Card>
        </>
      )}
    </SalePage>
  );
});

function Clock({ ending }: Pick<FlashOffer, 'ending'>) {
  const seconds = useSecondsLeft(ending);
  return (
    <View style={styles.band}>
      <AppText size="note" tone="white">
        {seconds > 0 ? '距离结束' : '已结束'}
      </AppText>
      <ClockFace seconds={seconds} ground="dark" />
    </View>
  );
}

const Foot = observer(function Foot({ model, goods }: { model: FlashGoodsModel } & Pick<FlashOffer, 'goods'>) {
  return (
    <PageFoot>
      <ButtonPair>
        {model.isMember && model.share.isInstalled ? (
          <PrimaryButton title={`分享赚 ¥${goods.shareMoney}`} kind="cart" style={half} onPress={() => void model.share.open()} />
        ) : null}
        <PrimaryButton title={`会员减 ¥${goods.deduc}`} style={half} onPress={model.buy} />
      </ButtonPair>
    </PageFoot>
  );
});

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'baseline', gap: room.xs },
  name: { flexShrink: 0 },
  amount: { flexShrink: 1 },
  band: {
    height: 36,
    paddingHorizontal: room.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.overPicture,
  },
});
