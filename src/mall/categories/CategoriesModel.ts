import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloVeskShop, ShopGoodsUrl } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText } from '../../core/util/read';
import { onKeyboardClosed } from '../../platform/keyboard/keyboard';
import { goodsKey, goodsTarget, readGoodsList, type GoodsListItem } from '../shared/goodsListItem';
import { nextSort, sortQuery, type GoodsSort, type SortField } from './goodsSort';

type MallCategory = { cateId: string; cateName: string };

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The number that the tab shell gives this screen's tab. */
const ownTab = 2;
const everything = '0';

/** The goods of one category, in the order and with the words that the shopper chose. */
export class CategoriesModel {
  readonly categories: Loader<MallCategory[]>;
  readonly goods: Pager<GoodsListItem>;
  keyword = '';
  categoryId = everything;
  sort: GoodsSort = undefined;
  private asked = '';

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.categories = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + QuiloVeskShop),
      read: ({ data }) => asRecords(data).map((row) => ({ cateId: asText(row.cateId), cateName: asText(row.cateName) })),
    });
    this.goods = new Pager<GoodsListItem>(needs, {
      ask: (api, page) => api.get(LunvikShopBaseUrl + ShopGoodsUrl, this.query(page)),
      member: 'orVisitor',
      rows: ({ data }) => readGoodsList(data),
      keyOf: goodsKey,
    });
  }

  /** What sharing earns is shown to paying members only. */
  get isMember(): boolean {
    return this.needs.appStore.isMember;
  }

  start(): void {
    const { life } = this.needs;
    life.onEnd(onKeyboardClosed(this.refresh));
    life.on('tabChange', (tab) => tab === ownTab && this.reset());
    this.load();
  }

  load(): void {
    void this.categories.load();
    void this.ask();
  }

  /** Goods of a former question never stand under a new one; the same question keeps them meanwhile. */
  refresh(): void {
    void this.ask(this.question() === this.asked);
  }

  type(text: string): void {
    this.keyword = text;
    // The cross empties the box without a keyboard, whose closing would ask.
    if (!text) this.refresh();
  }

  chooseCategory({ cateId }: MallCategory): void {
    this.categoryId = cateId;
    this.refresh();
  }

  /** Without a field they stand as the mall offers them. */
  sortBy(field?: SortField): void {
    this.sort = field && nextSort(this.sort, field);
    this.refresh();
  }

  open(goods: GoodsListItem): void {
    this.needs.navigator.push('NewGoodsDetail', goodsTarget(goods));
  }

  /** The tab begins anew each time it comes on show. */
  private reset(): void {
    const { appStore } = this.needs;
    this.keyword = '';
    this.categoryId = everything;
    this.sort = undefined;
    if (appStore.isLogin) void appStore.refreshData();
    void this.categories.load();
    this.refresh();
  }

  private async ask(keepRows = false): Promise<void> {
    this.asked = this.question();
    await (keepRows ? this.goods.refresh() : this.goods.load());
  }

  private question(): string {
    return JSON.stringify(this.query(1));
  }

  private query(page: number) {
    return { first: this.categoryId, page, pageSize: 10, keyWords: this.keyword, ...sortQuery(this.sort) };
  }
}
