/*
 * Feeds raw messages to the featured menu's store and checks which entries result, in what order,
 * and where they lead. The store is shared by the whole module, so it is put back to its initial
 * state, and the recorded calls are forgotten, before each test. The helpers build messages with a
 * fixed `dataId` and sport, and `menu()` reads the state afresh on each call.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { entryTarget } from './entry';
import { featuredMenuActivate, featuredMenuDeactivate, useFeaturedSportsMenuStore } from './store';

const menu = useFeaturedSportsMenuStore.getState;

const side = (name: string) => ({
  id: name,
  homeAway: 'HOME',
  name: { name: 'Plain', localizedName: { pl: name } },
});
const activation = (id: unknown, type: string, data: object) => ({
  id,
  dataId: 'match',
  data: { type, data },
  configuration: { sportNodeId: 'tenis' },
});
const match = (id: unknown, fixture: object = { competitors: [side('Iga'), side('Ola')] }) =>
  activation(id, 'event', { fixture });

beforeEach(() => {
  useFeaturedSportsMenuStore.setState(useFeaturedSportsMenuStore.getInitialState());
  forgetRecordedCalls();
});

test('an entry activated again keeps its place, unless it was taken away in between', () => {
  for (const id of ['a', 'b', 'c']) featuredMenuActivate(match(id));
  // The second activation of `b` replaces its names in place, so the ids stay a, b, c. After the
  // deactivation below it counts as new and goes to the end.
  featuredMenuActivate(match('b', { competitors: [side('Ewa'), side('Iza')] }));
  expect(menu().ids).toEqual(['a', 'b', 'c']);
  expect(menu().items.get('b')?.competitorsName).toBe('Ewa - Iza');

  featuredMenuDeactivate({ id: 'b' });
  featuredMenuActivate(match('b'));
  expect(menu().ids).toEqual(['a', 'c', 'b']);
});

// The last column is the number of reports expected. The first four messages fail the loose schema
// and are dropped in silence; the last passes it and is reported by the strict one.
test.each([
  ['a number for an id', match(5), 0],
  ['another kind', activation('a', 'player', { name: 'Iga' }), 0],
  ['an empty record', activation('a', 'competition', {}), 0],
  ['an empty fixture', match('a', {}), 0],
  ['odd competitors', match('a', { competitors: 'Iga' }), 1],
])('an activation with %s is dropped', (_, message, reports) => {
  featuredMenuActivate(message);
  expect(menu().ids).toBeNull();
  expect(recordedCalls('reporter')).toHaveLength(reports);
});

test.each([
  [match('a', { categoryNodeId: 'swiat', competitionNodeId: 'puchar' }), 'prematchEvent'],
  [match('a'), 'prematchCompetitions'],
  [
    activation('a', 'competition', { parentNodeId: 'swiat', competitionNameId: 'puchar' }),
    'prematchGames',
  ],
])('an entry opens the deepest screen that its ids allow (%#)', (message, screen) => {
  featuredMenuActivate(message);
  const { path } = entryTarget(menu().items.get('a')!, '');
  expect(path).toMatchObject({ mobile: `dashboard/sports/${screen}` });
});
