/*
 * Makes the events and scores that tests feed to the rows. `popular` gives a complete event from a
 * number and a few changes, and `score` and `clock` give pieces of match info to pass in as one of
 * those changes.
 */
import type { PopularEvent, PopularSelection } from '@/offer/popular';
import type { MatchInfo, PeriodScore } from '@/offer/records';
import { eventId, name } from '@/offer/testing/records';

export const NODES = { sportNodeId: 'soccer', categoryNodeId: 'poland', competitionNodeId: 'top' };

/**
 * Changes to `fixture` and `matchInfo` are merged one level deep: a given `competitors` or `path`
 * replaces the whole default.
 */
interface Changes {
  sportId?: string;
  fixture?: Partial<PopularEvent['fixture']>;
  matchInfo?: Partial<MatchInfo>;
  /** The prices of the selections 1, 2 and so on. */
  prices?: number[];
  status?: PopularSelection['status'];
}

/** A prematch football match of the popular list. */
export function popular(number: number, changes: Changes = {}): PopularEvent {
  // The length of `prices` sets how many selections the market has; an empty list leaves it with
  // none.
  const { sportId = '1', prices = [2, 3, 4], status = 'OPEN' } = changes;
  const id = eventId(number);
  const selections = prices.map((price, index) => ({
    id: String(index + 1),
    name: name(`Pick ${index + 1}`),
    price,
    status,
  }));

  // Passing any `matchInfo`, even an empty object, puts the event in play: `isLive` becomes true
  // and the status `LIVE`. The spreads come last, so an explicit `isLive` or `eventStatus` still
  // wins.
  return {
    id,
    mn: 12,
    markets: [{ id: `${id}#1`, marketType: '1', name: name('1X2'), selections }],
    fixture: {
      ...NODES,
      eventName: name('Iskra vs. Grom'),
      competitors: [
        { id: 'c1', name: name('Spark', { pl: 'Iskra' }), homeAway: 'HOME' },
        { id: 'c2', name: name('Grom'), homeAway: 'AWAY' },
      ],
      startTime: '2030-01-02T18:00:00Z',
      expectedResultingTime: '2030-01-02T20:00:00Z',
      path: { sportId, categoryId: '31', competitionId: 'league' },
      isOutright: false,
      isLive: changes.matchInfo !== undefined,
      isFantasy: false,
      ...changes.fixture,
    },
    matchInfo: {
      eventStatus: changes.matchInfo ? 'LIVE' : 'NOTSTARTED',
      matchInfoDetails: null,
      matchScore: null,
      matchStatus: null,
      matchStatusDescription: null,
      matchTime: null,
      ...changes.matchInfo,
    },
  };
}

export const clock = (time: string) => ({ matchTime: { time, matchTimeDetails: null } });

type Pair = [home: number, away: number];

/** `points` are those of the running game or leg. */
export function score(
  [homeScore, awayScore]: Pair,
  periods: [...Pair, PeriodScore['periodType']?][] = [],
  points?: Pair,
): Pick<MatchInfo, 'matchScore'> {
  // The same points fill both the game and the leg fields, and the sport's layout picks which are
  // shown. Without `points` all four are null. Periods are numbered from 1 in the order given, so
  // `[[6, 2], [1, 1, 'OVERTIME']]` becomes a regular period 1 and an overtime numbered 2.
  const [home = null, away = null] = points ?? [];
  return {
    matchScore: {
      homeScore,
      awayScore,
      periodScores: periods.map(([homeScore, awayScore, periodType = 'REGULARPERIOD'], index) => ({
        homeScore,
        awayScore,
        periodType,
        periodNumber: index + 1,
      })),
      matchScoreDetails: {
        homeGameScore: home,
        awayGameScore: away,
        homeLegScore: home,
        awayLegScore: away,
      },
    },
  };
}
