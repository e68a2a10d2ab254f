import type { DeviceStore } from './deviceStore';

const sevenDays = 604_800_000;
const capacity = 1000;

type Entry = { rawData: unknown; expires: number | null };

const gone: Entry = { rawData: undefined, expires: -Infinity };

/**
 * Records with a lifetime: seven days unless the caller names another; `null` keeps a record until it
 * is replaced. Changes reach the device in the order in which they were asked for.
 */
export class RecordStore {
  private readonly cache = new Map<string, Entry>();
  private writing: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly device: DeviceStore,
    private readonly now: () => number = Date.now,
  ) {
    device.onChange?.((key) => key !== null && this.cache.delete(key));
  }

  save(key: string, data: unknown, lifetime: number | null = sevenDays): Promise<void> {
    const entry: Entry = { rawData: data, expires: lifetime === null ? null : this.now() + lifetime };
    this.remember(key, entry);
    const write = this.writing.then(() => this.device.setItem(key, JSON.stringify(entry)));
    this.writing = write.catch(() => undefined);
    return write;
  }

  remove(key: string): Promise<void> {
    this.remember(key, gone);
    const removal = this.writing.then(() => this.device.removeItem(key));
    this.writing = removal.catch(() => undefined);
    return removal;
  }

  /** The record, or undefined when it is missing, expired or damaged. */
  async load<T>(key: string): Promise<T | undefined> {
    const stored = this.cache.has(key) ? undefined : await this.read(key);
    // What was saved or removed while the device answered is newer.
    const entry = this.cache.get(key) ?? stored;
    if (!entry || (entry.expires !== null && entry.expires < this.now())) return undefined;
    this.remember(key, entry);
    return entry.rawData as T;
  }

  private async read(key: string): Promise<Entry | undefined> {
    try {
      const entry = JSON.parse((await this.device.getItem(key)) ?? 'null') as Partial<Entry> | null;
      const valid = entry !== null && typeof entry === 'object' && 'rawData' in entry;
      const expires = entry?.expires;
      return valid && (expires === null || typeof expires === 'number') ? { rawData: entry.rawData, expires } : undefined;
    } catch {
      return undefined;
    }
  }

  private remember(key: string, entry: Entry): void {
    this.cache.delete(key);
    this.cache.set(key, entry);
    const oldest = this.cache.keys().next().value;
    if (this.cache.size > capacity && oldest !== undefined) this.cache.delete(oldest);
  }
}
