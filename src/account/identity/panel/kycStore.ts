import { createStore } from '@/kit/state';

interface KycState {
  isExpanded: boolean;
  toggleExpanded: () => void;
  /** @public */
  setExpanded: (isExpanded: boolean) => void;
}

/** One for all account screens: the panel stays as the customer has left it, until the app ends. */
export const useKycStore = createStore<KycState>((set) => ({
  isExpanded: false,
  toggleExpanded: () => set(({ isExpanded }) => ({ isExpanded: !isExpanded })),
  setExpanded: (isExpanded) => set({ isExpanded }),
}));

export const kycIsExpandedSelector = ({ isExpanded }: KycState) => isExpanded;
