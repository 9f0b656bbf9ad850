import { setStringAsync } from 'expo-clipboard';

export const Clipboard = {
  /** False when the device refuses; it never throws. */
  async writeText(text: string): Promise<boolean> {
    try {
      return await setStringAsync(text);
    } catch {
      return false;
    }
  },
};
