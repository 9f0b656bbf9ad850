import { useEffect, useEffectEvent } from 'react';
import { useNotificationLink } from '@/app/push';
import { useBetSlipStore } from '@/betslip/model';
import { onLink } from '@/platform/links';

/** Closes the sheet, which would cover what a tapped notification or another app's link opens. */
export function useGiveWayToLinks(close: () => void) {
  function giveWay() {
    // A bet just placed leaves the slip only with its success screen: it could be placed again.
    if (useBetSlipStore.getState().betSlipPlaced.length === 0) close();
  }
  const hear = useEffectEvent(giveWay);

  useNotificationLink(giveWay);
  useEffect(() => onLink(() => hear()), []);
}
