import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { useMoneyRequest } from '@/app/money';
import { createRequiredContext } from '@/kit/hooks';
import { ErrorsCode } from '../messages/codes';
import type { BetSlipError } from '../messages/schemas';
import { betSlipRefIdsSelector } from '../selections/selectors';
import { useBetSlipStore } from '../slip/store';
import { enterView, place, putAwayVerdict } from './placement';
import type { SentBet } from './sendBet';
import { BET_REQUEST } from './sentBets';
import type { Typed } from './typed';

type BetRequest = ReturnType<typeof useMoneyRequest<SentBet>>;

interface PlaceView {
  request: BetRequest;
  /** The last press found no bet that could be sent. */
  isUnsent: boolean;
  place: (typed?: Typed) => void;
  reset: () => void;
}

const [PlaceContext, usePlaceView] = createRequiredContext<PlaceView>('BetSlipPlaceProvider');

interface Props {
  /** False for a sheet that has been closed and is still mounted while it slides away. */
  isOpen?: boolean;
  children: ReactNode;
}

export function BetSlipPlaceProvider({ isOpen = true, children }: Props) {
  const latest = useMoneyRequest<SentBet>(BET_REQUEST);
  const [request, setRequest] = useState(latest);
  const [isUnsent, setIsUnsent] = useState(false);
  // A sheet that is closing keeps the request that it has shown. A new one belongs to the next
  // sheet.
  if (isOpen && request !== latest) setRequest(latest);

  useEffect(() => (isOpen ? enterView() : undefined), [isOpen]);

  // Effects list it: a new identity would wipe the outcome that has just arrived.
  const reset = useCallback(() => {
    setIsUnsent(false);
    putAwayVerdict();
  }, []);
  const view = {
    request,
    isUnsent,
    place: (typed: Typed = {}) => setIsUnsent(!place(typed)),
    reset,
  };

  return <PlaceContext value={view}>{children}</PlaceContext>;
}

/** Placing the slip, and how it went. The server's reply is spread into it once there is one. */
export function useBetSlipPlace() {
  const { request, isUnsent, ...actions } = usePlaceView();
  const { status, outcome } = request;
  const reply = outcome && 'answer' in outcome ? outcome.answer : undefined;
  const errors = isUnsent ? [...errorsOf(outcome), NOT_SENT] : errorsOf(outcome);

  return {
    ...reply,
    ...actions,
    errors,
    isPending: status === 'running',
    isSuccess: status === 'done',
    isError: errors.length > 0,
    /** Takes the bet that was sent out of the slip. */
    clearPlacedBet: () =>
      reply && useBetSlipStore.getState().clearPlacedBet(betSlipRefIdsSelector(reply.sentSlip)),
  };
}

const NOT_SENT: BetSlipError = { errorCode: ErrorsCode.NOT_SENT };

function errorsOf(outcome: BetRequest['outcome']): BetSlipError[] {
  if (outcome?.status === 'unknown') return [{ errorCode: ErrorsCode.UNEXPECTED_ERROR }];
  if (outcome?.status !== 'refused') return [];
  const { reason, answer } = outcome;
  return (reason === 'other' && answer?.errors) || [{ errorCode: reason }];
}
