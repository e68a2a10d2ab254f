import type { ScreenLife } from '../../core/screen/ScreenLife';

/** How long a sheet takes to go down. */
const closingTime = 200;

/** A sheet closes once, and lets at most one action out, which follows when the sheet has gone. */
export class SheetExit {
  isClosed = false;

  constructor(
    private readonly life: ScreenLife,
    private readonly onClose: () => void,
  ) {}

  close(): boolean {
    if (this.isClosed) return false;
    this.isClosed = true;
    this.onClose();
    return true;
  }

  leave(action: () => void): void {
    if (this.close()) this.life.later(closingTime, action);
  }
}
