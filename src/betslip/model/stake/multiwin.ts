import { BetType, formatStakeNumber } from '@/vocabulary';
import { ErrorsCode } from '../messages/codes';
import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';
import { MULTIWIN_TICKETS_COUNT_MAX, MULTIWIN_TICKETS_COUNT_MIN } from '../vocabulary';

export const betSlipMultiwinTicketsCountSelector = (state: BetSlipState) =>
  state.betSlipMultiwinTicketsCount;

export const ticketCountOf = (state: BetSlipState) => Number(state.betSlipMultiwinTicketsCount);

export const isValidTicketCount = (count: number) =>
  Number.isInteger(count) &&
  count >= MULTIWIN_TICKETS_COUNT_MIN &&
  count <= MULTIWIN_TICKETS_COUNT_MAX;

export function betSlipMultiwinTicketsCountErrorCode(state: BetSlipState) {
  if (!betSlipIsMultiwinTabSelectedSelector(state)) return null;
  const count = ticketCountOf(state);
  if (count < MULTIWIN_TICKETS_COUNT_MIN) return ErrorsCode.MULTIWIN_TICKETS_COUNT_MIN;
  return count > MULTIWIN_TICKETS_COUNT_MAX ? ErrorsCode.MULTIWIN_TICKETS_COUNT_MAX : null;
}

export const betSlipMultiwinTicketsCountErrorSelector = (state: BetSlipState) =>
  betSlipMultiwinTicketsCountErrorCode(state) !== null;

/** The server's offer to split the bet into tickets. @public */
export const betSlipMultiwinSelector = (state: BetSlipState) => state.betSlipMultiwin;

/** The server goes on offering a split that the customer has already taken. */
export function betSlipIsMultiwinRecalculateAvailableSelector(state: BetSlipState) {
  const offer = betSlipMultiwinSelector(state);
  if (!offer?.eligibleToReCalculate) return false;
  const isTaken =
    betSlipIsMultiwinTabSelectedSelector(state) &&
    offer.ticketCount === ticketCountOf(state) &&
    offer.stake === Number(state.betSlipStake);
  return !isTaken;
}

export function changeMultiwinTicketsCount(
  state: BetSlipState,
  count: string,
  subId: string,
): BetSlipState {
  if (count === '' || Number(count) === ticketCountOf(state)) return state;
  const next = { ...state, betSlipMultiwinTicketsCount: count };
  return betSlipIsMultiwinTabSelectedSelector(state) ? betSlipUpdateSubId(next, subId) : next;
}

/** Adopts the server's offer. */
export function recalculateMultiwin(state: BetSlipState, subId: string): BetSlipState {
  const { eligibleToReCalculate, stake, ticketCount } = betSlipMultiwinSelector(state) ?? {};
  if (!eligibleToReCalculate || !stake || stake < 0) return state;
  if (!ticketCount || !isValidTicketCount(ticketCount)) return state;
  return {
    ...betSlipUpdateSubId(state, subId),
    betSlipActiveTab: BetType.MULTIWIN,
    betSlipStake: formatStakeNumber(stake),
    betSlipMultiwinTicketsCount: String(ticketCount),
  };
}
