/*
 * Makes small hierarchy nodes and seasons for tests out of paths and round ids.
 */
import { OWN_NODE, type SportHierarchyNode } from '@/hierarchy/tree/node';
import type { VirtualSeason } from '../season/schemas';

/** A sport, or a competition under its sport. */
export function node(path: string, order = 0): SportHierarchyNode {
  // The middle piece is skipped: `a/b/c` becomes competition `id:c` under `a`, while `a/b` still
  // counts as a sport.
  const [sport = '', , competition] = path.split('/');
  const place = competition
    ? ({ type: 'COMPETITION', parentPath: sport, competitionId: `id:${competition}` } as const)
    : ({ type: 'SPORT', parentPath: 'all-sports' } as const);
  return { ...OWN_NODE, id: path, name: path, icon: '', path, order, ...place };
}

export function season(...roundIds: string[]): VirtualSeason {
  const startTime = '2030-01-01T12:00:00Z';
  return { rounds: roundIds.map((roundId) => ({ roundId, name: { name: roundId }, startTime })) };
}
