/** @jest-environment node */
import { askOperator } from '../../test/askOperator';
import { createOperator } from '../createOperator';
import { activitiesOf, findActivity, type ActivityKind } from '../mall/activities';
import { catalogue } from '../mall/catalogue';
import { groupSize } from '../mall/groups';
import { firstSku } from '../mall/rows';
import { showcase } from '../mall/showcase';

/**
 * Months count from zero, so this is 20 May, half past twelve in local time.
 */
const noon = new Date(2026, 4, 20, 12, 30).getTime();
const day = 86_400_000;

/**
 * Gives each test its own operator and a clock that stands still until pass moves it. The operator
 * reads time through a closure, so a move takes effect at its next look at the clock.
 */
function setUp() {
  let time = noon;
  const op = createOperator({ now: () => time });
  /** A sale with plenty left; its group takes three people. */
  const onSale = (kind: ActivityKind) => {
    // Relies on the seeded sales: the assertion fails the test at once if no sale of this kind
    // fits.
    const { id, goods } = activitiesOf(op.state, kind).find((sale) => sale.left > 9 && groupSize(sale) === 3)!;
    return { id, goodsId: goods.id, skuId: firstSku(goods).id };
  };
  const group = onSale('group');
  const terms = { team_id: group.id, goods_id: group.goodsId, sku_id: group.skuId, goods_num: 1 };
  // Marks the order as paid directly, without going through a payment page.
  const pay = (number: string) => op.state.orders.pay(number);
  return {
    op,
    onSale,
    terms,
    pay,
    xiaoman: askOperator(op, 10_001),
    yuan: askOperator(op, 10_002),
    app: askOperator(op),
    pass: (milliseconds: number) => void (time += milliseconds),
  };
}

// Follows one group of three through its states: unpaid, open, then full. The starter pays, a
// second member joins with found_id, and a simulated friend takes the last place.
test('a group fills with members and friends, and only then its goods are sent', async () => {
  const { pay, terms, xiaoman, yuan, pass } = setUp();
  const { data } = await xiaoman('shop/hd/initLnitiateAGroup', { ...terms, type: 1, area_id: 501 });
  const progress = async () => (await xiaoman('shop/hd/getOrdersnTeamInfo', { ordersn: data.order_sn, type: 1 })).data;
  // An unpaid starter does not count yet, so the team is still empty.
  expect(await progress()).toMatchObject({ teamStatus: 0, team: [] });
  pay(data.order_sn);
  const { productInfo } = await progress();
  expect(productInfo).toMatchObject({ needer: 3, joins: 1 });

  const join = { ...terms, type: 2, found_id: productInfo.found_id };
  // The starter cannot take a second place in the same group.
  expect(await xiaoman('shop/hd/initLnitiateAGroup', { ...join, area_id: 501 })).toMatchObject({ code: 400 });
  const joined = await yuan('shop/hd/initLnitiateAGroup', { ...join, area_id: 503 });
  pay(joined.data.order_sn);
  pass(day / 2);
  const order = async () => (await xiaoman('shop/hd/orderDetail', { ordersn: data.order_sn })).data;
  // Two of three have paid and half a day has gone, yet the group is still open and the order has
  // not moved on.
  expect([(await progress()).teamStatus, (await order()).orderStatus]).toEqual([1, 1]);

  await xiaoman('control/friend', { id: data.order_sn });
  pass(20_000);
  // One row of type 1 and two of type 0 make up the three places.
  expect(await progress()).toMatchObject({ teamStatus: 2, team: [{ type: 1 }, { type: 0 }, { type: 0 }] });
  expect(await order()).toMatchObject({ orderStatus: 2, isShow: 1 });
  expect((await yuan('shop/hd/MyAssemble', { type: 2 })).list).toMatchObject([{ type: 2, status: 2 }]);
});

test('a group that runs out gives the money back', async () => {
  const { pay, terms, xiaoman, pass } = setUp();
  const { data } = await xiaoman('shop/hd/initLnitiateAGroup', { ...terms, type: 1, area_id: 501 });
  pay(data.order_sn);
  // One millisecond more than a day; the clock has not moved since the group began, so its time is
  // surely over.
  pass(day + 1);
  expect((await xiaoman('shop/hd/getOrdersnTeamInfo', { ordersn: data.order_sn })).data.teamStatus).toBe(3);
  expect((await xiaoman('shop/hd/orderDetail', { ordersn: data.order_sn })).data.orderStatus).toBe(3);
});

