/*
 * Tests the sheet of normal goods together with its page model, against a simulated mall whose
 * answers can be held, refused or lost. `openSheet` goes the way of a member: load the page, open
 * the sheet, wait for its first answer. The cases then check which sku counts when answers are
 * late or fail, that one tap adds one line to the cart, and what the page gets back on closing.
 */
import { showcase } from '../../../operator/mall/showcase';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { GoodsDetailModel } from '../detail/GoodsDetailModel';

async function openSheet(id: number = showcase.mug) {
  const app = createTestApp();
  app.logIn();
  const page = new GoodsDetailModel(app.openScreen('NewGoodsDetail'), {
    id: String(id),
    skuId: `${id}01`,
    activityId: '',
    goodsIsFlash: false,
    isBuy: 0,
    comeFromFree: false,
  });
  // Both loads come first, because the sheet takes the goods and the sku record as its input.
  await Promise.all([page.page.load(), page.sku.load()]);
  page.chooseSpec();
  const sheet = page.sheet!;
  // The sheet asks for its sku as soon as it is made. Without this wait `isReady` would turn down
  // a test's first action.
  await settled();
  // Presses a button of the first spec row. For the mug, index 0 is the one already chosen and
  // index 2 leads to sku 109603.
  const colour = (index: number) => sheet.press(0, sheet.choice.rows[0]!.buttons[index]!);
  return { app, page, sheet, colour };
}

test('of two quick choices the last one counts, whichever answer comes first', async () => {
  const { app, sheet, colour } = await openSheet();
  // Holds the answers back, so that the second choice is made while the first request is still
  // out.
  const release = app.operator.switches.hold('getProductSkuDatail');
  colour(1);
  colour(2);
  await settled();
  release();
  await settled();
  expect(sheet.isReloading).toBe(false);
  expect(sheet.choice.skuId).toBe('109603');
  expect(sheet.specInfo.productSkuId).toBe('109603');
});

test('nothing is bought while the chosen sku is not known, and leaving then keeps the one shown', async () => {
  const { app, page, sheet, colour } = await openSheet();
  const shown = sheet.specInfo;
  const release = app.operator.switches.hold('getProductSkuDatail');
  colour(1);
  sheet.buy();
  await sheet.addToCart();
  expect(page.sheet).toBe(sheet);
  expect(app.operator.callsTo('cart/create')).toHaveLength(0);

  sheet.close();
  // The pressed sku was never confirmed, so the page gets back 109601 and the very record that was
  // shown.
  expect([page.skuId, page.sku.record]).toEqual(['109601', shown]);
  release();
});

test('a sku that could not be loaded gives way to the one before', async () => {
  const { app, sheet, colour } = await openSheet();
  app.operator.switches.set('getProductSkuDatail', { refuse: { code: 400, msg: '请稍后再试' } }, { times: 1 });
  colour(1);
  await settled();
  expect(sheet.choice.skuId).toBe('109601');
  // The rows went back as well, so the words of the choice match the record again.
  expect(sheet.choice.text).toBe(sheet.specInfo.skuSale);
  expect(app.HUD.text).toBe('请稍后再试');
});

test('one tap, one line in the cart; the page goes on with the chosen sku', async () => {
  const { app, page, sheet, colour } = await openSheet();
  colour(2);
  await settled();
  sheet.choice.changeNumber(2);
  // The second call starts while the first is under way, and the latch drops it.
  await Promise.all([sheet.addToCart(), sheet.addToCart()]);
  const calls = app.operator.callsTo('cart/create');
  expect(calls).toHaveLength(1);
  expect(app.HUD.text).toBe('已加入购物车');
  expect(page.sheet).toBeUndefined();
  expect([page.skuId, page.num]).toEqual(['109603', 2]);
});

test('a refused line keeps the sheet open and says why', async () => {
  const { app, page, sheet } = await openSheet();
  app.operator.switches.set('cart/create', { refuse: { code: 400, msg: '库存不足' } });
  await sheet.addToCart();
  expect(app.HUD.text).toBe('库存不足');
  expect(page.sheet).toBe(sheet);
});

test('after a lost answer the cart is read before more is put in', async () => {
  const { app, page, sheet } = await openSheet(1081);
  // The mall takes the piece but its answer is lost, so the note of the attempt stays behind.
  app.operator.switches.set('cart/create', { lost: true }, { times: 1 });
  await sheet.addToCart();
  sheet.close();
  page.chooseSpec();
  await settled();
  // Not awaited yet: it ends only after the question below is answered.
  const adding = page.sheet!.addToCart();
  await until(() => app.alerts.queue.length > 0);
  expect(app.alerts.queue[0]!.title).toBe('购物车中已有1件该商品');
  app.alerts.queue[0]!.answer(0);
  await adding;
  // Button 0 cancels, so the only call is still the one whose answer was lost.
  expect(app.operator.callsTo('cart/create')).toHaveLength(1);
});

test('a cleared row stops the cart and the purchase', async () => {
  const { app, page, sheet, colour } = await openSheet();
  // Pressing the chosen button again clears its row.
  colour(0);
  await sheet.addToCart();
  expect(app.HUD.text).toBe('请选择规格');
  // Emptied so that the next check sees the toast of `buy`, not the one before.
  app.HUD.text = '';
  sheet.buy();
  expect([app.HUD.text, page.sheet]).toEqual(['请选择规格', sheet]);
  expect(app.operator.callsTo('cart/create')).toHaveLength(0);
});

test('the sheet lets one action out', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { app, sheet } = await openSheet();
  sheet.buy();
  sheet.buy();
  sheet.findSimilar();
  jest.runAllTimers();
  expect(app.routeIds()).toEqual(['mainPage', 'NewGoodsDetail', 'settleAccounts']);
  expect(app.stack.top.params).toMatchObject({ goodId: '1096', skuId: '109601', productNum: 1, type: 1 });
  jest.useRealTimers();
});

test('the maximum follows the stock, but never takes away what was chosen', async () => {
  const { sheet } = await openSheet(showcase.lastPieces);
  sheet.choice.changeNumber(2);
  sheet.choice.changeNumber(3);
  // The stock allows two, so the step to 3 was ignored.
  expect(sheet.choice.number).toBe(2);
  sheet.choice.maximum = 1;
  // A lower maximum leaves the 2 alone; steps down still work and end at 1.
  expect(sheet.choice.number).toBe(2);
  sheet.choice.changeNumber(1);
  sheet.choice.changeNumber(0);
  expect(sheet.choice.number).toBe(1);

  const soldOut = await openSheet(showcase.soldOut);
  expect(soldOut.sheet.isSoldOut).toBe(true);
});
