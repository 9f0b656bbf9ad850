import { LOWEST_ODDS, scoreOf } from '@/event-items';
import type { EventState, MarketFacts } from '@/offer/registry';
import {
  COMPETITOR_HOME_AWAY,
  EVENT_STATUS,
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
  homeRedCardsCount: match?.redCards?.home,
  awayRedCardsCount: match?.redCards?.away,
});

export const eventPlaceBadgesSelector = ({ event }: EventState) => ({
  sportId: event?.sportId,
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

/** The minute and the stage of the game, each a finished text or a translation key. */
export function eventPlaceLiveStatusSelector({ event, match }: EventState): string[] {
  if (!event) return [];
  const minute = match?.time && `${match.time.split(':')[0]}'`;
  // An update carries no status, so "not started" outlives the kick-off: the clock knows better.
  const isWaiting = event.eventStatus === EVENT_STATUS.NOTSTARTED && !minute;
  const stage = isWaiting ? 'sb_live:status.notStarted' : match?.matchStatusDescription?.trim();
  const parts = [minute, stage].filter((part): part is string => Boolean(part));
  return parts.length > 0 ? parts : ['sb_base:live'];
}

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
    return { name: selection?.selectionName, odds, isLocked: !isOpen || (odds ?? 0) < LOWEST_ODDS };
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
