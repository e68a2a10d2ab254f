import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import { claims } from '../mall/claim';
import { defaultAddress, homeAddress, type Address } from '../orders/addresses';
import { phaseOf, type MallOrder } from '../orders/mallOrder';
import { ordersOf } from '../orders/seeds';
import type { Order, OrderKind } from '../pay/orders';
import { demo } from '../people/seeds';
import { cardAge } from '../wallet/coins';
import { isGiftPack } from './memberCentre';

interface Gift {
  name: string;
  picture: string;
  spec: string;
  address: Address;
  received: boolean;
}

/** What members get for free. Nothing of it is ever paid. */
const gift: OrderKind<Gift> = { name: 'gift' };

const freeGoods = slice((state) =>
  state
    .get(catalogue)
    .mixed('free goods')
    .filter(({ skus }) => skus.every(({ listPrice }) => listPrice < 100)),
);

/** A parcel leaves half a day after it was claimed. */
const packing = 43_200_000;

function createGift(state: State, memberId: number, address: Address, createdAt: number, received = false): Order<Gift> {
  const month = new Date(createdAt).getMonth();
  const goods = state.get(freeGoods)[month]!;
  const sku = goods.skus[0]!;
  return state.orders.create(gift, {
    title: goods.name,
    amount: sku.listPrice,
    memberId,
    createdAt,
    paidAt: createdAt,
    detail: { name: goods.name, picture: sku.picture, spec: sku.texts.join('，') || '标准装', address, received },
  });
}

/** The free goods of former months, since the member has had a card. */
const seeds = slice((state) => {
  const since = state.clock.moment(-cardAge).getTime();
  const inMonth = (ago: number) => {
    const today = state.clock.moment(0);
    return new Date(today.getFullYear(), today.getMonth() - ago, 8, 10, 30).getTime();
  };
  for (let ago = 1; ago <= 2; ago++) createGift(state, demo.cardHolder.id, homeAddress, inMonth(ago), ago > 1);
  for (let ago = 1; inMonth(ago) > since; ago++) {
    createGift(
      state,
      demo.inviter.id,
      { ...homeAddress, receiverName: '陈安', mobile: demo.inviter.mobile },
      inMonth(ago),
      ago > 1,
    );
  }
  return true;
});

export function giftsOf(state: State, memberId: number): Order<Gift>[] {
  state.get(seeds);
  return state.orders.of(gift, memberId);
}

/** The packs that the member has bought lie among the gifts; the mall sends them. */
const packsOf = (state: State, memberId: number) =>
  ordersOf(state, memberId).filter(({ paid, detail }) => paid && detail.lines.some(({ goodsId }) => isGiftPack(goodsId)));

/** The newest first. */
export const parcelsOf = (state: State, memberId: number): Order[] =>
  [...giftsOf(state, memberId), ...packsOf(state, memberId)].sort((a, b) => b.createdAt - a.createdAt);

/** Members with a card have one claim a month, here or in the mall. */
export function mayClaim(state: State, memberId: number): boolean {
  const month = state.clock.day().slice(0, 7);
  const holdsCard = (state.members.byId(memberId)?.rank ?? 0) > 0;
  const hadInMall = state.get(claims).has(memberId);
  return (
    holdsCard && !hadInMall && !giftsOf(state, memberId).some(({ createdAt }) => state.clock.format(createdAt).startsWith(month))
  );
}

export function claimFreeGoods(state: State, memberId: number): void {
  if (!state.members.byId(memberId)?.rank) throw new Refusal('您还不是会员');
  if (!mayClaim(state, memberId)) throw new Refusal('您本月已经领取过了');
  const address = defaultAddress(state, memberId);
  if (!address) throw new Refusal('请先添加收货地址');
  createGift(state, memberId, address, state.clock.now());
  state.get(claims).add(memberId);
}

const isSent = ({ createdAt }: Order<Gift>, state: State) => createdAt + packing <= state.clock.now();

export function receiveGift(state: State, order: Order<Gift>): void {
  if (!isSent(order, state)) throw new Refusal('礼包尚未发货');
  if (order.detail.received) throw new Refusal('该订单已确认收货');
  order.detail.received = true;
}

export const parcelRow = (order: Order, state: State) => ({
  orderNo: order.number,
  goodName: order.title,
  goodPrice: order.amount.toFixed(2),
  createTimes: state.clock.format(order.createdAt),
});

function packContent(pack: Order<MallOrder>, state: State) {
  const { address, lines } = pack.detail;
  const phase = phaseOf(pack, state);
  return { ...lines[0]!, address, received: phase === 'completed', sent: phase === 'completed' || phase === 'shipped' };
}

export function parcelRecord(state: State, number: string, memberId: number) {
  const own = giftsOf(state, memberId).find((order) => order.number === number);
  const pack = packsOf(state, memberId).find((order) => order.number === number);
  const order = own ?? pack;
  if (!order) throw new Refusal('订单不存在');
  const content = own ? { ...own.detail, sent: isSent(own, state) } : packContent(pack!, state);
  const { name, picture, spec, address, received, sent } = content;
  return {
    orderNo: number,
    receiverName: address.receiverName,
    receiverMobile: address.mobile,
    receiverAddress: [address.proviceName, address.cityName, address.zoneName, address.address].join(''),
    orderTime: state.clock.format(order.createdAt),
    goodsImg: picture,
    goodsName: name,
    goodsPrice: order.amount.toFixed(2),
    goodsSpec: spec,
    logisticeCompany: sent ? '云栖速运' : '',
    logisticeNum: sent ? `YQ${number.slice(-12)}` : '',
    orderStatus: received ? 1 : 0,
  };
}
