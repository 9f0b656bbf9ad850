/*
 * Turns the match info of a row into the clock text, card counts and score that a live card shows.
 * `matchInfoOf` picks the popular event before the classic one, and the selectors from `./event`
 * supply the rest. `liveBadgeText` takes the match info itself, so code that already holds an
 * event can use it without a row.
 */
import type { Language } from '@/app/i18n';
import { clockTextOf, redCardCountsOf } from '@/offer/match-rules';
import type { MatchInfo } from '@/offer/records';
import { isRacingVirtualSport } from '@/vocabulary';
import { scoreOf } from '../../score/scoreColumns';
import type { EventDataState as Row } from '../rowData';
import {
  unifiedEventDataIsFirstCompetitorHomeSelector,
  unifiedEventDataIsLiveSelector,
  unifiedEventDataNameOrCompetitorsSelector,
  unifiedEventDataSportIdSelector,
  unifiedEventDataSportNodeIdSelector,
} from './event';

const matchInfoOf = (row: Row): MatchInfo | undefined => (row.popularEvent ?? row.event)?.matchInfo;

/**
 * The stage is looked up in the given language with no fallback: a description present only in
 * `de` adds nothing to a `pl` badge, which then reads "67'" for 67:05.
 */
export function liveBadgeText(matchInfo: MatchInfo | undefined, language: Language): string {
  const { matchTime, eventStatus, matchStatusDescription } = matchInfo ?? {};
  const stage = matchStatusDescription?.[language];
  return clockTextOf({ time: matchTime?.time, eventStatus, stage }, language);
}

export const unifiedEventDataLiveBadgeTextSelector = (row: Row) =>
  liveBadgeText(matchInfoOf(row), row.language);

export function unifiedEventDataLiveDataSelector(row: Row) {
  return {
    isLive: unifiedEventDataIsLiveSelector(row),
    ...redCardCountsOf(matchInfoOf(row)?.matchInfoDetails ?? undefined),
    nameOrCompetitors: unifiedEventDataNameOrCompetitorsSelector(row),
  };
}

export const unifiedEventDataScoreSelector = (room: number) => (row: Row) => {
  const { matchScore, matchInfoDetails } = matchInfoOf(row) ?? {};
  // The feed counts a race as a match without goals.
  if (!matchScore || isRacingVirtualSport(unifiedEventDataSportNodeIdSelector(row)))
    return undefined;
  // The details are spread first, so the named fields after them win. Once there is a
  // `matchScore`, a side without a score counts as 0.
  return scoreOf({
    match: {
      ...matchScore.matchScoreDetails,
      homeScore: matchScore.homeScore ?? 0,
      awayScore: matchScore.awayScore ?? 0,
      periodScores: matchScore.periodScores ?? undefined,
      server: matchInfoDetails?.server,
    },
    sportId: unifiedEventDataSportIdSelector(row),
    isHomeFirst: unifiedEventDataIsFirstCompetitorHomeSelector(row),
    lightsFirst: 'whenHomeIsAhead',
    room,
  });
};
