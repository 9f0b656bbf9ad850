import { z } from 'zod';
import type { Area } from '../../frame/area';
import { timeText } from '../../frame/clock';
import type { Frame } from '../../frame/frame';
import { COMPETITIONS } from '../catalogue/competitions';
import { createVirtuals, type Season } from '../virtuals';
import { nameRecord, words } from '../words';
import { NOTIFICATIONS_PATH } from './paths';
import { ASKED, subscription } from './subscription';

const LEAGUE = COMPETITIONS.virtualFootball;

/** Offer notifications: the running season of virtual football. Races have none. */
export function seasonFeed(frame: Frame): Area {
  const virtuals = frame.shared(createVirtuals);

  const season = subscription(
    { type: ASKED.type, path: z.string().min(1), subscriptionId: ASKED.subscriptionId },
    ({ path }, reply) => {
      const item = () => (path === LEAGUE.path ? seasonRecord(virtuals.season()) : null);
      reply('R_ACTIVE_SEASON', { path, item: item() });
      return virtuals.onSeasonChange((change) => {
        if (path !== LEAGUE.path) return;
        if (change === 'rounds-changed')
          return reply('R_ACTIVE_SEASON_ROUND_UPDATED', { path, item: item() });
        reply('R_ACTIVE_SEASON_DEACTIVATE', { path });
        reply('R_ACTIVE_SEASON_ACTIVATE', { path, item: item() });
      });
    },
  );

  return { sockets: [{ path: NOTIFICATIONS_PATH, questions: { Q_ACTIVE_SEASON: season } }] };
}

function seasonRecord(season: Season) {
  return {
    id: `vs${season.number}`,
    nodeId: LEAGUE.nodeId,
    name: nameRecord(words(`Sezon ${season.number}`, `Season ${season.number}`)),
    ...spanOf(season),
    competitionId: LEAGUE.id,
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
