/*
 * Gathers the facts that decide what lies above the app and hands them to chooseLaunchView. The
 * store here holds only whether the splash is still playing and whether the customer has left the
 * update.
 */
import { getFeaturesAreLoaded, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useNetwork } from '@/kit/network';
import { createStore } from '@/kit/state';
import { chooseLaunchView, type LaunchView } from './chooseLaunchView';
import { useMobileVersion } from './mobileVersion';

interface LaunchScreenState {
  isVisible: boolean;
  isClosed: boolean;
  /** Ends the splash phase, for good. */
  onVisibleChange: () => void;
  onCloseChange: (isClosed: boolean) => void;
}

export const useLaunchScreenState = createStore<LaunchScreenState>((set) => ({
  isVisible: true,
  isClosed: false,
  onVisibleChange: () => set({ isVisible: false }),
  // Not for good: LaunchScreenEffects sets it back to false after a version refresh, so a pending
  // update shows again.
  onCloseChange: (isClosed) => set({ isClosed }),
}));

/**
 * Reads the store directly, so it works as a plain press handler outside any hook.
 */
export const closeLaunchScreen = () => useLaunchScreenState.getState().onCloseChange(true);

export function useLaunchView(): LaunchView {
  const { isVisible, isClosed } = useLaunchScreenState();
  const version = useMobileVersion();
  const isConnected = useNetwork((network) => network.isConnected);
  const hasTexts = useRazoruzuTranslation().ready;
  const hasFlags = useFeaturesStore(getFeaturesAreLoaded);
  // A failed check also sets isFetched, so a failure cannot keep the app unready.
  const isReady = hasTexts && hasFlags && (!version.isEnabled || version.isFetched);
  return chooseLaunchView({ isReady, isConnected, isVisible, isClosed, version });
}
