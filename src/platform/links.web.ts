import type * as Phone from './links';
import { record } from './recorder';

const hasPage = typeof location !== 'undefined';

// Not `location`: navigation rewrites the address as soon as it has rendered.
const openingLink = hasPage ? performance.getEntriesByType('navigation')[0]?.name : undefined;

export const openAddress: typeof Phone.openAddress = (url) => {
  record('links', 'openAddress', url);
  if (hasPage) window.open(url, '_blank', 'noopener');
  return Promise.resolve();
};

export const openAppSettings: typeof Phone.openAppSettings = () => {
  record('links', 'openAppSettings');
  return Promise.resolve();
};

export const getOpeningLink: typeof Phone.getOpeningLink = () => Promise.resolve(openingLink);

/** In a browser a new link loads the page anew, so no listener is ever called. */
export const onLink: typeof Phone.onLink = (listener) => {
  record('links', 'onLink', listener);
  return () => {};
};
