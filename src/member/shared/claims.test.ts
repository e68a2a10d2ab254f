import { creditCardForm } from '../../../test/creditCardForm';
import { settled, until } from '../../../test/settle';
import { createTestApp, type TestApp } from '../../../test/testApp';
import { Application } from '../creditCard/Application';
import { ConfirmModel } from '../creditCard/ConfirmModel';
import { FreeGoodsModel } from '../freeGoods/FreeGoodsModel';
import { giftOrders } from '../gifts/giftOrder';
import { GiftOrderModel } from '../gifts/GiftOrderModel';
import { SignModel } from '../sign/SignModel';
import { PartnerClaimModel } from '../travelCard/PartnerClaimModel';
import { cardList, annualCard } from '../travelCard/travelCards';
import { travelClaim } from '../travelCard/travelClaim';

type Claimed = { tap: () => unknown; isBusy: () => boolean; isTaken: () => boolean };

/** Everything that a member may have, or send, once. */
const claims: Record<
  string,
  { path: string; /** Tells whether it was claimed. */ state: string; open: (app: TestApp) => Promise<Claimed> }
> = {
  'the coins of the day': {
    path: 'member/sign',
    state: 'member/index',
    async open(app) {
      const model = new SignModel(app.openScreen('sign'));
      await model.info.load();
      return {
        tap: model.signing.take,
        isBusy: () => model.signing.busy,
        isTaken: () => model.dialog === 'reward' && model.score === 8,
      };
    },
  },
  'the free goods of the month': {
    path: 'mall/member/clickSendFreeGoods',
    state: 'sendMemberGoodsRule',
    async open(app) {
      const model = new FreeGoodsModel(app.openScreen('FreelyGoodsPage'));
      await model.rule.load();
      return { tap: model.onPressFree, isBusy: () => model.claim.busy, isTaken: () => model.rule.value?.canFree === false };
    },
  },
  'the annual travel card': {
    path: 'card/right/apply',
    state: 'v3/card/list',
    async open(app) {
      const screen = app.openScreen('rudOvuVadTravelCard');
      const model = new PartnerClaimModel(screen, cardList(screen), 1);
      await model.right.load();
      const action = () => model.actionOf(model.right.value!);
      return { tap: model.claimCard, isBusy: () => action().busy === true, isTaken: () => action().title === '等待发放' };
    },
  },
  'the annual travel card, on its own page': {
    path: 'card/right/apply',
    state: 'card/right/travelV2',
    async open(app) {
      const screen = app.openScreen('travelCardDetail');
      const card = annualCard(screen, 2);
      await card.load();
      const claim = travelClaim(screen, card, 2);
      return { tap: claim.take, isBusy: () => claim.busy, isTaken: () => card.value?.give === 2 };
    },
  },
  'the receipt of a gift': {
    path: 'member/mallVerifyorder',
    state: 'sendGoodsOrderDetail',
    async open(app) {
      const screen = app.openScreen('MemberGoodsOrderDetail');
      const orders = giftOrders(screen);
      await orders.load();
      const model = new GiftOrderModel(screen, orders.rows[0]!.orderNo);
      await model.order.load();
      return { tap: model.receipt.take, isBusy: () => model.receipt.busy, isTaken: () => model.order.value?.isReceived === true };
    },
  },
  'the application for a credit card': {
    path: 'credit/apply',
    state: 'credit/applyInfo',
    async open(app) {
      const application = new Application();
      application.fill(creditCardForm);
      const model = new ConfirmModel(app.openScreen('DUVAFifth'), application);
      return { tap: model.submit, isBusy: () => model.sending.busy, isTaken: () => application.isSent };
    },
  },
};

const faults = {
  'two taps': undefined,
  'the answer got lost': { lost: true },
  'nothing came back for a while': { lost: true },
  'the connection was down': { offline: true },
  'the server refused at first': { refuse: { code: 500, msg: '系统繁忙' } },
} as const;

/** The free goods are asked for without a login's token. */
const withToken = Object.keys(claims).filter((name) => !name.includes('free goods'));

test.each(withToken)('%s, when the login has run out: claimed at the next tap after it', async (name) => {
  const app = createTestApp();
  app.logIn();
  const { path, open } = claims[name]!;
  const { tap, isTaken } = await open(app);
  app.operator.switches.set(path, { expire: true }, { times: 1 });
  tap();
  await until(() => app.stack.top.id === 'login');
  await settled();
  app.stack.back();
  app.logIn();
  await settled();
  expect(isTaken()).toBe(false);
  tap();
  await until(isTaken);
});

const cases = Object.keys(claims).flatMap((name) => Object.keys(faults).map((fault) => [name, fault] as const));

test.each(Object.keys(claims))('%s, tapped again before the page knows: claimed once', async (name) => {
  const app = createTestApp();
  app.logIn();
  const { path, state, open } = claims[name]!;
  const { tap, isTaken } = await open(app);
  const release = app.operator.switches.hold(state);
  tap();
  await settled();
  tap();
  await settled();
  release();
  await until(isTaken);
  expect(app.operator.calls.filter((call) => call.path.endsWith(path))).toHaveLength(1);
});

test.each(cases)('%s, when %s: claimed once', async (name, fault) => {
  const app = createTestApp();
  app.logIn();
  const { path, state, open } = claims[name]!;
  const { tap, isBusy, isTaken } = await open(app);
  const trouble = faults[fault as keyof typeof faults];
  if (fault.includes('nothing')) app.operator.switches.set(state, { offline: true }, { times: 2 });
  if (trouble) app.operator.switches.set(path, trouble, { times: 1 });

  tap();
  tap();
  await until(() => !isBusy());
  if (fault.includes('refused')) expect([app.HUD.text, isTaken()]).toEqual(['系统繁忙', false]);
  for (let more = 0; more < 3 && !isTaken(); more++) {
    tap();
    await until(() => !isBusy());
  }
  await until(isTaken);
  if (trouble && 'lost' in trouble) expect(app.appStore.netErrorVisible).toBe(false);
  expect(app.operator.calls.filter((call) => call.path.endsWith(path))).toHaveLength(1);
});
