/** @jest-environment node */
import { askOperator } from '../../test/askOperator';
import { cents } from '../../src/core/util/money';
import { createOperator } from '../createOperator';
import { activitiesOf, findActivity } from '../mall/activities';
import { firstSku } from '../mall/rows';
import { showcase } from '../mall/showcase';
import { demo } from '../people/seeds';

/**
 * Starts a fresh operator on a fixed clock that moves only through pass, and asks as two members:
 * the inviter, and the friend whose payments earn commission.
 */
function setUp() {
  let time = new Date(2026, 4, 20, 12, 30).getTime();
  const op = createOperator({ now: () => time });
  const inviter = askOperator(op, demo.inviter.id);
  const friend = askOperator(op, demo.withoutCard.id);
  const wallet = async () => {
    const { memberBonus } = (await inviter('shop/user/myBonus')).data;
    // One large page, so that the sums below cover the whole list.
    const rows: { accounting: string; amount: string }[] = (await inviter('shop/user/bonusList?type=1&pageSize=999')).data;
    const sum = (state: string) =>
      rows.filter(({ accounting }) => accounting === state).reduce((total, { amount }) => total + cents(amount), 0);
    // Each reading of the wallet also checks that the two totals agree with the rows, waiting
    // against 待入账 and credited against 已入账, in whole cents.
    expect([cents(memberBonus.standMoney), cents(memberBonus.bonus)]).toEqual([sum('待入账'), sum('已入账')]);
    return { first: rows[0]!, waiting: cents(memberBonus.standMoney) };
  };
  return { op, inviter, friend, wallet, pass: (milliseconds: number) => void (time += milliseconds) };
}

test('a friend who registers by the own code of a member is the newest of their people', async () => {
  const { op } = setUp();
  const { reCode } = op.state.members.byId(demo.withoutCard.id)!;
  expect(reCode).toMatch(/^\d{6}$/);
  // The code is put in place by hand, as this test asks for no message.
  op.state.smsCodes.set('13900000077', '8888');
  const registration = { mobile: '13900000077', code: '8888', codeNumber: reCode };
  expect(await askOperator(op)('main/app/auth/mobile', registration)).toMatchObject({ code: 200 });
  const [newest] = (await askOperator(op, demo.withoutCard.id)('shop/user/invite/qlChildList/1')).data.list;
  // The join time is that of the fixed clock, as pass was not called.
  expect(newest).toMatchObject({ jointime: '2026-05-20 12:30', member_name: '普通会员', deep: '一度人脉' });
});

test('what a friend pays brings the inviter money that waits, with its row and its message', async () => {
  const { op, inviter, friend, wallet } = setUp();
  const before = await wallet();
  const piece = { product_sku_id: showcase.mug * 100 + 1, product_num: 2, areaId: 503 };
  const { ordersn } = await friend('shop/mall/createOrderByProduct', piece);
  // An order that is only created earns nothing yet; the commission comes with the payment on the
  // next line.
  expect(await wallet()).toEqual(before);
  op.state.orders.pay(ordersn);

  const { first, waiting } = await wallet();
  expect(first).toMatchObject({ nickname: '周远', accounting: '待入账', amount: expect.not.stringMatching(/^0\.00$/) });
  // The total rises by exactly the new row, which stands first because payCommission puts it at
  // the front.
  expect(waiting).toBe(before.waiting + cents(first.amount));
  const [message] = (await inviter('main/app/index/messageListAfterLogin/v4/30/1/10')).data.list;
  expect(message.title).toContain(first.amount);
});

test('a group that nobody joins gives commission and stock back', async () => {
  const { op, friend, wallet, pass } = setUp();
  const { id, goods } = activitiesOf(op.state, 'group').find(({ left }) => left > 9)!;
  const sku = firstSku(goods);
  const stock = () => [sku.stock, findActivity(op.state, id)!.left];
  // Taken before the order, because both are compared again after the group has failed.
  const [before, full] = [await wallet(), stock()];
  const terms = { team_id: id, goods_id: goods.id, sku_id: sku.id, goods_num: 1, type: 1, area_id: 503 };
  op.state.orders.pay((await friend('shop/hd/initLnitiateAGroup', terms)).data.order_sn);
  expect((await wallet()).waiting).toBeGreaterThan(before.waiting);
  expect(stock()).not.toEqual(full);
  // Moves the clock 25 hours on with nobody joining. The next reading of the wallet then loses the
  // income, since accountOf filters out rows whose isOff returns true.
  pass(25 * 3_600_000);
  expect((await wallet()).waiting).toBe(before.waiting);
  expect(sku.stock).toBe(full[0]);
});
