import type { Language } from '@/app/i18n';
import { scoreOf } from '@/event-items';
import type { EventState, MarketFacts } from '@/offer/live-list';
import { clockTextOf, isPriceLocked, redCardCountsOf } from '@/offer/match-rules';
import {
  COMPETITOR_HOME_AWAY,
  type MarketID,
  type MarketTypeID,
  SELECTION_STATUSES,
  type SelectionID,
} from '@/vocabulary';

// Each takes one event, and is read with `useCardEvent`.

/** The market that the bar above the list asks every card to show. */
export interface MarketChoice {
  marketTypeIds?: ReadonlySet<MarketTypeID>;
  activeTotal?: string;
  /** The selections that a whole market of each type has. */
  selectionIdsByType?: ReadonlyMap<MarketTypeID, SelectionID[]>;
}

/** A card has room for this many buttons. */
const MAX_COLUMNS = 3;

export const eventPlaceEventNameSelector = ({ event }: EventState) => event?.eventName;

export const eventPlaceFavouriteDataSelector = ({ event }: EventState) => ({
  sportId: event?.sportId ?? '',
  competitionId: event?.competitionId ?? '',
});

export const eventPlaceCompetitorsSelector = ({ event, match }: EventState) => ({
  competitors: event?.competitors ?? [],
  ...redCardCountsOf(match),
});

export const eventPlaceBadgesSelector = ({ event }: EventState) => ({
  sportId: event?.sportId,
  isOutright: event?.isOutright,
  marketsNumber: event?.marketsCounter ?? 0,
  isMarginZero: event?.isMarginZero,
});

export const eventPlaceScoreSelector =
  (room: number) =>
  ({ event, match = {} }: EventState) =>
    scoreOf({
      match,
      room,
      sportId: event?.sportId,
      isHomeFirst: event?.competitors?.[0]?.homeAway === COMPETITOR_HOME_AWAY.HOME,
      lightsFirst: 'whenAhead',
    });

export const eventPlaceLiveStatusSelector =
  (language: Language) =>
  ({ event, match }: EventState) =>
    event &&
    clockTextOf(
      {
        time: match?.time,
        eventStatus: event.eventStatus,
        stage: match?.matchStatusDescription,
      },
      language,
    );

/** The event has nothing to show for the choice, so its card offers the way to its screen. */
export const eventPlaceIsBetNowSelector = (choice: MarketChoice) => (state: EventState) => {
  if (state.event?.isOutright || !state.markets?.size) return true;
  return Boolean(choice.marketTypeIds?.size) && !activeMarketOf(state, choice);
};

/** The buttons of the chosen market, from left to right. */
export const eventPlaceActiveSelectionsSelector = (choice: MarketChoice) => (state: EventState) => {
  const market = activeMarketOf(state, choice);
  if (!market?.marketId || !market.selections?.ids.length) return undefined;
  const { marketId, marketTypeId = '', specifierValues } = market;
  const selectionIds = selectionOrderOf(market, choice.selectionIdsByType?.get(marketTypeId));
  return { marketId, marketTypeId, specifierValues, selectionIds };
};

export const eventPlaceSelectionSelector =
  (marketId: MarketID, selectionId: SelectionID) =>
  ({ markets }: EventState) => {
    const selection = markets?.get(marketId)?.selections?.data.get(selectionId);
    const odds = selection?.selectionPrice ?? undefined;
    const isOpen = selection?.selectionStatus === SELECTION_STATUSES.OPEN;
    return { name: selection?.selectionName, odds, isLocked: isPriceLocked({ odds, isOpen }) };
  };

/**
 * The bar's titles and the cards' buttons both take their order from here: if they differed, a tap
 * under "Under" would bet over. A total runs from its largest id, "under" before "over", and a
 * selection that the market comes without keeps its column.
 */
export function selectionOrderOf(
  { selections, specifierValues }: MarketFacts,
  idsOfType: SelectionID[] = [],
): SelectionID[] {
  const own = selections?.ids ?? [];
  const fitsType = idsOfType.length <= MAX_COLUMNS && own.every((id) => idsOfType.includes(id));
  const ids = fitsType ? idsOfType : own;
  return specifierValues?.total ? [...ids].sort((a, b) => Number(b) - Number(a) || 0) : ids;
}

function activeMarketOf({ markets }: EventState, { marketTypeIds, activeTotal }: MarketChoice) {
  for (const market of markets?.values() ?? []) {
    const isOfType = market.marketTypeId && marketTypeIds?.has(market.marketTypeId);
    if (isOfType && (!activeTotal || market.specifierValues?.total === activeTotal)) return market;
  }
  return undefined;
}
