import type { KeyValueStorage } from './types';

/** The browser's own storage, under the same keys as on a device, so that it can be read and prepared by hand. */
export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
  removeMany: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
};
