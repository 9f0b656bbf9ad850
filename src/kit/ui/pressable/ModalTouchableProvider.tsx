import { createContext, use, type ReactNode } from 'react';

const InBottomSheetContext = createContext(false);

interface ModalTouchableProviderProps {
  isBottomSheet: boolean;
  children: ReactNode;
}

/** Tells lists whether they share their touches with a bottom sheet. */
export function ModalTouchableProvider({ isBottomSheet, children }: ModalTouchableProviderProps) {
  return <InBottomSheetContext value={isBottomSheet}>{children}</InBottomSheetContext>;
}

export function useIsInBottomSheet(): boolean {
  return use(InBottomSheetContext);
}
