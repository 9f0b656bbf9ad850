/*
 * Returns the browser's own File objects without copying them or looking at maxBytes; a cancelled
 * choice gives an empty list.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type * as Phone from './filePicker';

export const pickFiles: typeof Phone.pickFiles = async (types) => {
  const { assets } = await getDocumentAsync({ type: [...types], multiple: true, base64: false });
  return (assets ?? []).flatMap(({ file }) => file ?? []);
};
