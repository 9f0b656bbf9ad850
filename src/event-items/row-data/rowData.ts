import type { Language } from '@/app/i18n';
import type { BaseMarketsClass } from '@/offer/configuration';
import { Event } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import type { PopularEvent } from '@/offer/popular';
import type { EventItem, MarketRecord, SelectionRecord } from '@/offer/records';
import type { MarketTypeID, SpecifierValues } from '@/vocabulary';

/** What a list says about one of its rows. */
export interface RowProps {
  event?: EventItem;
  /** Without it the row shows the event's main market. */
  marketType?: MarketTypeID | null;
  /** Narrows the market type to one line. */
  marketSpecifierValues?: SpecifierValues;
  /** The row stands in the list of odds without a margin. */
  isMarginZero?: boolean;
  /** The category of a fantasy row. */
  category?: string;
  popularEvent?: PopularEvent;
}

/** All that a row's data is made of. Selectors read nothing besides, so they miss no change. */
export interface RowInputs extends RowProps {
  language: Language;
  /** They decide which market is the main one. A popular event brings its own. */
  baseMarkets?: BaseMarketsClass;
  getMarketTypeById?: (id: MarketTypeID) => MarketType | undefined;
}

/** What the widgets of a row read. It holds an `event`, or on the home page a `popularEvent`. */
export interface EventDataState {
  language: Language;
  event?: Event;
  market?: MarketRecord;
  /** What the dictionary says of the market. */
  marketTypeEntry?: MarketType;
  selections: readonly SelectionRecord[];
  isMarginZero: boolean;
  category?: string;
  popularEvent?: PopularEvent;
}

const NO_SELECTIONS: readonly SelectionRecord[] = [];

/**
 * A popular event that is no longer offered leaves its row as it was, since the list is about to
 * remove the row.
 */
export function setEventData(inputs: RowInputs, before?: EventDataState): EventDataState {
  const { event: item, language } = inputs;
  const isSame = before?.event?.event === item && before?.language === language;
  const event = item && (isSame ? before.event : new Event(item, language));
  const market = (event && marketOf(event, inputs)) ?? undefined;

  return {
    language,
    event,
    market,
    marketTypeEntry: market && inputs.getMarketTypeById?.(market.marketType),
    selections: market?.selections ?? NO_SELECTIONS,
    isMarginZero: Boolean(event && inputs.isMarginZero),
    category: inputs.category,
    popularEvent: inputs.popularEvent ?? before?.popularEvent,
  };
}

function marketOf(event: Event, { marketType, marketSpecifierValues, baseMarkets }: RowInputs) {
  if (marketType) return event.market(marketType, marketSpecifierValues);
  return baseMarkets && event.mainMarket(baseMarkets);
}
