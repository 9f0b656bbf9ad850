import { parseAddress } from '@/kit/data';

/** Over plain http anybody on the way could hand the customer another package. */
export function isSafeDownloadUrl(url: string, webOrigin: string): boolean {
  const scheme = parseAddress(url)?.protocol;
  return scheme === 'https:' || (scheme === 'http:' && webOrigin.startsWith('http:'));
}
