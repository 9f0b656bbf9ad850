/*
 * Answers questions about a row's event from whichever form the row holds. Most selectors go
 * through `fixtureOf`, which picks one form as a whole: a field absent from the popular event is
 * not filled in from the classic one. Where null is possible it is mostly turned into undefined,
 * so readers have one empty value to handle. The live and route selectors build on some of these.
 */
import { getLocalizedName } from '@/offer/records';
import { type Competitor, prepareSportHierarchyPath } from '@/vocabulary';
import type { EventDataState as Row } from '../rowData';

// Who plays, when and where. `unified` ones serve both forms of event; the popular one goes first.

const fixtureOf = ({ popularEvent, event }: Row) => (popularEvent ?? event)?.fixture;

/**
 * Once true for a store it stays true, because `setEventData` carries the earlier popular event
 * over when the inputs bring none.
 */
export const isPopularEventDataSelector = (row: Row) => row.popularEvent !== undefined;

export const eventDataIsMarginZeroSelector = (row: Row) => row.isMarginZero;

/** @public */
export const unifiedEventDataEventIdSelector = (row: Row) => (row.popularEvent ?? row.event)?.id;

export const unifiedEventDataSportIdSelector = (row: Row) =>
  fixtureOf(row)?.path?.sportId ?? undefined;

/**
 * For a popular event the id is on the fixture, for a classic one it is read from the `Event`
 * itself, hence no `fixtureOf`.
 */
export const unifiedEventDataSportNodeIdSelector = (row: Row) =>
  (row.popularEvent?.fixture ?? row.event)?.sportNodeId;

export const unifiedEventDataIsLiveSelector = (row: Row) => Boolean(fixtureOf(row)?.isLive);

export const unifiedEventDataIsOutrightSelector = (row: Row) => Boolean(fixtureOf(row)?.isOutright);

export const unifiedEventDataIsFantasySelector = (row: Row) => Boolean(fixtureOf(row)?.isFantasy);

/**
 * A popular row is not disabled by this, whatever its state. A classic one is when its event is
 * closed or absent.
 */
export const unifiedEventDataIsDisabledSelector = ({ popularEvent, event }: Row) =>
  !popularEvent && (!event || event.eventIsClose());

export const unifiedEventDataNumberOfOtherMarketsSelector = (row: Row) =>
  (row.popularEvent ?? row.event)?.mn;

/**
 * The row's `Event` wraps the list item, and the flag is on the `event` inside that item, which
 * explains the chain.
 */
export const unifiedEventDataHasMarginZeroMarketSelector = ({ popularEvent, event }: Row) =>
  Boolean(popularEvent ? popularEvent.marginZeroMarket : event?.event?.event.hasMarginZeroMarket);

export const unifiedEventDataLiveFavouriteDataSelector = (row: Row) => ({
  sportId: unifiedEventDataSportIdSelector(row),
  competitionId: fixtureOf(row)?.path?.competitionId ?? undefined,
});

/** For an outright, the time of its result. */
export function unifiedEventDataStartTimeSelector(row: Row) {
  const fixture = fixtureOf(row);
  // An outright without a result time gives undefined; its start time is not used instead.
  return (fixture?.isOutright ? fixture.expectedResultingTime : fixture?.startTime) ?? undefined;
}

export function unifiedEventDataCompetitionPathSelector({ popularEvent, event }: Row) {
  if (!popularEvent) return event?.competitionPath ?? undefined;
  const { sportNodeId, categoryNodeId, competitionNodeId } = popularEvent.fixture;
  // All three ids are needed. With one absent the answer is undefined, not a shortened path.
  if (!sportNodeId || !categoryNodeId || !competitionNodeId) return undefined;
  return prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId);
}

export const unifiedEventDataNameSelector = (row: Row) =>
  getLocalizedName(fixtureOf(row)?.eventName, row.language);

/** An outright has a name, any other event its competitors. */
export function unifiedEventDataNameOrCompetitorsSelector(
  row: Row,
): string | Competitor[] | undefined {
  const fixture = fixtureOf(row);
  if (fixture?.isOutright) return unifiedEventDataNameSelector(row);
  return fixture?.competitors?.map(({ id, name, homeAway }) => ({
    id,
    name: getLocalizedName(name, row.language),
    homeAway,
  }));
}

/**
 * Looks at the first competitor alone, so an empty list gives false.
 */
export const unifiedEventDataIsFirstCompetitorHomeSelector = (row: Row) =>
  fixtureOf(row)?.competitors?.[0]?.homeAway === 'HOME';

/**
 * Takes the first market, and `||` turns an empty name into undefined as well.
 */
export const popularEventDataMarketNameSelector = ({ popularEvent, language }: Row) =>
  getLocalizedName(popularEvent?.markets[0]?.name, language) || undefined;
