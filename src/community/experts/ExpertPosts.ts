import { BaseLeaderUrl } from '../../core/api/hosts';
import {
  leaderCancelRelationUrl,
  leaderClickLike,
  leaderLineClickLike,
  leaderRelationUrl,
  leaderShopLink,
} from '../../core/api/leaderPaths';
import { settings } from '../../core/env/settings';
import type { Api } from '../../core/request/api';
import { isOk, messageOf, pathSegment, type Outcome } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asRecords, type Id } from '../../core/util/read';
import { launchMiniProgram } from '../../platform/miniProgram/miniProgram';
import { Likes } from '../shared/Likes';
import { keyOf, PostKind, readPost, withLike, type ExpertPost } from './post';

export type ExpertNeeds = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

const likePaths: Record<number, string> = {
  [PostKind.line]: leaderLineClickLike,
  [PostKind.goods]: leaderShopLink,
  [PostKind.article]: leaderClickLike,
};

/** Experts' goods are sold in a mini-program of their own. */
export const openExpertGoods = (leaderId: Id, pk: Id): void =>
  void launchMiniProgram(settings.leaderMiniProgramId, `page/find/pages/buy/details/details?goodsId=${pk}&leader_id=${leaderId}`);

type Options = {
  ask: (api: Api, kind: number, page: number) => Promise<Outcome>;
  kind: number;
  /** A like was sent, or came back from a post. */
  onLike?: () => void;
};

/** Posts of experts, of one kind or of all, with likes and follows. */
export class ExpertPosts {
  kind: number = PostKind.all;
  readonly pager: Pager<ExpertPost>;
  private readonly likes = new Likes();
  private readonly following = new KeyedLatch<Id>();

  constructor(
    private readonly needs: ExpertNeeds,
    private readonly options: Options,
  ) {
    makeModel(this);
    this.kind = options.kind;
    this.pager = new Pager(needs, {
      ask: (api, page) => options.ask(api, this.kind, page),
      // 0 leaves the number of pages open.
      end: ({ reply, number }) => asNumber(reply.last_page) === 0 || number < asNumber(reply.last_page),
      rows: ({ data }) => asRecords(data).map(readPost),
      keyOf,
      member: 'orVisitor',
    });
  }

  choose(kind: number): void {
    this.kind = kind;
    void this.pager.load();
  }

  async like(post: ExpertPost): Promise<void> {
    const { api, HUD, requireLogin } = this.needs;
    const path = likePaths[post.kind];
    if (!requireLogin({ toast: false }) || !path) return;
    await this.likes.run(keyOf(post), {
      isLiked: () => this.find(post)?.isLiked,
      read: () => this.pager.renew(),
      turn: async () => {
        const { leaderId, pk } = post;
        const outcome = await api.post(BaseLeaderUrl + path + pathSegment(pk), {}, { as: 'leader', leaderId });
        HUD.showOnTop(messageOf(outcome));
        this.options.onLike?.();
        if (isOk(outcome)) this.setLike(post, asNumber(asRecord(outcome.reply.data).is_zan) !== 0);
        return outcome;
      },
    });
  }

  async follow(post: ExpertPost): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    if (!requireLogin()) return;
    await this.following.run(post.mid, async () => {
      const outcome = await sendFollow(this.needs, post);
      HUD.show(messageOf(outcome));
      if (!isOk(outcome)) return;
      const { mid, isFollowed } = post;
      this.pager.change((row) => (row.mid === mid ? { ...row, isFollowed: !isFollowed } : row));
    });
  }

  openAuthor({ leaderId, name, mid }: ExpertPost): void {
    this.needs.navigator.push('DaRenHomePage', { leaderId, userName: name, mid });
  }

  /** An article tells its like back, by the place that its row had; the list may have changed since. */
  open(post: ExpertPost): void {
    const { navigator } = this.needs;
    const { kind, pk, leaderId } = post;
    if (kind === PostKind.goods) return openExpertGoods(leaderId, pk);
    if (kind === PostKind.line) return navigator.push('LeaderLineDetail', { id: pk });
    const indexList = this.pager.rows.findIndex((row) => keyOf(row) === keyOf(post));
    const renderRefresh = (like: number) => {
      if (this.setLike(post, like !== 0)) this.options.onLike?.();
    };
    navigator.push('daRenRaidersDetails', { id: pk, renderRefresh, indexList, leaderId });
  }

  /** True when that was news. */
  private setLike(post: ExpertPost, isLiked: boolean): boolean {
    const before = this.find(post);
    this.pager.change((row) => (row === before ? withLike(row, isLiked) : row));
    return before !== undefined && before.isLiked !== isLiked;
  }

  private find(post: ExpertPost): ExpertPost | undefined {
    return this.pager.rows.find((row) => keyOf(row) === keyOf(post));
  }
}

/** Follows an author, or no longer. */
export function sendFollow({ api }: Pick<ScreenContext, 'api'>, { mid, isFollowed }: Pick<ExpertPost, 'mid' | 'isFollowed'>) {
  const path = isFollowed ? leaderCancelRelationUrl : leaderRelationUrl;
  return api.post(BaseLeaderUrl + path, { follow_mid: mid }, { as: 'member' });
}
