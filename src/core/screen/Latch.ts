import { makeModel } from '../util/makeModel';

/**
 * One tap, one action: from the tap to its final outcome, further taps do nothing. The action covers
 * all that follows the tap: the reply, the payment, the delayed closing of the screen.
 */
export class Latch {
  busy = false;

  constructor() {
    makeModel(this);
  }

  async run(action: () => Promise<unknown>): Promise<void> {
    if (this.busy) return;
    this.busy = true;
    try {
      await action();
    } finally {
      this.busy = false;
    }
  }
}
