import { CommonActions } from '@react-navigation/core';
import {
  isMaintenanceActiveSelector,
  MAINTENANCE_MODE_TYPE,
  useMaintenanceModeStore,
} from '@/app/maintenance';
import type { RouterNavigation } from '@/app/router';
import { MAIN_ROUTES } from '@/app/routes';

/**
 * The inner stacks lose their state under the maintenance notice while the root stack keeps its
 * own: left alone, a customer who was reading a promotion would come back to the chat. Returns the
 * function that stops watching.
 */
export function startAfreshAfterMaintenance(navigation: RouterNavigation): () => void {
  const isInForce = isMaintenanceActiveSelector(MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE);
  return useMaintenanceModeStore.subscribe(isInForce, (goesOn) => {
    if (!goesOn)
      navigation.dispatch(CommonActions.reset({ routes: [{ name: MAIN_ROUTES.DASHBOARD }] }));
  });
}
