/** @jest-environment node */
import { createHash } from 'node:crypto';

import { createOperator } from './createOperator';
import { fetchFrom } from './inProcess';
import type { OrderKind } from './pay/orders';

const root = 'http://localhost:8090';
const time = '1760000000000';
const md5 = (text: string) => createHash('md5').update(text).digest('hex');
const system = `Sys 2001.${time}.${md5(`2001.${time}.5f0c2d7e9b1a48638c4dd2e07f6a91b3`)}`;

function setUp() {
  const op = createOperator();
  const member = op.state.members.byId(10_001)!;
  const token = op.state.members.issueToken(member);
  const ask = async (path: string, authorization: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const reply = await fetchFrom(op)(root + path, {
      method,
      headers: { authorization },
      body: JSON.stringify(body),
    });
    return reply.json();
  };
  return { op, member, token, ask, asMember: `Bearer ${member.id}.${time}.${token}` };
}

test.each([
  ['a system signature', '/shop/app/index/version', () => system, 200],
  ['doubled slashes and a bare "?"', '/shop//app/index/version?', () => system, 200],
  ['another signing key', '/shop/app/index/version', () => `Sys 2001.${time}.${md5('other')}`, 403],
  ['no header', '/shop/app/index/version', () => '', 403],
  ['a member', '/shop/user/userInfo', (token: string) => `Bearer 10001.${time}.${token}`, 200],
  ['a leader call', '/shop/user/userInfo', (token: string) => `Leader 7.10001.${time}.${token}`, 200],
  ["somebody else's token", '/shop/user/userInfo', (token: string) => `Bearer 10002.${time}.${token}`, 9999],
  ['an unknown token', '/shop/user/userInfo', () => `Bearer 10001.${time}.old`, 9999],
  ['a visitor on a member endpoint', '/shop/user/userInfo', () => system, 9999],
])('%s is answered by its right', async (_name, path, header, code) => {
  const { ask, token } = setUp();
  expect(await ask(path, header(token))).toMatchObject({ code });
});

test('a new login ends the former one', async () => {
  const { op, member, ask, asMember } = setUp();
  op.state.members.issueToken(member);
  expect(await ask('/shop/user/userInfo', asMember)).toMatchObject({ code: 9999 });
});

test('switches fail a path as told, and only as often', async () => {
  const { op, ask } = setUp();
  const version = () => ask('/shop/app/index/version', system);

  op.switches.set('index/version', { refuse: { code: 400, msg: '稍后再试' } }, { times: 1 });
  expect(await version()).toMatchObject({ code: 400, msg: '稍后再试' });
  expect(await version()).toMatchObject({ code: 200 });

  op.switches.set('index/version', { offline: true }, { times: 1 });
  await expect(version()).rejects.toThrow(TypeError);
  op.switches.set('index/version', { notJson: true }, { times: 1 });
  await expect(version()).rejects.toThrow('not valid JSON');
});

test('a held answer comes after a later one', async () => {
  const { op, ask } = setUp();
  const order: string[] = [];
  const release = op.switches.hold('index/version');
  const first = ask('/shop/app/index/version', system).then(() => order.push('first'));
  await ask('/shop/app/index/version', system).then(() => order.push('second'));
  release();
  await first;
  expect(order).toEqual(['second', 'first']);
});

describe('an order', () => {
  const book: OrderKind<{ title: string }> = {
    name: 'book',
    paid: (order, state) => void (state.members.byId(order.memberId)!.coins += 10),
  };
  const create = ({ op, member }: ReturnType<typeof setUp>) =>
    op.state.orders.create(book, { title: '书 <b>', amount: 12, memberId: member.id, detail: { title: '' } });

  test('is paid once, with its consequences, and found by its own member only', async () => {
    const all = setUp();
    const { number } = create(all);
    const coins = all.member.coins;
    const lookUp = () => all.ask('/shop/app/mall/getOrderDetail', all.asMember, { ordersn: number });

    expect(await lookUp()).toMatchObject({ status: 200, payStatus: 0, orderPrice: '12.00' });
    expect(await all.ask('/control/pay', '', { number })).toMatchObject({ code: 200 });
    expect(await all.ask('/control/pay', '', { number })).toMatchObject({ code: 400 });
    expect(await lookUp()).toMatchObject({ payStatus: 1 });
    expect(all.member.coins).toBe(coins + 10);

    const other = all.op.state.members.byId(10_002)!;
    const asOther = `Bearer ${other.id}.${time}.${all.op.state.members.issueToken(other)}`;
    expect(await all.ask('/shop/app/mall/getOrderDetail', asOther, { ordersn: number })).toMatchObject({
      status: 400,
    });
  });

  test('has a pay page that shows foreign text as text and offers no second payment', async () => {
    const all = setUp();
    const { number } = create(all);
    const address = `${root}/web/pay?number=${number}&back=${encodeURIComponent('"><script>alert(1)</script>')}`;
    const open = async () => (await fetchFrom(all.op)(address)).text();

    const page = await open();
    expect(page).toContain('书 &lt;b&gt;');
    expect(page).not.toContain('<script>alert');
    all.op.state.orders.pay(number);
    expect(await open()).not.toContain('确认支付');
  });
});

test.each([
  ['hotelShare.html?type=5&id=1001', '知澜 丝绒哑光口红'],
  ['hotelShare.html?type=3&id=2001', '王府井云舍酒店'],
  ['lineShare.html?type=2&id=1040', '云南昆明'],
  ['hotelShare.html?type=5', '下载Quilo'],
])('%s shows friends what was shared, and who sent it', async (link, words) => {
  const { op, member } = setUp();
  member.nickName = '<b>林';
  const page = await (await fetchFrom(op)(`${root}/web/${link}&codeNumber=${member.reCode}`)).text();
  expect(page).toContain(words);
  expect(page).toContain('&lt;b&gt;林');
});
