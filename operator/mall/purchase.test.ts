/** @jest-environment node */
import { askOperator } from '../../test/askOperator';
import { createOperator } from '../createOperator';
import { couponsOf } from '../orders/coupons';
import { shipping } from '../orders/mallOrder';
import { catalogue } from './catalogue';
import { flashSlots } from './flash';
import { showcase } from './showcase';

/**
 * Local time, and months count from zero, so this is 20 May 2026, 12:30. Every operator from setUp
 * starts at this moment, whatever the day of the run, so the flash slots fall the same way each
 * time.
 */
const noon = new Date(2026, 4, 20, 12, 30).getTime();
/**
 * Sku ids are the goods id times 100 plus a place: 1096 gives 109601, the first sku of the mug.
 */
const mug = showcase.mug * 100 + 1;

/**
 * Builds a new operator for each call, so what one test buys or spends is not seen by the next.
 * The operator reads the time through a closure over `time`, so `pass` moves its clock without any
 * real waiting. `ask` speaks for the given member, `askAsApp` for none.
 */
function setUp(memberId = 10_001) {
  let time = noon;
  const op = createOperator({ now: () => time });
  const ask = askOperator(op, memberId);
  // Reads the catalogue at the moment of the call, so a test must keep the number it wants to
  // compare with before it orders.
  const stock = (skuId: number) => op.state.get(catalogue).sku(skuId).sku.stock;
  return { op, ask, askAsApp: askOperator(op), stock, pass: (milliseconds: number) => void (time += milliseconds) };
}

const add = (skuId: number, number: number) => ({ product_sku_id: skuId, product_num: number });

test('the cart merges equal skus and never holds more than there is', async () => {
  const { ask } = setUp(10_002);
  // 1100 gives 110001, a sku with two pieces: two single adds fit and the third must fail.
  const last = showcase.lastPieces * 100 + 1;
  const numbers = async () => (await ask('shop/mall/cart/list', {})).data.map((line: { goodNum: number }) => line.goodNum);

  expect(await ask('shop/mall/cart/create', add(last, 1))).toMatchObject({ status: 200 });
  expect(await ask('shop/mall/cart/create', add(last, 1))).toMatchObject({ status: 200 });
  expect(await ask('shop/mall/cart/create', add(last, 1))).toMatchObject({ status: 400 });
  expect(await ask('shop/mall/cart/create', add(mug, -3))).toMatchObject({ status: 400 });
  expect(await ask('shop/mall/cart/create', add(showcase.offShelf * 100 + 1, 1))).toMatchObject({ status: 400 });
  // One line of 2 shows three things at once: the equal skus were merged, the refused third piece
  // was not counted, and neither the negative number nor the goods off the shelf left a line.
  expect(await numbers()).toEqual([2]);

  const [{ cartId }] = (await ask('shop/mall/cart/list', {})).data;
  // The line already holds both pieces, so type 0 is refused. Type 1 takes one away, from 2 to 1,
  // and is refused at 1 instead of leaving an empty line; the last piece goes by delete.
  expect(await ask('shop/mall/cart/update', { cartId, type: 0 })).toMatchObject({ status: 400 });
  expect(await ask('shop/mall/cart/update', { cartId, type: 1 })).toMatchObject({ status: 200 });
  expect(await ask('shop/mall/cart/update', { cartId, type: 1 })).toMatchObject({ status: 400 });
  expect(await numbers()).toEqual([1]);
  expect(await ask('shop/mall/cart/delete', { cartId })).toMatchObject({ status: 200, result: [] });
});

