export type LaunchView = 'splash' | 'held-splash' | 'offline' | 'update' | 'nothing';

export interface LaunchFacts {
  /** Texts and flags are there, and the version check has answered or failed. */
  isReady: boolean;
  isConnected: boolean | null;
  /** The splash has not played to its end yet. */
  isVisible: boolean;
  /** The customer has left the update. */
  isClosed: boolean;
  version: { hasError: boolean; isAppVersionChecked: boolean };
}

export function chooseLaunchView(facts: LaunchFacts): LaunchView {
  if (!facts.isReady) return 'splash';
  if (!facts.isConnected) return 'offline';
  if (facts.isVisible) return 'splash';
  if (facts.isClosed) return 'nothing';
  if (facts.version.hasError) return 'held-splash';
  return facts.version.isAppVersionChecked ? 'nothing' : 'update';
}
