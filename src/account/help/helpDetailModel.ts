/*
 * Holds one help answer, loaded by id on behalf of a member, together with the reader's verdict.
 * The request waits for start, and judge keeps the first verdict it is given.
 */
import { makeAutoObservable } from 'mobx';

import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HelpDetail } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { readAnswer, type HelpAnswer } from './helpCatalog';

export type Verdict = 'useful' | 'useless';

/** One question with its answer. Whether it helped is asked once each time the page is open. */
export class HelpDetailModel {
  readonly answer: Loader<HelpAnswer>;
  verdict: Verdict | undefined = undefined;

  constructor({ api, life }: Pick<ScreenContext, 'api' | 'life'>, id: string) {
    const address = `${LunvikShopBaseUrl}${HelpDetail}/${pathSegment(id)}`;
    this.answer = new Loader(life, { ask: () => api.get(address, {}, { as: 'member' }), read: readAnswer });
    // MobX takes in the properties that exist by now; verdict counts because it is initialised, if
    // only to undefined. The loader is left out, and autoBind lets methods be passed on without
    // their object.
    makeAutoObservable(this, { answer: false }, { autoBind: true });
  }

  start(): void {
    void this.answer.load();
  }

  judge(verdict: Verdict): void {
    this.verdict ??= verdict;
  }
}
