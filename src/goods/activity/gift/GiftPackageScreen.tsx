import { PageFoot } from '../../../components/bars/PageFoot';
import { Price } from '../../../components/base/Price';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { defineScreen } from '../../../core/screen/defineScreen';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { askGoods } from '../../shared/askGoods';
import { DetailRow, PlaceRow } from '../../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../../shared/detailFrame/GoodsTitle';
import { readGoodsDetail } from '../../shared/goodsRecord';
import { FreightRow } from '../FreightRow';
import { SaleModel } from '../SaleModel';
import { SalePage } from '../SalePage';
import { saleParams, type SaleParams } from '../saleParams';

export function giftPackage(context: ScreenContext, params: SaleParams) {
  return new SaleModel(context, params, {
    ask: () => askGoods(context, params),
    read: ({ data }) => ({ goods: readGoodsDetail(data) }),
    price: ({ goods }) => goods.goodVipPrice,
  });
}

/** A gift package of the membership, sold one at a time. */
export const GiftPackageScreen = defineScreen({
  params: saleParams,
  model: giftPackage,
  view: ({ model }) => {
    const buy = () => model.buy({ action: 'gift', maxCount: 1 });
    return (
      <SalePage
        model={model}
        foot={() => (
          <PageFoot>
            <PrimaryButton title="立即购买" onPress={buy} />
          </PageFoot>
        )}
      >
        {({ goods }) => (
          <>
            <GoodsTitle goods={goods}>
              <Price size="l" amount={goods.goodVipPrice} was={goods.nowPrice} wasName="市场价" />
            </GoodsTitle>
            <Card flush>
              <Rows>
                <PlaceRow label="配送至" place={model.sku.place} note={model.sku.stockNote} />
                <DetailRow label="规格" value={`${goods.skuSale || '请选择规格 数量'}  x1`} onPress={buy} />
                <FreightRow goods={goods} />
              </Rows>
            </Card>
          </>
        )}
      </SalePage>
    );
  },
});
