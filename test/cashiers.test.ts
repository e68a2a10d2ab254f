/*
 * Runs every way to buy in `cashiers` through failing requests, restarts, changes of member and
 * repeated taps, and checks that one wish leads to one order and one payment. `open` builds a shop
 * around a road: an app, the operator that keeps the orders, and mocked payment apps that record
 * each launch. `buy` then plays the shopper, answering questions until the purchase has ended. The
 * tests compare orders made, payments launched and the amounts the shopper was shown.
 */
import type { Fault } from '../operator/kernel/switches';
import type { Order } from '../operator/pay/orders';
import { openExternal } from '../src/platform/openUrl/openUrl';
import * as alipay from '../src/platform/alipay/alipay';
import * as weChat from '../src/platform/wechat/wechat';
import type { CashierRoad } from './cashierRoad';
import { cashiers } from './cashiers';
import { payOnOrderPage } from './orderPages';
import { settled } from './settle';
import { createTestApp } from './testApp';

// Replaced before the app uses them, since the real modules would leave the test for another app.
// `open` gives each mock its behaviour.
jest.mock('../src/platform/openUrl/openUrl', () => ({ openExternal: jest.fn() }));
jest.mock('../src/platform/wechat/wechat', () => ({ isWeChatInstalled: jest.fn(async () => true), pay: jest.fn() }));
jest.mock('../src/platform/alipay/alipay', () => ({ pay: jest.fn() }));

// Screens pause for their users' eyes; only long waits, such as those for an answer, are real here.
const wait = global.setTimeout;
// A pause of 300 ms runs after 0 ms while one of 5000 keeps its length; 1000 itself still counts
// as short. `wait` was taken before the spy was set, otherwise the mock would call itself forever.
jest
  .spyOn(global, 'setTimeout')
  .mockImplementation(((run: () => void, ms = 0) => wait(run, ms > 1000 ? ms : 0)) as typeof setTimeout);

const shopper = '13800000002';
/**
 * "lost" and "offline" look alike to the app, but after a lost answer the operator may already
 * hold an order. "expired" can cost the shopper the login, which `backIn` restores.
 */
const faults: Record<string, Fault> = {
  lost: { lost: true },
  refused: { refuse: { code: 400, msg: '系统繁忙' } },
  expired: { expire: true },
  'a 500': { status: 500 },
  offline: { offline: true },
};

type Payment = { number: string; amount: string };
/**
 * Written with two decimals, like the entries of `agreed`, so that amounts can be compared as
 * text.
 */
const paymentOf = ({ number, amount }: Order): Payment => ({ number, amount: amount.toFixed(2) });

