import { DEFAULT_LANGUAGE } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { InnerLeg, Leg, MyBetEvents, MyBetSlip } from './schemas';

/** The bet's events as they were when it was sent. */
export function getOwnEvents(slip: MyBetSlip): MyBetEvents {
  return Object.fromEntries(
    slip.events.map(({ eventId, fixture, matchInfo }) => [eventId, { fixture, matchInfo }]),
  );
}

/** Earliest event first, unknown ones last; legs that start together keep the server's order. */
export function getOrderedLegs(slip: MyBetSlip, events: MyBetEvents): Leg[] {
  const getStart = ({ eventId }: Leg) =>
    Date.parse(ownValue(events, eventId)?.fixture?.startTime ?? '') || Number.MAX_SAFE_INTEGER;
  return [...slip.selections].sort((a, b) => getStart(a) - getStart(b));
}

/** In the language, else in English, else in Polish, which may be the only one that is sent. */
export function getLegNames(slip: MyBetSlip, { refid }: InnerLeg, language: string) {
  const labels = slip.localizedLabels.find(({ refId }) => refId === refid);
  const pick = (texts: NonNullable<typeof labels>['eventLabels']) =>
    texts?.[language] || texts?.en || texts?.[DEFAULT_LANGUAGE] || '';
  return {
    eventName: pick(labels?.eventLabels),
    marketName: pick(labels?.marketLabels),
    selectionName: pick(labels?.selectionLabels),
  };
}
