import { useKeepAwake as useSdk } from 'expo-keep-awake';

/** The screen does not go dark while the component is mounted. */
export function useKeepAwake() {
  // Without an activity, or in a hidden page, there is nothing to let go.
  useSdk(undefined, { suppressDeactivateWarnings: true });
}
