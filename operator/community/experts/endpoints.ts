/*
 * Answers the calls about experts: the feed and its articles, an expert's profile, likes and
 * follows. Posts come from the feed slice and are reshaped here into the flat records that the
 * replies carry, with flags for what the calling member likes and follows. Several reads are
 * registered twice, once for members and once for guests, and share a handler that copes with a
 * missing member. Changes are open to members only.
 */
import {
  leaderBanner,
  leaderCancelRelationUrl,
  leaderClickLike,
  leaderDynamic,
  leaderDynamicNot,
  leaderInfo,
  leaderInfoMember,
  leaderLineClickLike,
  leaderProductList,
  leaderProductListNot,
  leaderRelationUrl,
  leaderShopLink,
} from '../../../src/core/api/leaderPaths';
import { at } from '../../kernel/addresses';
import type { Call } from '../../kernel/call';
import { ok, Refusal } from '../../kernel/replies';
import type { State } from '../../kernel/state';
import type { Member } from '../../people/member';
import type { Operator } from '../../operator';
import { experts, linesOf } from '../../travel/experts';
import { cover, picture, place } from '../../travel/records';
import type { Tour } from '../../travel/Tours';
import { feed, type Kind, type Post } from './Feed';

/**
 * From 24 up to 47 hours counts as yesterday, by age and not by calendar day; 74 hours gives
 * floor(74 / 24) = 3 days.
 */
const age = (hours: number) => (hours < 24 ? `${hours} 小时前` : hours < 48 ? '昨天' : `${Math.floor(hours / 24)} 天前`);

/**
 * The tour's own cover leads, followed by one picture for each stop after the first. A short route
 * gives fewer pictures than count.
 */
const covers = (tour: Tour, count: number) =>
  [
    cover(tour, '750x640'),
    ...tour.trip.route.slice(1).map((city, index) => picture(place(tour, city).scene, tour.id + index, '750x640')),
  ].slice(0, count);

/**
 * Chooses by the field that is filled and not by kind. What is neither an article nor goods must
 * carry a tour, which the assertions at the end rely on.
 */
function subject({ article, goods, tour, pk }: Post) {
  if (article)
    return { product_name: article.title, product_content: article.text, product_imgs: article.pictures, local: article.place };
  if (goods) {
    // The price shown is that of the first sku, so goods in the feed need at least one.
    const [sku] = goods.goods.skus;
    return {
      product_name: goods.goods.name,
      product_content: goods.text,
      product_cover: [`/pictures/goods/${goods.goods.picture}.svg?size=690x448`],
      product_price: sku!.price,
      product_old_price: sku!.listPrice,
      local: '我的行李箱',
    };
  }
  // The number of covers varies from 1 to 5 with the pk: 1230 gives 1 + 123 % 5 = 4. A fraction,
  // from a pk that is no multiple of ten, is cut off by slice.
  return {
    product_name: `${tour!.trip.name} ${tour!.trip.caption}`,
    product_cover: covers(tour!, 1 + ((pk / 10) % 5)),
    product_price: tour!.price,
    local: tour!.trip.route[0],
  };
}

/**
 * The fields common to all kinds come first and those of the subject are spread in after them. For
 * a guest both is_relation and is_zan are 0.
 */
function row(post: Post, member: Member | undefined, state: State) {
  const { kind, pk, author, hoursAgo } = post;
  return {
    mid: author.mid,
    leader_id: author.leaderId,
    user_name: author.name,
    thumb_img: author.avatar,
    sex: author.sex,
    official_icon: author.leaderId === 11 || author.leaderId === 16 ? '/pictures/expert/official.svg' : '',
    public_icon: '',
    created_at_word: age(hoursAgo),
    is_relation: state.get(feed).follows(member, author.mid) ? 1 : 0,
    product_type: kind,
    product_pk: pk,
    is_zan: state.get(feed).isLiked(post, member) ? 1 : 0,
    zan_num: state.get(feed).likesOf(post),
    ...subject(post),
  };
}

/** `leader_id` narrows it to one expert, `mid` to who is none. */
function list(call: Call, state: State) {
  const kind = call.number('product_type');
  // Tested against undefined and not for being empty, because "0" is a real filter: it selects the
  // posts of authors who are no experts.
  const leaderId = call.query.leader_id;
  const mid = call.text('mid');
  const found = state
    .get(feed)
    .posts.filter(
      (post) =>
        (kind === 0 || post.kind === kind) &&
        (leaderId === undefined || String(post.author.leaderId) === leaderId) &&
        (mid === '' || String(post.author.mid) === mid),
    );
  // The page count never falls below 1, even with nothing found; 23 posts make 3 pages.
  return ok({
    data: call.page(found, 10).map((post) => row(post, call.member, state)),
    last_page: Math.max(1, Math.ceil(found.length / 10)),
  });
}

