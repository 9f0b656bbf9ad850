/*
 * Checks how sectionsOf groups, orders and titles events, using a small hierarchy of two
 * categories.
 */
import { liveEvent, states } from '../testing/liveEvents';
import { sectionsOf } from './sections';

const details = new Map([
  ['s/pl', { name: 'Polska', icon: '', order: 1 }],
  ['s/en', { name: 'Anglia', icon: '', order: 2 }],
  ['s/pl/cup', { name: 'Puchar', icon: '', order: 0 }],
  ['s/pl/league', { name: 'Liga', icon: '', order: 7 }],
  ['s/en/league', { name: 'Liga', icon: '', order: 1 }],
]);

/**
 * Only undefined brings in the default, so null, as for event 7, really means an event without a
 * competition.
 */
const at = (path: string, roundName?: string, competitionId: string | null = path) =>
  liveEvent({ event: { path, competitionId, roundName } });

test('sections go by category, then by competition; what has no order comes last', () => {
  const events = states({
    1: at('s/x/a', undefined, 'atp_legends'),
    2: at('s/en/league'),
    3: at('s/pl/cup', 'Finał'),
    4: at('s/pl/league'),
    5: at('s/pl/cup', 'Półfinał'),
    6: at('s/x/b', undefined, 'atp_legends'),
    7: at('s/pl/league', undefined, null),
  });
  const shown = sectionsOf(events, details).map(
    ({ competitionGroupName, data }) =>
      `${competitionGroupName}: ${data.map((id) => id.at(-1)).join()}`,
  );
  // The cup's order of 0 counts as none, so it follows the league with 7. Its title keeps the
  // round of event 3, the first in it, and event 7 appears nowhere.
  expect(shown).toEqual([
    'Polska - Liga: 4',
    'Polska | Finał - Puchar: 3,5',
    'Anglia - Liga: 2',
    'sb_live:virtualTennisAtp: 1,6',
  ]);
});
