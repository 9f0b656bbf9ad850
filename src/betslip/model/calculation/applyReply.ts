import { deepEqual } from 'fast-equals';
import { NO_BOOSTER } from '../bonuses/schemas';
import { betSlipDetectCategoryConflict } from '../selections/fantasyConflict';
import type { BetSlipSelectionUpdate, PricedSelection } from '../selections/schemas';
import { betSlipRefIdsSelector, betSlipSelectionSelector, slotsOf } from '../selections/selectors';
import { betSlipRemoveSelection, withSlots } from '../selections/slots';
import { followSelections } from '../slip/finishChange';
import type { BetSlipState, EventSlots } from '../slip/state';
import { betSlipStatuses } from '../vocabulary';
import { askedBetOf } from './freshness';
import type { Calculation, CalculationUpdate, Figures } from './schemas';

/**
 * A full reply decides which selections stay: settled ones, and those that it does not list, are
 * removed. It adds none.
 */
export function setSelections(state: BetSlipState, reply: Calculation): BetSlipState {
  if (reply.subscriptionId !== state.betSlipSubId) return state;

  const open = reply.selections.filter((it) => it.selectionStatus !== betSlipStatuses.RESULTED);
  const staying = new Set(open.map(({ refId }) => refId));
  const leaving = betSlipRefIdsSelector(state).filter((refId) => !staying.has(refId));
  const gone = leaving.map(
    (refId) =>
      betSlipSelectionSelector(refId)(state) ??
      reply.selections.find((it) => it.refId === refId) ??
      null,
  );
  const thinned = leaving.reduce(betSlipRemoveSelection, state);
  const newlyPriced = open.filter(({ refId }) => betSlipSelectionSelector(refId)(state) === null);
  const priced = betSlipDetectCategoryConflict(open.reduce(mergeSelection, thinned), newlyPriced);

  return followSelections({
    ...withFigures(priced, { ...reply, multiwinTotal: reply.multiwinTotal ?? null }),
    // From the state before this reply. If the reply changes the bet, the slip counts as outdated
    // until the next reply.
    betSlipPricedBet: askedBetOf(state) || null,
    betSlipGone: gone.length > 0 ? [...state.betSlipGone, ...gone] : state.betSlipGone,
  });
}

/** An update moves prices and statuses. A selection that it calls settled stays, locked. */
export function updateSelections(state: BetSlipState, reply: CalculationUpdate): BetSlipState {
  if (reply.subscriptionId !== state.betSlipSubId) return state;
  return withFigures(reply.selections.reduce(mergeUpdate, state), reply);
}

function mergeUpdate(state: BetSlipState, update: BetSlipSelectionUpdate) {
  const stored = betSlipSelectionSelector(update.refId)(state);
  // A price alone makes no selection: its names and its kind come with the full reply.
  return stored ? mergeSelection(state, { ...stored, ...update }) : state;
}

function mergeSelection(state: BetSlipState, selection: PricedSelection) {
  const { eventId, refId, totalPrice } = selection;
  const stored = betSlipSelectionSelector(refId)(state);
  if (stored === undefined) return state;

  const merged = { ...stored, ...selection, banker: stored?.banker ?? false };
  const slots: EventSlots = { ...slotsOf(state, eventId), [refId]: unlessEqual(merged, stored) };
  for (const [legId, leg] of Object.entries(slots)) {
    if (leg && leg.totalPrice !== totalPrice) slots[legId] = { ...leg, totalPrice };
  }
  return deepEqual(slots, slotsOf(state, eventId)) ? state : withSlots(state, eventId, slots);
}

const withFigures = (state: BetSlipState, reply: Figures): BetSlipState => ({
  ...state,
  betSlipPricedSubId: state.betSlipSubId,
  betSlipTotal: unlessEqual(reply.total, state.betSlipTotal),
  betSlipBonusDetails: unlessEqual(reply.bonusDetails ?? NO_BOOSTER, state.betSlipBonusDetails),
  betSlipBonuses: unlessEqual(reply.bonuses ?? null, state.betSlipBonuses),
  betSlipErrors: unlessEqual(reply.errors, state.betSlipErrors),
  betSlipMultiwin: reply.multiwin ?? null,
  betSlipMultiwinTotal:
    reply.multiwinTotal === undefined ? state.betSlipMultiwinTotal : reply.multiwinTotal,
});

/** What the server only repeats keeps its identity, and its readers do not render again. */
const unlessEqual = <T>(next: T, stored: T) => (deepEqual(next, stored) ? stored : next);
