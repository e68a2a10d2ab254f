/*
 * Lets the user search for a country and hands the chosen one back to the page that asked. Typing
 * changes the keyword at once, and after a pause the loader asks the server again. A choice goes
 * out through the callback, and then the page closes.
 */
import { typingRests } from '../../components/search/LiveSearch';
import { BaseUrl } from '../../core/api/hosts';
import { GetContryListUrl } from '../../core/api/mainPaths';
import { isOk } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { Latest } from '../../core/screen/ScreenLife';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText } from '../../core/util/read';

/** The code begins with a plus. */
type CountryCode = { country_name: string; country_code: string };
/**
 * Receives the name first and the code second; both are strings, so swapping them would pass the
 * type check.
 */
export type SetContry = (name: string, code: string) => void;

/** The countries that the text in the field names; all of them while it is empty. */
export class ChoiceContryModel {
  keyword = '';
  readonly countries: Loader<CountryCode[]>;
  private readonly latest: Latest;

  constructor(
    private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>,
    private readonly setContry: SetContry | undefined,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
    this.countries = new Loader(needs, {
      // The keyword is read when the request is made, not when the loader is built, so each load
      // uses the text of that moment.
      ask: (api) => api.post(BaseUrl + GetContryListUrl, { keyword: this.keyword }),
      accept: (outcome) => isOk(outcome, 'status'),
      read: ({ data }) =>
        asRecords(data).map(({ country_name, country_code }) => ({
          country_name: asText(country_name),
          country_code: asText(country_code),
        })),
    });
  }

  start(): void {
    void this.countries.load();
  }

  /**
   * The keyword is set before the wait, since the search field displays it and would lag behind
   * the typing otherwise. An undefined result from latest means that this call must not load.
   */
  async search(keyword: string): Promise<void> {
    this.keyword = keyword;
    if ((await this.latest(this.needs.life.pause(typingRests))) !== undefined) await this.countries.load();
  }

  choose({ country_name, country_code }: CountryCode): void {
    this.setContry?.(country_name, country_code);
    this.needs.navigator.pop();
  }
}