test('a purchase from the cart to the receipt, step by step', async () => {
  const { op, ask, stock, pass } = setUp();
  const before = stock(mug);
  // These two lines are in the cart of member 10001 from the start, as the test adds nothing.
  // Several cart ids travel as one string with commas.
  const body = { cartId: '11,12', areaId: '501' };
  const { data } = await ask('shop/mall/cart/getCartBlanceInfo', body);
  expect(data).toMatchObject({ totelPrice: '151.60', totalFreight: '0.00', address: { province_id: 330_000 } });

  // The quote offers coupons that fit. The first takes 10 yuan off: 151.60 in the quote becomes an
  // order of 141.60.
  const cid = data.coupon[0].couponId;
  const { ordersn } = await ask('shop/mall/createOrderByCart', { ...body, cid });
  // Stock is taken when the order is made, not when it is paid; two of the pieces bought are mugs.
  expect(stock(mug)).toBe(before - 2);
  expect((await ask('shop/mall/cart/list', {})).data).toHaveLength(1);
  // The coupon is spent by the first order although that is still unpaid, so a second order with
  // the same `cid` is refused.
  expect(await ask('shop/mall/createOrderByProduct', { ...add(mug, 3), areaId: 501, cid })).toMatchObject({ code: 400 });
  expect(await ask('shop/app/mall/getOrderDetail', { ordersn })).toMatchObject({ payStatus: 0, orderPrice: '141.60' });

  // Asks the list anew at each call, since the state also changes by the clock alone. The order
  // goes through 0 unpaid, 1 paid, 3 sent and 4 received.
  const state = async () => (await ask('shop/app/member/mallOrderNewListVersion', { orderType: 0 })).list[0];
  const confirm = () => ask('shop/app/member/mallVerifyorder', { orderNo: ordersn });
  const pay = () => ask('shop/newMallPay', { ordersn, type: 2 });
  expect(await state()).toMatchObject({ orderNo: ordersn, orderState: 0 });
  expect((await pay()).pay.response.getwayUrl).toContain(`/web/pay?number=${ordersn}`);
  // Pays directly in the operator's state, in place of the page that the address above leads to.
  op.state.orders.pay(ordersn);
  expect(await pay()).toMatchObject({ code: 400, msg: '订单已支付，请勿重复支付' });
  expect(await state()).toMatchObject({ orderState: 1 });
  // Paid but not yet sent: the receipt can't be confirmed in state 1, nor a second time in state
  // 4.
  expect(await confirm()).toMatchObject({ code: 400 });
  // No request sends the goods. Once the shipping delay has passed, the next reading of the order
  // shows state 3.
  pass(op.state.get(shipping).delay);
  expect(await state()).toMatchObject({ orderState: 3 });
  expect(await confirm()).toMatchObject({ code: 200, status: 200 });
  expect(await state()).toMatchObject({ orderState: 4 });
  expect(await confirm()).toMatchObject({ code: 400 });
});

test('a gift pack makes a member of its buyer once it is paid', async () => {
  const { op, ask } = setUp(10_002);
  // Holds the member record itself, not a copy. The checks below see the new rank because payment
  // changes this same object.
  const buyer = op.state.members.byId(10_002)!;
  const { data } = await ask('shop/get/position', {});
  const [{ productSkuId }] = data.goodsList;
  const { ordersn } = await ask('shop/mall/createOrderByProduct', { ...add(productSkuId, 1), areaId: 503 });
  // The order alone gives no membership; the rank has to stay 0 until the payment on the next
  // line.
  expect(buyer.rank).toBe(0);
  op.state.orders.pay(ordersn);
  expect(buyer).toMatchObject({ rank: 1, isCard: 1, typeId: 1 });
  expect((await ask('main/app/member/sendGoodsOrderList', {})).list).toMatchObject([{ orderNo: ordersn }]);
});

test('a cancelled order gives stock and coupon back and is never paid', async () => {
  const { op, ask, stock } = setUp();
  const before = stock(mug);
  // Three mugs and coupon 701 are both held by this order, so the cancellation has two things to
  // give back.
  const { ordersn } = await ask('shop/mall/createOrderByProduct', { ...add(mug, 3), areaId: 501, cid: 701 });
  expect(await ask('control/cancel', { number: ordersn })).toMatchObject({ code: 200 });
  expect(stock(mug)).toBe(before);
  expect(couponsOf(op.state, 10_001).find(({ id }) => id === 701)).toMatchObject({ used: false });
  expect(await ask('shop/app/mall/order/goToPay', { orderNo: ordersn, type: 1 })).toMatchObject({ code: 400 });
});