/** This record stands at the top of the reply. */
function profile(leaderId: number, call: Call, state: State) {
  // Needs an expert who also has a post, since the avatar and member number are taken from the
  // post's author. NaN, from text that is no number, equals no id and ends in the same refusal.
  const expert = experts.find(({ id }) => id === leaderId);
  const author = state.get(feed).posts.find((post) => post.author.leaderId === leaderId)?.author;
  if (!expert || !author) throw new Refusal('TA 还不是达人');
  return ok({
    cover: linesOf(expert, state)
      .slice(0, 3)
      .map((tour) => cover(tour, '750x422')),
    headerurl: author.avatar,
    nickname: expert.name,
    sex: expert.sex,
    tag: expert.tags,
    content: expert.story,
    is_relation: state.get(feed).follows(call.member, author.mid) ? 1 : 0,
  });
}

function article(call: Call, state: State) {
  // Asking for kind 3 ensures that the post has an article, so the assertion below holds.
  const post = state.get(feed).find(3, call.segments[0]);
  const { title, text, pictures, place: location } = post.article!;
  // Can be true only when there is a member, which lets the list below read the member's avatar.
  // That picture comes first, then likes % 9 others: for article 700 with 312 likes these are six,
  // numbered 700 to 705.
  const isLiked = state.get(feed).isLiked(post, call.member);
  return ok({
    data: {
      leader_headerurl: post.author.avatar,
      leader_nickname: post.author.name,
      title: `${title}\n${text}`,
      picture: pictures,
      location,
      is_zan: isLiked ? 1 : 0,
      zan_num: state.get(feed).likesOf(post),
      zan_list: [
        ...(isLiked ? [{ thumb_img: call.member!.avatar }] : []),
        ...Array.from({ length: post.likes % 9 }, (_, index) => ({ thumb_img: `/pictures/avatar/${post.pk + index}.svg` })),
      ],
      leader_id: post.author.leaderId,
    },
  });
}

const banners = [
  { url: '/pictures/expert/banner.svg', type: '1' },
  {
    url: '/pictures/banner/suitcase-2.svg?text=达人行李清单|他们用过才推荐&size=750x240',
    type: '3',
    leader_id: 11,
    product_pk: 1136,
  },
  { url: '/pictures/banner/perfume-3.svg?text=成为会员|和达人一起出发&size=750x240', type: '5', pk: 0 },
  { url: '/pictures/banner/bag-3.svg?text=消息中心|活动和通知都在这里&size=750x240', type: '2' },
];

export function feedEndpoints(op: Operator): void {
  op.on('GET', at.leader + leaderBanner, () => ok({ data: banners }));
  op.onMember('GET', at.leader + leaderProductList, list);
  op.on('GET', at.leader + leaderProductListNot, list);
  op.onMember('GET', at.leader + leaderDynamic, article);
  op.on('GET', at.leader + leaderDynamicNot, article);
  op.onMember('GET', at.leader + leaderInfo, (call, state) => profile(Number(call.leaderId), call, state));
  // The path holds a member number here, so the offset added for authors is taken off again: 30011
  // becomes expert 11.
  op.on('GET', at.leader + leaderInfoMember, (call, state) => profile(Number(call.segments[0]) - 30_000, call, state));

  // The path decides the kind, as a pk alone could belong to posts of different kinds.
  const likes: [string, Kind][] = [
    [leaderLineClickLike, 1],
    [leaderShopLink, 2],
    [leaderClickLike, 3],
  ];
  for (const [path, kind] of likes)
    op.onMember('POST', at.leader + path, (call, state) => {
      // The post is looked up first, so an unknown pk is refused before any like is stored.
      const isLiked = state.get(feed).toggleLike(state.get(feed).find(kind, call.segments[0]), call.member);
      return ok({ msg: isLiked ? '点赞成功' : '已取消点赞', data: { is_zan: isLiked ? 1 : 0 } });
    });

  for (const [path, wanted] of [
    [leaderRelationUrl, true],
    [leaderCancelRelationUrl, false],
  ] as const)
    op.onMember('POST', at.leader + path, (call, state) => {
      // Sets the wanted state and doesn't toggle it, so repeating the call changes nothing, unlike
      // a like.
      state.get(feed).follow(call.member, call.number('follow_mid'), wanted);
      return ok({ msg: wanted ? '关注成功' : '已取消关注' });
    });
}
