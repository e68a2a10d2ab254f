import type { StorageUtil } from './StorageUtil';

type Options<T> = {
  isEntry: (value: unknown) => value is T;
  same: (a: T, b: T) => boolean;
  oldestFirst?: boolean;
  /** What is known already stays where it is, instead of becoming the latest. */
  keepsPlace?: boolean;
};

const longest = 10;

/** A short history on the device. Each change reads the stored list first, so none is lost. */
export class RecentList<T> {
  private changing: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly storage: StorageUtil,
    private readonly key: string,
    private readonly options: Options<T>,
  ) {}

  async read(): Promise<T[]> {
    const stored = await this.storage.getJsonObject(this.key, []).catch(() => []);
    return Array.isArray(stored) ? stored.filter(this.options.isEntry).slice(0, longest) : [];
  }

  add(entry: T): Promise<T[]> {
    return this.change((list) => {
      if (this.options.keepsPlace && list.some((known) => this.options.same(known, entry))) return list;
      const others = list.filter((known) => !this.options.same(known, entry));
      return this.options.oldestFirst ? [...others, entry].slice(-longest) : [entry, ...others].slice(0, longest);
    });
  }

  clear(): Promise<T[]> {
    return this.change(() => []);
  }

  private change(next: (list: T[]) => T[]): Promise<T[]> {
    const change = this.changing.then(async () => {
      const list = next(await this.read());
      await this.storage.saveJsonObject(this.key, list).catch(() => undefined);
      return list;
    });
    this.changing = change;
    return change;
  }
}
