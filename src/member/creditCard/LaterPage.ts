import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { Application } from './Application';
import { faultIn } from './checks';

type LaterNeeds = Pick<ScreenContext, 'HUD' | 'navigator'>;
type Next = { checks: Parameters<typeof faultIn>[1]; page: 'DUVAFourth' | 'DUVAFifth' };

/** A page that goes on with an application. A link brings none, and leads back at once. */
export class LaterPage {
  readonly application: Application;

  constructor(
    private readonly needs: LaterNeeds,
    private readonly man: Application | undefined,
    private readonly goOn: Next,
  ) {
    makeModel(this);
    this.application = man ?? new Application();
  }

  start(): void {
    if (!this.man) this.needs.navigator.pop();
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    const fault = faultIn(this.application.form, this.goOn.checks);
    if (fault) HUD.showOnTop(fault);
    else navigator.push(this.goOn.page, { man: this.application });
  }
}
