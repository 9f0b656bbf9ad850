import { shallowEqual } from 'fast-equals';
import { TrackingManager } from '@/app/tracking/events';
import { createPersistedStore, createWithEqFunction } from '@/kit/state';
import { generateUUID4 as newSubId } from '@/platform/uuid';
import type { BetType } from '@/vocabulary';
import { useBetBuilderStore } from '../bet-builder/store';
import { setSelections, updateSelections } from '../calculation/applyReply';
import { loseCalculation, withOwnCalculation } from '../calculation/freshness';
import type { Calculation, CalculationUpdate } from '../calculation/schemas';
import { cancelConflictResolution, confirmConflictResolution } from '../selections/fantasyConflict';
import { swapMarginZeroSelections, updateLinkedSelectionPrices } from '../selections/marginZero';
import {
  betSlipEmptyRefIdsSelector,
  betSlipIsEmptySelector,
  betSlipSelectionSelector,
} from '../selections/selectors';
import {
  removeSelection,
  removeSelectionsByEventId,
  toggleSelection,
  toggleSelections,
} from '../selections/toggle';
import { changeMultiwinTicketsCount, recalculateMultiwin } from '../stake/multiwin';
import { changeStake } from '../stake/stake';
import {
  betSlipUpdateCombinations,
  removeSelectedCombination,
  toggleSelectionBanker,
} from '../system/combinations';
import { clearPlacedBet } from './clearPlacedBet';
import { betSlipClear } from './finishChange';
import { type BetToRestore, restoreBetToBetSlip } from './restoreBet';
import { changesToSave, fieldsToSave, SavedSlip } from './savedSlip';
import { changeSettings } from './settings';
import {
  type BetSlipSettings,
  type BetSlipState,
  type Combinations,
  type FooterInput,
  initialBetSlipState,
} from './state';
import { changeActiveTab } from './tabs';

type SetSlip = (change: (slip: BetSlipState) => BetSlipState) => void;

/** Each action is one pure function of the core, handed a fresh id where it may need one. */
const createActions = (set: SetSlip, get: () => BetSlipState) => ({
  toggleSelection: (refId: string, isBuilder = false, linkedRefId?: string, isMarginZero = false) =>
    set((slip) =>
      toggleSelection(slip, { refId, isBuilder, linkedRefId, isMarginZero }, newSubId()),
    ),
  toggleSelections: (refIds: readonly string[], isBuilder = false) =>
    set((slip) => toggleSelections(slip, refIds, isBuilder, newSubId())),
  removeSelection: (refId: string) => set((slip) => removeSelection(slip, refId, newSubId())),
  removeSelectionsByEventId: (eventId: string) =>
    set((slip) => removeSelectionsByEventId(slip, eventId, newSubId())),
  confirmConflictResolution: () => set((slip) => confirmConflictResolution(slip, newSubId())),
  cancelConflictResolution: () => set((slip) => cancelConflictResolution(slip, newSubId())),
  swapMarginZeroSelections: () => set((slip) => swapMarginZeroSelections(slip, newSubId())),
  restoreBetToBetSlip(bet: BetToRestore) {
    useBetBuilderStore.getState().clearAllCalculatedMarkets();
    set((slip) => restoreBetToBetSlip(slip, bet, newSubId()));
  },
  clearBetSlip: () => set(betSlipClear),
  clearPlacedBet: (placed: readonly string[]) =>
    set((slip) => clearPlacedBet(slip, placed, newSubId())),
  notePlacedBet: (betSlipPlaced: readonly string[]) =>
    set((slip) =>
      shallowEqual(slip.betSlipPlaced, betSlipPlaced) ? slip : { ...slip, betSlipPlaced },
    ),

  setSelections(reply: Calculation) {
    const waiting = betSlipEmptyRefIdsSelector(get());
    set((slip) => setSelections(slip, reply));
    for (const refId of waiting) {
      const priced = betSlipSelectionSelector(refId)(get());
      if (priced) TrackingManager.logAddBet(priced);
    }
  },
  updateSelections: (reply: CalculationUpdate) => set((slip) => updateSelections(slip, reply)),
  loseCalculation: () => set(loseCalculation),
  updateLinkedSelectionPrices: (prices: readonly { eventId: string; price: number }[]) =>
    set((slip) => updateLinkedSelectionPrices(slip, prices)),

  toggleSelectionBanker: (refId: string) => set((slip) => toggleSelectionBanker(slip, refId)),
  updateSelectedCombinations: (chosen: Combinations) =>
    set((slip) => betSlipUpdateCombinations(slip, chosen)),
  removeSelectedCombination: (key: string) => set((slip) => removeSelectedCombination(slip, key)),

  changeActiveTab: (tab: BetType) => set((slip) => changeActiveTab(slip, tab)),
  changeStake: (stake: string) => set((slip) => changeStake(slip, stake, newSubId())),
  changeMultiwinTicketsCount: (count: string) =>
    set((slip) => changeMultiwinTicketsCount(slip, count, newSubId())),
  recalculateMultiwin: () => set((slip) => recalculateMultiwin(slip, newSubId())),
  changeSettings: <Key extends keyof BetSlipSettings>(key: Key, value: BetSlipSettings[Key]) =>
    set((slip) => changeSettings(slip, key, value)),
  changeFocusedInput: (betSlipFocusedInput: FooterInput) =>
    set((slip) => ({ ...slip, betSlipFocusedInput })),
});

export const useBetSlipStore = createPersistedStore<
  BetSlipState & ReturnType<typeof createActions>
>(
  { name: 'bet-slip', version: 6, schema: SavedSlip, pick: fieldsToSave, watch: changesToSave },
  (set, get) => ({
    ...initialBetSlipState,
    ...createActions(
      (change) => set((slip) => withOwnCalculation(slip, change(slip), newSubId)),
      get,
    ),
  }),
);

export const useBetSlipStoreWithEq = createWithEqFunction(useBetSlipStore);

// What could join a bet builder holds only for as long as that bet builder is in the slip.
useBetSlipStore.subscribe(
  (slip) => slip.betSlipBuilders,
  (builders, before) => {
    const availability = useBetBuilderStore.getState();
    for (const eventId of before) {
      if (!builders.includes(eventId)) availability.clearCalculatedMarkets(eventId);
    }
  },
);
useBetSlipStore.subscribe(betSlipIsEmptySelector, (isEmpty) => {
  if (isEmpty) useBetBuilderStore.getState().clearAllCalculatedMarkets();
});
