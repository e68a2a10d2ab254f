import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopGoodsUrl } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecord } from '../../core/util/read';
import { goodsKey, readGoodsList, type GoodsListItem } from '../shared/goodsListItem';
import { SearchPanelModel } from './SearchPanelModel';
import { readRecommendations, type GoodsSearch } from './searchParams';

const pageName = '商品搜索结果页面';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator' | 'storage'>;

/** The goods that the last search found, under the panel in which the next one is made. */
export class SearchResultsModel {
  /** A new one each time it opens. While it covers the goods, they stay as they were. */
  panel: SearchPanelModel | undefined = undefined;
  /** The title of the last search. */
  keyword = '';
  readonly goods: Pager<GoodsListItem>;
  private readonly recommended: Loader<GoodsSearch[]>;
  private params: GoodsSearch['params'] = {};

  constructor(
    private readonly needs: Needs,
    private readonly channelId: string,
  ) {
    makeModel(this);
    this.goods = new Pager<GoodsListItem>(needs, {
      ...pages.inQuery(ShopBaseUrl + ShopGoodsUrl, () => this.params),
      rows: ({ data }) => readGoodsList(asRecord(data).goodinfo),
      keyOf: goodsKey,
    });
    this.recommended = new Loader(needs, {
      ask: (api) => api.get(`${ShopBaseUrl}mall/searchRecommendInfo`),
      read: readRecommendations,
    });
    this.openPanel();
  }

  start(): void {
    this.needs.life.visit(pageName);
  }

  openPanel(): void {
    const { needs, channelId, recommended, search: onSearch } = this;
    this.panel = new SearchPanelModel(needs, { channelId, recommended, onSearch });
    this.panel.start();
  }

  /** Back to the last results; before any search there are none, and the screen closes. */
  closePanel(): void {
    if (this.keyword) this.panel = undefined;
    else this.needs.navigator.pop();
  }

  private search({ keyword, params }: GoodsSearch): void {
    this.params = params;
    this.keyword = keyword;
    this.panel = undefined;
    void this.goods.load();
  }
}
