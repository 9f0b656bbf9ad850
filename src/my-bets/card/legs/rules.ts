import type { Language } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { COMPETITOR_HOME_AWAY, EVENT_STATUS } from '@/vocabulary';
import { parseFigure } from '../../model/figures';
import { getLegNames, getOrderedLegs } from '../../model/legs';
import type { InnerLeg, MyBetEvents, MyBetSlip } from '../../model/schemas';
import { getLegsForm, getLegStatus } from '../../model/status';
import type { BetStatus } from '../../model/vocabulary';

export interface PlainLeg {
  selectionRefId: string;
  eventId: string;
  eventName: string;
  marketName: string;
  selectionName: string;
  isBanker: boolean;
  odds: number | null;
  status?: BetStatus;
}

/** The picks of a bet builder on one event. */
export interface BuilderLeg {
  eventId: string;
  odds: number | null;
  selections: PlainLeg[];
}

/** What a card lists: the plain legs, then the builders, each by the start of their events. */
export function getCardLegs(slip: MyBetSlip, events: MyBetEvents, language: Language) {
  const describe = (leg: InnerLeg): PlainLeg => ({
    selectionRefId: leg.refid,
    eventId: leg.eventId,
    ...getLegNames(slip, leg, language),
    isBanker: Boolean(leg.banker),
    odds: parseFigure(leg.price),
    status: getLegStatus(slip, leg.refid),
  });
  const legs = getOrderedLegs(slip, events);
  const plain = legs.filter(({ selections }) => selections.length === 0).map(describe);

  const form = getLegsForm(slip);
  if (form === 'one-by-one') return { plain: [], builders: groupByEvent(plain) };
  if (form === 'plain') return { plain, builders: [] };

  const builders = legs
    .filter(({ selections }) => selections.length > 0)
    .map(({ eventId, price, selections }): BuilderLeg => ({
      eventId,
      odds: parseFigure(price),
      selections: selections.map(describe),
    }));
  return { plain, builders };
}

/** A bet that is a builder itself has its price only as the total odds. */
function groupByEvent(legs: PlainLeg[]): BuilderLeg[] {
  return [...new Set(legs.map(({ eventId }) => eventId))].map((eventId) => ({
    eventId,
    odds: null,
    selections: legs.filter((leg) => leg.eventId === eventId),
  }));
}

export function getLegEvent(events: MyBetEvents, eventId: string) {
  const { fixture, matchInfo } = ownValue(events, eventId) ?? {};
  const isLive = matchInfo?.eventStatus === EVENT_STATUS.LIVE;
  const isNotStarted = matchInfo?.eventStatus === EVENT_STATUS.NOTSTARTED;
  const isOutright = Boolean(fixture?.isOutright);
  const startMs = Date.parse(fixture?.startTime ?? '');

  return {
    isLive,
    isOutright,
    /** Only what is still on offer has a screen to open: a match to come until its start. */
    opensUntilMs: isOutright || isLive ? Infinity : isNotStarted ? startMs : -Infinity,
    time: fixture?.startTime || fixture?.expectedResultingTime,
    score: isNotStarted ? undefined : scoreOf({ fixture, matchInfo }),
    sportId: fixture?.path?.sportId ?? undefined,
    competitionId: fixture?.path?.competitionId ?? undefined,
  };
}

/** In the order of the names, which is that of the competitors. */
function scoreOf({ fixture, matchInfo }: MyBetEvents[string]) {
  if (!matchInfo?.matchScore) return undefined;
  const { homeScore, awayScore } = matchInfo.matchScore;
  const isAwayFirst = fixture?.competitors?.[0]?.homeAway === COMPETITOR_HOME_AWAY.AWAY;
  return isAwayFirst ? `${awayScore}:${homeScore}` : `${homeScore}:${awayScore}`;
}

export type LegEvent = ReturnType<typeof getLegEvent>;
