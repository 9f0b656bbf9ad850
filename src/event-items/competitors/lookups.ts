/*
 * Looks up a competitor by side and matches a player by id. Both accept missing data: no list
 * gives undefined, and without mappings only the player's own id can match.
 */
import type { FixturePlayer } from '@/offer/records';
import type { Competitor, COMPETITOR_HOME_AWAY } from '@/vocabulary';

export function getCompetitorByHomeAway<C extends Pick<Competitor, 'homeAway'>>(
  competitors: readonly C[] | undefined,
  side: keyof typeof COMPETITOR_HOME_AWAY,
): C | undefined {
  return competitors?.find(({ homeAway }) => homeAway === side);
}

/** The id may be ours or another provider's. */
export function isMatchedPlayer({ id, mappings }: FixturePlayer, playerId: string): boolean {
  return id === playerId || Object.values(mappings ?? {}).includes(playerId);
}
