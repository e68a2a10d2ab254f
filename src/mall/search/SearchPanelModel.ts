/*
 * Gathers the ways to start a search and brings them all through `search`, which adds the channel,
 * tells the caller and records the search. History and recommendations are loaded by `start`, not
 * by the constructor, so the owner must call it once the panel is made.
 */
import { LiveSearch } from '../../components/search/LiveSearch';
import { ShopBaseUrl } from '../../core/api/hosts';
import { SearchDropGoodsUrl } from '../../core/api/shopPaths';
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { RecentList } from '../../core/storage/RecentList';
import { makeModel } from '../../core/util/makeModel';
import {
  brandSearch,
  categorySearch,
  isSearch,
  keywordSearch,
  readSuggestions,
  type GoodsSearch,
  type SearchSuggestion,
  type SuggestedCategory,
} from './searchParams';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'storage'>;
type Caller = { channelId: string; recommended: Loader<GoodsSearch[]>; onSearch: (search: GoodsSearch) => void };

/** Turns what the shopper types or taps into a search. */
export class SearchPanelModel {
  recent: GoodsSearch[] = [];
  /** What is typed, and what it may mean. */
  readonly typed: LiveSearch<SearchSuggestion>;
  private readonly history: RecentList<GoodsSearch>;

  constructor(
    private readonly needs: Needs,
    private readonly caller: Caller,
  ) {
    makeModel(this);
    const { channelId } = caller;
    this.typed = new LiveSearch(needs.life, {
      ask: (keyword) => needs.api.get(ShopBaseUrl + SearchDropGoodsUrl, { keyword, channelId }),
      read: readSuggestions,
    });
    this.history = new RecentList(needs.storage, 'GoodsSearchHistory', {
      isEntry: isSearch,
      // Two searches with one title count as the same, even if their params differ.
      same: (a, b) => a.keyword === b.keyword,
    });
  }

  start(): void {
    void this.showHistory(this.history.read());
    void this.caller.recommended.load();
  }

  /**
   * Empty until the caller's loader has a value; that loader outlives the panel.
   */
  get recommended(): readonly GoodsSearch[] {
    return this.caller.recommended.value ?? [];
  }

  submit(): void {
    const { text } = this.typed;
    // Trimming serves the test only: " 杯 " is searched with its blanks.
    if (text.trim() === '') this.needs.HUD.show('请输入搜索关键词!', undefined, 'top');
    else this.search(keywordSearch(text));
  }

  searchSuggestion(suggestion: SearchSuggestion): void {
    // Without a brand id there is only the typed text to search for.
    this.search(suggestion.brandId ? brandSearch(suggestion) : keywordSearch(this.typed.text));
  }

  searchCategory(suggestion: SearchSuggestion, category: SuggestedCategory): void {
    this.search(categorySearch(suggestion, category));
  }

  search({ keyword, params }: GoodsSearch): void {
    const { channelId, onSearch } = this.caller;
    // The channel comes last so that it replaces a stored one: an entry saved under channel 3 and
    // tapped in channel 5 searches in 5.
    const search = { keyword, params: { ...params, channelId } };
    onSearch(search);
    // The caller is told first, so results needn't wait for storage.
    void this.showHistory(this.history.add(search));
  }

  clearHistory(): void {
    void this.showHistory(this.history.clear());
  }

  /**
   * Reading, adding and clearing all yield the resulting list, so `recent` is replaced by it and
   * never edited in place.
   */
  private async showHistory(searches: Promise<GoodsSearch[]>): Promise<void> {
    this.recent = await searches;
  }
}
