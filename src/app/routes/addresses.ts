import { parseAddress } from '@/kit/data';
import { CDN_CONFIG_URL, WEBAPP_DOMAIN } from '../endpoints';
import { APP_LINK_PREFIX } from './paths';

const SCHEME = /^[a-z][a-z\d+.-]*:/i;

/** Path, query and fragment of an address with the operator's scheme, host and port. */
export function ownPathOf(address: string): string | undefined {
  const url = parseAddress(address);
  if (!url || url.origin !== parseAddress(WEBAPP_DOMAIN)?.origin) return undefined;
  return url.pathname + url.search + url.hash;
}

export type Destination = { type: 'link'; path: string } | { type: 'external'; url: string };

/**
 * Whether an address leads to a path of this app or out of it: to another host, to an app for
 * telephone or mail, to a document. Nothing for a text that is no address.
 */
export function classifyAddress(address: string): Destination | undefined {
  if (address.startsWith('/')) return { type: 'link', path: address };
  if (address.startsWith(APP_LINK_PREFIX))
    return { type: 'link', path: `/${address.slice(APP_LINK_PREFIX.length)}` };
  if (!SCHEME.test(address)) return undefined;

  const path = address.includes(CDN_CONFIG_URL) ? undefined : ownPathOf(address);
  return path === undefined ? { type: 'external', url: address } : { type: 'link', path };
}
