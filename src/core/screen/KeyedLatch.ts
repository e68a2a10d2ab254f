import { makeAutoObservable } from 'mobx';

/** A latch for each of many things, such as the rows of a list, which may run side by side. */
export class KeyedLatch<Key> {
  private readonly running = new Set<Key>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isIdle(): boolean {
    return this.running.size === 0;
  }

  isBusy(key: Key): boolean {
    return this.running.has(key);
  }

  async run(key: Key, action: () => Promise<unknown>): Promise<void> {
    if (this.running.has(key)) return;
    this.running.add(key);
    try {
      await action();
    } finally {
      this.running.delete(key);
    }
  }
}
