/*
 * Fetches one help answer by its id and keeps the reader's verdict on it. Calling start sets the
 * load going, and the page follows it through answer. The verdict lives in this object alone and
 * is not sent anywhere.
 */
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HelpDetail } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { readAnswer, type HelpAnswer } from './helpCatalog';

export type Verdict = 'useful' | 'useless';

/** One question with its answer. Whether it helped is asked once each time the page is open. */
export class HelpDetailModel {
  readonly answer: Loader<HelpAnswer>;
  verdict: Verdict | undefined = undefined;

  constructor(needs: LoadNeeds, id: string) {
    makeModel(this);
    this.answer = new Loader(needs, {
      ask: (api) => api.get(`${LunvikShopBaseUrl}${HelpDetail}/${pathSegment(id)}`),
      read: readAnswer,
      member: true,
    });
  }

  start(): void {
    void this.answer.load();
  }

  /**
   * The first call decides; a later one finds a value and leaves it, so useful followed by useless
   * stays useful.
   */
  judge(verdict: Verdict): void {
    this.verdict ??= verdict;
  }
}
