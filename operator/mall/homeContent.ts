import { palettes, pick } from '../pictures/palette';
import type { Catalogue } from './catalogue';
import { firstSku } from './rows';
import { showcase } from './showcase';

const banners = [
  { seed: 'headphones-home', text: '声入人心|降噪耳机会员价直降', goods: 1046 },
  { seed: 'sofa-home', text: '把客厅重新爱一遍|栖木家居限时满减', goods: 1086 },
  { seed: 'fruit-home', text: '当季鲜果到家|产地直发 坏果包赔', goods: 1153 },
  { seed: 'suitcase-home', text: '说走就走的旅行|登机箱低至七折', goods: 1136 },
  { seed: 'mug-home', text: '日常小确幸|一杯一盏 皆是生活', goods: showcase.mug },
  { seed: 'bag-home', text: '购物车|选好的商品，都在等您' },
];

/** The banner's ground, so that the page behind it goes on in the same colour. */
const groundOf = (seed: string) => pick(palettes.slice(0, 7) as typeof palettes, `${seed} colour`).main;

const icons = [
  { thing: 'watch', name: '限时特卖', redirectType: 31 },
  { thing: 'blocks', name: '超值拼团', redirectType: 34 },
  { thing: 'pan', name: '砍价免费拿', redirectType: 32 },
  { thing: 'snack', name: '九块九包邮', redirectType: 25, parentTypeId: '01' },
  { thing: 'bag', name: '省钱排行', redirectType: 27 },
  { thing: 'perfume', name: '大牌精选', redirectType: 0 },
  { thing: 'lamp', name: '严选好物', redirectType: 6 },
  { thing: 'phone', name: '京东自营', redirectType: 13 },
  { thing: 'fruit', name: '全球购', redirectType: 24, id: 0 },
  { thing: 'sofa', name: '酒店预订', path: 'router://newHotel' },
  { thing: 'suitcase', name: '跟团旅游', path: 'router://lineHome' },
  { thing: 'glasses', name: '积分商城', redirectType: 37 },
  { thing: 'sneaker', name: '单品狂欢', redirectType: 28 },
  { thing: 'cake', name: '当月白拿', path: 'router://FreelyGoodsPage?needLogin=1' },
  { thing: 'camera', name: '开店赚钱', path: 'router://NokraPage' },
];

const tile = (seed: string, text: string, jump: object) => ({
  url: `/pictures/tile/${seed}.svg?text=${encodeURIComponent(text)}`,
  ...jump,
});

const tiles = [
  tile('sneaker-2', '热销爆款|人气榜单', { redirectType: 10, id: 1, name: '热销爆款' }),
  tile('lipstick-1', '半价专区|限时五折', { redirectType: 33, id: 1, name: '半价专区' }),
  tile('riceCooker-6', '会员专享|开卡更优惠', { redirectType: 26, name: '会员专享' }),
  tile('bear-5', '开卡有礼|新会员专享', { redirectType: 1, id: 2148, name: '开卡有礼' }),
  tile('cake-6', '每日上新|新品抢先看', { redirectType: 1, id: 2150, name: '每日上新' }),
  // Two goods share the last tile; its parts show the middle of their pictures.
  [
    tile('perfume-4', '香水', { redirectType: 3, id: 1021, skuId: 102101, name: '香水' }),
    tile('watch-4', '腕表', { redirectType: 3, id: 1141, skuId: 114101, name: '腕表' }),
  ],
];

/** The parts of the home page that an editor chooses. */
export function homeContent(catalogue: Catalogue) {
  return {
    newLunbo: banners.map(({ seed, text, goods }) => ({
      url: `/pictures/banner/${seed}.svg?text=${encodeURIComponent(text)}&size=750x425`,
      backgroundColor: groundOf(seed),
      name: text.split('|')[0],
      ...(goods ? { redirectType: 3, id: goods, skuId: firstSku(catalogue.find(goods)!).id } : { redirectType: 8 }),
    })),
    newVipAdImage: `/pictures/memberBanner/vip.svg?text=${encodeURIComponent('开通会员卡|全年购物享会员价')}`,
    newIndexTypesQl: icons.map(({ thing, ...jump }) => ({ url: `/pictures/icon/${thing}-home.svg`, ...jump })),
    newActivityQl: tiles,
  };
}
