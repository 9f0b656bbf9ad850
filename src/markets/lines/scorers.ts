import type { FixturePlayer } from '@/offer/records';
import type { SelectionID } from '@/vocabulary';
import type { Line } from './line';

/** By selection, the event's players who can still score: those whose selection is on. */
export function scorersOf(
  { selections }: Line,
  players: readonly FixturePlayer[] | null | undefined,
): ReadonlyMap<SelectionID, FixturePlayer> {
  const byId = new Map(players?.map((player) => [player.id, player]));
  return new Map(
    selections.flatMap(({ id, isActive }) => {
      const player = isActive && byId.get(id);
      return player ? [[id, player]] : [];
    }),
  );
}