test('friends cut a price down to the lowest, and it is bought once', async () => {
  const { app, onSale, op, xiaoman } = setUp();
  const sale = onSale('bargain');
  const start = () => xiaoman('shop/hd/createBargainInfo', { bargain_id: sale.id, sku_id: sale.skuId });
  const { found_id: id } = (await start()).data;
  // Starting again while the bargain runs returns the same one, not a second.
  expect((await start()).data.found_id).toBe(id);
  const { bargain_price: lowest } = (await app(`shop/hd/getBargainGoodsInfo?id=${sale.id}`)).data.assembleInfo;
  // Eight attempts, though the sixth reaches the floor. The last two are refused and their replies
  // ignored, which is why cyrs is 6 below.
  for (let friend = 0; friend < 8; friend++) await xiaoman('control/friend', { id });
  const { bargain } = (await xiaoman('shop/hd/memberBargainInfo', { found_id: id })).data;
  // The remaining price is sent as text, hence Number. Status 1 means still running with nothing
  // left to cut.
  expect([Number(bargain.sy_price), bargain.percentage, bargain.status, bargain.cyrs]).toEqual([lowest, 100, 1, 6]);

  const buy = () => xiaoman('shop/hd/createBargainOrder', { bargain_id: sale.id, found_id: id, area_id: 501, goods_num: 1 });
  const { ordersn } = (await buy()).data;
  expect(await buy()).toMatchObject({ code: 400 });
  // Freight of 10 is added below 99: a lowest price of 80 makes 90, while 120 stays 120.
  expect(op.state.orders.find(ordersn)!.amount).toBe(lowest + (lowest < 99 ? 10 : 0));
});

test('a sale gives as many pieces as it has, and takes back those of a cancelled order', async () => {
  const { onSale, op, xiaoman } = setUp();
  const sale = onSale('half');
  // Looks the sale up anew at each call, so it shows the current stock.
  const left = () => findActivity(op.state, sale.id)!.left;
  const before = left();
  const order = { activityId: sale.id, goodsId: sale.goodsId, skuId: sale.skuId, goodsNum: 2, areaId: 501 };
  expect(await xiaoman('shop/mall/createFlashOrder', { ...order, areaId: 999 })).toMatchObject({ code: 400 });
  // An order refused for its address must not have taken any pieces.
  expect(left()).toBe(before);
  const { ordersn } = await xiaoman('shop/mall/createFlashOrder', order);
  // Pieces are taken when the order is placed, before any payment.
  expect(left()).toBe(before - 2);
  await xiaoman('control/cancel', { number: ordersn });
  expect(left()).toBe(before);
});

test('coins and stock go with an exchange, both or neither', async () => {
  const { app, op, xiaoman } = setUp();
  const { productList } = (await app('shop/mall/integral/list/1')).data;
  const id = productList[0].goodId;
  const detail = async () => (await app(`shop/mall/integral/detail/${id}/10001`)).data;
  const before = await detail();
  const member = op.state.members.byId(10_001)!;
  // Exactly enough coins for two pieces, so three must fail and two must leave nothing.
  member.coins = before.goodVipPrice * 2;
  const buy = (num: number) => xiaoman('shop/mall/integral/order/buy', { id, num, type: 2, area_id: 501, orderFrom: 1 });
  expect(await buy(3)).toMatchObject({ code: 400, msg: 'Dovi币不足' });
  expect(await buy(2)).toMatchObject({ code: 200 });
  // Stock is down by 2 and not by 5, so the refused exchange of three took nothing.
  expect(await detail()).toMatchObject({ available: 0, limit: before.limit - 2, inventory: before.inventory - 2 });
});

test('a card holder has one free piece for its freight', async () => {
  const { op, xiaoman, yuan } = setUp();
  // The first sku of a goods has the goods id times 100 plus 1: goods 12 would give 1201.
  const piece = { product_id: showcase.free, product_sku_id: showcase.free * 100 + 1, product_num: 1 };
  const total = async (ask: typeof xiaoman) => (await ask('shop/mall/getProuctBlanceInfo', piece)).data.totelPrice;
  const price = op.state.get(catalogue).sku(piece.product_sku_id).sku.price.toFixed(2);
  expect([await total(xiaoman), await total(yuan)]).toEqual(['0.00', price]);
  const { ordersn } = await xiaoman('shop/mall/createOrderByProduct', { ...piece, areaId: 501 });
  // The order costs only the freight of 10, and the next quote is back at the full price because
  // the free piece is spent.
  expect([op.state.orders.find(ordersn)!.amount, await total(xiaoman)]).toEqual([10, price]);
});
