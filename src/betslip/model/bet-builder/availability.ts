import { ownValue } from '@/kit/data';
import type { BetSlipAvailableMarket, BetSlipAvailableSelection } from './schemas';

export interface BetBuilderEntry {
  /** What a bet builder on this event may be made of. */
  markets?: BetSlipAvailableMarket[];
  /** What can still join the legs that are in the slip; empty when nothing is known. */
  calculatedMarkets?: BetSlipAvailableMarket[];
  /** The event's screen shows its bet-builder view. */
  isActive?: boolean;
}

export interface BetBuilderState {
  ids: Record<string, BetBuilderEntry>;
}

export const entryOf = (state: BetBuilderState, eventId: string) => ownValue(state.ids, eventId);

export const withEntry = (
  state: BetBuilderState,
  eventId: string,
  change: BetBuilderEntry,
): BetBuilderState => ({
  ids: { ...state.ids, [eventId]: { ...entryOf(state, eventId), ...change } },
});

export const clearCalculatedMarkets = (state: BetBuilderState, eventId: string) =>
  entryOf(state, eventId)?.calculatedMarkets?.length
    ? withEntry(state, eventId, { calculatedMarkets: [] })
    : state;

/** The list is complete: an event that it does not name has no calculated markets. */
export const setCalculatedMarkets = (
  state: BetBuilderState,
  available: readonly BetSlipAvailableSelection[],
) =>
  available.reduce(
    (next, { eventId, markets }) => withEntry(next, eventId, { calculatedMarkets: markets }),
    Object.keys(state.ids).reduce(clearCalculatedMarkets, state),
  );

/** Forgets the markets of all other events. One whose screen shows its bet builder goes on doing so. */
export const keepOnly = (state: BetBuilderState, eventIds: readonly string[]): BetBuilderState => ({
  ids: Object.fromEntries(
    Object.entries(state.ids).flatMap(([id, entry]): [string, BetBuilderEntry][] => {
      if (eventIds.includes(id)) return [[id, entry]];
      return entry.isActive ? [[id, { isActive: true }]] : [];
    }),
  ),
});
