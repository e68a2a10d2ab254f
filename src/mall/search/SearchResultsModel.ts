import { Pager } from '../../components/lists/Pager';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopGoodsUrl } from '../../core/api/shopPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord } from '../../core/util/read';
import { beginPage, endPage } from '../../platform/analytics/analytics';
import { readGoodsList, type GoodsListItem } from '../shared/goodsListItem';
import { SearchPanelModel } from './SearchPanelModel';
import type { GoodsSearch } from './searchParams';

const pageName = '商品搜索结果页面';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'storage'>;

/** The goods that the last search found, under the panel in which the next one is made. */
export class SearchResultsModel {
  /** A new one each time it opens. While it covers the goods, they stay as they were. */
  panel: SearchPanelModel | undefined = undefined;
  /** The title of the last search. */
  keyword = '';
  readonly goods: Pager<GoodsListItem>;
  private params: GoodsSearch['params'] = {};

  constructor(
    private readonly needs: Needs,
    private readonly channelId: string,
  ) {
    makeModel(this);
    const { api, HUD, life } = needs;
    this.goods = new Pager<GoodsListItem>(life, {
      ask: (page) => api.get(ShopBaseUrl + ShopGoodsUrl, { ...this.params, page, pageSize: 10 }),
      accept: (outcome) => isOk(outcome, 'either'),
      rows: ({ data }) => readGoodsList(asRecord(data).goodinfo),
      keyOf: ({ goodId }) => goodId,
      onRefused: (message) => HUD.show(message, 1),
    });
    this.openPanel();
  }

  start(): void {
    beginPage(pageName);
    this.needs.life.onEnd(() => endPage(pageName));
  }

  openPanel(): void {
    this.panel = new SearchPanelModel(this.needs, { channelId: this.channelId, onSearch: this.onSearch });
    this.panel.start();
  }

  /** Back to the last results; before any search there are none, and the screen closes. */
  onCancelPress(): void {
    if (this.keyword) this.panel = undefined;
    else this.needs.navigator.pop();
  }

  private onSearch(params: GoodsSearch['params'], title: string): void {
    this.params = params;
    this.keyword = title;
    this.panel = undefined;
    void this.goods.load();
  }
}
