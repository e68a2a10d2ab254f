import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { Application } from './Application';
import { faultIn } from './checks';

type LaterNeeds = Pick<ScreenContext, 'HUD' | 'life' | 'navigator'>;
type Next = { checks: Parameters<typeof faultIn>[1]; page: 'DUVAFourth' | 'DUVAFifth' };

/** Links bring no application, and another member's login takes it away: what goes on with one then leads back. */
export function leaveWithout(man: Application | undefined, { life, navigator }: Omit<LaterNeeds, 'HUD'>): void {
  if (man) return;
  navigator.pop();
  life.onReturn(navigator.pop);
}

/** A page that goes on with an application. */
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
    leaveWithout(this.man, this.needs);
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    const fault = faultIn(this.application.form, this.goOn.checks);
    if (fault) HUD.showOnTop(fault);
    else navigator.push(this.goOn.page, { man: this.application });
  }
}
