import type { ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';

const cells = 8;

/** Runs round the grid, a cell at a time. After one round at least it stops where the draw has ended. */
export class RunningLight {
  /** From 1, clockwise from the top left; 0 while none is lit. */
  cell = 0;

  constructor(private readonly life: ScreenLife) {
    makeModel(this);
  }

  /** Settles when the light has come to rest, or gone out because there is no such cell. */
  run(end: Promise<number>): Promise<void> {
    return new Promise((resolve) => {
      let goal = 0;
      let steps = 0;
      const stop = this.life.every(100, () => {
        this.cell = (steps++ % cells) + 1;
        if (steps >= cells && this.cell === goal) rest();
      });
      const rest = () => {
        stop();
        resolve();
      };
      void end.then((cell) => {
        goal = cell;
        if (cell >= 1 && cell <= cells) return;
        this.cell = 0;
        rest();
      });
    });
  }
}
