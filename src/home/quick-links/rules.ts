/*
 * Picks from the config the quick links that a device may be offered, and splits a link's label
 * into the lines of its tile. A link has to pass its platform, all its flags and the support chat
 * check; the config's order is kept.
 */
import type { FeatureKey } from '@/app/flags';
import { QUICK_LINKS_CONFIG, type QuickLinkPlatform } from './quickLinksConfig';

interface Device {
  isWebApp: boolean;
  isDesktop: boolean;
  hasSupportChat: boolean;
}

const PLATFORMS: Record<QuickLinkPlatform, (device: Device) => boolean> = {
  all: () => true,
  // Everything but the web on a desktop: a native app passes even with isDesktop set.
  mobile: ({ isWebApp, isDesktop }) => !isWebApp || !isDesktop,
  native_mobile: ({ isWebApp }) => !isWebApp,
  web: ({ isWebApp }) => isWebApp,
  web_desktop: ({ isWebApp, isDesktop }) => isWebApp && isDesktop,
  web_mobile: ({ isWebApp, isDesktop }) => isWebApp && !isDesktop,
};

export function offeredQuickLinks(device: Device, isOn: (flag: FeatureKey) => boolean) {
  // A link without flags passes, as every() is true for an empty list.
  return QUICK_LINKS_CONFIG.filter(
    ({ platform = 'all', flags = [], action }) =>
      PLATFORMS[platform](device) &&
      flags.every(isOn) &&
      (device.hasSupportChat || action.destination !== 'support-page'),
  );
}

/** "Hokej na lodzie" is a small HOKEJ above the title NA LODZIE; one word is a title alone. */
export function tileLinesOf(label: string): { above?: string; title: string } {
  const [first = '', ...rest] = label.toUpperCase().split(' ');
  return rest.length > 0 ? { above: first, title: rest.join(' ') } : { title: first };
}
