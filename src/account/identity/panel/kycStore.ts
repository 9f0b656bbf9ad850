import { createStore } from '@/kit/state';

/** One for all account screens: the panel stays as the customer has left it, until the app ends. */
export const useKycStore = createStore<{ isExpanded: boolean; toggleExpanded: () => void }>(
  (set) => ({
    isExpanded: false,
    toggleExpanded: () => set(({ isExpanded }) => ({ isExpanded: !isExpanded })),
  }),
);

export const kycIsExpandedSelector = ({ isExpanded }: { isExpanded: boolean }) => isExpanded;
