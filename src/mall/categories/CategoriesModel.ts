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
import { nextSort, sortQuery, type GoodsSort } from './goodsSort';

export type MallCategory = { cateId: string; cateName: string };

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The number that the tab shell gives this screen's tab. */
const ownTab = 2;
const everything = '0';

/** The goods of one category, in the order and with the words that the shopper chose. */
export class CategoriesModel {
  readonly subOptions: Loader<MallCategory[]>;
  readonly goods: Pager<GoodsListItem>;
  keyword = '';
  firstId = everything;
  sort: GoodsSort = undefined;
  private asked = '';

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.subOptions = new Loader(needs, {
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
    life.onEnd(onKeyboardClosed(this.onRefresh));
    life.on('tabChange', (tab) => tab === ownTab && this.reset());
    this.load();
  }

  load(): void {
    void this.subOptions.load();
    void this.ask();
  }

  /** Goods of a former question never stand under a new one; the same question keeps them meanwhile. */
  onRefresh(): void {
    void this.ask(this.question() === this.asked);
  }

  onChangeText(text: string): void {
    this.keyword = text;
  }

  _onFilterType({ cateId }: MallCategory): void {
    this.firstId = cateId;
    this.onRefresh();
  }

  _onFilterAl(): void {
    this.sort = undefined;
    this.onRefresh();
  }

  _onFilterPrice(): void {
    this.sort = nextSort(this.sort, 'price');
    this.onRefresh();
  }

  _onFilterShare(): void {
    this.sort = nextSort(this.sort, 'share');
    this.onRefresh();
  }

  onJump(goods: GoodsListItem): void {
    this.needs.navigator.push('NewGoodsDetail', goodsTarget(goods));
  }

  /** The tab begins anew each time it comes on show. */
  private reset(): void {
    const { appStore } = this.needs;
    this.keyword = '';
    this.firstId = everything;
    this.sort = undefined;
    if (appStore.isLogin) void appStore.refreshData();
    void this.subOptions.load();
    this.onRefresh();
  }

  private ask(keepRows = false): Promise<void> {
    this.asked = this.question();
    return keepRows ? this.goods.refresh() : this.goods.load();
  }

  private question(): string {
    return JSON.stringify(this.query(1));
  }

  private query(page: number) {
    return { first: this.firstId, page, pageSize: 10, keyWords: this.keyword, ...sortQuery(this.sort) };
  }
}
