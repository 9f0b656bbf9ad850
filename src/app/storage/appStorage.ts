import { writeItem } from '@/kit/state';
import { storage } from '@/platform/storage';

/** Small preferences as texts. Losing one is harmless, so neither reading nor writing fails. */
export const appStorage = {
  async setData(key: string, value: string | object): Promise<void> {
    try {
      writeItem(key, typeof value === 'string' ? value : JSON.stringify(value));
    } catch {
      // The preference then lasts for this run only.
    }
  },

  async getData(key: string): Promise<string | null> {
    return appStorage.peek(key);
  },

  /** Reads at once, for what the first frame must show. */
  peek(key: string): string | null {
    try {
      return storage.getItem(key) || null;
    } catch {
      return null;
    }
  },

  async removeItem(key: string): Promise<null> {
    if ((await appStorage.getData(key)) === null) {
      throw new Error('The value from the specified key does not exist');
    }
    storage.removeItem(key);
    return null;
  },
};
