import type { Outcome } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';

type Like = {
  isLiked: () => boolean | undefined;
  /** Asks the server how it stands; true when it has told. */
  read: () => Promise<boolean>;
  /** Likes, or takes the like back. */
  turn: () => Promise<Outcome>;
};

/** The servers turn a like with each call, so after a lost answer none is sent until they have told how it stands. */
export class Likes {
  private readonly changing = new KeyedLatch<Id>();
  private unsure: readonly Id[] = [];

  constructor() {
    makeModel(this);
  }

  run(key: Id, { isLiked, read, turn }: Like): Promise<void> {
    return this.changing.run(key, async () => {
      const seen = isLiked();
      if (this.unsure.includes(key)) {
        if (!(await read())) return;
        this.unsure = this.unsure.filter((one) => one !== key);
        // It was given after all, which is what this tap wants.
        if (isLiked() !== seen) return;
      }
      if ((await turn()).kind === 'none' && !(await read())) this.unsure = [...this.unsure, key];
    });
  }
}
