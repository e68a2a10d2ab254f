import type { DeviceStore } from './deviceStore';

const failure = (msg: string) => Object.assign(new Error(msg), { msg });

/** Plain texts and JSON values without a lifetime. Failures carry a `msg`. */
export class StorageUtil {
  constructor(private readonly device: DeviceStore) {}

  async saveString(key: string, text: string): Promise<true> {
    if (!key || text === undefined || text === null) throw failure('Key and value can not be null');
    await this.device.setItem(key, text);
    return true;
  }

  async getString(key: string, fallback?: string): Promise<string> {
    const text = key ? await this.device.getItem(key) : null;
    if (text) return text;
    if (key ? fallback !== undefined : fallback) return fallback as string;
    throw failure('No value found !');
  }

  /** What can be read without waiting: enough to draw the first screen at once, no proof that there is nothing. */
  peekString(key: string): string {
    try {
      return this.device.peekItem?.(key) ?? '';
    } catch {
      return '';
    }
  }

  saveJsonObject(key: string, value: unknown): Promise<true> {
    return this.saveString(key, JSON.stringify(value));
  }

  /** The stored value is outside data: check its shape before use. */
  async getJsonObject(key: string, fallback?: unknown): Promise<unknown> {
    try {
      return JSON.parse(await this.getString(key)) as unknown;
    } catch (error) {
      if (fallback) return fallback;
      throw error;
    }
  }

  remove(key: string): Promise<void> {
    return this.device.removeItem(key);
  }

  getAllKeys(): Promise<readonly string[]> {
    return this.device.getAllKeys();
  }
}
