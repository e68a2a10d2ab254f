import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { AddressBook } from '../../orders/address/AddressBook';
import { nextRow } from './AutoScrollBoard';
import { drawCodes } from './drawCodes';
import { LotteryModel } from './LotteryModel';
import { wonPrizes } from './PrizesScreen';

test.each([
  [10, [1, 2, 3, 4, 5, 6, 1, 2]],
  [5, [1, 1]],
  [4, [0, 0]],
  [0, [0]],
])('a board of %i rows moves on to %j', (count, tops) => {
  let top = 0;
  expect(tops.map(() => (top = nextRow(top, count, 4)))).toEqual(tops);
});

test('a prize goes to the chosen address, and its row says so', async () => {
  const app = createTestApp();
  app.logIn();
  const won = wonPrizes(app.openScreen('MyGift'));
  won.start();
  await settled();
  const open = () => won.prizes.rows.filter(({ isPhysical, isClaimed }) => isPhysical && !isClaimed);
  won.claim(open()[0]!);

  const params = app.stack.top.params as ConstructorParameters<typeof AddressBook>[1];
  const book = new AddressBook(app.openScreen('addressAdmin'), params);
  await book.book.load();
  book.select(book.book.value![0]!);
  await until(() => open().length === 0);
  expect(app.HUD.text).toBe('领取成功');
});

describe('the prize grid', () => {
  async function openGrid() {
    const app = createTestApp();
    const member = app.logIn();
    const model = new LotteryModel(app.openScreen('LotteryPage'));
    model.start();
    await settled();
    return { app, member, model };
  }
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());
  const left = (model: LotteryModel) => model.chances.value?.left;

  test('a draw spends one chance, however often it is tapped, and what was won is there', async () => {
    const { app, member, model } = await openGrid();
    const before = member.coins;
    const kinds = [];
    for (let draw = 1; draw <= 6; draw++) {
      void model.draw();
      void model.draw();
      await settled();
      jest.advanceTimersByTime(1600);
      await settled();
      kinds.push([model.light.cell, model.card!.kind, left(model)]);
      model.closeCard();
    }
    expect(kinds).toEqual([
      [2, 'won', 4],
      [8, 'missed', 3],
      [3, 'won', 2],
      [6, 'won', 1],
      [4, 'missed', 0],
      [4, 'noChance', 0],
    ]);
    expect(app.operator.callsTo('lottery/doing')).toHaveLength(5);
    expect(member.coins).toBe(before + 88);
  });

  test.each([
    ['lost', { lost: true }, 4, '抽奖已完成'],
    ['refused', { refuse: { code: 400, msg: '活动火爆，请稍后再试' } }, 5, '活动火爆，请稍后再试'],
  ] as const)('a %s draw is not sent again, and the chances are read anew', async (_name, fault, chances, words) => {
    const { app, model } = await openGrid();
    app.operator.switches.set('lottery/doing', fault, { times: 1 });
    await model.draw();
    expect([model.light.cell, model.card, left(model), app.alerts.queue[0]?.title ?? app.HUD.text]).toEqual([
      0,
      undefined,
      chances,
      words,
    ]);
    expect(app.operator.callsTo('lottery/doing').length).toBeLessThanOrEqual(1);
  });

  test('while nobody knows how many chances are left, a tap only asks for them', async () => {
    const { app, model } = await openGrid();
    app.operator.switches.set('lottery/doing', { offline: true }, { times: 1 });
    app.operator.switches.set('lottery/getChances', { offline: true }, { times: 1 });
    await model.draw();
    expect(left(model)).toBeUndefined();
    await model.draw();
    expect(left(model)).toBe(5);
    expect(app.operator.callsTo('lottery/doing')).toHaveLength(0);
  });
});

test('the codes under a tab are those of its state, and of the draw that was opened', async () => {
  const app = createTestApp();
  app.logIn();
  const codes = drawCodes(app.openScreen('ParticipateListPage'), '2');
  const seen = [];
  for (const tab of [0, 1, 2, 3, 4]) {
    await codes.onTabPress(tab);
    while (codes.orders.hasMore) await codes.orders.loadMore();
    seen.push([...new Set(codes.orders.rows.map(({ state, draw }) => `${draw} ${state}`))].sort());
  }
  expect(seen).toEqual([
    ['周周乐 1', '周周乐 2', '周周乐 3', '周周乐 4'],
    ['周周乐 1'],
    ['周周乐 4'],
    ['周周乐 2'],
    ['周周乐 3'],
  ]);
});
