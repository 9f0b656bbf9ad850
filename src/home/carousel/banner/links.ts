/*
 * Works out where a press on a banner or on one of its buttons leads, with undefined for a press
 * that leads nowhere. A banner's own link decides first, and only when it has no `href` at all
 * does a bound banner fall back to its event. That fallback picks the live screen, the prematch
 * screen or a plain path, by what is known of the event.
 */
import {
  DASHBOARD_ROUTES,
  type NavigationTarget,
  PATHS,
  POPULAR_ROUTES,
  PUBLIC_ROUTES,
  USER_ROUTES,
} from '@/app/routes';
import { decodeSportHierarchyPath } from '@/vocabulary';
import { isBound } from '../rules';
import type { Banner, CarouselAction } from '../schemas';

const FIXED_TARGETS = {
  live: () => DASHBOARD_ROUTES.LIVE.navigate(),
  myBets: () => USER_ROUTES.MY_BETS.navigate(),
  promotions: () => PUBLIC_ROUTES.PROMOTIONS.navigate(),
};

/** Where a press on the banner itself leads. An empty link switches the press off. */
export function bannerTarget(banner: Banner, isLive = false): NavigationTarget | undefined {
  const href = banner.actions.find(({ type }) => type === 'bannerLink')?.href;
  // The test is against undefined, not for truth: an empty string has to end here instead of
  // falling through to the event.
  if (href !== undefined) return href ? { path: href } : undefined;
  return isBound(banner) ? eventTarget(banner.data, isLive) : undefined;
}

/** Where a button leads. The router tells our own addresses from those that open outside. */
export function buttonTarget(action: CarouselAction): NavigationTarget | undefined {
  if (action.type === 'bannerLink') return undefined;
  // `??` skips only missing addresses, so an empty `href` hides a filled `link` and leaves the
  // choice to `onClickAction`.
  const path = action.href ?? action.link ?? action.buttonLink;
  if (path) return { path };
  return action.onClickAction && FIXED_TARGETS[action.onClickAction]();
}

function eventTarget(
  { eventId, competitionPath, eventName }: Banner['data'] = {},
  isLive: boolean,
) {
  if (!eventId || !competitionPath) return undefined;
  if (!eventName) {
    // An id such as `e#1` must be encoded, or the rest would be read as a fragment. With the path
    // `a/b/c` it ends in `a/b/c/e%231/e%231`.
    const id = encodeURIComponent(eventId);
    return { path: `${PATHS.SPORTS}/${competitionPath}/${id}/${id}` };
  }
  if (isLive) return POPULAR_ROUTES.LIVE_EVENT.navigate(eventName, eventId);
  const nodes = decodeSportHierarchyPath(competitionPath);
  return POPULAR_ROUTES.PREMATCH_EVENT.navigate({ ...nodes, eventName, eventId });
}
