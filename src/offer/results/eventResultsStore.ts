/*
 * Keeps match info and fixture of live events in two maps that hold the same ids. Each action
 * works out a new pair of maps and hands it to `publish`, which sets the state only if something
 * changed. Events that `isOver` recognises are removed instead of stored.
 */
import { z } from 'zod';
import { IdMap } from '@/kit/id-map';
import { createStore, createWithEqFunction } from '@/kit/state';
import { EventID, LIVE_EVENT_STATUSES_HIDDEN } from '@/vocabulary';
import { Fixture } from '../records/fixture';
import { MatchInfo } from '../records/matchInfo';

export const EventResult = z.object({ eventId: EventID, matchInfo: MatchInfo, fixture: Fixture });
export type EventResult = z.infer<typeof EventResult>;

export interface EventResults {
  matchInfos: IdMap<MatchInfo>;
  fixtures: IdMap<Fixture>;
}

interface EventResultsState extends EventResults {
  /** Adds or refreshes results; an event keeps its first fixture. */
  setEventResults: (results: readonly EventResult[]) => void;
  updateMatchInfoEventResult: (eventId: EventID, matchInfo: MatchInfo) => void;
  removeEventResults: (eventIds: readonly EventID[]) => void;
  removeEventResultsByNodeId: (sportNodeId: string) => void;
  clearEventResults: () => void;
}

/**
 * Both the first state and the one that clearing returns to, so clearing an untouched store sets
 * nothing.
 */
const NO_RESULTS: EventResults = { matchInfos: IdMap.empty(), fixtures: IdMap.empty() };

/** Scores and clocks of live events, without markets. An event that is over leaves at once. */
export const useEventResultsStore = createStore<EventResultsState>((set, get) => {
  const publish = ({ matchInfos, fixtures }: EventResults) => {
    // Comparing one map is enough, because a fixture is added or removed only together with its
    // match info.
    if (matchInfos !== get().matchInfos) set({ matchInfos, fixtures });
  };

  return {
    ...NO_RESULTS,

    // Folds the whole list over the current state and publishes once. If an id occurs twice, the
    // later match info wins and the first fixture stays.
    setEventResults: (results) => publish(results.reduce<EventResults>(upsertEventResult, get())),

    // An event that is not held is not added, since it would have no fixture.
    updateMatchInfoEventResult(eventId, matchInfo) {
      const { matchInfos, fixtures } = get();
      if (isOver(matchInfo)) publish(without(get(), [eventId]));
      else publish({ matchInfos: matchInfos.update(eventId, () => matchInfo), fixtures });
    },

    removeEventResults: (eventIds) => publish(without(get(), eventIds)),

    // Events whose fixture has no path do not match and stay.
    removeEventResultsByNodeId(sportNodeId) {
      const { fixtures } = get();
      publish(
        without(
          get(),
          fixtures.keys().filter((id) => fixtures.get(id)?.path?.sportNodeId === sportNodeId),
        ),
      );
    },

    clearEventResults: () => publish(NO_RESULTS),
  };
});

export const useEventResultsStoreWithEq = createWithEqFunction(useEventResultsStore);

export function isOver({ eventStatus }: MatchInfo) {
  return LIVE_EVENT_STATUSES_HIDDEN.has(eventStatus);
}

function upsertEventResult(
  results: EventResults,
  { eventId, matchInfo, fixture }: EventResult,
): EventResults {
  // Also removes an event that an earlier entry of the same list has just added.
  if (isOver(matchInfo)) return without(results, [eventId]);
  const { matchInfos, fixtures } = results;
  return {
    matchInfos: matchInfos.set(eventId, matchInfo),
    fixtures: fixtures.has(eventId) ? fixtures : fixtures.set(eventId, fixture),
  };
}

/**
 * Takes the ids out of both maps, which keeps them in step.
 */
function without(
  { matchInfos, fixtures }: EventResults,
  eventIds: readonly EventID[],
): EventResults {
  return { matchInfos: matchInfos.deleteAll(eventIds), fixtures: fixtures.deleteAll(eventIds) };
}
