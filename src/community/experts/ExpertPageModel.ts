import { BaseLeaderUrl } from '../../core/api/hosts';
import { leaderInfo, leaderInfoMember, leaderProdutList, leaderProdutListNot } from '../../core/api/leaderPaths';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, asTexts, type Id, type Json } from '../../core/util/read';
import type { ExpertProfile } from '../../travel/shared/ExpertHeader';
import { ExpertPosts, sendFollow, type ExpertNeeds } from './ExpertPosts';
import { PostKind, saysYes } from './post';

export const homeTabs = [
  { name: '小窝', kind: PostKind.article },
  { name: '跟我玩', kind: PostKind.line },
  { name: '跟我买', kind: PostKind.goods },
] as const;

type Profile = ExpertProfile & { isFollowed: boolean };

/** The record stands at the top of the reply. */
const readProfile = (reply: Json): Profile => ({
  pictures: asTexts(reply.cover),
  avatar: asText(reply.headerurl),
  name: asText(reply.nickname),
  sex: asNumber(reply.sex),
  tags: asTexts(reply.tag),
  story: asText(reply.content),
  isFollowed: saysYes(reply.is_relation),
});

type ExpertParams = { leaderId: number; userName: string; mid: Id };

/** One expert, and what they show. */
export class ExpertPageModel {
  readonly profile: Loader<Profile>;
  readonly posts: ExpertPosts;
  readonly following = new Latch();
  /** The feed below shows the same posts, with their likes and authors. */
  private hasChanges = false;

  constructor(
    private readonly needs: ExpertNeeds,
    readonly params: ExpertParams,
  ) {
    makeModel(this);
    const { appStore, life } = needs;
    const { leaderId, mid } = params;
    const own = leaderId === 0 ? `&mid=${encodeURIComponent(mid)}` : '';
    this.profile = new Loader(needs, {
      ask: (api) => {
        const path = appStore.isLogin ? leaderInfo : leaderInfoMember + pathSegment(mid);
        return api.get(BaseLeaderUrl + path, {}, { as: 'leader', leaderId });
      },
      accept: (outcome) => isOk(outcome) || Boolean(outcome.reply?.nickname),
      read: readProfile,
      member: 'orVisitor',
    });
    this.posts = new ExpertPosts(needs, {
      kind: PostKind.article,
      ask: (api, kind, page) => {
        const query = `product_type=${kind}&leader_id=${leaderId}${own}&page=${page}`;
        return appStore.isLogin
          ? api.get(BaseLeaderUrl + leaderProdutList + query, {}, { as: 'leader', leaderId })
          : api.get(BaseLeaderUrl + leaderProdutListNot + query, {}, { as: 'system' });
      },
      onLike: () => {
        this.hasChanges = true;
      },
    });
    life.onEnd(() => this.hasChanges && needs.events.emit('leaderList'));
  }

  /** Other authors have no header. */
  get isExpert(): boolean {
    return this.params.leaderId > 0 || Boolean(this.profile.value?.name);
  }

  start(): void {
    void this.profile.load();
    void this.posts.pager.load();
  }

  choose(kind: number): void {
    if (kind !== this.posts.kind) this.posts.choose(kind);
  }

  async follow(): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    if (!requireLogin()) return;
    await this.following.run(async () => {
      const { value } = this.profile;
      if (!value) return;
      const outcome = await sendFollow(this.needs, { mid: this.params.mid, isFollowed: value.isFollowed });
      HUD.show(messageOf(outcome));
      if (!isOk(outcome)) return;
      this.profile.set({ ...value, isFollowed: !value.isFollowed });
      this.hasChanges = true;
    });
  }
}
