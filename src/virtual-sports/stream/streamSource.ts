import { ownValue } from '@/kit/data';
import type { Fixture } from '@/offer/records';
import { decodeSportHierarchyPath, getAtpTournamentId, isRacingVirtualSport } from '@/vocabulary';
import type { ActiveNodes } from '../activeNodes';

export type VirtualSportsStreamSource =
  | { type: 'iframe'; competitionId: string; competitionPath: string }
  | { type: 'widget'; url: string };

/** The widget's code for a competition, by the number that ends the competition's id. */
const TOURNAMENT_IDS: Record<string, string> = {
  1993: 'vbl',
  2448: 'vfc',
  13933: 'vfnc',
  14149: 'vflm',
  15446: 'vfwc',
  26654: 'vfas',
  28199: 'vfcc',
  34616: 'vfb',
};

/**
 * The stream of the event, as far as its fixture tells; else that of the list. Races and the tennis
 * legends are on a page of the provider's own.
 */
export function getStreamSource(
  baseUrl: string,
  list: ActiveNodes,
  fixture?: Fixture,
): VirtualSportsStreamSource {
  const { isRacing, competitionId = '', competitionPath = '' } = placeOf(fixture) ?? list;
  if (isRacing || getAtpTournamentId(competitionPath))
    return { type: 'iframe', competitionId, competitionPath };

  const sport = sportCodeOf(competitionId) ?? sportCodeOf(list.competitionId);
  return { type: 'widget', url: sport ? `${baseUrl}#sport=${sport}` : baseUrl };
}

function placeOf(fixture: Fixture | undefined) {
  const competitionId = fixture?.path?.competitionId ?? '';
  const competitionPath = fixture?.path?.competitionPath ?? '';
  const sportNodeId =
    fixture?.path?.sportNodeId ||
    fixture?.sportNodeId ||
    decodeSportHierarchyPath(competitionPath).sportNodeId;
  if (!sportNodeId && !competitionId && !competitionPath) return undefined;
  return { isRacing: isRacingVirtualSport(sportNodeId), competitionId, competitionPath };
}

function sportCodeOf(competitionId = '') {
  return ownValue(TOURNAMENT_IDS, competitionId.split(':').at(-1) ?? '');
}
