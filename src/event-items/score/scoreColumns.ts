import { ownValue } from '@/kit/data';
import type { PeriodScore } from '@/offer/records';
import { PERIOD_TYPE, SPORT_IDS_WITHOUT_LIVE_DATA } from '@/vocabulary';
import { SCORE_LAYOUTS } from './scoreLayouts';

/** One column of a score, in the order in which the competitors are listed. */
export interface ScoreColumn {
  /** A translation key; a period's number follows its text. */
  label: string;
  periodNumber?: number;
  titleTestId: string;
  firstScore: number | string;
  secondScore: number | string;
  isFirstLit: boolean;
}

/** All that is shown of a score. The last column is that of the match. */
export interface Score {
  /** The side in play, 1 or 2, in the sports that mark it. */
  server?: number;
  columns: ScoreColumn[];
}

type Points = number | null | undefined;

interface ScoreSource {
  match: {
    homeScore?: number;
    awayScore?: number;
    periodScores?: readonly PeriodScore[];
    /** The side in play, 1 or 2. */
    server?: number;
  } & { [points in `${'home' | 'away'}${'Game' | 'Leg'}Score`]?: Points };
  sportId: string | undefined;
  isHomeFirst: boolean;
  /**
   * Which score of a column is highlighted: the upper one in this case, otherwise the lower one.
   */
  lightsFirst: 'whenAhead' | 'whenHomeIsAhead';
  /** The width to keep within: the earliest periods go first, and the score of the match stays. */
  room?: number;
}

/** How the feed writes a tennis player's advantage. */
const ADVANTAGE = 50;

/** Roughly, with the gap that follows: a period's number makes a shorter title than a word. */
const WIDTHS = { serveMark: 12, numbered: 21, titled: 30 };

const OWN_TITLES = {
  [PERIOD_TYPE.OVERTIME]: 'sb_sports:overtime',
  [PERIOD_TYPE.PENALTIES]: 'sb_sports:penalties',
};

/** The columns of the match's sport; nothing before it has a score, or where a sport has none. */
export function scoreOf(source: ScoreSource): Score | undefined {
  const { match, sportId = '', room = Infinity } = source;
  const { homeScore, awayScore, periodScores = [] } = match;
  if (homeScore === undefined || awayScore === undefined) return undefined;
  if (SPORT_IDS_WITHOUT_LIVE_DATA.includes(sportId)) return undefined;

  const layout = periodScores.length > 0 ? ownValue(SCORE_LAYOUTS, sportId) : undefined;
  const columns: ScoreColumn[] = [];

  if (layout?.points === 'game') {
    const pair = pairOf(source, match.homeGameScore, match.awayGameScore, writeGamePoints);
    columns.push({ label: 'sb_sports:gem', titleTestId: 'gemScoreTitle', ...pair });
  }
  if (layout?.points === 'leg') {
    const pair = pairOf(source, match.homeLegScore, match.awayLegScore);
    columns.push({ label: 'sb_sports:leg', titleTestId: 'legScoreTitle', ...pair });
  }
  const periodsFrom = columns.length;
  if (layout) {
    const isLastOnly = layout.periods === 'last';
    for (const period of isLastOnly ? periodScores.slice(-1) : periodScores) {
      const { periodNumber, periodType } = period;
      const ownTitle = layout.periods === 'named' && ownValue(OWN_TITLES, periodType);
      columns.push({
        ...(ownTitle ? { label: ownTitle } : { label: layout.label ?? '', periodNumber }),
        titleTestId: `periodScoreTitle${isLastOnly ? '' : periodNumber}`,
        ...pairOf(source, period.homeScore, period.awayScore),
      });
    }
  }
  const pair = pairOf(source, homeScore, awayScore);
  columns.push({ label: 'sb_sports:match', titleTestId: 'fullScoreTitle', ...pair });

  const score = { server: layout?.hasServeMark ? match.server : undefined, columns };
  while (columns.length > 1 && widthOf(score) > room) {
    const hasPeriods = columns.length > periodsFrom + 1;
    columns.splice(hasPeriods ? periodsFrom : 0, 1);
  }
  return score;
}

const widthOf = ({ server, columns }: Score) =>
  columns.reduce(
    (width, { periodNumber }) => width + (periodNumber ? WIDTHS.numbered : WIDTHS.titled),
    server ? WIDTHS.serveMark : 0,
  );

const writeGamePoints = (points: number) => (points === ADVANTAGE ? 'A' : points);

function pairOf(
  { isHomeFirst, lightsFirst }: ScoreSource,
  homePoints: Points,
  awayPoints: Points,
  write = (points: number): number | string => points,
) {
  const home = homePoints ?? 0;
  const away = awayPoints ?? 0;
  const first = isHomeFirst ? home : away;
  const second = isHomeFirst ? away : home;
  return {
    firstScore: write(first),
    secondScore: write(second),
    isFirstLit: lightsFirst === 'whenAhead' ? first > second : home > away,
  };
}
