import { ShopBaseUrl } from '../../core/api/hosts';
import { SearchDropGoodsUrl } from '../../core/api/shopPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { RecentList } from '../../core/storage/RecentList';
import {
  brandSearch,
  categorySearch,
  isSearch,
  keywordSearch,
  readRecommendations,
  readSuggestions,
  type GoodsSearch,
  type SearchSuggestion,
  type SuggestedCategory,
} from './searchParams';
import { makeModel } from '../../core/util/makeModel';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'storage'>;
type Caller = { channelId?: string; onSearch?: (params: GoodsSearch['params'], title: string) => void };

/** Turns what the shopper types or taps into a search. */
export class SearchPanelModel {
  keyword = '';
  searchResoluteList: SearchSuggestion[] = [];
  historyList: GoodsSearch[] = [];
  recommendList: GoodsSearch[] = [];
  private readonly history: RecentList<GoodsSearch>;

  constructor(
    private readonly needs: Needs,
    private readonly caller: Caller,
  ) {
    makeModel(this);
    this.history = new RecentList(needs.storage, 'GoodsSearchHistory', {
      isEntry: isSearch,
      same: (a, b) => a.keyword === b.keyword,
    });
  }

  start(): void {
    void this.readHistory();
    void this.recommend();
  }

  /** An answer counts only for the text that is still in the field. */
  async onChangeText(keyword: string): Promise<void> {
    this.keyword = keyword;
    const { channelId = '' } = this.caller;
    const outcome = await this.needs.api.get(ShopBaseUrl + SearchDropGoodsUrl, { keyword, channelId });
    if (keyword === this.keyword && isOk(outcome)) this.searchResoluteList = readSuggestions(outcome.reply);
  }

  submit(): void {
    if (this.keyword.trim() === '') this.needs.HUD.show('请输入搜索关键词!', undefined, 'top');
    else this.search(keywordSearch(this.keyword));
  }

  searchSuggestion(suggestion: SearchSuggestion): void {
    this.search(suggestion.brandId ? brandSearch(suggestion) : keywordSearch(this.keyword));
  }

  searchCategory(suggestion: SearchSuggestion, category: SuggestedCategory): void {
    this.search(categorySearch(suggestion, category));
  }

  search({ keyword, params }: GoodsSearch): void {
    const { channelId = '', onSearch } = this.caller;
    if (!onSearch) return;
    const search = { keyword, params: { ...params, channelId } };
    onSearch(search.params, keyword);
    void this.saveToStorage(search);
  }

  async clearHistory(): Promise<void> {
    this.historyList = await this.history.clear();
  }

  private async saveToStorage(search: GoodsSearch): Promise<void> {
    this.historyList = await this.history.add(search);
  }

  private async readHistory(): Promise<void> {
    this.historyList = await this.history.read();
  }

  private async recommend(): Promise<void> {
    const outcome = await this.needs.api.get(`${ShopBaseUrl}mall/searchRecommendInfo`);
    if (isOk(outcome)) this.recommendList = readRecommendations(outcome.reply);
  }
}
