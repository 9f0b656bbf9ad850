import { getDocumentAsync } from 'expo-document-picker';

/** On the phone the record of where a file lies, in the browser the file itself. */
export type PickedFile = { uri: string; name: string; type: string; size: number } | File;

/** The customer's choice among the phone's files; none when they change their mind. */
export async function pickFiles(types: readonly string[]): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: [...types],
    multiple: true,
    // The upload reads the file where it lies. A copy would stay on the phone.
    copyToCacheDirectory: false,
  });
  // The phone's files need not have a known type or size.
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType ?? '',
    size: size ?? 0,
  }));
}
