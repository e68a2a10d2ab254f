import { pointsGoods } from '../../../operator/activities/pointsGoods';
import { addressBook } from '../../../operator/orders/addresses';
import { couponsOf, setUsed } from '../../../operator/orders/coupons';
import { customOrder } from '../../../operator/travel-booking/customOrder';
import { seedOrders } from '../../../operator/travel-booking/seedOrders';
import { tourOrder } from '../../../operator/travel-booking/tourOrder';
import { createCoinOrder } from '../../../operator/wallet/coinOrders';
import { coinMoves } from '../../../operator/wallet/coins';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { BaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { IntegralListUrl, JiFenOutTimeUrl, lotteryDoing, RecordShareUrl, SignStaticUrl, SignUrl } from '../../core/api/mainPaths';
import { IntegralShopBuy, IntegralShopGoodsDetail } from '../../core/api/shopPaths';
import { asRecord, type Json } from '../../core/util/read';
import { PersonalCenterModel } from './PersonalCenterModel';

type Asked = { as?: 'member' | 'system' };
const asMember: Asked = { as: 'member' };
const asApp: Asked = { as: 'system' };

function openCenter() {
  const app = createTestApp();
  const member = app.logIn();
  const model = new PersonalCenterModel(app.openScreen());
  model.start();
  const { api } = app;
  const { state } = app.operator;
  const goods = pointsGoods(state).find(({ coins }) => coins < 900)!;
  const get = async (url: string, options: Asked = asMember): Promise<Json> => (await api.get(url, {}, options)).reply!;
  const post = async (url: string, body = {}, options: Asked = asMember): Promise<Json> =>
    (await api.post(url, body, options)).reply!;
  /** Another screen opens, and closes again. */
  const visit = async (action: () => unknown) => {
    app.openScreen();
    await action();
    app.stack.back();
    await settled();
  };
  return { app, member, model, state, goods, get, post, visit };
}

type Center = ReturnType<typeof openCenter>;

/** What each page that speaks of coins says. */
async function coinsEverywhere({ app, member, model, state, goods, get, post }: Center) {
  const moves = coinMoves(state, member).reduce((sum, { kind, number }) => sum + (kind === 'earned' ? number : -number), 0);
  return [
    model.figure('ico'),
    app.appStore.coin,
    moves,
    (await get(`${BaseUrl}${IntegralListUrl}1/0`)).available,
    asRecord((await post(BaseUrl + JiFenOutTimeUrl)).data).total,
    asRecord((await post(`${BaseUrl}${SignStaticUrl}/${member.id}`, {}, asApp)).data).coin,
    asRecord((await get(`${ShopBaseUrl}${IntegralShopGoodsDetail}${goods.goods.id}/${member.id}`, asApp)).data).available,
  ].map(Number);
}

test.each<[what: string, action: (center: Center) => unknown, coins: (center: Center) => number]>([
  ['signing in', ({ post }) => post(BaseUrl + SignUrl), () => 8],
  ['a share', ({ get }) => get(`${BaseUrl}${RecordShareUrl}1/2/77`), () => 5],
  [
    'three draws',
    async ({ get }) => {
      for (let draw = 0; draw < 3; draw++) await get(BaseUrl + lotteryDoing);
    },
    () => 88,
  ],
  ['bought coins', ({ state, member }) => state.orders.pay(createCoinOrder(state, member.id, 100).number), () => 100],
  [
    'the fee for a plan',
    ({ state, member }) =>
      state.orders.pay(
        state.orders.create(customOrder, { title: '', amount: 9.9, memberId: member.id, detail: {} as never }).number,
      ),
    () => 20,
  ],
  [
    'a tour with coins taken off',
    ({ state, member }) => {
      seedOrders(state);
      state.orders.pay(state.orders.of(tourOrder, member.id).find(({ paid, closed }) => !paid && !closed)!.number);
    },
    () => -40,
  ],
  [
    'goods for coins',
    ({ state, member, goods, post }) =>
      post(ShopBaseUrl + IntegralShopBuy, { id: goods.goods.id, num: 1, area_id: addressBook(state, member.id)[0]!.addressId }),
    ({ goods }) => -goods.coins,
  ],
])('after %s every page speaks of the same coins', async (_what, action, coins) => {
  const center = openCenter();
  const before = center.member.coins;
  await center.visit(() => action(center));
  const expected = before + coins(center);
  expect(await coinsEverywhere(center)).toEqual(Array(7).fill(expected));
});

test('the number of coupons follows their list', async () => {
  const { member, model, state, visit } = openCenter();
  const left = () => couponsOf(state, member.id).filter(({ used }) => !used);
  await visit(() => setUsed(state, left()[0]!.id, true));
  expect(model.figure('coupon')).toBe(String(left().length));
});
