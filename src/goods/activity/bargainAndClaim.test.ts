import { showcase } from '../../../operator/mall/showcase';
import { onSale } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { BargainGoodsModel } from './bargain/BargainGoodsModel';
import { FreeGoodsModel } from './claim/FreeGoodsModel';
import { GroupDetailsModel } from './group/GroupDetailsModel';

test('a bargain is begun from its goods, at the price that friends can reach', async () => {
  const app = createTestApp();
  app.logIn();
  const { activityId, goodsId: id, skuId } = onSale(app, 'bargain');
  const model = new BargainGoodsModel(app.openScreen('BargainGoodsDetail'), { id, skuId, activityId });
  model.start();
  await settled();
  const { lowest, price, goods } = model.sale.page.value!;
  const shown = () => {
    const { price, was } = model.sale.sheet.open!.input;
    return [price, was];
  };
  model.buyAlone();
  expect(shown()).toEqual([goods.goodVipPrice, price]);
  model.startBargain();
  expect(shown()).toEqual([lowest, price]);
  const sheet = model.sale.sheet.open!;
  sheet.act();
  sheet.act();
  // The sheet closes first.
  while (app.stack.top.id === 'BargainGoodsDetail') await new Promise((resolve) => setTimeout(resolve, 20));
  expect(app.operator.callsTo('createBargainInfo')).toHaveLength(1);
  expect(app.stack.top).toMatchObject({ id: 'BargainDetailPage', params: { address: { proviceId: 330000 } } });
});

test('a free piece leads a member with an address to the settle page, and nobody else', async () => {
  const app = createTestApp();
  const params = { id: String(showcase.free), skuId: `${showcase.free}01`, activityId: '' };
  const open = async () => {
    const model = new FreeGoodsModel(app.openScreen('FreelyGoodsDetail'), params);
    model.start();
    await settled();
    return model;
  };
  (await open()).claim();
  expect(app.HUD.text).toBe('请先登录');
  app.logIn('13800000003');
  const model = await open();
  model.claim();
  expect([app.HUD.text, app.stack.top.id]).toEqual(['请选择配送地址', 'FreelyGoodsDetail']);
  app.logIn();
  await settled();
  model.claim();
  expect(app.stack.top).toMatchObject({
    id: 'settleAccounts',
    params: { productNum: 1, type: 1, address: { proviceId: 330000 } },
  });
});

test('who joins a group orders in that group; before it has loaded there is nothing to join', async () => {
  const app = createTestApp();
  app.logIn();
  const { goodsId } = onSale(app, 'group');
  const id = `2${goodsId}1`;
  const model = new GroupDetailsModel(app.openScreen('GroupDetails'), { id, address: undefined });
  model.join();
  expect(model.sheet.open).toBeUndefined();
  model.load();
  await settled();
  model.join();
  expect(model.sheet.open!.input).toMatchObject({ action: 'group', foundId: id, isTeamLeader: false, goodsId });
});
