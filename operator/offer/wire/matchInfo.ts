/*
 * Describes how a match stands: its status, clock, score by period and sport details. The facts
 * come from the rules of the sport, in the order of the competitors, and are turned here into home
 * and away by firstSide. The feeds that want null in place of a missing member take the same
 * result and fill it up.
 */
import type { OfferEvent } from '../event';
import type { Facts, Score } from '../matches/match';
import { words } from '../words';

const ENDED = { status: 100, description: words('Zakończony', 'Ended') };

export function matchInfoOf(event: OfferEvent) {
  const { status, match, sport, forms } = event;
  const eventStatus = eventStatusOf(event);
  // Before the start there is only the event status, and the rules are not asked for facts.
  if (status === 'NOTSTARTED') return { eventStatus };
  const facts = sport.rules.facts(match);
  // The end overrides just the status and its description; details, clock and score still come
  // from the facts.
  const { status: matchStatus, description } = status === 'ENDED' ? ENDED : facts;
  const scoreOf = (score: Score) => {
    const { home: homeScore, away: awayScore } = sidesOf(event, score);
    return { homeScore, awayScore };
  };
  // Past periods come first and the current one last, numbered from 1. With regularPeriods 2 and
  // three periods, indexes 0 and 1 are REGULARPERIOD and index 2 is OVERTIME; without that number,
  // all are regular.
  const record = {
    eventStatus,
    matchStatus,
    matchStatusDescription: description,
    matchInfoDetails: detailsOf(event, facts),
    ...(facts.clock && { matchTime: matchTimeOf(facts.clock) }),
    ...(event.hasScore && {
      matchScore: {
        ...scoreOf(match.score),
        periodScores: [...match.pastPeriods, match.period].map((period, index) => ({
          ...scoreOf(period),
          periodNumber: index + 1,
          periodType: index < (facts.regularPeriods ?? Infinity) ? 'REGULARPERIOD' : 'OVERTIME',
        })),
        matchScoreDetails: scoreDetailsOf(event, facts),
      },
    }),
  };
  return forms.lean(record, [
    'matchStatus',
    'matchStatusDescription',
    'matchInfoDetails',
    'matchTime',
    'matchScore',
  ]);
}

/** The popular offer and the placed bets have null for what the other feeds leave out. */
export function fullMatchInfoOf(event: OfferEvent) {
  const matchInfo = matchInfoOf(event);
  // The nulls stand before the spread, so that real values replace them. The details need a second
  // fill of their own, because the outer spread would not reach inside them.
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

export function eventStatusOf({ status, calledOff, forms }: OfferEvent) {
  switch (status) {
    case 'NOTSTARTED':
      // A called-off state wins over the forms; only without one may the event be shown as
      // delayed.
      return calledOff ?? forms.pick('coming', [status, 'DELAYED'], 0.25);
    case 'LIVE':
      return forms.pick('running', [status, 'INTERRUPTED'], 0.25);
    default:
      return forms.pick('over', [status, 'FINISHED']);
  }
}

/** The two competitors' values, by where each of them plays. */
function sidesOf<T>({ firstSide }: OfferEvent, [first, second]: readonly [T, T]) {
  return firstSide === 'HOME' ? { home: first, away: second } : { home: second, away: first };
}

function detailsOf(event: OfferEvent, { details }: Facts) {
  return Object.fromEntries(
    Object.entries(details).map(([name, value]) => {
      // A pair of values is swapped like a score. The server is a single number, so for a first
      // side of AWAY it is turned by 3 - n: 1 becomes 2 and 2 becomes 1.
      if (typeof value === 'object') return [name, sidesOf(event, [value.home, value.away])];
      const isTurned = name === 'server' && event.firstSide === 'AWAY';
      return [name, isTurned ? 3 - Number(value) : value];
    }),
  );
}

function matchTimeOf({ minute, minutesLeftInPeriod: left }: NonNullable<Facts['clock']>) {
  // The test is for undefined and not for a falsy value, so 0 minutes left still gives "0:00".
  return {
    time: `${minute}:00`,
    matchTimeDetails: left === undefined ? null : { remainingTimeInPeriod: `${left}:00` },
  };
}

function scoreDetailsOf(event: OfferEvent, { game, leg }: Facts) {
  // Null only if the sport has neither games nor legs. With one of them, the members of the other
  // are null, and a score of 0 survives the ?? below.
  if (!game && !leg) return null;
  const games = game && sidesOf(event, game);
  const legs = leg && sidesOf(event, leg);
  return {
    homeGameScore: games?.home ?? null,
    awayGameScore: games?.away ?? null,
    homeLegScore: legs?.home ?? null,
    awayLegScore: legs?.away ?? null,
  };
}
