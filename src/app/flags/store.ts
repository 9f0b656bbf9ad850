import { z } from 'zod';
import { createStore, createWithEqFunction } from '@/kit/state';
import { customerIdSelector, useAuthStore } from '../auth';
import { API_GATEWAY_URL_V1 } from '../endpoints';
import { askGateway } from '../gateway';
import type { FeatureKey } from './features';

const Features = z.record(z.string(), z.unknown());

/** The flags as the gateway sent them: mostly texts, a few lists and one record. */
export type Features = Partial<Record<FeatureKey, unknown>>;

export interface FeaturesState {
  features: Features;
  /** Who is signed in: a switch can be on for single customers. */
  customerId: number | null | undefined;
  /** Until the first request has ended, well or not. */
  isLoading: boolean;
}

export const useFeaturesStore = createStore<FeaturesState>(() => ({
  features: {},
  customerId: customerIdSelector(useAuthStore.getState()),
  isLoading: true,
}));

useAuthStore.subscribe(customerIdSelector, (customerId) =>
  useFeaturesStore.setState({ customerId }),
);

export const useFeaturesStoreWithEq = createWithEqFunction(useFeaturesStore);

/** A failure ends the loading too: the app runs with every switch off until a later try succeeds. */
export async function fetchFeatures() {
  try {
    const features = await askGateway(`${API_GATEWAY_URL_V1}/features`, Features);
    useFeaturesStore.setState({ features, isLoading: false });
  } catch (error) {
    useFeaturesStore.setState({ isLoading: false });
    throw error;
  }
}
