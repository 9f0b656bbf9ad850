/*
 * Answers a question about a path with the current season of the virtual league found there, then
 * passes on the changes that league announces. Each record is rebuilt from the league when it is
 * sent, so a new season appears under its own number. A path without a league gets a null item and
 * no updates.
 */
import { z } from 'zod';
import type { Area } from '../../frame/area';
import { timeText } from '../../frame/clock';
import type { Frame } from '../../frame/frame';
import type { Competition } from '../catalogue/competitions';
import { createVirtuals, type Season } from '../virtuals';
import { nameRecord, words } from '../words';
import { NOTIFICATIONS_PATH } from './paths';
import { ASKED, subscription } from './subscription';

/** Offer notifications: the running season of a virtual league. Races have none. */
export function seasonFeed(frame: Frame): Area {
  const virtuals = frame.shared(createVirtuals);

  const season = subscription(
    { type: ASKED.type, path: z.string().min(1), subscriptionId: ASKED.subscriptionId },
    ({ path }, reply) => {
      const league = virtuals.leagueAt(path);
      const item = () => (league ? seasonRecord(league.competition, league.season()) : null);
      reply('R_ACTIVE_SEASON', { path, item: item() });
      // `subscription` expects a stop function even when there is nothing to follow.
      if (!league) return () => {};
      return league.onSeasonChange((change) => {
        if (change === 'rounds-changed')
          return reply('R_ACTIVE_SEASON_ROUND_UPDATED', { path, item: item() });
        // The deactivation names only the path, so it must precede the activation that fills the
        // same path again.
        reply('R_ACTIVE_SEASON_DEACTIVATE', { path });
        reply('R_ACTIVE_SEASON_ACTIVATE', { path, item: item() });
      });
    },
  );

  return { sockets: [{ path: NOTIFICATIONS_PATH, questions: { Q_ACTIVE_SEASON: season } }] };
}

/**
 * The record's id comes from the season number, so season 12 becomes `vs12`; the competition's id
 * goes into `competitionId`.
 */
function seasonRecord({ id, nodeId }: Competition, season: Season) {
  return {
    id: `vs${season.number}`,
    nodeId,
    name: nameRecord(words(`Sezon ${season.number}`, `Season ${season.number}`)),
    ...spanOf(season),
    competitionId: id,
    rounds: season.rounds.map((round) => ({
      roundId: round.id,
      name: round.name,
      ...spanOf(round),
    })),
  };
}

function spanOf({ startMs, endMs }: { startMs: number; endMs: number }) {
  return { startTime: timeText(startMs), endTime: timeText(endMs) };
}
