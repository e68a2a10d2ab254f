/*
 * Drives GoodsDetailModel and the button labels against a test app whose operator answers for the
 * mall. Its switches hold, refuse or cut off an answer, which lets a test fix the order in which
 * goods, sku and member arrive. Several cases turn on that order, such as a sku that comes after
 * the tap, or a login that falls between a request and its answer.
 */
import { showcase } from '../../../operator/mall/showcase';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { buyLabel, shareLabel } from './buyLabel';
import { GoodsDetailModel } from './GoodsDetailModel';

function openGoods(app: ReturnType<typeof createTestApp>, id: number = showcase.mug, more = {}) {
  // The sku id is the goods id with 01 behind it, so the mug's 1096 gives the 109601 expected
  // further down. `more` is spread last and can replace any of these.
  const params = { id: String(id), skuId: `${id}01`, activityId: '', goodsIsFlash: false, isBuy: 0, comeFromFree: false };
  return new GoodsDetailModel(app.openScreen('NewGoodsDetail'), { ...params, ...more });
}

async function opened(model: GoodsDetailModel) {
  model.start();
  // A failed load ends the wait as well, so the caller still has to check the state.
  await until(() => model.page.state !== 'loading');
  return model;
}

test('off the shelf, offline and there again are told apart; what is shown stays', async () => {
  const app = createTestApp();
  const gone = openGoods(app, showcase.offShelf).page;
  await gone.load();
  expect([gone.isOffShelf, app.HUD.text]).toEqual([true, '商品已下架!']);

  const { page } = openGoods(app);
  // Only the first request fails, so the second load gets through. Being offline has to end in
  // `failed` without passing for a goods that is off the shelf.
  app.operator.switches.set('getProductBuyDatail', { offline: true }, { times: 1 });
  await page.load();
  expect([page.state, page.isOffShelf]).toEqual(['failed', false]);
  await page.load();
  expect(page.state).toBe('ready');
  // A refusal after a good load has to leave the state at `ready` and the goods in place, unlike
  // the failure before anything was shown.
  app.operator.switches.set('getProductBuyDatail', { refuse: { code: 400, msg: '' } });
  await page.load();
  expect([page.state, page.value?.goodName]).toEqual(['ready', expect.stringContaining('马克杯')]);
});

test('opened without a sku, the page begins with the first', async () => {
  // The empty skuId replaces the default, so askGoods has to take the first of the list and open
  // it before the load is done.
  const { page, sku } = await opened(openGoods(createTestApp(), showcase.mug, { skuId: '' }));
  expect([page.state, sku.record?.productSkuId]).toEqual(['ready', `${showcase.mug}01`]);
});

test('an address goes with its member', async () => {
  const app = createTestApp();
  app.logIn('13800000001');
  const { sku } = openGoods(app);
  await sku.load();
  expect(sku.place.address?.receiverName).toBe('林小满');

  app.logIn('13800000002');
  // Checked before anything is awaited: the former member's address has to go with the login
  // itself, or an order could be sent there until the new one arrives.
  expect(sku.place.address).toBeUndefined();
  await settled();
  expect(sku.place.address?.receiverName).toBe('周远');

  app.session.logout();
  await settled();
  expect(sku.place.address).toBeUndefined();
});

test('a chosen address stays, and the sku is asked for again at that place', async () => {
  const app = createTestApp();
  app.logIn();
  const { sku } = openGoods(app, showcase.notEverywhere);
  await sku.load();
  expect(sku.record?.isSale?.saleState).toBe(1);
  // This request belongs to the old place and is let go only after the address has changed. Its
  // answer must not win over the newer one, so saleState ends at 0 and not at 1.
  const release = app.operator.switches.hold('getProductSkuDatail');
  void sku.load();
  await settled();
  expect(sku.stockNote).toBe('有货');
  sku.place.onRefresh({ ...sku.place.address!, proviceId: 650000, receiverName: '林建国' });
  // A load at the same place keeps the last stock note, as seen just above. A new place blanks it
  // at once, since the old answer says nothing about that region.
  expect(sku.stockNote).toBe(' ');
  await settled();
  release();
  await settled();
  expect(sku.record?.isSale?.saleState).toBe(0);
  expect(sku.place.address?.receiverName).toBe('林建国');
});

