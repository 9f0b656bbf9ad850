import type { ReactNode } from 'react';
import { useMoneyRequest } from '@/app/money';
import { BetModalScope } from '../model/BetModalScope';
import { isBetOverSelector } from '../model/selectors';
import { cashoutRequestOf } from './requestKeys';

/** For a modal that makes sense only for an open bet: it closes when the bet ends. */
export function OpenBetModalScope({ myBetId, children }: { myBetId: string; children: ReactNode }) {
  // The bet may leave the list because of the customer's own cash-out, whose end closes the modals
  // itself.
  const isRunning = useMoneyRequest(cashoutRequestOf(myBetId)).status === 'running';
  const isOver = isBetOverSelector(myBetId);

  return (
    <BetModalScope myBetId={myBetId} isOver={(state) => !isRunning && isOver(state)}>
      {children}
    </BetModalScope>
  );
}
