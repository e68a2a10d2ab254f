import { QuiloUserInfo } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { levelName } from './levels';
import type { Member } from './member';

const buyCard = {
  url: '/pictures/memberBanner/buy.svg?text=开通会员卡|一年可省12,800元',
  path: 'router://buyCard?cardType=1',
};
const cardOrders = { url: '/pictures/memberBanner/orders.svg?text=我的会员卡|查看购卡订单', path: 'router://orderList' };
const hotelOrders = {
  url: '/pictures/banner/suitcase-hotelOrders.svg?text=我的酒店订单|查看、退订、开发票&size=750x200',
  path: 'router://hotelOrderList',
};
/** Group buys, bargains and flash sales have lists of their own. */
const saleOrders = {
  url: '/pictures/banner/bear-saleOrders.svg?text=拼团与砍价订单|进度、付款、物流&size=750x200',
  path: 'router://order',
};
const exchanges = {
  url: '/pictures/banner/headphones-14.svg?text=我的兑换|用Dovi币换的好礼&size=750x200',
  path: 'router://integralMallOrderList',
};

const banner = (name: string, below: string, path: string) => ({
  name,
  url: `/pictures/memberBanner/${path.split('?')[0]}.svg?text=${name}|${below}`,
  path: `router://${path}`,
});

const cart = { url: '/pictures/memberBanner/cart.svg?text=购物车|选好的商品，都在等您', redirectType: 8 };

/** What members do every day, every month and once. */
const signIn = banner('每日签到', '连续签到，Dovi币越领越多', 'sign');
const forHolders = [
  signIn,
  banner('当月白拿', '每月一份会员好物', 'FreelyGoodsPage'),
  banner('店主大礼包', '礼包物流与收货', 'MemberGoodsOrderList'),
  banner('会员等级', '看看离下一级还有多远', 'exchange'),
  banner('合作年卡', '会员免费领一张，畅游一整年', 'newRightDetails?id=1&title=合作年卡'),
  banner('管理会员卡', '卡号、等级和有效期', 'mangerCard'),
];

/** The member's own record: readers take some fields from the top and others from `data`. */
export function memberRecord(member: Member) {
  const { region, identity } = member;
  const contact = {
    nickName: member.nickName,
    typeId: member.typeId,
    name: member.name,
    mobile: member.mobile,
  };
  return {
    ...contact,
    reCode: member.reCode,
    data: {
      ...contact,
      id: member.id,
      ql_mid: member.ql_mid,
      reCode: member.reCode,
      parentId: member.parentId,
      rank: member.rank,
      isCard: member.isCard,
      hasCard: member.isCard > 0,
      levelText: levelName(member.rank),
      avatar: member.avatar,
      ico: member.coins,
      balance: member.balance,
      coupon: member.coupons,
      isIdentifyCheck: identity.checked ? 1 : 0,
      identifyNum: identity.attempts,
      trueName2: identity.trueName,
      cardId2: identity.cardId,
      sex: member.sex,
      cardNo: member.cardNo,
      email: member.email,
      certifiType: member.certifiType,
      address: member.address,
      country: '中国',
      province: region.province?.name ?? '',
      city: region.city?.name ?? '',
      district: region.area?.name ?? '',
      adListNew:
        member.rank > 0 ? [...forHolders, cart, cardOrders, saleOrders, exchanges, hotelOrders] : [buyCard, signIn, saleOrders],
    },
  };
}

export function memberRecordEndpoints(op: Operator): void {
  op.onMember('GET', at.shop + QuiloUserInfo, (call) => ok(memberRecord(call.member)));
}
