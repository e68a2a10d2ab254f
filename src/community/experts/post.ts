import { asId, asNumber, asText, asTexts, type Id, type Json } from '../../core/util/read';

/** What a post is about; the servers' own numbers. */
export const PostKind = { all: 0, line: 1, goods: 2, article: 3 } as const;

/** 1 and true both say yes. */
export const saysYes = (value: unknown) => value === 1 || value === true;

/** What an expert shows: an article, a tour that they lead, or goods. */
export function readPost(record: Json) {
  return {
    mid: asId(record.mid),
    /** 0 for who is no expert. */
    leaderId: asNumber(record.leader_id),
    name: asText(record.user_name),
    avatar: asText(record.thumb_img),
    isMan: record.sex === 2,
    badges: [asText(record.official_icon), asText(record.public_icon)].filter(Boolean),
    age: asText(record.created_at_word),
    isFollowed: saysYes(record.is_relation),
    /** Only a number counts. */
    kind: typeof record.product_type === 'number' ? record.product_type : 0,
    pk: asId(record.product_pk),
    title: asText(record.product_name),
    text: asText(record.product_content),
    pictures: asTexts(record.product_imgs),
    covers: asTexts(record.product_cover),
    price: asText(record.product_price),
    oldPrice: asText(record.product_old_price),
    place: asText(record.local),
    isLiked: asNumber(record.is_zan) !== 0,
    likes: asNumber(record.zan_num),
  };
}

export type ExpertPost = ReturnType<typeof readPost>;

/** The same number may stand for a tour and for an article, and several experts may show the same goods. */
export const keyOf = ({ kind, pk, mid }: Pick<ExpertPost, 'kind' | 'pk' | 'mid'>): Id => `${kind} ${pk} ${mid}`;

/** A like counts once, however often it is told. */
export function withLike<Post extends Pick<ExpertPost, 'isLiked' | 'likes'>>(post: Post, isLiked: boolean): Post {
  if (post.isLiked === isLiked) return post;
  return { ...post, isLiked, likes: post.likes + (isLiked ? 1 : -1) };
}
