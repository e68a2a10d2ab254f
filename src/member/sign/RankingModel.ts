import { BaseUrl, BaseUrlWithoutApp } from '../../core/api/hosts';
import { SignRankUrl } from '../../core/api/mainPaths';
import { SignShareImageUrl } from '../../core/api/mainRootPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import type { ShareScene } from '../../platform/wechat/types';
import { WeChatShare } from '../../components/share/WeChatShare';

const readRow = (row: Json) => ({
  avatar: asText(row.headImg),
  name: asText(row.name),
  mobile: masked(asText(row.mobile)),
  place: asNumber(row.rank),
  /** The share of all who sign in that this one has passed. */
  passed: asText(row.rate),
  coins: asText(row.score),
});

const masked = (mobile: string) => `${mobile.slice(0, 3)}****${mobile.slice(7)}`;

export type RankingRow = ReturnType<typeof readRow>;

/** Who has signed in most. */
export class RankingModel {
  readonly ranking: Loader<{ own: RankingRow; top: RankingRow[] }>;
  isSharing = false;
  private readonly sharing = new Latch();
  private readonly weChat: WeChatShare;

  constructor(private readonly needs: LoadNeeds & Pick<ScreenContext, 'events'>) {
    makeModel(this);
    this.weChat = new WeChatShare(needs);
    this.ranking = new Loader(needs, {
      ask: (api) => api.post(BaseUrl + SignRankUrl),
      read: ({ data }) => {
        const { myRank, topTen } = asRecord(data);
        return { own: readRow(asRecord(myRank)), top: asRecords(topTen).map(readRow) };
      },
      member: true,
    });
  }

  load(): void {
    void this.ranking.load();
  }

  showSheet(isShown: boolean): void {
    this.isSharing = isShown;
  }

  /** The picture names the member, so it is fetched for each share. */
  share(scene: ShareScene): Promise<void> {
    return this.sharing.run(async () => {
      const { api, appStore, HUD, life } = this.needs;
      const mid = appStore.id;
      const outcome = await api.get(BaseUrlWithoutApp + SignShareImageUrl, { mid }, { as: 'member' });
      if (appStore.id !== mid || life.ended) return;
      const picture = isOk(outcome) ? asText(outcome.reply.img) : '';
      if (picture) await this.weChat.picture(picture, scene);
      else HUD.showOnTop(messageOf(outcome));
    });
  }
}
