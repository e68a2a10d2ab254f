/** The browser's own store. It throws where it is switched off or full, which rejects here. */
export const deviceStore = {
  getItem: async (key: string) => localStorage.getItem(key),
  peekItem: (key: string) => localStorage.getItem(key),
  setItem: async (key: string, value: string) => localStorage.setItem(key, value),
  removeItem: async (key: string) => localStorage.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
  onChange: (listener: (key: string | null) => void) => addEventListener('storage', ({ key }) => listener(key)),
};
