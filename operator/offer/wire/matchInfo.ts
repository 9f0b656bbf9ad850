import type { OfferEvent } from '../event';
import type { Facts } from '../matches/match';
import { words } from '../words';

const ENDED = { status: 100, description: words('Zakończony', 'Ended') };

export function matchInfoOf({ status: eventStatus, match, sport, hasScore }: OfferEvent) {
  if (eventStatus === 'NOTSTARTED') return { eventStatus };
  const facts = sport.rules.facts(match);
  const { status, description } = eventStatus === 'ENDED' ? ENDED : facts;
  return {
    eventStatus,
    matchStatus: status,
    matchStatusDescription: description,
    matchInfoDetails: facts.details,
    ...(facts.clock && { matchTime: matchTimeOf(facts.clock) }),
    ...(hasScore && {
      matchScore: {
        homeScore: match.score[0],
        awayScore: match.score[1],
        periodScores: [...match.pastPeriods, match.period].map(([homeScore, awayScore], index) => ({
          homeScore,
          awayScore,
          periodNumber: index + 1,
          periodType: index < (facts.regularPeriods ?? Infinity) ? 'REGULARPERIOD' : 'OVERTIME',
        })),
        matchScoreDetails: scoreDetailsOf(facts),
      },
    }),
  };
}

/** The popular offer and the placed bets have null for what the other feeds leave out. */
export function fullMatchInfoOf(event: OfferEvent) {
  const matchInfo = matchInfoOf(event);
  return {
    matchScore: null,
    matchStatus: null,
    matchStatusDescription: null,
    matchTime: null,
    ...matchInfo,
    matchInfoDetails:
      'matchInfoDetails' in matchInfo
        ? { redCards: null, server: null, ...matchInfo.matchInfoDetails }
        : null,
  };
}

function matchTimeOf({ minute, minutesLeftInPeriod: left }: NonNullable<Facts['clock']>) {
  return {
    time: `${minute}:00`,
    matchTimeDetails: left === undefined ? null : { remainingTimeInPeriod: `${left}:00` },
  };
}

function scoreDetailsOf({ game, leg }: Facts) {
  if (!game && !leg) return null;
  return {
    homeGameScore: game?.[0] ?? null,
    awayGameScore: game?.[1] ?? null,
    homeLegScore: leg?.[0] ?? null,
    awayLegScore: leg?.[1] ?? null,
  };
}
