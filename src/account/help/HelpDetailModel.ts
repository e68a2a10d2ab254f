import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HelpDetail } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { readAnswer, type HelpAnswer } from './helpCatalog';
import { memberLoader } from './memberLoader';

export type Verdict = 'useful' | 'useless';

/** One question with its answer. Whether it helped is asked once each time the page is open. */
export class HelpDetailModel {
  readonly answer: Loader<HelpAnswer>;
  verdict: Verdict | undefined = undefined;

  constructor(needs: Pick<ScreenContext, 'api' | 'life' | 'requireLogin'>, id: string) {
    makeModel(this);
    this.answer = memberLoader(needs, `${LunvikShopBaseUrl}${HelpDetail}/${pathSegment(id)}`, readAnswer);
  }

  start(): void {
    void this.answer.load();
  }

  judge(verdict: Verdict): void {
    this.verdict ??= verdict;
  }
}
