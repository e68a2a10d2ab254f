import { findGroup } from '../../../operator/activities/teams';
import type { PageShare } from '../../components/share/PageShare';
import { showcase } from '../../../operator/mall/showcase';
import { onSale, startGroup } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp, type TestApp } from '../../../test/testApp';
import { BargainGoodsModel } from '../../goods/activity/bargain/BargainGoodsModel';
import { FreeGoodsModel } from '../../goods/activity/claim/FreeGoodsModel';
import { FlashGoodsModel } from '../../goods/activity/flash/FlashGoodsModel';
import { BargainProgressModel } from '../bargain/BargainProgressModel';
import { GroupProgressModel } from '../group/GroupProgressModel';
import { PointsGoodsModel } from '../points/PointsGoodsModel';
import { PointsMallModel } from '../points/PointsMallScreen';

/** 周远, whose code is 170014. */
const codes = 'reCode=170014';

type Page = (app: TestApp) => { share: PageShare; page: string };

const pages: Record<string, Page> = {
  'a group': (app) => {
    const { state } = app.operator;
    const order = startGroup(app);
    state.orders.pay(order.number);
    const model = new GroupProgressModel(app.openScreen(), { ordersn: order.number, type: 1 });
    model.start();
    const { id } = findGroup(state, order.detail.sale!.foundId!)!;
    return { share: model.share, page: `GroupDetail/GroupDetail?${codes}&uid=10002&id=${id}` };
  },
  'a bargain': (app) => {
    const model = new BargainProgressModel(app.openScreen(), { id: '70001', address: undefined });
    return { share: model.share, page: `HelpDetails/HelpDetails?${codes}&isFriend=true&found_id=70001&uid=10002` };
  },
  'goods to bargain for': (app) => {
    const { activityId, goodsId: id, skuId } = onSale(app, 'bargain');
    const model = new BargainGoodsModel(app.openScreen(), { id, skuId, activityId });
    model.start();
    return { share: model.sale.share, page: `BargainDetails/BargainDetails?${codes}&uid=10002&id=${activityId}` };
  },
  'half-price goods': (app) => {
    const { activityId, goodsId: id, skuId } = onSale(app, 'half');
    const model = new FlashGoodsModel(app.openScreen(), { id, skuId, activityId }, 'half');
    void model.start();
    const page = `RushBuyDetail/RushBuyDetail?${codes}&activityId=${activityId}&uid=10002&goodsId=${id}`;
    return { share: model.share, page };
  },
  'free goods': (app) => {
    const id = String(showcase.free);
    const model = new FreeGoodsModel(app.openScreen(), { id, skuId: `${id}01`, activityId: '' });
    model.start();
    return { share: model.sale.share, page: `details/details?${codes}&goodsId=${id}&uid=10002&skuid=${id}01` };
  },
  'the points mall': (app) => ({
    share: new PointsMallModel(app.openScreen()).share,
    page: `IntegralMall/IntegralMall?${codes}&uid=10002`,
  }),
  'goods for coins': (app) => ({
    share: new PointsGoodsModel(app.openScreen(), '1022').share,
    page: `IntegralMallDatail/IntegralMallDatail?${codes}&goodsId=1022&uid=10002`,
  }),
};

test.each(Object.entries(pages))('the card of %s opens its page of the mini-program', async (_, open) => {
  const app = createTestApp();
  app.logIn('13800000002');
  await app.appStore.refreshData();
  const { share, page } = open(app);
  await settled();
  const card = await share.ways.card();
  expect(card).toMatchObject({ path: `page/Dovuzuvi/pages/${page}`, desc: ' ' });
  expect(card?.webpageUrl).toContain('hotelShare.html');
});
