/*
 * Puts the goods page together: the route's parameters become a GoodsDetailModel, and the view
 * lays out pictures, title, price, sku, place, recommendations and description around it.
 * GoodsDetailFrame hands the loaded goods to the inner function, so the parts inside can take the
 * goods for granted. The sku may come later, and what depends on it reads model.sku for itself.
 * The spec sheet and the share sheets lie over the page.
 */
import { observer } from 'mobx-react-lite';

import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { DetailPage } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import { BottomSheet } from '../../components/overlay/Sheet';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { GoodsDetailFrame } from '../shared/detailFrame/GoodsDetailFrame';
import { GoodsHtml } from '../shared/detailFrame/GoodsHtml';
import { DetailRow, PlaceRow } from '../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../shared/detailFrame/GoodsTitle';
import { Recommendations } from '../shared/detailFrame/Recommendations';
import type { GoodsDetail } from '../shared/goodsRecord';
import { GoodsSpecModal } from '../specSheet/GoodsSpecModal';
import { BottomBar } from './BottomBar';
import { GoodsDetailModel } from './GoodsDetailModel';
import { PriceBlock } from './PriceBlock';

export const NewGoodsDetailScreen = defineScreen({
  params: {
    id: param.text(),
    skuId: param.text(),
    activityId: param.text(),
    goodsIsFlash: param.flag(),
    isBuy: param.number(),
    comeFromFree: param.flag(),
  },
  // The parameters pass straight into the model's Params, so a new one has to be added here, there
  // and in RouteParams.
  model: (context, params) => new GoodsDetailModel(context, params),
  // model.sheet alone decides whether the spec sheet is visible: openSheet sets it and closing
  // clears it, so there is no second flag to keep in step. GoodsSpecModal is mounted only while
  // that model exists. A retry runs model.start and thereby asks for the goods and a known sku
  // again.
  view: ({ model }) => (
    <GoodsDetailFrame page={model.page} sku={model.sku} onRetry={model.start}>
      {(goods) => (
        <>
          <DetailPage
            top={<Gallery pictures={goods.banner} />}
            actions={<ShareButton share={model.share.page} />}
            hasTopButton
            sections={[
              { tab: '宝贝', content: <Goods model={model} goods={goods} /> },
              { tab: '详情', content: <Recommendations goods={goods.recommend} /> },
              { content: <GoodsHtml html={goods.goodContent} /> },
            ]}
            foot={<BottomBar model={model} goods={goods} />}
          />
          <BottomSheet visible={model.sheet !== undefined} onClose={model.sheet?.close}>
            {model.sheet ? <GoodsSpecModal model={model.sheet} /> : null}
          </BottomSheet>
          <ShareSheets share={model.share.page} />
        </>
      )}
    </GoodsDetailFrame>
  ),
});

type GoodsProps = { model: GoodsDetailModel; goods: GoodsDetail };

/**
 * An observer of its own, so that a new sku text, which is read here, need not redraw the whole
 * page.
 */
const Goods = observer(function Goods({ model, goods }: GoodsProps) {
  // The row for the sku goes through chooseSpec and so requires a login before the sheet opens;
  // the row for freight has no handler and only informs.
  return (
    <>
      <GoodsTitle goods={goods}>
        <PriceBlock model={model} />
      </GoodsTitle>
      <Card flush>
        <Rows>
          <DetailRow label="规格" value={model.sku.text} onPress={model.chooseSpec} />
          <PlaceRow label="送至" place={model.sku.place} />
          <DetailRow label="运费" value={goods.goodFreight} />
        </Rows>
      </Card>
    </>
  );
});
