import { BaseUrl } from '../../core/api/hosts';
import { GetContryListUrl } from '../../core/api/mainPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText } from '../../core/util/read';

/** The code begins with a plus. */
export type CountryCode = { country_name: string; country_code: string };
export type SetContry = (name: string, code: string) => void;

type Needs = Pick<ScreenContext, 'api' | 'life' | 'navigator'>;

export class ChoiceContryModel {
  list: CountryCode[] = [];
  keyword = '';
  /** Nothing to choose from, because no answer came. */
  isCutOff = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly setContry: SetContry | undefined,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
  }

  start(): void {
    void this.search('');
  }

  async search(keyword: string): Promise<void> {
    this.keyword = keyword;
    const outcome = await this.latest(this.needs.api.post(BaseUrl + GetContryListUrl, { keyword }));
    if (!outcome) return;
    this.isCutOff = outcome.kind === 'none' && this.list.length === 0;
    if (!isOk(outcome, 'status')) return;
    this.list = asRecords(outcome.reply.data).map(({ country_name, country_code }) => ({
      country_name: asText(country_name),
      country_code: asText(country_code),
    }));
  }

  retry(): void {
    void this.search(this.keyword);
  }

  choose({ country_name, country_code }: CountryCode): void {
    this.setContry?.(country_name, country_code);
    this.needs.navigator.pop();
  }

  close(): void {
    this.needs.navigator.pop();
  }
}
