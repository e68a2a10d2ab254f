import { BaseLeaderUrl } from '../../core/api/hosts';
import { leaderBanner, leaderProductList, leaderProductListNot } from '../../core/api/leaderPaths';
import { Loader } from '../../core/screen/Loader';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecords, asText, type Json } from '../../core/util/read';
import { ExpertPosts, openExpertGoods, type ExpertNeeds } from './ExpertPosts';
import { PostKind } from './post';

const readBanner = ({ url, type, pk, leader_id, product_pk }: Json) => ({
  picture: asText(url),
  /** Only a text counts. */
  type: typeof type === 'string' ? type : '',
  pk: asId(pk),
  leaderId: asId(leader_id),
  goodsId: asId(product_pk),
});

type Banner = ReturnType<typeof readBanner>;

export const feedTabs = [
  { name: '全部', kind: PostKind.all },
  { name: '跟我浪', kind: PostKind.article },
  { name: '跟我玩', kind: PostKind.line },
  { name: '跟我买', kind: PostKind.goods },
] as const;

/** What all experts show. */
export class FeedModel {
  readonly banners: Loader<Banner[]>;
  readonly posts: ExpertPosts;

  constructor(private readonly needs: ExpertNeeds) {
    makeModel(this);
    const { appStore, life } = needs;
    this.banners = new Loader(needs, {
      ask: (api) => api.get(BaseLeaderUrl + leaderBanner),
      read: ({ data }) => asRecords(data).map(readBanner),
    });
    this.posts = new ExpertPosts(needs, {
      kind: PostKind.goods,
      ask: (api, kind, page) =>
        appStore.isLogin
          ? api.get(`${BaseLeaderUrl + leaderProductList + page}&product_type=${kind}`)
          : api.get(`${BaseLeaderUrl + leaderProductListNot + page}&product_type=${kind}`, {}, { as: 'system' }),
    });
    life.on('leaderList', () => void this.posts.pager.refresh());
  }

  start(): void {
    void this.banners.load();
    void this.posts.pager.load();
  }

  openBanner({ type, pk, leaderId, goodsId }: Banner): void {
    const { navigator } = this.needs;
    if (type === '1') navigator.push('daRenCard');
    if (type === '2') navigator.push('VeskNoticePage');
    if (type === '3') openExpertGoods(leaderId, goodsId);
    if (type === '4') navigator.push('LeaderLineDetail', { id: pk });
    if (type === '5') navigator.push('newMemberCard');
  }
}
