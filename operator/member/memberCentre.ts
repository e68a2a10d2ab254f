import type { State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import type { Member } from '../people/member';

interface Right {
  id: number;
  type: number;
  icon: string;
  title: string;
  /** Only rights with a page of their own have points to explain. */
  page?: string;
  isOil?: 1;
}

const rights: Right[] = [
  {
    id: 1,
    type: 1,
    icon: 'badge-percent',
    title: '专享会员价',
    page: '专享会员价|同样的好物 更低的价格|全场商品自动显示会员价|会员价可叠加优惠券使用|购物车结算时自动为您优惠|每月会员日再享专属低价',
  },
  { id: 2, type: 3, icon: 'plane', title: '会员免费游' },
  { id: 96, type: 7, icon: 'gift', title: '每月免费领' },
  { id: 3, type: 2, icon: 'fuel', title: '加油优惠', isOil: 1 },
  { id: 4, type: 6, icon: 'coins', title: '积分商城' },
  {
    id: 5,
    type: 4,
    icon: 'hotel',
    title: '酒店特权',
    page: '酒店特权|会员入住 每晚都划算|精选酒店享会员专属底价|部分酒店可享延迟退房|订单随时查询 售后有保障',
  },
  { id: 97, type: 7, icon: 'shopping-bag', title: '爆款好物' },
  {
    id: 6,
    type: 5,
    icon: 'headset',
    title: '专属管家',
    page: '专属管家|一对一服务 有问必答|选品 下单 售后全程协助|每日 9:00-21:00 在线|会员问题优先处理',
  },
];

const heads = {
  visitor: '加入Dovi会员|一个会员，一年可省12,800元',
  withoutCard: '离会员价只差一步|现在开通，八大权益立即生效',
  holder: '尊贵的Dovi会员|您的八大权益已全部开启',
};

/** Who buys one of these is a member from then on. */
const packs = [
  { goodsId: 1176, picture: 'tea-3', text: '茶香会员礼|一盏好茶 一年好价' },
  { goodsId: 1023, picture: 'perfume-2', text: '香氛会员礼|把桂花香带回家' },
  { goodsId: 1145, picture: 'watch-4', text: '时光会员礼|一对好表 一整年优惠' },
];

export const isGiftPack = (goodsId: number) => packs.some((pack) => pack.goodsId === goodsId);

/** Picture, name, saving caption, saving, member price, price elsewhere: read by position. */
const comparisons = [
  ['/pictures/goods/fruit-2.svg', '四季鲜果混合礼篮', '一个会员，一年可省', '1,280元', '会员日价 ¥9.9/箱', '京东价 ¥88'],
  ['/pictures/goods/milk-1.svg', '高钙纯牛奶 整箱', '一个会员，一年可省', '960元', '会员日价 ¥19.9/箱', '京东价 ¥69'],
  ['/pictures/goods/headphones-3.svg', '头戴式降噪耳机', '一个会员，单件可省', '400元', '会员日价 ¥299', '京东价 ¥699'],
];

/** The membership page greets visitors, members and card holders each in their own way. */
export function memberCentre(member: Member | undefined, state: State) {
  const head = heads[!member ? 'visitor' : member.rank > 0 ? 'holder' : 'withoutCard'];
  const goods = state.get(catalogue);
  return {
    isCard: member?.isCard ?? 0,
    iconList: rights.map(({ icon, page, isOil = 0, ...right }) => ({
      ...right,
      isOil,
      isClick: 1,
      icon: `/pictures/memberIcon/${icon}.svg`,
      text: right.title,
      image: page ? `/pictures/memberRight/${icon}.svg?text=${page}` : '',
      width: 750,
      height: 1500,
      bgColor: '#2E2521',
    })),
    goodsList: packs.flatMap(({ goodsId, picture, text }) => {
      const pack = goods.find(goodsId);
      const sku = pack?.skus[0];
      if (!pack || !sku) return [];
      return {
        goodId: goodsId,
        productSkuId: sku.id,
        goodCover: `/pictures/memberGift/${picture}.svg?text=${text}`,
        goodName: pack.name,
        goodVipPrice: sku.price,
        goodPrice: sku.listPrice,
      };
    }),
    zdjlist: comparisons,
    text: [],
    backgroundInfo: [`/pictures/memberHeader/${member?.rank ?? 0}.svg?text=${head}`],
  };
}
