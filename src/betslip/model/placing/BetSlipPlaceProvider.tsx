import { type ReactNode, useCallback } from 'react';
import { useStore } from 'zustand';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { createRequiredContext } from '@/kit/hooks';
import { ErrorsCode } from '../messages/codes';
import type { BetSlipError } from '../messages/schemas';
import { outcomeFor, place, type Placement, reset } from './placement';
import type { Typed } from './typed';
import { useOwnPlacement } from './useOwnPlacement';

/** Stands for every failure that brings no reason of the server's. */
export const MissMatchDataError: BetSlipError = { errorCode: ErrorsCode.UNEXPECTED_ERROR };

const FAILED = [MissMatchDataError];
const NO_ERRORS: BetSlipError[] = [];

const [PlacementContext, usePlacement] = createRequiredContext<Placement>('BetSlipPlaceProvider');

export function BetSlipPlaceProvider({ children }: { children: ReactNode }) {
  return <PlacementContext value={useOwnPlacement()}>{children}</PlacementContext>;
}

/** Placing the slip, and how it went. The server's reply is spread into it once there is one. */
export function useBetSlipPlace() {
  const placement = usePlacement();
  const customerId = useAuthStore(customerIdSelector);
  const outcome = useStore(placement, (state) => outcomeFor(state, customerId));
  const reply = 'reply' in outcome ? outcome.reply : undefined;
  const errors = outcome.status === 'failed' ? FAILED : (reply?.errors ?? NO_ERRORS);

  return {
    ...reply,
    errors,
    isPending: outcome.status === 'pending',
    isSuccess: outcome.status === 'placed',
    isError: errors.length > 0,
    place: (typed: Typed = {}) => void place(placement, typed),
    // Effects call it and list it: a new identity would wipe the outcome that has just arrived.
    reset: useCallback(() => reset(placement), [placement]),
  };
}
