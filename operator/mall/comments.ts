import { slice, type State } from '../kernel/state';
import { hash } from '../pictures/palette';
import type { Goods } from './goods';

const writers = [
  '小**满',
  '阿**远',
  '一颗**糖',
  '南风**起',
  'M**y',
  '周末**鱼',
  '林**',
  '大**呀',
  '橘子**水',
  'K**n',
  '山里**风',
  '早睡**起',
  '阿**梨',
  '九月**茶',
  'L**u',
  '豆**包',
  '半糖**冰',
];

/** The last two are rare. */
const opinions: [number, string][] = [
  [5, '收到货比想象中还好，包装很用心，细节处处都能看出诚意。'],
  [5, '第二次回购了，家里人都说好用，会员价真的很划算。'],
  [4, '东西不错，物流也快，就是颜色比图片稍微深一点点。'],
  [5, '送朋友的礼物，对方特别喜欢，客服回复也很耐心。'],
  [5, '对比了好几家才下单，质感完全对得起价格。'],
  [4, '用了一周来评价：很顺手，希望以后多出几个颜色。'],
  [5, '早上下单第二天就到了，没有异味，做工扎实。'],
  [5, '朋友来家里看到都问链接，已经推荐给两个人了。'],
  [5, '尺寸和描述一致，实物比图片更有质感。'],
  [4, '整体满意，要是再送个收纳袋就更好了。'],
  [5, '客服很耐心，帮我挑了合适的款，没有踩坑。'],
  [5, '价格合适，赶上活动又便宜了一点，值得囤。'],
  [5, '用到现在快一个月，还和新的一样。'],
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
    // One after the other, so that neighbours never say the same.
    const usual = opinions.length - 2;
    const [score, comment] = opinions[index % 9 === 8 ? usual + (choice % 2) : (goods.id + index * 5) % usual]!;
    return {
      litpic: `/pictures/avatar/${choice % 40}.svg`,
      nickname: writers[(goods.id + index * 4) % writers.length]!,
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
