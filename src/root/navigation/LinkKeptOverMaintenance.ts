import { useEffect, useEffectEvent, useRef } from 'react';
import { getFeaturesAreLoaded, useFeaturesStore } from '@/app/flags';
import {
  isMaintenanceActiveSelector,
  MAINTENANCE_MODE_TYPE,
  useMaintenanceModeStore,
} from '@/app/maintenance';
import { useNotificationLink } from '@/app/push';
import { useUnifiedRouter } from '@/app/router';
import { getOpeningLink, onLink } from '@/platform/links';

/**
 * A link that starts or wakes the app is followed before the socket has told of the maintenance.
 * Replacing a line that died in the background can take half a minute.
 */
const LATE_NOTICE_MS = 60_000;

const isInForceSelector = isMaintenanceActiveSelector(MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE);

/**
 * Follows the last link that was opened during maintenance once the notice has gone.
 * Mount it after the notice's provider, so that the navigators are back when it acts.
 */
export function LinkKeptOverMaintenance() {
  const isInForce = useMaintenanceModeStore(isInForceSelector);
  const last = useRef<{ path: string; openedAt: number }>(undefined);
  const noticeSince = useRef(Infinity);
  const router = useUnifiedRouter();
  const follow = useEffectEvent((path: string) => router({ path }));

  function keep(path: string) {
    last.current = { path, openedAt: Date.now() };
  }
  const keepLink = useEffectEvent(keep);

  useNotificationLink(keep);
  useEffect(() => {
    void getOpeningLink().then((link) => link && keepLink(link));
    return onLink((link) => keepLink(link));
  }, []);

  // If the server then reports no maintenance, the link has been followed as usual and can be
  // forgotten. Before the flags have come this says too little, since one of them closes the app as
  // well.
  useEffect(
    () =>
      useMaintenanceModeStore.subscribe((now, before) => {
        const isNews = now.maintenanceModes !== before.maintenanceModes;
        const hasFlags = getFeaturesAreLoaded(useFeaturesStore.getState());
        if (isNews && hasFlags && ![now, before].some(isInForceSelector)) last.current = undefined;
      }),
    [],
  );

  useEffect(() => {
    if (isInForce) {
      noticeSince.current = Date.now();
    } else if (last.current && last.current.openedAt > noticeSince.current - LATE_NOTICE_MS) {
      follow(last.current.path);
      last.current = undefined;
    }
  }, [isInForce]);

  return null;
}
