import { type ReactNode, useEffect } from 'react';
import { useCloseModal } from '@/kit/modals';
import { BetModalScope } from '../model/BetModalScope';
import { hasBetEndedSelector } from '../model/selectors';
import { useMyBetsStore } from '../model/store';
import { useIsRequestRunning } from './runningRequests';

/** For a modal that makes sense only for an open bet: it closes when the bet ends. */
export function OpenBetModalScope({ myBetId, children }: { myBetId: string; children: ReactNode }) {
  const hasEnded = useMyBetsStore(hasBetEndedSelector(myBetId));
  // The socket may report the customer's own cash-out before the request's answer comes.
  const awaitsAnswer = useIsRequestRunning('cashout', myBetId);
  const close = useCloseModal();

  useEffect(() => {
    if (hasEnded && !awaitsAnswer) close();
  }, [hasEnded, awaitsAnswer, close]);

  return <BetModalScope myBetId={myBetId}>{children}</BetModalScope>;
}
