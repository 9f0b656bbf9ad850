import { betSlipIsBuilderSelector, betSlipIsEmptySelector } from '../selections/selectors';
import { BetType } from '../vocabulary';
import type { BetSlipState } from './state';
import { automaticBetType } from './tabs';

interface BetSlipTab {
  id: BetType;
  /** A translation key. */
  title: string;
  badge?: boolean;
  disabled?: boolean;
}

const TITLES = {
  [BetType.SINGLE]: 'sb_betSlip:single',
  [BetType.COMBO]: 'sb_betSlip:accumulator',
  [BetType.ACCUMULATOR_BUILDER]: 'sb_betSlip:accumulator-builder',
  [BetType.MULTIWIN]: 'sb_betSlip:multiwin',
  [BetType.SYSTEM]: 'sb_betSlip:system',
} as const;

const tab = (id: keyof typeof TITLES) => ({ id, title: TITLES[id] });

export const betSlipTabsSelector = (state: BetSlipState): BetSlipTab[] | false =>
  !betSlipIsEmptySelector(state) && [
    tab(automaticBetType(state)),
    { ...tab(BetType.MULTIWIN), badge: true },
    { ...tab(BetType.SYSTEM), disabled: betSlipIsBuilderSelector(state) },
  ];
