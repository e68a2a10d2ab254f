/*
 * Gathers tours, shop goods and articles into one list of posts, newest first, and remembers likes
 * and follows beside it. The list is built once, when the slice first makes the feed for a state,
 * and is not changed afterwards. Likes and follows are sets of strings joined from ids, so asking,
 * adding and taking back all depend on the same key format.
 */
import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import { catalogue } from '../../mall/catalogue';
import type { Goods } from '../../mall/goods';
import type { Member } from '../../people/member';
import { demo } from '../../people/seeds';
import { experts, linesOf, portrait } from '../../travel/experts';
import type { Tour } from '../../travel/Tours';
import { articles, favourites, type ArticleSeed } from './articles';

/** 1 a tour that the expert leads, 2 goods, 3 an article. */
export type Kind = 1 | 2 | 3;

interface Author {
  /** Their number as a member. */
  mid: number;
  /** 0 for who is no expert. */
  leaderId: number;
  name: string;
  avatar: string;
  sex: number;
}

/**
 * The kind and pk together identify a post, since the numbers come from different sources. The
 * kind also tells which one of the three optional fields is filled.
 */
export interface Post {
  kind: Kind;
  pk: number;
  author: Author;
  hoursAgo: number;
  likes: number;
  article?: ArticleSeed;
  goods?: { goods: Goods; text: string };
  tour?: Tour;
}

const steward: Author = { mid: demo.inviter.id, leaderId: 0, name: '管家安安', avatar: '/pictures/avatar/10009.svg', sex: 1 };

/**
 * Expert 11 becomes member 30011, the number that the seeded follows use. An id without an expert,
 * such as 0, falls back to the steward.
 */
const authorOf = (expertId: number): Author => {
  const expert = experts.find(({ id }) => id === expertId);
  if (!expert) return steward;
  return { mid: 30_000 + expert.id, leaderId: expert.id, name: expert.name, avatar: portrait(expert), sex: expert.sex };
};

/** What experts show, who likes it, and who follows whom. */
export class Feed {
  readonly posts: Post[];
  private readonly liked = new Set<string>();
  private readonly followed = new Set(['10001 30011', '10001 30016']);

  constructor(state: State) {
    const shop = state.get(catalogue).onShelf();
    // At most five tours for each expert, spread over time: the second tour of the third expert is
    // 6 + 2 * 5 + 31 = 47 hours old.
    const lines = experts.flatMap((expert, place) =>
      linesOf(expert, state)
        .slice(0, 5)
        .map((tour, index): Post => ({
          kind: 1,
          pk: tour.id,
          author: authorOf(expert.id),
          hoursAgo: 6 + place * 5 + index * 31,
          likes: 40 + (tour.id % 200),
          tour,
        })),
    );
    // Takes the first product on the shelf whose name contains the words. A favourite without a
    // match gives an empty array and so leaves no post.
    const goods = favourites.flatMap(({ expertId, words, text, hoursAgo, likes }): Post[] => {
      const found = shop.find(({ name }) => name.includes(words));
      return found ? [{ kind: 2, pk: found.id, author: authorOf(expertId), hoursAgo, likes, goods: { goods: found, text } }] : [];
    });
    // The pk follows from the position, so the first article is 700 and moving articles renumbers
    // them.
    const written = articles.map((article, index): Post => ({
      kind: 3,
      pk: 700 + index,
      author: authorOf(article.expertId),
      hoursAgo: article.hoursAgo,
      likes: article.likes,
      article,
    }));
    this.posts = [...lines, ...goods, ...written].sort((a, b) => a.hoursAgo - b.hoursAgo);
  }

  find(kind: Kind, pk: string | undefined): Post {
    const post = this.posts.find((one) => one.kind === kind && String(one.pk) === pk);
    if (!post) throw new Refusal('内容不存在或已删除');
    return post;
  }

  isLiked({ kind, pk }: Post, member: Member | undefined): boolean {
    // Without a member the key begins with "undefined", which no like is stored under, so a guest
    // gets false.
    return this.liked.has(`${member?.id} ${kind} ${pk}`);
  }

  likesOf(post: Post): number {
    // The member comes first in a key, so matching its end counts the likes of all members for
    // this post.
    const own = [...this.liked].filter((like) => like.endsWith(` ${post.kind} ${post.pk}`)).length;
    return post.likes + own;
  }

  /** The same call likes and takes it back. */
  toggleLike(post: Post, member: Member): boolean {
    const like = `${member.id} ${post.kind} ${post.pk}`;
    // Set.delete tells whether the like was there: if so it is now gone, if not it gets added.
    if (!this.liked.delete(like)) this.liked.add(like);
    return this.liked.has(like);
  }

  follows(member: Member | undefined, mid: number): boolean {
    return this.followed.has(`${member?.id} ${mid}`);
  }

  follow(member: Member, mid: number, wanted: boolean): void {
    // Only an author with at least one post can be followed.
    if (!this.posts.some(({ author }) => author.mid === mid)) throw new Refusal('达人不存在');
    if (wanted) this.followed.add(`${member.id} ${mid}`);
    else this.followed.delete(`${member.id} ${mid}`);
  }
}

export const feed = slice((state) => new Feed(state));
