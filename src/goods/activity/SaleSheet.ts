import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { ActivitySpecModel, type ActivitySpecInput } from '../specSheet/ActivitySpecModel';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;

/** The spec sheet of a goods page. Each opening begins anew, with the sku of the page and one piece. */
export class SaleSheet {
  open: ActivitySpecModel | undefined = undefined;

  constructor(private readonly needs: Needs) {
    makeModel(this);
  }

  show(input: Omit<ActivitySpecInput, 'onCloseButtonPress'>): void {
    this.open = new ActivitySpecModel(this.needs, { ...input, onCloseButtonPress: this.close });
  }

  close(): void {
    this.open = undefined;
  }
}
