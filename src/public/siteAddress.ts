import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { ownPathOf } from '@/app/routes';

/** With which a step upwards can be written: "%", ".", "/", "\" and the digits of their codes. */
const ENCODED_STEPS = /%(?:2[5EF]|5C|3\d|[46][1-6])/gi;

/**
 * The address of a page on the operator's site, for a path that may come from a link. Nothing if it
 * leads out of its folder: the app shows only pages that were made for it.
 */
export function siteAddressBelow(folder: string, path: string): string | undefined {
  const ownPath = ownPathOf(WEBAPP_DOMAIN + path);
  return ownPath && isBelow(folder, ownPath.split(/[?#]/)[0]!)
    ? WEBAPP_DOMAIN + ownPath
    : undefined;
}

/** Each server on the way may decode the path once more, and resolve it anew. */
function isBelow(folder: string, path: string): boolean {
  if (!path.startsWith(folder) || path === folder) return false;
  const decoded = path.replace(ENCODED_STEPS, decodeURIComponent);
  return decoded === path || isBelow(folder, ownPathOf(WEBAPP_DOMAIN + decoded) ?? '');
}
