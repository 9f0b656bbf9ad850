import { type BetBuilderState, entryOf } from './availability';
import { doesEventMarketMatchSpecifiers } from './matching';
import type { BetSlipAvailableMarket } from './schemas';

const NO_MARKETS: BetSlipAvailableMarket[] = [];

export const isBetBuilderActiveSelector = (eventId: string) => (state: BetBuilderState) =>
  entryOf(state, eventId)?.isActive ?? false;

/** An event without a bet builder has an answer too: an empty list. */
export const hasBetBuilderAnswerSelector = (eventId: string) => (state: BetBuilderState) =>
  entryOf(state, eventId)?.markets !== undefined;

export const betBuilderMarketsSelector = (eventId: string) => (state: BetBuilderState) =>
  entryOf(state, eventId)?.markets ?? NO_MARKETS;

export const betBuilderIsAvailableSelectionsEmptySelector =
  (eventId: string) => (state: BetBuilderState) => {
    const entry = entryOf(state, eventId);
    return !entry?.markets?.length && !entry?.calculatedMarkets?.length;
  };

/** The selection is none that the builder accepts, or does not go with the legs that are in the slip. */
export function isBetBuilderSelectionLockedSelector(
  state: BetBuilderState,
  eventId: string,
  marketId: string,
  marketTypeId: string,
  selectionId: string,
) {
  const { markets = NO_MARKETS, calculatedMarkets = NO_MARKETS } = entryOf(state, eventId) ?? {};
  // An empty list says that nothing is known.
  return [markets, calculatedMarkets].some(
    (accepted) =>
      accepted.length > 0 &&
      !accepted.some(
        ({ id, outcomes, specifiers }) =>
          String(id) === marketTypeId &&
          outcomes.includes(selectionId) &&
          doesEventMarketMatchSpecifiers({ specifiers }, marketId),
      ),
  );
}
