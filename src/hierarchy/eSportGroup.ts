/*
 * Reads the operator's group of e-sports from the feature flags, both for plain functions and for
 * components.
 */
import { FEATURES, featureSelector, useFeaturesStore } from '@/app/flags';
import { ESportGroup } from './tree/esports';

const selectFlag = featureSelector(FEATURES.GROUPED_ESPORTS);
/**
 * A flag of the wrong shape counts as no grouping and does not throw.
 */
const readGroup = (flag: unknown) => (flag ? ESportGroup.safeParse(flag).data : undefined);

/** Nothing while the operator does not group the e-sports. */
export const getESportData = () => readGroup(selectFlag(useFeaturesStore.getState()));

export const useESportFlag = () => useFeaturesStore(selectFlag);

export function useESportData() {
  return readGroup(useESportFlag());
}
