import { makeModel } from '../../core/util/makeModel';

/** How much of a download is there, from 0 to 1. */
export class HotUpdateProgress {
  progress = 0;

  constructor() {
    makeModel(this);
  }

  get percent(): number {
    return Math.round(this.progress * 100);
  }

  updateProgress(fraction: number): void {
    this.progress = Math.min(Math.max(fraction, 0), 1);
  }
}
