import { Event } from '@/offer/event';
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

/** What the widgets of a row read. It holds an `event`, or on the home page a `popularEvent`. */
export interface EventDataState {
  event?: Event;
  market?: MarketRecord;
  selections: readonly SelectionRecord[];
  isMarginZero: boolean;
  category?: string;
  popularEvent?: PopularEvent;
}

const NO_SELECTIONS: readonly SelectionRecord[] = [];

/** A popular event that goes away stays in the row, which its list is about to remove. */
export function setEventData(props: RowProps, before?: EventDataState): EventDataState {
  const item = props.event;
  const event = item && (before?.event?.event === item ? before.event : new Event(item));
  const market = event?.market(props.marketType, props.marketSpecifierValues) ?? undefined;

  return {
    event,
    market,
    selections: market?.selections ?? NO_SELECTIONS,
    isMarginZero: Boolean(event && props.isMarginZero),
    category: props.category,
    popularEvent: props.popularEvent ?? before?.popularEvent,
  };
}
