import { Share } from 'react-native';

/** Offers a text to the phone's other apps. Rejects when the sheet fails, not when it is dismissed. */
export async function openShareSheet(message: string): Promise<void> {
  await Share.share({ message });
}
