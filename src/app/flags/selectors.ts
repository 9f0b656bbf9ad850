import { isSwitchedOn } from './access';
import type { FeatureKey } from './features';
import type { FeaturesState } from './store';

/** Whether a switch is on for the customer who is signed in. */
export const isFeatureActiveSelector = (key: FeatureKey) => (state: FeaturesState) =>
  isSwitchedOn(state.features, key, state.customerId);

/** The value as it was sent. Also for a switch that must not be on for administrators alone. */
export const featureSelector = (key: FeatureKey) => (state: FeaturesState) => state.features[key];

/** For flags that hold an id, a key or an address: nothing when it is empty or no text. */
export const featureTextSelector = (key: FeatureKey) => (state: FeaturesState) => {
  const value = state.features[key];
  return typeof value === 'string' && value ? value : undefined;
};

/** For flags that list ids, as a list or in one text. Ids are compared whole: "1" is not in "11". */
export const isListedInFeatureSelector = (key: FeatureKey, id: string) => (state: FeaturesState) =>
  [state.features[key]]
    .flat()
    .flatMap((entry) => (typeof entry === 'string' ? entry.split(/[\s,"[\]]+/) : [entry]))
    .some((entry) => id !== '' && (entry === id || entry === Number(id)));

export const getFeaturesAreLoaded = (state: FeaturesState) => !state.isLoading;
