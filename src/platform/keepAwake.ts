import { useKeepAwake as useSdk } from 'expo-keep-awake';

/** The screen does not go dark while the component is mounted. */
export function useKeepAwake() {
  // Without an activity, or in a hidden page, the package would warn that there is nothing to
  // release.
  useSdk(undefined, { suppressDeactivateWarnings: true });
}
