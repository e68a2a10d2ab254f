import { makeModel } from '../util/makeModel';

/** Covers the whole app while anyone holds a cover. Nobody can forget another's or take it away. */
export class LoadingStore {
  private covers = 0;

  constructor() {
    makeModel(this);
  }

  get vurarLoading(): boolean {
    return this.covers > 0;
  }

  cover(): () => void {
    let held = true;
    this.covers++;
    return () => {
      if (held) this.covers--;
      held = false;
    };
  }
}
