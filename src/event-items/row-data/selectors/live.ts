import { type Language, translatorOf } from '@/app/i18n';
import type { MatchInfo } from '@/offer/records';
import { EVENT_STATUS } from '@/vocabulary';
import { scoreOf } from '../../score/scoreColumns';
import type { EventDataState as Row } from '../rowData';
import {
  unifiedEventDataIsFirstCompetitorHomeSelector,
  unifiedEventDataIsLiveSelector,
  unifiedEventDataNameOrCompetitorsSelector,
  unifiedEventDataSportIdSelector,
} from './event';

const matchInfoOf = (row: Row): MatchInfo | undefined => (row.popularEvent ?? row.event)?.matchInfo;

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

export function unifiedEventDataScoreSelector(row: Row) {
  const { matchScore, matchInfoDetails } = matchInfoOf(row) ?? {};
  if (!matchScore) return undefined;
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
  });
}
