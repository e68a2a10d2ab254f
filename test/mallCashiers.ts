import { startBargain } from '../operator/activities/bargains';
import { leftFor, pointsGoods, pointsOrder } from '../operator/activities/pointsGoods';
import { addToCart, cartOf } from '../operator/mall/cart';
import { openGroups } from '../operator/mall/groups';
import { showcase } from '../operator/mall/showcase';
import { addressBook, homeAddress } from '../operator/orders/addresses';
import { placeOrder } from '../operator/orders/checkout';
import { mallOrder } from '../operator/orders/mallOrder';
import { ExchangeModel } from '../src/checkout/points/ExchangeModel';
import { bargainPurchase, flashPurchase, groupPurchase } from '../src/checkout/sale/salePurchases';
import { mallPurchase } from '../src/checkout/settle/mallPurchase';
import type { Purchase } from '../src/checkout/settle/Purchase';
import { SettleModel } from '../src/checkout/settle/SettleModel';
import { UnpaidOrderPayment } from '../src/checkout/shared/UnpaidOrderPayment';
import { UnpaidOrderModel } from '../src/checkout/unpaid/UnpaidOrderModel';
import { MallPayWay } from '../src/components/pay/launchGateway';
import type { ScreenContext } from '../src/core/screen/screenContext';
import type { CashierRoad, OpenCashier } from './cashierRoad';
import { onSale } from './onSale';
import { settled } from './settle';
import type { TestApp } from './testApp';

async function settle(app: TestApp, purchase: (screen: ScreenContext) => Purchase): Promise<OpenCashier> {
  const screen = app.openScreen('settleAccounts');
  const model = new SettleModel(screen, purchase(screen));
  model.start();
  await model.load();
  const buy = async () => {
    model.submit();
    // A payment that was begun is looked at first.
    while (model.payment.paying.busy) await settled();
    await model.payment.pay();
  };
  return { shown: () => model.payPrice, buy };
}

const settleMall = (app: TestApp, goods: number, cartId = '') =>
  settle(app, (screen) =>
    mallPurchase(screen, {
      type: cartId ? 2 : 1,
      goodId: String(goods),
      skuId: `${goods}01`,
      productNum: 1,
      channelId: 0,
      cartId,
    }),
  );

const settleGroup = (app: TestApp, foundId: string) => {
  const { goodsId: goodId, skuId, activityId: teamId } = onSale(app, 'group');
  const group = { goodId, skuId, productNum: 1, isTeamLeader: foundId === '', teamId, foundId };
  return settle(app, (screen) => groupPurchase(screen, group));
};

const shopperOf = ({ appStore, operator }: TestApp) => operator.state.members.byId(appStore.id)!;

/** An order that its member has left unpaid, or has paid by now. */
function earlierOrder(app: TestApp) {
  const { state } = app.operator;
  const { id } = shopperOf(app);
  const book = addressBook(state, id);
  if (book.length === 0) book.push(homeAddress);
  const isMug = ({ detail }: { detail: { lines: { goodsId: number }[] } }) => detail.lines[0]?.goodsId === showcase.mug;
  const known = state.orders.of(mallOrder, id).find(isMug);
  return (
    known ??
    placeOrder(state, id, [{ skuId: showcase.mug * 100 + 1, number: 1 }], {
      addressId: String(book[0]!.addressId),
    })
  );
}

const flashRoad = (name: string, kind: 'flash' | 'half', shopType: number): CashierRoad => ({
  name,
  kind: mallOrder,
  requests: ['createFlashOrder', 'flashOrderList', 'newMallPay'],
  open: (app) => {
    const { activity: _, ...goods } = onSale(app, kind);
    return settle(app, (screen) => flashPurchase(screen, { ...goods, shopType, productNum: 1 }));
  },
});

const groupRequests = ['initLnitiateAGroup', 'MyAssemble', 'hd/orderDetail', 'newMallPay'];

