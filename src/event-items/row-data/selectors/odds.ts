import { isPriceLocked } from '@/offer/match-rules';
import type { PopularEvent } from '@/offer/popular';
import { getLocalizedName } from '@/offer/records';
import {
  LIVE_EVENT_STATUSES_HIDDEN,
  prepareRefIdFromIds,
  type RefID,
  type SelectionID,
  SELECTION_STATUSES,
} from '@/vocabulary';
import { selectionNameOf } from '../../odds/names';
import { Selection } from '../../odds/Selection';
import type { EventDataState as Row } from '../rowData';

export interface OddsButtonState {
  refId: RefID;
  name?: string;
  odds?: number;
  isLocked: boolean;
  isMarginZero: boolean;
  /** The same selection in the market that this one is linked with. */
  linkedRefId?: RefID;
}

/** A selection that its market no longer has is locked. */
export const unifiedEventDataOddsButtonStateSelector = (id: SelectionID) => (row: Row) =>
  row.popularEvent
    ? popularButtonState(row.popularEvent, id, row.language)
    : classicButtonState(row, id);

/** For the padlocks of a match that is over, and whose markets the feed has dropped. */
const GONE_SELECTION_IDS = ['1', '2', '3'];

/** By number. A list shows a total's "under" first, as the minus of its header stands first. */
export function unifiedEventDataSortedSelectionsIdsSelector(row: Row): SelectionID[] {
  const { popularEvent, market } = row;
  const selections = popularEvent ? (popularEvent.markets[0]?.selections ?? []) : row.selections;
  if (popularEvent && isOver(popularEvent) && selections.length === 0) return GONE_SELECTION_IDS;
  const ids = selections.map(({ id }) => id);
  if (ids.some((id) => Number.isNaN(leadingNumber(id)))) return ids;

  const direction = !popularEvent && market?.specifierValues?.total ? -1 : 1;
  return ids.sort((a, b) => direction * (leadingNumber(a) - leadingNumber(b)));
}

/** The row has no odds to show, and invites to the event's own screen instead. */
export function unifiedEventDataIsBetNowSelector({ popularEvent, event, market }: Row): boolean {
  if (!popularEvent) return Boolean(event?.isOutright) || !market;
  if (popularEvent.fixture.isOutright) return true;
  const selections = popularEvent.markets[0]?.selections ?? [];
  return (
    !isOver(popularEvent) && selections.every(({ status }) => status === SELECTION_STATUSES.CLOSED)
  );
}

/** Such a match stays for a while, locked: its own screen has nothing more to offer. */
const isOver = ({ matchInfo }: PopularEvent) =>
  LIVE_EVENT_STATUSES_HIDDEN.has(matchInfo?.eventStatus);

export const eventDataHasMarketAndSelectionsEnabledSelector = ({ market, selections }: Row) => ({
  hasMarketAndSelections: selections.length > 0,
  selectionsCount: selections.length,
  providerId: market?.oddsSource?.providerId ?? '',
  subProviderId: market?.oddsSource?.subProviderId ?? '',
});

const leadingNumber = (id: SelectionID) => Number.parseInt(id, 10);

function popularButtonState(
  event: PopularEvent,
  id: SelectionID,
  language: string,
): OddsButtonState {
  const [market] = event.markets;
  const selection = market?.selections.find((one) => one.id === id);
  return {
    refId: prepareRefIdFromIds(event.id, market?.id ?? '', id),
    name: getLocalizedName(selection?.name, language),
    odds: selection?.price,
    isLocked: isPriceLocked({
      odds: selection?.price,
      isOpen: selection?.status === SELECTION_STATUSES.OPEN,
    }),
    isMarginZero: false,
  };
}

function classicButtonState(row: Row, id: SelectionID): OddsButtonState {
  const { event, market, isMarginZero } = row;
  const selection = new Selection(row.selections.find((one) => one.id === id));
  const refIdIn = (marketId = '') => prepareRefIdFromIds(event?.id ?? '', marketId, id);
  const linkedMarketId = isMarginZero && market?.marginZeroMarket;
  return {
    refId: refIdIn(market?.id),
    name: event && selectionNameOf(selection.selection, market, event, row.marketTypeEntry),
    odds: selection.odds,
    isLocked: selection.isLocked(market),
    isMarginZero,
    linkedRefId: linkedMarketId ? refIdIn(linkedMarketId) : undefined,
  };
}
