import { useEffect, useEffectEvent } from 'react';
import { OneSignalService, usePushStore } from './oneSignalService';

/** Hears the link of each tapped notification. Until the SDK has started, it keeps the taps itself. */
export function useNotificationLink(listener: (link: string) => void) {
  const hasStarted = usePushStore((state) => state.startedAppId !== undefined);
  const hear = useEffectEvent(listener);
  useEffect(
    () => (hasStarted ? OneSignalService.onLinkTapped((link) => hear(link)) : undefined),
    [hasStarted],
  );
}