/** Everybody pays wherever the app leads them, and each payment is money. */
function open(road: CashierRoad) {
  // `restart` replaces the app but not the operator, so orders outlive the app that made them.
  let app = createTestApp();
  const { operator } = app;
  const launched: Payment[] = [];
  const agreed = new Set<string>();
  const pay = (number: string) => {
    const order = operator.state.orders.find(number)!;
    // Recorded even if the order is already paid: a second launch for the same order then shows up
    // as a second payment.
    launched.push(paymentOf(order));
    if (!order.paid) operator.state.orders.pay(number);
  };
  // Each payment app gets the order number in its own place: a query parameter of the address
  // here, `prepayId` for WeChat, and `out_trade_no` in the text for Alipay.
  jest.mocked(openExternal).mockImplementation(async (url) => {
    pay(new URL(url).searchParams.get('number')!);
    return true;
  });
  jest.mocked(weChat.pay).mockImplementation(async ({ prepayId }) => {
    pay(String(prepayId));
    return { errCode: 0 };
  });
  jest.mocked(alipay.pay).mockImplementation(async (text) => {
    pay(new URLSearchParams(text).get('out_trade_no')!);
    return [{ resultStatus: '9000' }];
  });

  const { id } = app.logIn(shopper);
  const start = Date.now();
  // Orders from before the shop opened don't count, only those of this kind that the shopper has
  // made since.
  const orders = () => operator.state.orders.of(road.kind, id).filter(({ createdAt }) => createdAt >= start);
  const made = () => orders().length;
  /** What costs no money is paid for when it is ordered. */
  const payments = () => [
    ...launched,
    ...orders()
      .filter(({ amount }) => amount === 0)
      .map(paymentOf),
  ];

  /** Taps on, and says yes to whatever leads on; orders once more only where another one is wanted. */
  async function buy(page: Awaited<ReturnType<CashierRoad['open']>>, wantsAnother = false) {
    let isDone = false;
    // Added before the tap, because the price on the page is the first one the shopper agrees to.
    // Questions and the order page may add others.
    agreed.add(Number(page.shown()).toFixed(2));
    const buying = page
      .buy()
      .then(() => payOnOrderPage(app))
      .then((shown) => shown && agreed.add(Number(shown).toFixed(2)))
      .finally(() => (isDone = true));
    // A purchase may stop at several questions in turn, and each has to be answered before it can
    // go on. `isDone` is also set on failure, so the loop ends then too.
    while (!isDone) {
      await settled();
      const [question] = app.alerts.queue;
      // The pattern needs at least two characters: "1268.50元" gives 1268.50, while a lone digit is
      // passed over.
      for (const amount of question?.message?.match(/[\d.]+\d/g) ?? []) agreed.add(Number(amount).toFixed(2));
      const another = question?.buttons.findIndex(({ text }) => text === '重新下单') ?? -1;
      // The last button is taken as the one that leads on. Without a question nothing is evaluated
      // here, not even the argument.
      question?.answer(wantsAnother && another >= 0 ? another : question.buttons.length - 1);
    }
    // Throws whatever the purchase failed with, since the loop only watches for its end.
    await buying;
    await settled();
  }
  // Keeps the first `depth` routes: 1 leaves just the root, 2 also keeps the page that was opened
  // on it.
  const leave = (depth: number) => app.stack.change(app.stack.routes.slice(0, depth));
  const restart = () => {
    // The device is handed on, so what the app had stored survives, while everything it held in
    // memory is gone.
    app = createTestApp({ device: app.device, operator });
    app.logIn(shopper);
  };
  return {
    // A function, because a plain value would still be the old app after `restart`.
    app: () => app,
    buy,
    leave,
    made,
    isOurs: (number: string) => operator.state.orders.find(number)!.memberId === id,
    openPage: () => road.open(app),
    operator,
    payments,
    agreed,
    restart,
    backIn: () => app.appStore.isLogin || app.logIn(shopper),
  };
}

/**
 * One case for each pair of request and fault: a membership card with four requests and five
 * faults gives twenty.
 */
const cases = cashiers.flatMap((road) =>
  road.requests.flatMap((request) => Object.keys(faults).map((fault) => [road.name, request, fault, road] as const)),
);

test.each(cases)('%s, %s %s: one order, one payment, as shown', async (_road, request, fault, road) => {
  const shop = open(road);
  const page = await shop.openPage();
  shop.operator.switches.set(request, faults[fault]!, { times: 1 });
  // The fault strikes once, so later taps meet a healthy operator. They must finish the purchase
  // if it is open and add nothing if it is paid.
  for (let tap = 0; tap < 4; tap++) {
    await shop.buy(page);
    shop.backIn();
    shop.leave(2);
  }
  // None where the shopper agreed to pay an older order of the same goods.
  expect(shop.made()).toBeLessThanOrEqual(1);
  const payments = shop.payments();
  expect(payments).toHaveLength(1);
  expect(shop.agreed).toContain(payments[0]!.amount);
});

const creations = cashiers.map((road) => [road.name, road] as const);

