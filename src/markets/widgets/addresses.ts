/*
 * Builds the paths and addresses of the widgets' pages from ids, without any state. A stream takes
 * the legends template when its path names such a tournament, else the general one filled with a
 * racing code or the competition's own.
 */
import { parseAddress } from '@/kit/data';
import { getAtpTournamentId, getRacingVirtualSportStreamId } from '@/vocabulary';

export interface StatisticsSubject {
  matchId: string;
  seasonId?: string;
  sportId: string;
}

const RACING_HOST = 'vsk';

/**
 * The default replaces only an undefined season; an empty one leads to the sport's page.
 */
export function getStatisticsPath({ matchId, seasonId = '1', sportId }: StatisticsSubject): string {
  // The match's id may come from a link.
  if (matchId) return `match/${encodeURIComponent(matchId)}`;
  return seasonId ? `${sportId}/season/${seasonId}` : sportId;
}

export function getVirtualSportsIframeUrl(
  eventId: string,
  competitionId: string,
  template?: string,
  competitionPath = '',
  legendsTemplate?: string,
): string | undefined {
  const tournamentId = getAtpTournamentId(competitionPath);
  // A legends template that does not parse gives undefined, with no return to the general one.
  if (tournamentId && legendsTemplate)
    return parseAddress(legendsTemplate.replaceAll('{tournamentId}', String(tournamentId)))?.href;

  const racingCode = getRacingVirtualSportStreamId(competitionPath.split('/')[0]);
  const code = racingCode ?? codeOf(competitionId);
  if (!code || !template) return undefined;

  // Functions, because a "$" in a replacing text would be read as a pattern.
  return template
    .replaceAll('{hostCompetitionId}', () => (racingCode ? RACING_HOST : code))
    .replaceAll('{competitionId}', () => code)
    .replace('{extractedId}', /(?:^|:)match:(\d+)/.exec(eventId)?.[1] ?? '');
}

/**
 * Takes the part between the first and second "#", or the whole id without one, up to its colon:
 * "x#VFL:1#z" gives "vfl".
 */
function codeOf(competitionId: string) {
  const [whole = '', afterFeed = whole] = competitionId.split('#');
  return afterFeed.split(':')[0]?.toLowerCase();
}
