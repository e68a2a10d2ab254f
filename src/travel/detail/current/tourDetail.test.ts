import { shareMiniProgram } from '../../../platform/wechat/wechat';
import { tours } from '../../../../operator/travel/Tours';
import { settled, until } from '../../../../test/settle';
import { createTestApp } from '../../../../test/testApp';
import { TourDetailModel } from './TourDetailModel';

jest.mock('../../../platform/wechat/wechat', () => ({
  isWeChatInstalled: async () => true,
  shareMiniProgram: jest.fn(async () => true),
}));

async function openTour({ id = '1040', loggedIn = true } = {}) {
  const app = createTestApp();
  if (loggedIn) app.logIn();
  const push = jest.fn();
  const context = app.openScreen('lineDetail');
  const model = new TourDetailModel({ ...context, navigator: { ...context.navigator, push } }, { id, selfOperated: 0 });
  model.start();
  await until(() => model.text.value !== undefined || model.tour.state === 'failed');
  return { app, model, push };
}

test('a journey brings its own dates, days and text, and the booking follows what is chosen', async () => {
  const { model, push, app } = await openTour();
  const [first, longer] = model.tour.value!.journeys;
  expect(model.departure).toBe(first!.departures[0]);

  model.chooseJourney(longer!);
  expect(model.departure).toBe(longer!.departures[0]);
  await until(() => model.text.value !== undefined);
  expect(app.operator.callsTo('item/trip').at(-1)?.query.jid).toBe(String(longer!.id));
  expect(model.text.value).toMatchObject({ kind: 'days', days: { length: longer!.days } });

  const date = longer!.departures[2]!;
  model.chooseDeparture(date);
  expect(push).toHaveBeenLastCalledWith(
    'choiceOutDate',
    expect.objectContaining({
      selectedItem: date,
      productId: '1040',
      journeyId: longer!.id,
      duration: longer!.days,
      deductionPrice: date.deductionPrice,
      chapter: date.chapter,
      isLeader: 0,
      isMember: 1,
      memberLevelInfo: { name: 'zav', available: 3 },
    }),
  );
});

test('the text of a journey left meanwhile is dropped', async () => {
  const { model, app } = await openTour();
  const [first, longer] = model.tour.value!.journeys;
  const release = app.operator.switches.hold('item/trip');
  model.chooseJourney(longer!);
  model.chooseJourney(first!);
  await until(() => model.text.value !== undefined);
  release();
  await settled();
  expect(model.text.value).toMatchObject({ days: { length: first!.days } });
});

test('a visitor is sent to the login; the tour then comes anew, as members see it', async () => {
  const { model, push, app } = await openTour({ loggedIn: false });
  const date = model.journey!.departures[3]!;
  expect(model.tour.value!.isMember).toBe(0);
  model.chooseDeparture(date);
  expect(push).not.toHaveBeenCalled();
  expect(model.departure).toBe(date);
  app.logIn();
  await until(() => model.tour.value!.isMember === 1);
  expect(model.departure).toBe(model.journey!.departures[0]);
});

test('a tour at rest has nothing to book; one that is gone says so', async () => {
  const { model, push, app } = await openTour({ id: restingTour() });
  expect(model.tour.value!.journeys).toEqual([]);
  expect(model.text.value?.kind).toBe('plain');
  model.book();
  expect(push).not.toHaveBeenCalled();
  expect(app.routeIds()).toEqual(['mainPage', 'lineDetail']);
  expect((await openTour({ id: '7' })).model.tour.refusal).toBe('线路已下架');
});

test('collecting turns with every answer, once a tap', async () => {
  const { model, app } = await openTour();
  model.collect();
  model.collect();
  await until(() => !model.collecting.busy);
  expect(model.isCollected).toBe(true);
  expect(app.operator.callsTo('clickCollect')).toHaveLength(1);
  model.collect();
  await until(() => !model.collecting.busy);
  expect(model.isCollected).toBe(false);
});

test('a collection whose answer was lost is not taken back by the next tap', async () => {
  const { model, app } = await openTour();
  app.operator.switches.set('clickCollect', { lost: true }, { times: 1 });
  for (let tap = 0; tap < 2; tap++) {
    model.collect();
    await until(() => !model.collecting.busy);
  }
  expect(model.isCollected).toBe(true);
  expect(app.operator.callsTo('clickCollect')).toHaveLength(1);
});

test('a card carries the member, and earns coins once WeChat has sent it', async () => {
  const { model, app } = await openTour();
  await model.share.shareCard();
  expect(shareMiniProgram).toHaveBeenCalledWith(
    expect.objectContaining({
      path: 'page/line/pages/detail/detail?reCode=170007&LineId=1040',
      title: expect.stringMatching(/^\[林小满邀你一起去旅行\]云南昆明/),
      webpageUrl: expect.stringContaining('lineShare.html?type=2&id=1040&codeNumber=170007'),
    }),
  );
  app.events.emit('SendMessageToWX.Resp', { errCode: 0 });
  await until(() => model.share.sheet === 'reward');
  expect(app.operator.callsTo('index/share')[0]?.path).toMatch(/1\/2\/1040$/);
});

/** The first tour without any date. */
function restingTour(): string {
  const { state } = createTestApp().operator;
  return String(state.get(tours).list.find(({ journeys }) => journeys.length === 0)!.id);
}