test('a late sku does not hold up the goods, and the first tap waits for it', async () => {
  const app = createTestApp();
  app.logIn();
  await app.appStore.refreshData();
  const release = app.operator.switches.hold('getProductSkuDatail');
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const model = openGoods(app);
  model.start();
  // The sku is still held while the clock moves on by 400 ms, and the goods have to be ready
  // without it. The fake clock spares the test the real wait.
  jest.advanceTimersByTime(400);
  jest.useRealTimers();
  await settled();
  expect([model.page.state, model.sku.record]).toEqual(['ready', undefined]);
  // Nobody is asked for an address or a choice that the mall knows already.
  expect([model.sku.place.isAwaited, model.sku.text]).toEqual([true, '']);
  // Both taps come before the sku. They must show neither a sheet nor a hint, and the sheet has to
  // open once the answer is let go.
  model.buy();
  model.buy();
  await settled();
  expect([model.sheet, app.HUD.text]).toEqual([undefined, '']);
  release();
  await settled();
  expect(model.sheet?.specInfo.productSkuId).toBe('109601');
  expect([model.sku.place.isAwaited, model.sku.text]).toEqual([false, '樱花粉']);
});

test('a sku that did not come is asked for again by each tap', async () => {
  const app = createTestApp();
  app.logIn();
  const model = openGoods(app);
  // The first failure meets the load and the second the first tap. The third request succeeds, so
  // the second tap opens the sheet.
  app.operator.switches.set('getProductSkuDatail', { offline: true }, { times: 2 });
  await Promise.all([model.page.load(), model.sku.load()]);
  expect(model.sku.isMissing).toBe(true);
  model.chooseSpec();
  await settled();
  expect([model.sheet, app.HUD.text]).toEqual([undefined, '获取商品库存信息错误']);
  model.chooseSpec();
  await settled();
  expect(model.sheet?.specInfo.productSkuId).toBe('109601');
});

test('a free piece goes straight to the settle page, once', async () => {
  const app = createTestApp();
  app.logIn();
  await app.appStore.refreshData();
  const model = openGoods(app, showcase.free, { comeFromFree: true });
  await model.page.load();
  model.buy();
  // buy is called three times, twice while the first tap is still being dealt with and once after
  // the settle page is open, yet the routes may hold settleAccounts only once.
  model.buy();
  await settled();
  model.buy();
  expect(app.routeIds()).toEqual(['mainPage', 'NewGoodsDetail', 'settleAccounts']);
  expect(app.stack.top.params).toMatchObject({ goodId: '1026', productNum: 1, type: 1 });
});

// A row gives member, free, entitled and shareMoney, then the share text, the buy text and the
// amount. The fifth is a member who earns but has no claim: the button refuses, yet ¥5 stays. In
// the last, the empty shareMoney takes the amount from both buttons.
test.each([
  [false, false, false, '5', '分享', '立即购买', undefined],
  [false, true, true, '5', '分享', '暂无领取资格', undefined],
  [true, false, false, '5', '分享赚', '购买返', '¥5'],
  [true, false, false, '0', '分享', '立即购买', undefined],
  [true, true, false, '5', '分享赚', '暂无领取资格', '¥5'],
  [true, true, true, '', '分享', '立即购买', undefined],
])('buttons of member %s, free %s, entitled %s, earning %s', (isMember, comeFromFree, isSend, shareMoney, share, buy, amount) => {
  const shopper = { isMember, comeFromFree, isSend, shareMoney };
  expect(shareLabel(shopper)).toEqual({ text: share, amount });
  expect(buyLabel(shopper)).toMatchObject({ text: buy, amount });
});

test('every share control gets the card, fetched once for each member', async () => {
  const app = createTestApp();
  app.logIn();
  const { page, sku, share } = openGoods(app);
  await Promise.all([page.load(), sku.load()]);
  const first = await share.getCard();
  // Fetching the second picture must not change the card, whose thumbnail stays the first of the
  // two.
  await share.fetchSecond();
  expect(await share.getCard()).toEqual(first);
  expect(first?.thumbUrl).toBe(share.shareImages[0]);
  expect(share.shareImages).toHaveLength(2);

  app.logIn('13800000002');
  // The pictures go at once with the change of member, because the card's path carries the uid and
  // has to be made anew for 10002.
  expect(share.shareImages).toHaveLength(0);
  expect((await share.getCard())?.path).toContain('uid=10002');
});

test('the picture of a card that was asked for as another member is not shared', async () => {
  const app = createTestApp();
  app.logIn();
  const { share } = openGoods(app);
  // The picture is asked for as the first member and answered after the second has logged in. It
  // has to be dropped, or the second would share what was made for the first.
  const release = app.operator.switches.hold('MallProductShare');
  const asked = share.fetchUseImage();
  await settled();
  app.logIn('13800000002');
  release();
  await asked;
  expect(share.shareUseImage).toBe('');
});
