import { isSwitchedOn } from './access';
import type { FeatureKey } from './features';
import { useFeaturesStore, type FeaturesState } from './store';

/** Whether a switch is on for the customer who is signed in. */
export const isFeatureActiveSelector = (key: FeatureKey) => (state: FeaturesState) =>
  isSwitchedOn(state.features, key, state.customerId);

/** The same for several. It builds a list, so read it with `useFeaturesStoreWithEq`. @public */
export const isFeaturesActiveSelector = (keys: readonly FeatureKey[]) => (state: FeaturesState) =>
  keys.map((key) => isFeatureActiveSelector(key)(state));

/** Those of the switches that are on, likewise as a new list. */
export const isFilteredFeaturesActiveSelector =
  (keys: readonly FeatureKey[]) => (state: FeaturesState) =>
    keys.filter((key) => isFeatureActiveSelector(key)(state));

export const isAllFeaturesActiveSelector =
  (keys: readonly FeatureKey[]) => (state: FeaturesState) =>
    keys.every((key) => isFeatureActiveSelector(key)(state));

/** For a switch that must not be on for single customers or administrators. */
export const isFeatureActiveWithoutAccessSelector = (key: FeatureKey) => (state: FeaturesState) =>
  state.features[key] === 'true';

/** The value as it was sent. */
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

/** A failed request ends the loading too, and leaves no flags: then one that is missing says nothing. */
export const haveFlagsComeSelector = ({ features }: FeaturesState) =>
  Object.keys(features).length > 0;

export const getFeaturesAreLoaded = (state: FeaturesState) => !state.isLoading;

/** For code outside components, at this moment. */
export const isFeatureActive = (key: FeatureKey) =>
  isFeatureActiveSelector(key)(useFeaturesStore.getState());
