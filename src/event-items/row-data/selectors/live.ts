import { type Language, translatorOf } from '@/app/i18n';
import type { MatchInfo, PeriodScore } from '@/offer/records';
import { EVENT_STATUS } from '@/vocabulary';
import type { EventDataState as Row } from '../rowData';
import {
  unifiedEventDataIsFirstCompetitorHomeSelector,
  unifiedEventDataIsLiveSelector,
  unifiedEventDataNameOrCompetitorsSelector,
} from './event';

/** One column of a score, in the order in which the competitors are listed. */
export interface ScorePair {
  firstScore: number | string;
  secondScore: number | string;
  /** Compares home with away, whichever stands first. */
  isHomeAhead: boolean;
}

type Points = number | null | undefined;

/** How the feed writes a tennis player's advantage. */
const ADVANTAGE = 50;

const matchInfoOf = (row: Row): MatchInfo | undefined => (row.popularEvent ?? row.event)?.matchInfo;
const scoreOf = (row: Row) => matchInfoOf(row)?.matchScore;

/** "67' - 2nd half" */
export function liveBadgeText(matchInfo: MatchInfo | undefined, language: Language): string {
  const { matchTime, eventStatus, matchStatusDescription } = matchInfo ?? {};
  const t = translatorOf(language);
  const minute = matchTime?.time && `${matchTime.time.split(':')[0]}'`;
  const status =
    eventStatus === EVENT_STATUS.NOTSTARTED
      ? t('sb_live:status.notStarted')
      : matchStatusDescription?.[language];
  return [minute, status].filter(Boolean).join(' - ').trim() || t('sb_base:live');
}

export const unifiedEventDataLiveBadgeTextSelector = (row: Row) =>
  liveBadgeText(matchInfoOf(row), row.language);

export function unifiedEventDataLiveDataSelector(row: Row) {
  const { redCards, yellowRedCards } = matchInfoOf(row)?.matchInfoDetails ?? {};
  return {
    isLive: unifiedEventDataIsLiveSelector(row),
    homeRedCardsCount: (redCards?.home ?? 0) + (yellowRedCards?.home ?? 0),
    awayRedCardsCount: (redCards?.away ?? 0) + (yellowRedCards?.away ?? 0),
    nameOrCompetitors: unifiedEventDataNameOrCompetitorsSelector(row),
  };
}

/** The side in play: 1 or 2. */
export const unifiedEventDataServerSelector = (row: Row) =>
  matchInfoOf(row)?.matchInfoDetails?.server;

export const unifiedEventDataHasMatchScoreSelector = (row: Row) => Boolean(scoreOf(row));

export const unifiedEventDataHasPeriodScoreSelector = (row: Row) =>
  Boolean(scoreOf(row)?.periodScores?.length);

export const unifiedEventDataBasicScoreDataSelector = (row: Row) =>
  pairOf(row, scoreOf(row)?.homeScore, scoreOf(row)?.awayScore);

export const unifiedEventDataPeriodScoresSelector = (row: Row) =>
  scoreOf(row)?.periodScores?.map((period) => periodOf(row, period)) ?? [];

export function unifiedEventDataTennisScoreDataSelector(row: Row) {
  const { homeGameScore, awayGameScore } = scoreOf(row)?.matchScoreDetails ?? {};
  return pairOf(row, homeGameScore, awayGameScore, (n) => (n === ADVANTAGE ? 'A' : n));
}

export function unifiedEventDataDartScoreDataSelector(row: Row) {
  const { homeLegScore, awayLegScore } = scoreOf(row)?.matchScoreDetails ?? {};
  return pairOf(row, homeLegScore, awayLegScore);
}

function periodOf(row: Row, { periodNumber, periodType, homeScore, awayScore }: PeriodScore) {
  return { periodNumber, periodType, ...pairOf(row, homeScore, awayScore) };
}

function pairOf(
  row: Row,
  homePoints: Points,
  awayPoints: Points,
  write = (points: number): number | string => points,
): ScorePair {
  const home = homePoints ?? 0;
  const away = awayPoints ?? 0;
  const isHomeFirst = unifiedEventDataIsFirstCompetitorHomeSelector(row);
  return {
    firstScore: write(isHomeFirst ? home : away),
    secondScore: write(isHomeFirst ? away : home),
    isHomeAhead: home > away,
  };
}
