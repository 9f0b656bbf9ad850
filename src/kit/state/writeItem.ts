import { storage } from '@/platform/storage';

/**
 * Writes, or else leaves nothing and throws. A full phone refuses to write, and what lay there
 * before must not come back at the next start: a session that has ended, a slip that has been paid.
 */
export function writeItem(key: string, text: string) {
  try {
    storage.setItem(key, text);
  } catch (error) {
    storage.removeItem(key);
    throw error;
  }
}
