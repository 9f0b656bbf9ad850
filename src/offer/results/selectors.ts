import { type EventID, resolveMergedSportIds, SPORTRADAR_SPORT_IDS } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';
import {
  compareCompetitions,
  compareOrders,
  type Fixture,
  type FixturePath,
} from '../records/fixture';
import type { EventResults } from './eventResultsStore';

// Those that build a record or a list are read through `useEventResultsStoreWithEq`.

/** @public */
export const eventResultsDeltaSelector =
  (id: EventID) =>
  ({ fixtures, matchInfos }: EventResults) => ({
    matchInfo: matchInfos.get(id),
    fixture: fixtures.get(id),
  });

/** The item with the fixture and the score that the results know. */
export const eventResultsUpdateDeltaSelector =
  (item: EventItem) =>
  ({ fixtures, matchInfos }: EventResults): EventItem => ({
    ...item,
    event: {
      ...item.event,
      fixture: fixtures.get(item.id) ?? item.event.fixture,
      matchInfo: matchInfos.get(item.id) ?? item.event.matchInfo,
    },
  });

/** An event item without markets, for cards that show only the score. */
export const eventResultsDataSelector = (id: EventID) =>
  eventResultsUpdateDeltaSelector({
    id,
    event: {
      id,
      isBettable: true,
      mappings: { BRUF: '' },
      markets: [],
      outrightMarkets: [],
      version: 0,
    },
  });

export const eventResultsFixturesIdsByCompetitionIdSelector =
  (competitionId: string) => (state: EventResults) =>
    shownResults(state, ({ path }) => path?.competitionId === competitionId)
      .sort((a, b) => compareOrders('competitionOrder', a.fixture.path, b.fixture.path))
      .map(({ id }) => id);

/** The sport's events, by the operator's order of competitions. @public */
export const eventResultsMatchInfoIdsBySportIdSelector =
  (sportId: string) => (state: EventResults) =>
    resultsOfSport(state, sportId)
      .sort((a, b) => compareCompetitions(a.fixture.path, b.fixture.path))
      .map(({ id }) => id);

export interface LiveCompetition {
  competitionId: string;
  /** That of its first event, first meaning the one that the feed named first. */
  path: FixturePath;
  firstEventId: EventID;
  count: number;
}

/** The sport's competitions that have a live event, in the operator's order. */
export const eventResultsLiveCompetitionsSelector =
  (sportId: string) =>
  (state: EventResults): LiveCompetition[] => {
    const live = resultsOfSport(state, sportId).filter(({ fixture }) => fixture.isLive);
    const competitions = new Map<string, LiveCompetition>();
    for (const { id, fixture } of live) {
      const { path } = fixture;
      if (!path?.competitionId) continue;
      const { competitionId } = path;
      const known = competitions.get(competitionId);
      if (known) known.count += 1;
      else competitions.set(competitionId, { competitionId, path, firstEventId: id, count: 1 });
    }
    return [...competitions.values()].sort((a, b) => compareCompetitions(a.path, b.path));
  };

export const eventResultsTvChannelSelector =
  (id: EventID = '') =>
  (state: EventResults) =>
    state.fixtures.get(id)?.tvChannels ?? [];

export const eventResultsSportRadarStreamActiveSelector = (id: EventID) => (state: EventResults) =>
  SPORTRADAR_SPORT_IDS.includes(state.fixtures.get(id)?.path?.sportId ?? '');

export const eventResultsTvChannelActiveSelector =
  (id: EventID, areProviderStreamsAllowed: boolean) => (state: EventResults) =>
    Boolean(eventResultsTvChannelSelector(id)(state)[0]?.url) ||
    (areProviderStreamsAllowed && eventResultsSportRadarStreamActiveSelector(id)(state));

interface Shown {
  id: EventID;
  fixture: Fixture;
}

/** Includes the results of the sport that shares the live tab. */
function resultsOfSport(state: EventResults, sportId: string) {
  const sportIds = resolveMergedSportIds(sportId);
  return shownResults(state, ({ path }) => sportIds.includes(path?.sportId ?? ''));
}

function shownResults(
  { fixtures, matchInfos }: EventResults,
  test: (fixture: Fixture) => unknown,
): Shown[] {
  return fixtures.keys().flatMap((id) => {
    const fixture = fixtures.get(id);
    return fixture && test(fixture) && matchInfos.get(id)?.eventStatus ? { id, fixture } : [];
  });
}
