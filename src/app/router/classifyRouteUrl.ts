/*
 * Decides from a target's phone path whether it is an address to follow or a list of nested screen
 * names.
 */
import { classifyAddress, type Destination, type NavigationTarget, ownPathOf } from '../routes';

export type RouteUrl = Destination | { type: 'nested'; names: string[] };

function classifyRouteUrl(path: string, useExternalNavigate = false): RouteUrl {
  if (useExternalNavigate && ownPathOf(path) !== undefined) return { type: 'external', url: path };
  // Whatever is no known address is split into names: "dashboard/sports/prematchEvent" gives
  // three, and empty segments drop out.
  return classifyAddress(path) ?? { type: 'nested', names: path.split('/').filter(Boolean) };
}

/** Where a target leads on the phone; nothing when it has no path there. */
export function classifyTarget({
  path,
  useExternalNavigate,
}: NavigationTarget): RouteUrl | undefined {
  const phonePath = typeof path === 'string' ? path : path?.mobile;
  return phonePath ? classifyRouteUrl(phonePath, useExternalNavigate) : undefined;
}
