/*
 * Checks the finished application, sends it to the bank and moves on to the status page. `submit`
 * is the way in; the `Claim` does the posting and calls `onSent`, which marks the shared record so
 * that a later press shows the status instead of posting again.
 */
import { BaseUrl } from '../../core/api/hosts';
import { SubmitCardRequestUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { Claim } from '../shared/Claim';
import { Application } from './Application';
import { applied } from './applied';
import { faultIn, identityChecks, personalChecks, workChecks } from './checks';
import { leaveWithout } from './LaterPage';

/**
 * Covers the earlier pages' checks again, because this page can also be reached with a blank
 * record.
 */
const checks = [...identityChecks, ...workChecks, ...personalChecks];

/** Sends the application, whole and once. */
export class ConfirmModel {
  readonly application: Application;
  readonly sending: Claim;

  constructor(
    private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>,
    private readonly man: Application | undefined,
  ) {
    makeModel(this);
    this.application = man ?? new Application();
    // A refusal says that the bank has none.
    const status = applied(needs, ({ kind }) => kind === 'reply');
    this.sending = new Claim(needs, {
      right: status,
      // A status that carries a date means that an application is already with the bank.
      isTaken: () => !!status.value?.date,
      // Reads the form when sending, so changes made after this model was built are included.
      send: (api) => api.post(BaseUrl + SubmitCardRequestUrl, this.application.form, { as: 'member' }),
      onTaken: this.onSent,
      isQuiet: true,
    });
  }

  start(): void {
    leaveWithout(this.man, this.needs);
  }

  /**
   * The order matters: faults come first, a sent record skips both login and posting, and the
   * login is asked for just before sending.
   */
  async submit(): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    const fault = faultIn(this.application.form, checks);
    if (fault) HUD.showOnTop(fault);
    else if (this.application.isSent) this.showStatus();
    else if (requireLogin()) await this.sending.take();
  }

  private onSent(): void {
    this.application.markSent();
    this.showStatus();
  }

  private showStatus(): void {
    // Type 1 lets the status page close past the whole wizard.
    this.needs.navigator.push('DUVASixth', { man: this.application, type: 1 });
  }
}
