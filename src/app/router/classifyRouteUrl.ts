import { CDN_CONFIG_URL, WEBAPP_DOMAIN } from '../endpoints';
import { APP_LINK_PREFIX, type NavigationTarget } from '../routes';

export type RouteUrl =
  | { type: 'link'; path: string }
  | { type: 'nested'; names: string[] }
  | { type: 'external'; url: string };

/** A notification may carry these, and the push SDK is told to open nothing itself. */
const FOR_ANOTHER_APP = /^(mailto|tel|market):/;

function classifyRouteUrl(path: string, useExternalNavigate = false): RouteUrl {
  if (path.startsWith('/')) return { type: 'link', path };
  if (path.startsWith(APP_LINK_PREFIX))
    return { type: 'link', path: `/${path.slice(APP_LINK_PREFIX.length)}` };
  if (FOR_ANOTHER_APP.test(path)) return { type: 'external', url: path };
  if (!path.startsWith('http')) return { type: 'nested', names: path.split('/').filter(Boolean) };

  // Somebody else's address may contain ours, or begin like it: then no path is left over.
  const rest = path.replace(WEBAPP_DOMAIN, '');
  const isOurs = rest.startsWith('/') && !path.includes(CDN_CONFIG_URL);
  return isOurs && !useExternalNavigate
    ? { type: 'link', path: rest }
    : { type: 'external', url: path };
}

/** Where a target leads on the phone; nothing when it has no path there. */
export function classifyTarget({
  path,
  useExternalNavigate,
}: NavigationTarget): RouteUrl | undefined {
  const phonePath = typeof path === 'string' ? path : path?.mobile;
  return phonePath ? classifyRouteUrl(phonePath, useExternalNavigate) : undefined;
}
