import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSheetDuration } from '@/kit/sheets';

type SheetPhase = 'away' | 'coming' | 'standing' | 'going';

/**
 * The phase of a sheet's movement. `onOpened` is called when the sheet is fully open for the first
 * time.
 */
export function useSheetPhase(isShown: boolean, onOpened: () => void): SheetPhase {
  const duration = useSheetDuration();
  const [move, setMove] = useState({ isShown, hasEnded: !isShown });
  const hasOpened = useRef(false);
  if (move.isShown !== isShown) setMove({ isShown, hasEnded: false });

  const endMove = useEffectEvent(() => {
    setMove({ isShown, hasEnded: true });
    if (!isShown || hasOpened.current) return;
    hasOpened.current = true;
    onOpened();
  });
  useEffect(() => {
    const timer = setTimeout(() => endMove(), duration);
    return () => clearTimeout(timer);
  }, [isShown, duration]);

  if (move.hasEnded) return isShown ? 'standing' : 'away';
  return isShown ? 'coming' : 'going';
}
