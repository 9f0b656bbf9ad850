import { useEffect } from 'react';
import { customerIdSelector, useAuthStore } from '../auth';
import { useFeaturesStore } from './store';

/** Fetches the flags, once per launch: a change on the server shows at the next one. */
export function FeaturesProvider() {
  useEffect(() => {
    void useFeaturesStore.getState().fetchFeatures();

    // Switches can be on for single customers, so readers look again when the customer changes.
    return useAuthStore.subscribe((session, previous) => {
      if (customerIdSelector(session) !== customerIdSelector(previous)) {
        useFeaturesStore.setState({});
      }
    });
  }, []);
  return null;
}
