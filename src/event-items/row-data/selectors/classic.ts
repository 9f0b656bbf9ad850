/*
 * Reads the `event` of a row's state and shapes it for cards that need both sides, a single player
 * or the source events of a match-up. A row without an event still gets an answer, made of
 * undefined, false or empty text. Selectors that return an object build a new one at each call, so
 * comparing their results by identity finds a change every time; compare the fields instead.
 */
import { type Fixture, getLocalizedName } from '@/offer/records';
import { COMPETITOR_HOME_AWAY } from '@/vocabulary';
import { getCompetitorByHomeAway, isMatchedPlayer } from '../../competitors/lookups';
import type { EventDataState as Row } from '../rowData';
import { liveBadgeText } from './live';

// What only rows outside the home page ask: live cards, fantasy match-ups, a player's page.

type ExtraInfo = NonNullable<Fixture['extraInfo']>;

const { HOME, AWAY } = COMPETITOR_HOME_AWAY;

export const eventDataExpectedResultingTimeWithMNSelector = ({ event }: Row) => ({
  mn: event?.mn,
  expectedResultingTime: event?.expectedResultingTime,
});

export const eventDataCompetitorHomeSelector = ({ event }: Row) =>
  getCompetitorByHomeAway(event?.competitors, HOME);

export const eventDataCompetitorAwaySelector = ({ event }: Row) =>
  getCompetitorByHomeAway(event?.competitors, AWAY);

export const eventDataCompetitorsHomeAwayIdsSelector = (row: Row) => ({
  homeCompetitorId: eventDataCompetitorHomeSelector(row)?.id,
  awayCompetitorId: eventDataCompetitorAwaySelector(row)?.id,
});

/** The list of players has come, be it empty. */
export const eventDataPlayersResolvedSelector = ({ event }: Row) =>
  Boolean(event?.fixture?.players);

/**
 * Takes the player's id first and the row second. Each outer call makes a new selector function.
 */
export const eventDataAdvancedPlayerPropsSelector =
  (playerId: string) =>
  ({ event, language }: Row) => {
    const competitors = event?.competitors ?? [];
    // If the lookup by side finds nothing, the order of the list decides: the first competitor
    // counts as home, the second as away.
    const home = getCompetitorByHomeAway(competitors, HOME) ?? competitors[0];
    const away = getCompetitorByHomeAway(competitors, AWAY) ?? competitors[1];
    const player = event?.fixture?.players?.find((one) => isMatchedPlayer(one, playerId));
    // `NaN` makes an invalid date, which becomes undefined below. A null passed straight to `Date`
    // would turn into the start of 1970.
    const start = new Date(event?.startTime ?? NaN);
    // The score text below tests `matchScore` itself, so without one it is undefined and not
    // "0:0". When only a home score of 2 is known, the text is "2:0".
    const { homeScore, awayScore } = event?.matchInfo.matchScore ?? {};

    return {
      isPlayerFound: player !== undefined,
      playerDisplayName: getLocalizedName(player?.name, language),
      playerCompetitorId: player?.competitorId ?? undefined,
      homeCompetitorId: home?.id,
      homeTeamName: home?.name ?? '',
      awayCompetitorId: away?.id,
      awayTeamName: away?.name ?? '',
      startTime: Number.isNaN(start.getTime()) ? undefined : start,
      /** Of a match in play. */
      clock: event?.isLive ? liveBadgeText(event.matchInfo, language) : undefined,
      /** Nothing while the feed knows none. */
      score: event?.matchInfo.matchScore ? `${homeScore ?? 0}:${awayScore ?? 0}` : undefined,
      sportId: event?.sportId || undefined,
      isOutright: Boolean(event?.isOutright),
    };
  };

/** The real event in which the home side of a fantasy match-up plays. */
export function eventDataExtraInfoHomeSelector({ event, language }: Row) {
  const info = event?.fixture?.extraInfo;
  // The id and the details come separately, so the id is returned even when the details are
  // absent.
  return sourceEventOf(info?.sourceHomeEventId, info?.sourceHomeEvent, language);
}

export function eventDataExtraInfoAwaySelector({ event, language }: Row) {
  const info = event?.fixture?.extraInfo;
  return sourceEventOf(info?.sourceAwayEventId, info?.sourceAwayEvent, language);
}

/** Nothing is known of the event yet, or any more. */
export const eventDataHideEventDetailsSelector = ({ event }: Row) => !event?.fixture?.competitors;

/**
 * The types are those of the home fields, yet both sides pass through here.
 */
function sourceEventOf(
  id: ExtraInfo['sourceHomeEventId'],
  source: ExtraInfo['sourceHomeEvent'],
  language: string,
) {
  // The name in the row's language goes first, then the plain one. `??` passes over null and
  // undefined, but an empty translation would stay.
  const name = source?.eventName;
  return {
    eventId: id ?? undefined,
    eventName: name?.localizedName?.[language] ?? name?.name,
    sportNodeId: source?.sportNodeId ?? undefined,
    categoryNodeId: source?.categoryNodeId ?? undefined,
    competitionNodeId: source?.competitionNodeId ?? undefined,
  };
}
