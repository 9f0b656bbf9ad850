import { appStorage } from '../../storage';

const STORAGE_KEY = 'btag';

/** The first query parameter named "btag", in any capitals. */
export function extractBtagFromUrl(url?: string): string | undefined {
  const query = /^[^?#]*\?([^#]*)/.exec(url ?? '')?.[1] ?? '';
  const tag = /(?:^|&)btag(?:=([^&]*)|&|$)/i.exec(query)?.[1];
  if (!tag) return undefined;
  try {
    return decodeURIComponent(tag);
  } catch {
    // A bare "%": the affiliate is still owed the registration.
    return tag;
  }
}

export async function saveBtag(tag: string): Promise<void> {
  await appStorage.setData(STORAGE_KEY, tag);
}

export async function getBtag(): Promise<string | undefined> {
  return (await appStorage.getData(STORAGE_KEY)) ?? undefined;
}

export async function removeBtag(): Promise<void> {
  if (await getBtag()) await appStorage.removeItem(STORAGE_KEY);
}
