import { DATE_FORMATS, formatDate } from '@/app/format';
import type { MarketType } from '@/offer/market-types';
import { type EventItem, getLocalizedName, type MarketRecord } from '@/offer/records';
import type { EventID, MarketTypeID, SelectionID } from '@/vocabulary';
import type { VirtualSeason } from '../season/schemas';

/** A round of a season, or a race. */
export interface VirtualRoundTab {
  id: string;
  name: string;
  /** "09:05" in local time; empty when the start is unknown. */
  time: string;
}

/** A match, a runner of a race, or a race that has no runners yet. */
export interface VirtualRow {
  eventId: EventID;
  selectionId?: SelectionID;
}

const RUNNERS_MARKET = 'Win';

/** The dictionary, which names the markets that the feed does not. */
type TypeLookup = (id: MarketTypeID) => MarketType | undefined;

export function roundsAsTabs(season: VirtualSeason | null, language: string): VirtualRoundTab[] {
  return (season?.rounds ?? []).map(({ roundId, name, startTime }) => ({
    id: roundId,
    name: getLocalizedName(name, language),
    time: timeLabel(startTime, language),
  }));
}

/** Races of one name share a tab. Tabs, and the races in each, stand by their start. */
export function racingGroupsOf(races: readonly EventItem[], language: string) {
  const groups = new Map<string, VirtualRoundTab & { eventIds: EventID[] }>();
  for (const { id: eventId, event } of [...races].sort(byStart)) {
    const { eventName, startTime } = event.fixture ?? {};
    const id = eventName?.name ?? '';
    const group = groups.get(id) ?? {
      id,
      name: getLocalizedName(eventName, language),
      time: timeLabel(startTime, language),
      eventIds: [],
    };
    group.eventIds.push(eventId);
    groups.set(id, group);
  }
  return [...groups.values()];
}

export function activeTabOf<Tab extends VirtualRoundTab>(tabs: Tab[], chosenId: string | null) {
  return tabs.find(({ id }) => id === chosenId) ?? tabs[0];
}

/** A runner that cannot be backed at the moment keeps its row. */
export function runnerRowsOf({ id: eventId, event }: EventItem, typeOf?: TypeLookup): VirtualRow[] {
  const market = resolveRacingListMarket(event.markets, typeOf);
  const runners = market?.selections.filter(({ id }) => id) ?? [];
  return runners.length > 0
    ? runners.map(({ id }) => ({ eventId, selectionId: id }))
    : [{ eventId }];
}

function resolveRacingListMarket(markets: readonly MarketRecord[], typeOf?: TypeLookup) {
  const nameOf = ({ name, marketType }: MarketRecord) => name?.name ?? typeOf?.(marketType)?.n;
  const offered = markets.filter(({ selections }) => selections.some(({ isActive }) => isActive));
  return offered.find((market) => nameOf(market) === RUNNERS_MARKET) ?? offered[0];
}

function timeLabel(time: string | null | undefined, language: string) {
  return time ? formatDate(time, DATE_FORMATS.FORMAT_HH_MM, language) : '';
}

function byStart(a: EventItem, b: EventItem) {
  return compare(startOf(a), startOf(b)) || compare(nameOf(a), nameOf(b)) || compare(a.id, b.id);
}

function startOf({ event }: EventItem) {
  const startMs = Date.parse(event.fixture?.startTime ?? '');
  return Number.isNaN(startMs) ? Infinity : startMs;
}

const nameOf = ({ event }: EventItem) => event.fixture?.eventName?.name ?? '';

const compare = <T extends number | string>(a: T, b: T) => Number(a > b) - Number(a < b);