// Each row gives the end of the test's name, the order and a part of the expected message. Address
// 503 is the one member 10002 orders to above, while these orders come from 10001. Three pieces
// exceed a stock of two, and one mug at 39.9 yuan stays below the threshold of coupon 702.
test.each([
  ['without an address', { ...add(mug, 1), areaId: '0' }, '请选择收货地址'],
  ["to another member's address", { ...add(mug, 1), areaId: 503 }, '请选择收货地址'],
  ['above the stock', { ...add(showcase.lastPieces * 100 + 1, 3), areaId: 501 }, '商品库存不足'],
  ['where it is not delivered', { ...add(showcase.notEverywhere * 100 + 1, 1), areaId: 502 }, '暂不支持配送'],
  ['with a coupon of too high a threshold', { ...add(mug, 1), areaId: 501, cid: 702 }, '优惠券不可用，请重新选择'],
])('an order %s is refused and takes nothing', async (_name, body, message) => {
  const { op, ask, stock } = setUp();
  const before = stock(body.product_sku_id);
  expect(await ask('shop/mall/createOrderByProduct', body)).toMatchObject({ msg: expect.stringContaining(message) });
  expect(stock(body.product_sku_id)).toBe(before);
  // One coupon of this member is used from the start, so a count of 1 means the refused order
  // spent none.
  expect(couponsOf(op.state, 10_001).filter(({ used }) => used)).toHaveLength(1);
});

test('a flash sale sets the price while it runs, and only then', async () => {
  const { op, ask, askAsApp, pass } = setUp();
  // Phase 0 is the slot that is running, here the one that covers 12:30.
  const current = flashSlots(op.state.clock).find(({ phase }) => phase === 0)!;
  const [goods] = (await askAsApp(`shop/mall/getFlashGoodsV2?actId=${current.id}`)).data;
  // Asks for a new quote each time, so that the price follows the clock.
  const price = async () => (await ask('shop/mall/getProuctBlanceInfo', { ...add(goods.productSkuId, 1) })).data.totelPrice;
  const sale = async () => (await askAsApp('shop/mall/getProductSkuDatail', { product_sku_id: goods.productSkuId })).data.actInfo;

  expect(await price()).toBe(goods.goodKillPrice.toFixed(2));
  expect(await sale()).toMatchObject({ isSeckillAct: 1, actType: 2 });
  // Four hours later it is 16:30 and the slot is over, so the same sku costs the member price
  // again.
  pass(4 * 3_600_000);
  expect(await price()).toBe(goods.goodVipPrice.toFixed(2));
});

test('the category tab and the search read one address in two ways', async () => {
  const { ask } = setUp();
  const list = 'shop/mall/category/goodsList/v2?page=1&pageSize=50';
  // The tab sends `first` and `keyWords` and gets its rows directly in `data`; the search below
  // sends `keyword` and finds them in `data.goodinfo`.
  const { data: rows } = await ask(`${list}&first=7&keyWords=&priceSort=desc&shareSort=`);
  const prices = rows.map((row: { goodsVipPrice: number }) => row.goodsVipPrice);
  expect(rows).toHaveLength(15);
  // The copy matters: `sort` works in place, so sorting `prices` itself would compare the array
  // with itself and pass in any order.
  expect(prices).toEqual([...prices].sort((a, b) => b - a));

  // The name found has the two words in the other order and with text between them, so the search
  // has to match them one by one and not as a phrase.
  const { data } = await ask(`${list}&keyword=${encodeURIComponent('保温杯 儿童')}&channelId=`);
  expect(data.goodinfo.map((row: { goodName: string }) => row.goodName)).toEqual(['栖木 儿童吸管保温杯 背带款']);
});
