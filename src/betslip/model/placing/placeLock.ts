import { betSlipIsOutdatedSelector } from '../calculation/freshness';
import { betSlipIsErrorSelector } from '../messages/selectors';
import { betSlipIsSelectionLocked } from '../selections/locks';
import {
  betSlipEmptyRefIdsSelector,
  betSlipIsEmptySelector,
  betSlipSelectionsSelector,
} from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';
import { isValidTicketCount, ticketCountOf } from '../stake/multiwin';
import { betSlipRawStakeSelector } from '../stake/stake';
import { betSlipIsTotalLockedSelector } from '../totals/selectors';
import { betSlipIsSystemCombinedWithFreeBetSelector } from '../wallet/selectors';

export type PlaceLock =
  | 'empty'
  | 'unpriced'
  | 'suspended'
  | 'free-bet-in-system'
  | 'ticket-count'
  | 'no-stake'
  | 'outdated'
  | 'server-errors'
  | 'no-return';

/** Why this slip may not be placed now; null when it may. The button and the request both ask. */
export function betSlipPlaceLockSelector(state: BetSlipState): PlaceLock | null {
  if (betSlipIsEmptySelector(state)) return 'empty';
  // The bet would go out without that selection.
  if (betSlipEmptyRefIdsSelector(state).length > 0) return 'unpriced';
  if (betSlipSelectionsSelector(state).some(betSlipIsSelectionLocked)) return 'suspended';
  if (betSlipIsSystemCombinedWithFreeBetSelector(state)) return 'free-bet-in-system';
  if (betSlipIsMultiwinTabSelectedSelector(state) && !isValidTicketCount(ticketCountOf(state))) {
    return 'ticket-count';
  }
  if (!(betSlipRawStakeSelector(state) > 0)) return 'no-stake';
  // A system may cost a multiple of the total stake that is still on screen.
  if (betSlipIsOutdatedSelector(state)) return 'outdated';
  if (betSlipIsErrorSelector(state)) return 'server-errors';
  if (betSlipIsTotalLockedSelector(state)) return 'no-return';
  return null;
}

export const betSlipIsPlaceBetLockedSelector = (state: BetSlipState) =>
  betSlipPlaceLockSelector(state) !== null;

/** When this changes, the outcome of the last placing is about another slip. */
export const betSlipPlaceBetResetSelector = (state: BetSlipState) => ({
  subId: state.betSlipSubId,
  tab: state.betSlipActiveTab,
  isBuilder: state.betSlipBuilders.length > 0,
});
