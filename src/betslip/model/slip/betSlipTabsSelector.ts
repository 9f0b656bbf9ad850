/*
 * Lists the tabs above the slip: first the kind of bet that follows from the selections, then the
 * kinds the customer chooses. An empty slip gives false instead of a list.
 */
import { BetType } from '@/vocabulary';
import { betSlipIsBuilderSelector, betSlipIsEmptySelector } from '../selections/selectors';
import { BET_TYPES } from './betTypes';
import type { BetSlipState } from './state';
import { automaticBetType } from './tabs';

interface BetSlipTab {
  id: BetType;
  /** A translation key. */
  title: string;
  badge?: boolean;
  disabled?: boolean;
}

const tab = (id: BetType) => ({ id, title: BET_TYPES[id].name });

const CHOSEN = Object.values(BetType).filter((id) => BET_TYPES[id].isChosen);

export const betSlipTabsSelector = (state: BetSlipState): BetSlipTab[] | false =>
  !betSlipIsEmptySelector(state) && [
    tab(automaticBetType(state)),
    ...CHOSEN.map((id) => {
      const { badge, takesBuilders } = BET_TYPES[id];
      // Stays undefined for a kind that takes builders; a system gets true or false.
      const disabled = takesBuilders ? undefined : betSlipIsBuilderSelector(state);
      return { ...tab(id), badge, disabled };
    }),
  ];
