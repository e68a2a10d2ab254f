/** What the device offers: texts under keys. */
export type DeviceStore = {
  getItem(key: string): Promise<string | null>;
  /** The same without waiting, where the device can do that. */
  peekItem?(key: string): string | null;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  /** Tells what another tab of the browser has changed. */
  onChange?(listener: (key: string | null) => void): void;
};

export function memoryStore(entries: Record<string, string> = {}): DeviceStore {
  const values = new Map(Object.entries(entries));
  return {
    getItem: async (key) => values.get(key) ?? null,
    setItem: async (key, value) => void values.set(key, value),
    removeItem: async (key) => void values.delete(key),
    getAllKeys: async () => [...values.keys()],
  };
}
