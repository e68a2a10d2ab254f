/*
 * Holds the state of a destination search: a menu loaded for the departure city, the chosen menu
 * entry and a live search. Typing feeds the search and remembers the keyword, while submit and
 * openPlace both push 'searchResoultList' with the departure city. openPlace adds the area and its
 * level, submit sends just the words.
 */
import { LiveSearch } from '../../components/search/LiveSearch';
import { NewBaseUrl } from '../../core/api/hosts';
import { SearchInput, ShowDestHat } from '../../core/api/tourPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { readMenu, readSuggestion, type MenuEntry, type Place, type Suggestion } from './destinationMenu';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** Where to: chosen from a menu, or typed. Every choice opens its results on top. */
export class DestinationModel {
  current = 0;
  /** The last text that was not empty. */
  keyword = '';
  readonly menu: Loader<MenuEntry[]>;
  readonly search: LiveSearch<Suggestion>;

  constructor(
    private readonly needs: Needs,
    private readonly city: string,
  ) {
    makeModel(this);
    this.menu = new Loader(needs, {
      ask: (api) => api.get(`${NewBaseUrl + ShowDestHat}/${pathSegment(city)}`),
      read: readMenu,
    });
    this.search = new LiveSearch(needs.life, {
      ask: (text) => needs.api.get(NewBaseUrl + SearchInput + pathSegment(text)),
      read: readSuggestion,
    });
  }

  start(): void {
    void this.menu.load();
  }

  show(index: number): void {
    this.current = index;
  }

  type(text: string): void {
    // Clearing the field empties the search but not the keyword: after '北京' and then an empty
    // text, submit still looks for '北京'.
    if (text) this.keyword = text;
    void this.search.type(text);
  }

  openPlace({ name, areaId, level }: Pick<Place, 'name' | 'areaId' | 'level'>, wish?: { id: Id; text: string }): void {
    // Without a wish this is undefined, and spreading undefined adds no keys to the params.
    const attribute = wish && { attributeId: wish.id, attriubteName: wish.text };
    this.needs.navigator.push('searchResoultList', {
      keyword: name,
      leaveCity: this.city,
      areaId,
      level,
      ...attribute,
    });
  }

  submit(): void {
    this.needs.navigator.push('searchResoultList', { keyword: this.keyword, leaveCity: this.city });
  }
}
