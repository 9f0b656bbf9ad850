import { type ReactNode, useCallback } from 'react';
import { useStore } from 'zustand';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { createRequiredContext } from '@/kit/hooks';
import { ErrorsCode } from '../messages/codes';
import type { BetSlipError } from '../messages/schemas';
import { useBetSlipStore } from '../slip/store';
import { type Outcome, outcomeFor, place, type Placement, reset } from './placement';
import type { Typed } from './typed';
import { useOwnPlacement } from './useOwnPlacement';

/** Stands for a bet that went out and brought no valid answer. */
const MissMatchDataError: BetSlipError = { errorCode: ErrorsCode.UNEXPECTED_ERROR };

const OWN_ERRORS: Partial<Record<Outcome['status'], BetSlipError[]>> = {
  unknown: [MissMatchDataError],
  unsent: [{ errorCode: ErrorsCode.NOT_SENT }],
};
const NO_ERRORS: BetSlipError[] = [];

const [PlacementContext, usePlacement] = createRequiredContext<Placement>('BetSlipPlaceProvider');

interface Props {
  /** False for a sheet that has been closed and is still mounted while it slides away. */
  isOpen?: boolean;
  children: ReactNode;
}

export function BetSlipPlaceProvider({ isOpen = true, children }: Props) {
  return <PlacementContext value={useOwnPlacement(isOpen)}>{children}</PlacementContext>;
}

/** Placing the slip, and how it went. The server's reply is spread into it once there is one. */
export function useBetSlipPlace() {
  const placement = usePlacement();
  const customerId = useAuthStore(customerIdSelector);
  const outcome = useStore(placement, (state) => outcomeFor(state, customerId));
  const sentSlip = useStore(placement, (state) => state.sent);
  const reply = 'reply' in outcome ? outcome.reply : undefined;
  const errors = reply?.errors ?? OWN_ERRORS[outcome.status] ?? NO_ERRORS;

  return {
    ...reply,
    errors,
    sentSlip,
    isPending: outcome.status === 'pending',
    isSuccess: outcome.status === 'placed',
    isError: errors.length > 0,
    place: (typed: Typed = {}) => void place(placement, typed),
    /** Takes the bet that was sent out of the slip. */
    clearPlacedBet: () => sentSlip && useBetSlipStore.getState().clearPlacedBet(sentSlip),
    // Effects call it and list it: a new identity would wipe the outcome that has just arrived.
    reset: useCallback(() => reset(placement), [placement]),
  };
}
