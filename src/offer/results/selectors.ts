import { type EventID, resolveMergedSportIds, SPORTRADAR_SPORT_IDS } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';
import type { Fixture } from '../records/fixture';
import type { EventResults } from './eventResultsStore';

// Those that build a record or a list are read through `useEventResultsStoreWithEq`.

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
      .sort(by('competitionOrder'))
      .map(({ id }) => id);

/** The sport's competitions that have a live event, in the operator's order; false for none. */
export const eventResultsUniqueLiveCompetitionIdsBySportIdSelector =
  (sportId: string) => (state: EventResults) => {
    const sportIds = resolveMergedSportIds(sportId);
    const ids = shownResults(
      state,
      ({ isLive, path }) => isLive && sportIds.includes(path?.sportId ?? ''),
    )
      .sort((a, b) => by('competitionGroupOrder')(a, b) || by('competitionOrder')(a, b))
      .flatMap(({ fixture }) => fixture.path?.competitionId ?? []);
    return ids.length > 0 && [...new Set(ids)];
  };

export const eventResultsLiveEventDataByCompetitionIdSelector =
  (competitionId: string) => (state: EventResults) => {
    const live = shownResults(
      state,
      ({ isLive, path }) => isLive && path?.competitionId === competitionId,
    );
    const [first] = live;
    return {
      path: first?.fixture.path ?? undefined,
      count: live.length,
      firstEventId: first?.id,
      firstEventName: first?.fixture.eventName?.name ?? '',
    };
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

function shownResults(
  { fixtures, matchInfos }: EventResults,
  test: (fixture: Fixture) => unknown,
): Shown[] {
  return fixtures.keys().flatMap((id) => {
    const fixture = fixtures.get(id);
    return fixture && test(fixture) && matchInfos.get(id)?.eventStatus ? { id, fixture } : [];
  });
}

/** Orders may come as text; what has none goes last. */
function by(field: 'competitionGroupOrder' | 'competitionOrder') {
  const orderOf = ({ fixture }: Shown) => {
    const order = Number(fixture.path?.[field]);
    return Number.isNaN(order) ? Number.MAX_SAFE_INTEGER : order;
  };
  return (a: Shown, b: Shown) => orderOf(a) - orderOf(b);
}
