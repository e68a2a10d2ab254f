import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { missionGet, missionGetList, QuiloGetClick } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd, pages } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { readEntries, readSummary, type BonusEntry } from './shopBonus';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The commission that goes to bank cards, with the way to draw it. */
export class CommissionModel {
  tab = 0;
  readonly summary: Loader<ReturnType<typeof readSummary>>;
  readonly entries: Pager<BonusEntry>;
  readonly asking = new Latch();
  /** The shop host has said no; it is not asked again on this visit. */
  private refusal = '';
  private cancelVerifying = () => {};

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.summary = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + missionGet),
      read: readSummary,
      member: true,
      renews: true,
    });
    this.entries = new Pager(needs, {
      ...pages.inQuery(LunvikShopBaseUrl + missionGetList, () => ({ type: this.tab + 1 }), 20),
      end: pageEnd.total(({ totalPage }) => totalPage),
      firstPage: 0,
      rows: (reply) => readEntries(reply, this.tab === 1),
      member: 'quiet',
      renews: true,
    });
  }

  start(): void {
    void this.summary.load();
    void this.entries.load();
  }

  choose(tab: number): void {
    this.tab = tab;
    void this.entries.load();
  }

  async withdraw(): Promise<void> {
    const { HUD, life, navigator } = this.needs;
    if (!this.summary.value?.isVerified) {
      HUD.show('请先去实名认证');
      this.cancelVerifying();
      this.cancelVerifying = life.later(2000, () => navigator.push('IdentificationConfirmPage'));
    } else if (this.asking.busy) HUD.show('网络请求中');
    else if (this.refusal) HUD.show(this.refusal);
    else await this.asking.run(this.ask);
  }

  private async ask(): Promise<void> {
    const { api, HUD, life, navigator } = this.needs;
    const outcome = await api.get(LunvikShopBaseUrl + QuiloGetClick, {}, { as: 'member' });
    // A lost answer or an expired login is no refusal: the next tap asks again.
    if (outcome.kind !== 'reply') return;
    if (!isOk(outcome)) HUD.show((this.refusal = messageOf(outcome)));
    else if (life.inFront()) navigator.push('GetMoney');
  }
}
