import { isRecord } from '@/kit/data';
import { createStore, createWithEqFunction } from '@/kit/state';
import { API_GATEWAY_URL_V1 } from '../endpoints';
import { sendToGateway } from '../gateway';
import type { FeatureKey } from './features';

/** The flags as the gateway sent them: mostly texts, a few lists and one record. */
export type Features = Partial<Record<FeatureKey, unknown>>;

export interface FeaturesState {
  features: Features;
  isLoading: boolean;
  /** Never rejects: without an answer the app runs with every switch off. */
  fetchFeatures: () => Promise<void>;
}

export const useFeaturesStore = createStore<FeaturesState>((set) => ({
  features: {},
  isLoading: true,
  fetchFeatures: async () => {
    const features = await sendToGateway(`${API_GATEWAY_URL_V1}/features`).then(
      ({ data }) => (isRecord(data) ? data : {}),
      () => ({}),
    );
    set({ features, isLoading: false });
  },
}));

export const useFeaturesStoreWithEq = createWithEqFunction(useFeaturesStore);
