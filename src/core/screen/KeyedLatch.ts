import { makeModel } from '../util/makeModel';

/** A latch for each of many things, such as the rows of a list, which may run side by side. */
export class KeyedLatch<Key> {
  private running: readonly Key[] = [];

  constructor() {
    makeModel(this);
  }

  get isIdle(): boolean {
    return this.running.length === 0;
  }

  isBusy(key: Key): boolean {
    return this.running.includes(key);
  }

  async run(key: Key, action: () => Promise<unknown>): Promise<void> {
    if (this.isBusy(key)) return;
    this.running = [...this.running, key];
    try {
      await action();
    } finally {
      this.running = this.running.filter((busy) => busy !== key);
    }
  }
}
