import { useEffect, useEffectEvent, useRef } from 'react';
import {
  isMaintenanceActiveSelector,
  MAINTENANCE_MODE_TYPE,
  useMaintenanceModeStore,
} from '@/app/maintenance';
import { onNotificationLink } from '@/app/push';
import { useUnifiedRouter } from '@/app/router';
import { getOpeningLink, onLink } from '@/platform/links';

const isInForceSelector = isMaintenanceActiveSelector(MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE);

/**
 * Follows the last link that was opened under the maintenance notice once the notice has gone.
 * Mount it after the notice's provider, so that the navigators are back when it acts.
 */
export function LinkKeptOverMaintenance() {
  const isInForce = useMaintenanceModeStore(isInForceSelector);
  const kept = useRef<string>(undefined);
  const router = useUnifiedRouter();
  const follow = useEffectEvent((path: string) => router({ path }));

  // A launch learns of the maintenance only from the first message, after its link was followed.
  useEffect(() => {
    const stop = useMaintenanceModeStore.subscribe(
      (state) => state.maintenanceModes,
      () => {
        stop();
        if (!isInForceSelector(useMaintenanceModeStore.getState())) return;
        void getOpeningLink().then((link) => {
          kept.current = kept.current ?? link;
        });
      },
    );
    return stop;
  }, []);

  useEffect(() => {
    if (!isInForce) {
      if (kept.current) follow(kept.current);
      kept.current = undefined;
      return undefined;
    }
    const keep = (link: string) => {
      kept.current = link;
    };
    const stops = [onLink(keep), onNotificationLink(keep)];
    return () => stops.forEach((stop) => stop());
  }, [isInForce]);

  return null;
}
