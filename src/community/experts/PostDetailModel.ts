import { BaseLeaderUrl } from '../../core/api/hosts';
import { leaderClickLike, leaderDynamic, leaderDynamicNot } from '../../core/api/leaderPaths';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { Likes } from '../shared/Likes';

const readDetail = ({ data }: Json) => {
  const record = asRecord(data);
  return {
    avatar: asText(record.leader_headerurl),
    name: asText(record.leader_nickname),
    text: asText(record.title),
    pictures: asTexts(record.picture),
    place: asText(record.location),
    isLiked: asNumber(record.is_zan) !== 0,
    likes: asNumber(record.zan_num),
    likers: asRecords(record.zan_list).map(({ thumb_img }) => asText(thumb_img)),
    leaderId: asId(record.leader_id),
  };
};

type PostDetail = ReturnType<typeof readDetail>;
export type HandBack = (like: number, indexList: number) => unknown;

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
type Params = { id: string; renderRefresh?: HandBack; indexList: number };

/** One article of an expert. As it closes, the list that opened it learns whether it is liked. */
export class PostDetailModel {
  /** The picture that is seen large. */
  shown: number | undefined = undefined;
  readonly detail: Loader<PostDetail>;
  private readonly likes = new Likes();

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { appStore, life } = needs;
    const id = pathSegment(params.id);
    this.detail = new Loader(needs, {
      ask: (api) =>
        appStore.isLogin
          ? api.get(BaseLeaderUrl + leaderDynamic + id)
          : api.get(BaseLeaderUrl + leaderDynamicNot + id, {}, { as: 'system' }),
      read: readDetail,
      member: 'orVisitor',
    });
    life.onEnd(() => {
      const { value } = this.detail;
      if (value) params.renderRefresh?.(value.isLiked ? 1 : 0, params.indexList);
    });
  }

  start(): void {
    void this.detail.load();
  }

  /** The new number of likes, and who they are from, come with the post itself. */
  async like({ leaderId }: PostDetail): Promise<void> {
    const { api, HUD, requireLogin } = this.needs;
    if (!requireLogin({ toast: false })) return;
    const path = BaseLeaderUrl + leaderClickLike + pathSegment(this.params.id);
    await this.likes.run(path, {
      isLiked: () => this.detail.value?.isLiked,
      read: async () => {
        const { value } = this.detail;
        await this.detail.load();
        return this.detail.value !== value;
      },
      turn: async () => {
        const outcome = await api.post(path, {}, { as: 'leader', leaderId });
        HUD.showOnTop(messageOf(outcome));
        if (isOk(outcome)) await this.detail.load();
        return outcome;
      },
    });
  }

  show(index: number): void {
    this.shown = index;
  }

  hide(): void {
    this.shown = undefined;
  }
}
