/*
 * Builds the map of texts that a name template is filled from. Specifiers go in first, competitors
 * and the event's name are laid over them, then come the texts read from the fixture. The special
 * arguments run last, because they look up what the earlier steps have written.
 */
import type { Competitor, SpecifierValues } from '@/vocabulary';
import type { SpecialArgument } from '../market-types/schemas';
import type { Fixture } from '../records/fixture';
import { writePlayerName } from './playerNames';

/** What names read of an `Event`. */
export interface NamedEvent {
  name: string;
  competitors?: Competitor[];
  fixture?: Fixture;
}

/** Placeholder name to text. */
export type NameArguments = Record<string, string>;

export function getCompetitorsArguments({ competitors = [] }: NamedEvent): NameArguments {
  return Object.fromEntries(competitors.map(({ name }, index) => [`competitor${index + 1}`, name]));
}

export function getAllArguments(
  event: NamedEvent,
  specifierValues: SpecifierValues | null | undefined,
  specialArguments: readonly SpecialArgument[] = [],
): NameArguments {
  const all: NameArguments = {
    ...specifierValues,
    ...getCompetitorsArguments(event),
    event: event.name,
  };

  const bestOf = event.fixture?.exProperties?.BR_BEST_OF;
  if (bestOf) all.fixtureBrBestOf = String(bestOf);

  // An unknown player leaves the raw specifier in place, so "sr:player:8" is shown as it is.
  const playerId = specifierValues?.player;
  const playerName =
    playerId && event.fixture?.players?.find(({ id }) => id === playerId)?.name?.name;
  if (playerName) all.player = writePlayerName(playerName);

  for (const { action, name, targetName, cases } of specialArguments) {
    if (action !== 'match') continue;
    // Read once per argument, so a value written below is not matched again. The loop does not
    // stop at a match: of two cases with the same expression, the later one wins.
    const current = all[name];
    for (const { expression, value } of cases) if (expression === current) all[targetName] = value;
  }
  return all;
}
