import { getVipShopList, mallShareURL, Nokra, shareFacialMask } from '../../src/core/api/mainPaths';
import { GoodsListUrl } from '../../src/core/api/mixedPaths';
import { GetIndexShareURL, JdGoldImageInfoUrl, shopCollectionList, UploadGoldImageUrl } from '../../src/core/api/shopPaths';
import { seconds } from '../kernel/clock';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Operator } from '../operator';
import { hash } from '../pictures/palette';
import { catalogue } from './catalogue';
import { isFree } from './claim';
import type { Goods } from './goods';
import { firstSku, goodRow } from './rows';

const picture = (kind: 'campaign' | 'banner', seed: string, text: string, size = '') =>
  `/pictures/${kind}/${seed}.svg?text=${encodeURIComponent(text)}${size && `&size=${size}`}`;

/** The lists that an editor has put together, by id; any other id gives a mixture of its own. */
const hotLists: Record<
  number,
  { head: [thing: string, text: string]; color?: string; coupon?: number; has?: (goods: Goods) => boolean }
> = {
  1: { head: ['headphones', '热销爆款|大家都在买'], color: '#FFF1EB', coupon: 10 },
  18: { head: ['mug', 'Mirel优选|任选满99元免运费'], has: (goods) => firstSku(goods).price < 100 },
  37: { head: ['cake', '免费好礼|邀请好友 免费领取'], color: '#FFF4E0', has: isFree },
  96: { head: ['perfume', '每月免费领|会员专享 每月一件'], color: '#E9F7F0', has: isFree },
  97: { head: ['sneaker', '爆款好物|会员专享价'], coupon: 5 },
};

function hotList(call: Call, state: State) {
  const id = call.number('id');
  const { head = ['bag', '精选好物|每日上新'], color, coupon, has = () => true } = hotLists[id] ?? {};
  return ok({
    data: call.page(state.get(catalogue).mixed(`hot ${id}`).filter(has).slice(0, 46)).map(goodRow),
    backGround: { url: picture('banner', head[0], head[1], '750x360') },
    couponAmount: coupon,
    backColor: color,
  });
}

const shortName = ({ name }: Goods) => name.split(' ').slice(0, 2).join(' ').slice(0, 15);

/** A goods type with a headed page of its own. */
const headed = 2148;

const memberGoods = [1096, 1023, 1176, 1141, 1046, 1003];
const promoted = 1031;

/** What the mall's pages say in a shared card. */
const shareTexts: Record<string, string> = {
  top100: '省钱排行榜，看看大家都省在哪',
  allEarth: '全球好物，一站直达',
  wy: '严选好物，好的生活没那么贵',
  siku: '大牌精选，正品保障',
  jd: '自营好物，极速送达',
  jdSpcial: '九块九包邮，天天有低价',
};

const reviews = slice(() => new Map<number, 1>());

export function promotionEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + GoodsListUrl, hotList);

  op.onSystem('POST', at.main + GoodsListUrl, (call, state) => {
    const type = call.number('goodTypeId');
    return ok({
      data: call.page(state.get(catalogue).mixed(`type ${type}`).slice(0, 34)).map(goodRow),
      isShow: type % 2,
      backGround: {
        url: type === headed ? picture('campaign', 'head-lamp', '开卡有礼|新会员专享 先到先得|cake|perfume|bear') : '',
      },
    });
  });

  op.onSystem('POST', at.shop + shopCollectionList, (call, state) => {
    const collected = state
      .get(catalogue)
      .onShelf()
      .filter((goods) => hash(`${call.text('uid')} ${goods.id}`) % 14 === 0);
    return ok({
      data: call.page(collected).map((goods) => {
        const { productSkuId, goodCover, goodPrice, goodVipPrice, tag } = goodRow(goods);
        const prices = { priceWord: '官网价', nowPrice: goodPrice, vipPrice: goodVipPrice };
        return { productId: goods.id, productSkuId, img: goodCover, productName: goods.name, ...prices, tagList: tag };
      }),
    });
  });

  op.onSystem('POST', at.main + getVipShopList, (_call, state) => {
    const goods = memberGoods.map((id) => state.get(catalogue).find(id)!);
    const groups: [string, Goods[]][] = [
      ['本周必抢', goods.slice(0, 3)],
      ['会员最爱', goods.slice(3)],
    ];
    return ok({
      data: {
        backGround: {
          upImg: picture('campaign', 'memberTop', '会员省钱购|会员专享 一件也是批发价'),
          downImg: picture('campaign', 'memberGround', ''),
          upMes: '活动商品数量有限，先到先得',
          downMes: '最终解释权归商城所有',
        },
        goodsList: groups.map(([title, list]) => ({
          title: picture('campaign', 'memberTitle', title),
          goodsInfo: list.map((one) => ({
            goodsId: one.id,
            goodsImg: picture('campaign', `memberGoods-${one.picture}`, `${shortName(one)}|${firstSku(one).price}`),
          })),
        })),
      },
    });
  });

  op.onSystem('POST', `${at.main}mall/newActivity`, (_call, state) => {
    const goods = state.get(catalogue).find(promoted)!;
    return ok({
      backGround: {
        upImg: picture('campaign', 'saleTop', '单品狂欢|一年只有一次的价格'),
        downImg: picture('campaign', `saleGoods-${goods.picture}`, `${shortName(goods)}|${goods.info}|${firstSku(goods).price}`),
      },
      goodsId: goods.id,
      endTime: seconds(state.clock.moment(2)),
      nowTime: seconds(state.clock.now()),
    });
  });

  op.onSystem('POST', at.shop + GetIndexShareURL, (call, state) =>
    ok({
      data: {
        codeNumber: state.members.byId(call.text('uid'))?.reCode ?? '',
        shareData: Object.fromEntries(
          Object.entries(shareTexts).map(([name, title]) => [
            name,
            { title, showImg: picture('banner', `bag-${name}`, title, '500x400') },
          ]),
        ),
      },
    }),
  );
  op.onSystem('POST', at.main + mallShareURL, (call, state) =>
    ok({
      reCode: state.members.byId(call.text('uid'))?.reCode ?? '',
      remind: call.number('type') === 1 ? '会员省钱购，一起来省钱' : '限时单品，错过等一年',
      showImg: picture('banner', 'bag-share', '好物分享', '500x400'),
    }),
  );
  op.onSystem('GET', at.main + shareFacialMask, () =>
    ok({ data: { url: picture('campaign', 'invite-towel', '限时单品|一年只有一次的价格') } }),
  );
  op.onSystem('GET', at.main + Nokra, () =>
    ok({
      data: {
        image: picture(
          'campaign',
          'steps',
          '一键开店赚|零成本 零库存 人人都能开店|一键生成你的专属店铺|分享商品给身边好友|好友下单，佣金到账',
        ),
      },
    }),
  );

  op.onSystem('GET', at.shop + JdGoldImageInfoUrl, (call, state) =>
    ok({ data: { state: state.get(reviews).get(call.number('mid')) ?? 0 } }),
  );
  op.onSystem('POST', at.shop + UploadGoldImageUrl, (call, state) => {
    if (!call.text('pic')) throw new Refusal('请上传截图');
    state.get(reviews).set(call.number('mid'), 1);
    return ok();
  });
}
