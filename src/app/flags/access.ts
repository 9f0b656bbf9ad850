import { FEATURES, type FeatureKey } from './features';
import type { Features } from './store';

/**
 * A switch is "true", "false" or the JSON text of a list of customer ids. Administrators see every
 * switch on, also one that was not sent.
 */
export function isSwitchedOn(
  features: Features,
  feature: FeatureKey,
  customerId: number | null | undefined,
): boolean {
  const value = features[feature];
  if (value === 'true') return true;
  if (!customerId) return false;
  return adminIds(features).includes(customerId) || listedCustomerIds(value).includes(customerId);
}

function adminIds(features: Features): number[] {
  const ids = features[FEATURES.SYS_IDS];
  return Array.isArray(ids) ? ids.map((id) => Number(String(id))) : [];
}

function listedCustomerIds(value: unknown): number[] {
  if (typeof value !== 'string') return [];
  try {
    const ids: unknown = JSON.parse(value);
    return Array.isArray(ids) && ids.every((id) => typeof id === 'number') ? ids : [];
  } catch {
    // Any other text is a switch that is off.
    return [];
  }
}