/** Goods, for money and for coins. */
export const mallCashiers: CashierRoad[] = [
  {
    name: 'one sku of the mall',
    kind: mallOrder,
    requests: ['createOrderByProduct', 'mallOrderNewList', 'newMallPay'],
    open: (app) => settleMall(app, showcase.mug),
  },
  {
    name: 'a line of the cart',
    kind: mallOrder,
    requests: ['createOrderByCart', 'mallOrderNewList', 'newMallPay'],
    open: (app) => {
      const { state } = app.operator;
      const { id } = shopperOf(app);
      if (cartOf(state, id).length === 0) addToCart(state, id, showcase.mug * 100 + 1, 1);
      return settleMall(app, showcase.mug, String(cartOf(state, id)[0]!.id));
    },
  },
  {
    name: 'a gift package',
    kind: mallOrder,
    requests: ['createOrderByProduct'],
    open: (app) => settleMall(app, 1176),
  },
  {
    name: 'a free piece',
    kind: mallOrder,
    requests: ['createOrderByProduct', 'mallOrderNewList'],
    open: (app) => {
      shopperOf(app).rank = 1;
      return settleMall(app, showcase.free);
    },
  },
  {
    name: 'a new group buy',
    kind: mallOrder,
    requests: groupRequests,
    open: (app) => settleGroup(app, ''),
  },
  {
    name: 'a place in an open group',
    kind: mallOrder,
    requests: groupRequests.slice(0, 1),
    open: (app) => settleGroup(app, String(openGroups(app.operator.state, onSale(app, 'group').activity)[0]!.id)),
  },
  {
    name: 'the goods of a bargain',
    kind: mallOrder,
    requests: ['createBargainOrder', 'myBargainLists', 'hd/orderDetail', 'newMallPay'],
    open: (app) => {
      const { state } = app.operator;
      const { id: memberId } = shopperOf(app);
      const { activity, activityId: bargainId, skuId } = onSale(app, 'bargain');
      const { id } = startBargain(state, activity, memberId, Number(skuId));
      const params = { bargainId, foundId: String(id), productNum: 1 };
      return settle(app, (screen) => bargainPurchase(screen, params));
    },
  },
  flashRoad('goods of a flash sale', 'flash', 4),
  flashRoad('half-price goods', 'half', 7),
  {
    name: 'an earlier order, from its own page',
    kind: mallOrder,
    requests: ['getOrderDetail', 'newMallPay'],
    open: async (app) => {
      const model = new UnpaidOrderModel(app.openScreen('ShopOrderConfirm'), earlierOrder(app).number);
      await model.start();
      model.changePayWay(MallPayWay.alipay);
      await model.order.load();
      return { shown: () => model.order.value?.toPay ?? '', buy: model.pay };
    },
  },
  {
    name: 'an earlier order, from a list',
    kind: mallOrder,
    requests: ['getOrderDetail', 'goToPay'],
    open: async (app) => {
      const { payment, start } = new UnpaidOrderPayment(app.openScreen('ShopOrderListPage'));
      const { number: orderSn, amount: money } = earlierOrder(app);
      const buy = async () => {
        await start({ orderSn, money });
        await payment.pay();
      };
      return { shown: () => String(money), buy };
    },
  },
  {
    name: 'goods for coins',
    kind: pointsOrder,
    requests: ['order/buy', 'order/myOrder'],
    open: async (app) => {
      const { state } = app.operator;
      const member = shopperOf(app);
      const { goods, coins } = pointsGoods(state)[0]!;
      if (leftFor(state, member.id, goods.id) === 3) member.coins = coins * 3;
      const params = { goodId: String(goods.id), inventory: 9, limt: 3, reduceCoin: undefined };
      const model = new ExchangeModel(app.openScreen('integralMallOrderConfirm'), params);
      await model.preview.load();
      return { shown: () => '0', buy: model.exchange };
    },
  },
];
