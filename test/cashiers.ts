import { cardOrder } from '../operator/card/cardOrders';
import { addToCart, cartOf } from '../operator/mall/cart';
import { mallOrder } from '../operator/orders/mallOrder';
import type { OrderKind } from '../operator/pay/orders';
import { mallPurchase } from '../src/checkout/settle/mallPurchase';
import { SettleModel } from '../src/checkout/settle/SettleModel';
import { BuyCardModel } from '../src/member/buy/BuyCardModel';
import type { TestApp } from './testApp';

/** A page that sells something, as its shopper uses it. */
export type OpenCashier = {
  /** What the page says that it costs. */
  shown: () => string;
  /** The button that buys, and whatever it takes from there to the payment. */
  buy: () => Promise<unknown>;
};

/** A way to buy something in the app. Each new one adds itself to the list below. */
export type CashierRoad = {
  name: string;
  /** Of its orders at the stand-in server. */
  kind: OrderKind<unknown>;
  /** A fragment of the path of each request between the tap and the payment. */
  requests: readonly string[];
  /** Opens the page, always for the same purchase. */
  open: (app: TestApp) => Promise<OpenCashier>;
};

async function settle(app: TestApp, type: number, cartId = ''): Promise<OpenCashier> {
  const screen = app.openScreen('settleAccounts');
  const purchase = { type, goodId: '1096', skuId: '109601', productNum: 1, channelId: 0, cartId };
  const model = new SettleModel(screen, mallPurchase(screen, purchase));
  model.start();
  await model.reload();
  const buy = async () => {
    model.submit();
    await model.payment.gotoPay();
  };
  return { shown: () => model.payPrice, buy };
}

export const cashiers: CashierRoad[] = [
  {
    name: 'one sku of the mall',
    kind: mallOrder,
    requests: ['createOrderByProduct', 'mallOrderNewList', 'newMallPay'],
    open: (app) => settle(app, 1),
  },
  {
    name: 'a line of the cart',
    kind: mallOrder,
    requests: ['createOrderByCart', 'mallOrderNewList', 'newMallPay'],
    open: (app) => {
      const { state } = app.operator;
      const memberId = Number(app.appStore.id);
      if (cartOf(state, memberId).length === 0) addToCart(state, memberId, 109601, 1);
      return settle(app, 2, String(cartOf(state, memberId)[0]!.id));
    },
  },
  {
    name: 'a membership card',
    kind: cardOrder,
    requests: ['card/buy', 'member/orderList', 'member/orderDetail', 'card/payParams'],
    open: async (app) => {
      const model = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
      await model.start();
      return { shown: () => model.price, buy: model.onPayTap };
    },
  },
];
