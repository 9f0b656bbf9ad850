/*
 * Saves the tag of the link that opened the app and of links that arrive later. A link without a
 * tag leaves the saved one alone.
 */
import { useEffect } from 'react';
import { getOpeningLink, onLink } from '@/platform/links';
import { callSdk } from '../events/callSdk';
import { extractBtagFromUrl, saveBtag } from './btag';

export function BtagProvider() {
  useEffect(() => {
    callSdk(() => getOpeningLink().then(keepTag));
    // What onLink returns serves as the cleanup of the effect.
    return onLink((url) => callSdk(() => keepTag(url)));
  }, []);
  return null;
}

async function keepTag(url?: string): Promise<void> {
  const tag = extractBtagFromUrl(url);
  if (tag) await saveBtag(tag);
}
