import { getDocumentAsync } from 'expo-document-picker';
import { File as PhoneFile } from 'expo-file-system';
import { photoFolder } from './photoFiles';
import { generateUUID4 } from './uuid';

/** On the phone the record of where a file lies, in the browser the file itself. */
export type PickedFile = { uri: string; name: string; type: string; size: number } | File;

/**
 * The customer's choice among the phone's files; none when they change their mind. Each is a copy
 * that goes with the photos, but one of more than `maxBytes` stays where it lies.
 */
export async function pickFiles(
  types: readonly string[],
  { maxBytes }: { maxBytes: number },
): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: [...types],
    multiple: true,
    // The package would copy on the main thread, and leave the copies on the phone.
    copyToCacheDirectory: false,
  });
  // The phone's files need not have a known type or size.
  return Promise.all(
    (assets ?? []).map(async ({ uri, name, mimeType, size = 0 }) => ({
      ...(size > maxBytes ? { uri, size } : await copyFile(uri)),
      name,
      type: mimeType ?? '',
    })),
  );
}

/**
 * A request tells its length beforehand, and the stream of a cloud app's file has none: the upload
 * would break off. Nor does the package's own `copy` get a byte out of such a stream: once
 * it does, it can replace this.
 */
async function copyFile(uri: string) {
  const bytes = await new PhoneFile(uri).bytes();
  const copy = new PhoneFile(photoFolder(), generateUUID4());
  copy.write(bytes);
  return { uri: copy.uri, size: bytes.length };
}
