/*
 * Reads the tag from a link and keeps the newest one in the app storage until it is removed.
 */
import { safeDecodeURIComponent } from '@/kit/data';
import { appStorage } from '../../storage';

const STORAGE_KEY = 'btag';

/** The first query parameter named "btag", in any capitals. */
export function extractBtagFromUrl(url?: string): string | undefined {
  const query = /^[^?#]*\?([^#]*)/.exec(url ?? '')?.[1] ?? '';
  // The name must fill the whole parameter name, so "mybtag" and "btags" do not match.
  const tag = /(?:^|&)btag(?:=([^&]*)|&|$)/i.exec(query)?.[1];
  return tag ? safeDecodeURIComponent(tag) : undefined;
}

export async function saveBtag(tag: string): Promise<void> {
  await appStorage.setData(STORAGE_KEY, tag);
}

export async function getBtag(): Promise<string | undefined> {
  return (await appStorage.getData(STORAGE_KEY)) ?? undefined;
}

export async function removeBtag(): Promise<void> {
  // removeItem throws for a key without a value, so the check is what makes a second removal
  // harmless.
  if (await getBtag()) await appStorage.removeItem(STORAGE_KEY);
}