// The restart removes whatever the running app knew, so the second purchase has to be matched by
// stored notes or by asking the operator.
test.each(creations)('%s, bought again after a restart over a lost answer', async (_, road) => {
  const shop = open(road);
  const page = await shop.openPage();
  shop.operator.switches.set(road.requests[0]!, { lost: true }, { times: 1 });
  await shop.buy(page);
  shop.restart();
  await shop.buy(await shop.openPage());
  expect([shop.made(), shop.payments().length]).toEqual([1, 1]);
});

test.each(creations)('%s, with a lost answer, while another member buys the same', async (_, road) => {
  const shop = open(road);
  const page = await shop.openPage();
  shop.operator.switches.set(road.requests[0]!, { lost: true }, { times: 1 });
  await shop.buy(page);
  // The other member's purchase comes in between and must neither use up nor clear what is known
  // about the shopper's order. `made` counts the shopper's orders alone, but launches are recorded
  // for both, hence the filter.
  for (const mobile of ['13800000003', shopper]) {
    shop.leave(1);
    shop.app().logIn(mobile);
    await shop.buy(await shop.openPage());
  }
  expect(shop.made()).toBe(1);
  expect(shop.payments().filter(({ number }) => shop.isOurs(number))).toHaveLength(1);
});

test.each(creations)('%s, left during a slow answer and opened again', async (_, road) => {
  const shop = open(road);
  const page = await shop.openPage();
  // With the first request held back, two taps on the old page and one on a new page are all under
  // way before any answer arrives.
  const release = shop.operator.switches.hold(road.requests[0]!);
  const first = Promise.all([page.buy(), page.buy()]);
  await settled();
  shop.leave(1);
  const second = shop.buy(await shop.openPage());
  await settled();
  release();
  await Promise.all([first, second]);
  expect([shop.made(), shop.payments().length]).toEqual([1, 1]);
});

const roadTo = (goods: string) => cashiers.find(({ name }) => name === goods)!;

// The second row changes roads: a group buy paid for on one page must also be recognised when the
// shopper comes by another.
test.each([
  ['the goods of a bargain', 'the goods of a bargain'],
  ['a new group buy', 'a place in an open group'],
])('%s, paid for without the app being told, then %s', async (first, next) => {
  const shop = open(roadTo(first));
  await shop.buy(await shop.openPage());
  shop.restart();
  await shop.buy(await roadTo(next).open(shop.app()));
  expect([shop.made(), shop.payments().length]).toEqual([1, 1]);
});

/**
 * Picked by name, so a renamed road has to be renamed here too or it drops out of these tests.
 */
const soldAgain = cashiers.filter(({ name }) => ['one sku of the mall', 'a hotel room', 'a tour', 'fuel'].includes(name));

test.each(soldAgain.flatMap((road) => ['the same page', 'the next day'].map((when) => [road.name, when, road] as const)))(
  '%s, wanted again on %s, is another order and another payment',
  async (_, when, road) => {
    const shop = open(road);
    const page = await shop.openPage();
    await shop.buy(page);
    shop.leave(2);
    if (when === 'the next day') shop.restart();
    await settled();
    // Passing true makes the shopper choose the button for a new order, where the other tests
    // would accept the earlier one.
    await shop.buy(when === 'the next day' ? await shop.openPage() : page, true);
    expect([shop.made(), shop.payments().length]).toEqual([2, 2]);
  },
);

test.each([...soldAgain, roadTo('the goods of a bargain')].map((road) => [road.name, road] as const))(
  '%s, wanted again in vain, and once more: what was bought before is not taken for it',
  async (_, road) => {
    const shop = open(road);
    await shop.buy(await shop.openPage());
    // Tells the app about the first payment, so that purchase is closed. The attempt that fails
    // offline must not then take the old paid order for its own, and the next tap has to make a
    // second one.
    await shop.app().purchases.paid(shop.payments()[0]!.number);
    shop.restart();
    const page = await shop.openPage();
    shop.operator.switches.set(road.requests[0]!, { offline: true }, { times: 1 });
    await shop.buy(page);
    await shop.buy(page);
    expect([shop.made(), shop.payments().length]).toEqual([2, 2]);
  },
);
