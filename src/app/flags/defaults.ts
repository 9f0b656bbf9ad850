import { SOLITICS_CONFIG } from '../constants';
import { settings } from '../settings';
import { FEATURES, type FeatureKey } from './features';
import type { Features } from './store';

const EMPTY: readonly unknown[] = [undefined, null, 'false', '', '[]'];

const DEFAULTS: Features = {
  [FEATURES.SOLITICS_BRAND]: SOLITICS_CONFIG.brand,
  [FEATURES.SOLITICS_POPUP_TOKEN]: SOLITICS_CONFIG.popupToken,
  [FEATURES.SOLITICS_BRANCH]: SOLITICS_CONFIG.branch,
  [FEATURES.VIRTUAL_SPORTS_STREAM_BASE_URL]: settings.virtualSportsStreamPage,
};

/** The flags that are known without the server. They are never mixed with the ones it sends. */
export function getFeaturesConfig(defaults = DEFAULTS): Features {
  const isGiven = (value: unknown) =>
    Array.isArray(value) ? value.length > 0 : !EMPTY.includes(value);
  return Object.fromEntries(Object.entries(defaults).filter(([, value]) => isGiven(value)));
}

/** Whether the build itself switches a feature on. This one switches none. */
export const getFeatureActive = (key: FeatureKey) => getFeaturesConfig()[key] === 'true';

/** @public */
export const getFeaturesActive = (keys: readonly FeatureKey[]) => keys.map(getFeatureActive);
