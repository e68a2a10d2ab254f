import { slice, type State } from '../kernel/state';
import { hash } from '../pictures/palette';
import type { Goods } from './goods';

const writers = ['小**满', '阿**远', '一颗**糖', '南风**起', 'M**y', '周末**鱼', '林**', '大**呀', '橘子**水', 'K**n'];

/** The last two are rare. */
const opinions: [number, string][] = [
  [5, '收到货比想象中还好，包装很用心，细节处处都能看出诚意。'],
  [5, '第二次回购了，家里人都说好用，会员价真的很划算。'],
  [4, '东西不错，物流也快，就是颜色比图片稍微深一点点。'],
  [5, '送朋友的礼物，对方特别喜欢，客服回复也很耐心。'],
  [5, '对比了好几家才下单，质感完全对得起价格。'],
  [4, '用了一周来评价：很顺手，希望以后多出几个颜色。'],
  [5, '早上下单第二天就到了，没有异味，做工扎实。'],
  [3, '中规中矩吧，没有惊喜也没有踩雷。'],
  [2, '外盒压坏了一角，好在东西没事，希望快递轻拿轻放。'],
];

interface Comment {
  litpic: string;
  nickname: string;
  goods_score: number;
  comment: string;
  imgs: string[];
  goods_spec: string;
}

const written = slice(() => new Map<number, Comment[]>());

export function addComment(state: State, goodsId: number, comment: Comment): void {
  const all = state.get(written);
  all.set(goodsId, [comment, ...(all.get(goodsId) ?? [])]);
}

/** Up to 30 comments besides those written here; some goods have none yet. */
function commentsOf(goods: Goods, state: State): Comment[] {
  const count = goods.id % 9 === 0 ? 0 : 3 + (hash(`comments ${goods.id}`) % 28);
  const others = Array.from({ length: count }, (_unused, index): Comment => {
    const choice = hash(`${index} of ${goods.id}`);
    const sku = goods.skus[choice % goods.skus.length]!;
    const [score, comment] = opinions[(choice >>> 4) % (choice % 5 ? opinions.length - 2 : opinions.length)]!;
    return {
      litpic: `/pictures/avatar/${choice % 40}.svg`,
      nickname: writers[(choice >>> 8) % writers.length]!,
      goods_score: score,
      comment,
      imgs: choice % 3 === 0 ? [sku.picture] : [],
      goods_spec: sku.texts.join('，'),
    };
  });
  return [...(state.get(written).get(goods.id) ?? []), ...others];
}

/** The figures above a list of comments, with some of its rows. */
export function commentSummary(goods: Goods, state: State, choose = (rows: Comment[]) => rows.slice(0, 2)) {
  const all = commentsOf(goods, state);
  const good = all.filter((comment) => comment.goods_score >= 4).length;
  return {
    comment_total: all.length,
    good_favourable: all.length ? `${Math.round((good / all.length) * 100)}%` : '100%',
    result: choose(all),
  };
}
