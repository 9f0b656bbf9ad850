import { parseAddress } from '@/kit/data';
import { WEBAPP_DOMAIN } from './endpoints';

/**
 * For addresses that come in an answer and that an attacker in the network must not replace: a
 * package, a payment page. Only a local operator, and what belongs to it, is reached without
 * encryption.
 */
export function isSafeAddress(address: string, ownOrigin = WEBAPP_DOMAIN): boolean {
  const scheme = parseAddress(address)?.protocol;
  return scheme === 'https:' || (scheme === 'http:' && ownOrigin.startsWith('http:'));
}
