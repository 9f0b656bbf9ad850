import { z } from 'zod';
import { useFavouritesStore } from '@/favourites';
import { MatchInfo } from '../../records/matchInfo';
import { createCheck } from '../../records/messageCheck';
import { EventResult, isOver, useEventResultsStore } from '../../results/eventResultsStore';
import { removeEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';
import { LEGACY_SOCKET_NAME } from '../context';
import { getAskedResultIds } from '../questions/useSubscribeMatchInfo';
import { handler } from './handler';

const Results = z.object({ subId: z.string().nullish(), items: z.array(z.unknown()) });
const ResultDelta = z.object({ payload: z.object({ eventId: z.string(), matchInfo: MatchInfo }) });

const isResult = createCheck(EventResult, LEGACY_SOCKET_NAME);

export const rMatchInfo = handler(Results, ({ subId, items }) => {
  // An answer may cross its withdrawal on the wire; nothing would keep its scores up to date.
  const askedIds = subId ? getAskedResultIds(subId) : [];
  if (!askedIds) return;

  const results = items.filter(isResult);
  const { setEventResults, removeEventResults } = useEventResultsStore.getState();
  setEventResults(results);
  // Asked for by name and not in the answer: it ended while we were not listening.
  const answered = new Set(results.map(({ eventId }) => eventId));
  removeEventResults(askedIds.filter((id) => !answered.has(id)));
});

export const matchInfoDelta = handler(ResultDelta, ({ payload: { eventId, matchInfo } }) => {
  useEventResultsStore.getState().updateMatchInfoEventResult(eventId, matchInfo);
  if (!isOver(matchInfo)) return;
  useFavouritesStore.getState().removeFinishedLiveEvent(eventId);
  dispatch(removeEventItem(eventId));
});

export const matchInfoEventAdded = handler(z.object({ event: EventResult }), ({ event }) => {
  useEventResultsStore.getState().setEventResults([event]);
});

export const matchInfoEventRemoved = handler(z.object({ eventId: z.string() }), ({ eventId }) => {
  useEventResultsStore.getState().removeEventResults([eventId]);
  dispatch(removeEventItem(eventId));
});
