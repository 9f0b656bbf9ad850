import { z } from 'zod';
import { useFavouritesStore } from '@/favourites';
import { isRecord } from '@/kit/data';
import type { EventID } from '@/vocabulary';
import { LooseFixture } from '../../records/fixture';
import { LooseMatchInfo, MatchInfo } from '../../records/matchInfo';
import { createCheck } from '../../records/messageCheck';
import { EventResult, isOver, useEventResultsStore } from '../../results/eventResultsStore';
import { endEvent } from '../../store/eventActions';
import { eventItemSelector } from '../../store/eventSelectors';
import { dispatch, store } from '../../store/store';
import { LEGACY_SOCKET_NAME } from '../context';
import { noteUnlisted } from '../questions/awaitedDetails';
import { getAskedResults } from '../questions/useSubscribeMatchInfo';
import { handler } from './handler';

const Results = z.object({ subId: z.string().nullish(), items: z.array(z.unknown()) });
const MatchUpdate = z.object({ eventId: z.string(), matchInfo: MatchInfo });
const ResultDelta = z.object({ payload: MatchUpdate });

/** An odd period or player costs only itself, not the match's score or its end. */
const LOOSE = { matchInfo: LooseMatchInfo, fixture: LooseFixture };
const isResult = createCheck(EventResult, LEGACY_SOCKET_NAME, LOOSE);

export const rMatchInfo = handler(Results, ({ subId, items }) => {
  // The answer to a question that has just been withdrawn can still arrive. No updates would follow
  // it, so its scores would be stale.
  const asked = subId ? getAskedResults(subId) : { ids: [] };
  if (!asked) return;

  const results = items.filter(isResult);
  const { setEventResults, removeEventResults } = useEventResultsStore.getState();
  setEventResults(results);
  // Asked for by name and not in the answer: it ended while we were not listening.
  const answered = new Set(items.map((item) => isRecord(item) && item.eventId));
  removeEventResults(asked.ids.filter((id) => !answered.has(id)));
  noteUnlisted((id) => !answered.has(id) && isLiveIn(asked.sportNodeId, id));
});

export const matchInfoDelta = handler(
  ResultDelta,
  ({ payload: { eventId, matchInfo } }) => {
    useEventResultsStore.getState().updateMatchInfoEventResult(eventId, matchInfo);
    if (!isOver(matchInfo)) return;
    useFavouritesStore.getState().removeFinishedLiveEvent(eventId);
    dispatch(endEvent(eventId));
  },
  { payload: MatchUpdate.extend({ matchInfo: LooseMatchInfo }) },
);

export const matchInfoEventAdded = handler(
  z.object({ event: EventResult }),
  ({ event }) => useEventResultsStore.getState().setEventResults([event]),
  { event: EventResult.extend(LOOSE) },
);

export const matchInfoEventRemoved = handler(z.object({ eventId: z.string() }), ({ eventId }) => {
  useEventResultsStore.getState().removeEventResults([eventId]);
  dispatch(endEvent(eventId));
});

function isLiveIn(sportNodeId: string | undefined, id: EventID) {
  const fixture = eventItemSelector(store.getState(), id)?.event.fixture;
  return Boolean(fixture?.isLive) && fixture?.path?.sportNodeId === sportNodeId;
}
