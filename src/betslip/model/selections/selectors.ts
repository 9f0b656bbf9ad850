import { groupBy, ownValue } from '@/kit/data';
import { decodeRefId } from '@/vocabulary';
import type { BetSlipState, EventSlots } from '../slip/state';
import type { BetSlipSelection } from './schemas';

const NO_SLOTS: EventSlots = {};

export const eventOf = (refId: string) => decodeRefId(refId).eventId;

export const slotsOf = (state: BetSlipState, eventId: string) =>
  ownValue(state.betSlipSelections, eventId) ?? NO_SLOTS;

export const betSlipEventIdsSelector = (state: BetSlipState) =>
  Object.keys(state.betSlipSelections);

export const betSlipBuilderEventIdsSelector = (state: BetSlipState) => state.betSlipBuilders;

export const betSlipRefIdsSelector = (state: BetSlipState) =>
  Object.values(state.betSlipSelections).flatMap((slots) => Object.keys(slots));

export const betSlipRefIdsWithoutBuilderSelector = (state: BetSlipState) =>
  betSlipRefIdsSelector(state).filter((refId) => !betSlipIsSelectionBuilderSelector(refId)(state));

/** The selections that have been priced. */
export const betSlipSelectionsSelector = (state: BetSlipState) =>
  betSlipEventIdsSelector(state).flatMap((eventId) =>
    betSlipSelectionsByEventIdSelector(eventId)(state),
  );

/** The selections that still wait for their first price. */
export const betSlipEmptyRefIdsSelector = (state: BetSlipState) =>
  betSlipRefIdsSelector(state).filter((refId) => betSlipSelectionSelector(refId)(state) === null);

/** Counts events: a bet builder of three legs is one. */
export const betSlipCounterSelector = (state: BetSlipState) =>
  betSlipEventIdsSelector(state).length;
export const betSlipIsEmptySelector = (state: BetSlipState) => betSlipCounterSelector(state) === 0;
/** @public */
export const betSlipIsOneSelector = (state: BetSlipState) => betSlipCounterSelector(state) === 1;
export const betSlipIsMoreThanOneSelector = (state: BetSlipState) =>
  betSlipCounterSelector(state) > 1;
export const betSlipIsBuilderSelector = (state: BetSlipState) => state.betSlipBuilders.length > 0;

/** The record; null while it is unpriced; undefined when it is not in the slip. */
export const betSlipSelectionSelector = (refId: string) => (state: BetSlipState) =>
  ownValue(slotsOf(state, eventOf(refId)), refId);

/** In the slip, and no longer waiting for its first price. @public */
export const betSlipHasSelectionDataSelector = (refId: string) => (state: BetSlipState) =>
  Boolean(betSlipSelectionSelector(refId)(state));

export const betSlipRefIdsByEventIdSelector = (eventId: string) => (state: BetSlipState) =>
  Object.keys(slotsOf(state, eventId));

/** The event's selections that have been priced. */
export const betSlipSelectionsByEventIdSelector = (eventId: string) => (state: BetSlipState) =>
  Object.values(slotsOf(state, eventId)).filter((slot) => slot !== null);

/** The event's first selection, for what all of them have in common, such as the event's name. */
export const betSlipFirstSelectionByEventIdSelector = (eventId: string) => (state: BetSlipState) =>
  betSlipSelectionsByEventIdSelector(eventId)(state)[0];

export const betSlipIsEventActiveSelector = (eventId: string) => (state: BetSlipState) =>
  Object.hasOwn(state.betSlipSelections, eventId);

export const betSlipIsSelectionBuilderSelector = (refId: string) => (state: BetSlipState) =>
  state.betSlipBuilders.includes(eventOf(refId));

/** In the slip, and in this mode: a bet-builder leg does not light the plain odds button. */
export function betSlipIsActiveSelector(refId: string, isBuilder = false) {
  // Runs for every odds button at every change of the slip, so the id is taken apart only once.
  const eventId = eventOf(refId);
  return (state: BetSlipState) =>
    Object.hasOwn(slotsOf(state, eventId), refId) &&
    state.betSlipBuilders.includes(eventId) === isBuilder;
}

export function betSlipAreIdsActiveSelector(refIds: readonly string[], isBuilder = false) {
  const tests = refIds.map((refId) => betSlipIsActiveSelector(refId, isBuilder));
  return (state: BetSlipState) => tests.length > 0 && tests.every((isActive) => isActive(state));
}

export const betSlipSelectionsNotInBetSlipSelectionSelector =
  (refIds: readonly string[], isBuilder = false) =>
  (state: BetSlipState) =>
    refIds.filter((refId) => !betSlipIsActiveSelector(refId, isBuilder)(state));

/** The selections of each event, the events in the order in which they first occur. */
export const groupByEvent = (selections: readonly BetSlipSelection[]) => [
  ...groupBy(selections, ({ eventId }) => eventId).values(),
];
