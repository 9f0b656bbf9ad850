import { eventId, market, name } from '@/offer/testing/records';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { matchUp, receive } from '../testing/matchUps';
import { fantasyApplyFilters, type FantasyFilters } from './filters';
import {
  fantasyEventNameSelector,
  fantasyGridIdsSelector,
  fantasyGridSidesSelector,
  fantasyIdsSelector,
  fantasyIsLoadingSelector,
  fantasySelectedCompetitionNameSelector,
  fantasyUniqueCompetitionsSelector,
} from './selectors';
import { useFantasyStore } from './store';

const NOW = new Date('2030-01-02T12:00:00Z');
const state = useFantasyStore.getState;
const listed = () => fantasyIdsSelector(NOW)(state());
const setList = (...items: object[]) => receive('R_FANTASY_EVENTS', { items });

beforeEach(() => {
  useFantasyStore.setState(useFantasyStore.getInitialState());
  forgetRecordedCalls();
});

test('the list follows the feed, with one entry for each id', () => {
  setList(matchUp(1), matchUp(2, {}, 'DERBY'), matchUp(1));
  receive('R_ADD_FANTASY', { item: matchUp(3, {}, 'SOMETHING_NEW') });
  receive('R_ADD_FANTASY', { item: matchUp(1, {}, 'PLAYERS') });
  receive('R_UPDATE_FANTASY_EVENT', { item: matchUp(2, { mn: 7 }).event });
  expect(state().items.values()).toMatchObject([
    { category: 'PLAYERS', event: { id: eventId(1) } },
    { category: 'DERBY', event: { id: eventId(2), mn: 7 } },
    { category: 'CLASSICS', event: { id: eventId(3) } },
  ]);

  receive('R_REMOVE_FANTASY', { eventId: eventId(2) });
  expect(listed()).toEqual([eventId(1), eventId(3)]);
  setList(matchUp(4));
  expect(listed()).toEqual([eventId(4)]);
});

test('what a message does not change stays the same object', () => {
  setList(matchUp(1), matchUp(2));
  const [ids, first] = [listed(), state().items.get(eventId(1))];
  const markets = [market('1', [2, 3, 5])];

  receive('R_UPDATE_FANTASY_EVENT', { item: matchUp(2, { markets }).event });
  expect(listed()).toBe(ids);
  setList(matchUp(1), matchUp(2));
  expect(state().items.get(eventId(1))).toBe(first);
});

test.each([
  ['another feed', 'R_SET_PLAYER_PROPS', { items: [] }, false],
  ['an update of a stranger', 'R_UPDATE_FANTASY_EVENT', { item: matchUp(9).event }, false],
  ['the removal of a stranger', 'R_REMOVE_FANTASY', { eventId: eventId(9) }, true],
  ['a grid reply without a grid', 'R_UPDATE_FANTASY_GRID', {}, true],
  ['a list without items', 'R_FANTASY_EVENTS', {}, 'throws'],
  ['an addition without an event', 'R_ADD_FANTASY', { item: {} }, 'throws'],
])('%s changes nothing', (_, type, fields, outcome) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  setList(matchUp(1));
  receive('R_FANTASY_GRID', { grid: { DERBY: [matchUp(1).event] } });
  const { items, grid } = state();

  if (outcome === 'throws') expect(() => receive(type, fields)).toThrow();
  else expect(receive(type, fields)).toBe(outcome);
  expect(state().items).toBe(items);
  expect(state().grid).toBe(grid);
  expect(recordedCalls('reporter')).toEqual([]);
  log.mockRestore();
});

test('an event that cannot be rendered is reported, and costs only itself', () => {
  setList({ event: { id: eventId(1) } }, {}, matchUp(2));
  expect(listed()).toEqual([eventId(2)]);
  expect(recordedCalls('reporter')).toHaveLength(2);
});

test('an empty list does not end the loading, any grid does', () => {
  setList();
  expect(fantasyIsLoadingSelector(state())).toBe(true);
  receive('R_FANTASY_GRID', { grid: {} });
  expect(fantasyIsLoadingSelector(state())).toBe(false);
});

test("a category's question keeps what is its own, and waits for the answer", () => {
  state().startCategory('ALL');
  setList(matchUp(1), matchUp(2, {}, 'DERBY'));
  state().startCategory('DERBY');
  expect([listed(), state().hasList]).toEqual([[eventId(2)], false]);
  setList();
  state().startCategory('DERBY');
  expect([listed(), state().hasList]).toEqual([[], true]);
});

test('a late answer to the question before puts no other category under the title', () => {
  state().startCategory('DERBY');
  setList(matchUp(1));
  expect([listed(), state().hasList]).toEqual([[], false]);
  setList(matchUp(1), matchUp(2, {}, 'DERBY'));
  receive('R_ADD_FANTASY', { item: matchUp(3) });
  expect([listed(), state().hasList]).toEqual([[eventId(2)], true]);
});

test('a grid replaces the last one whole, and names events that the list lacks', () => {
  const competitors = [{ id: 'c1', name: name('Spark', { pl: '' }), homeAway: 'AWAY' }];
  const { event } = matchUp(2, { fixture: { competitors, eventName: name('Duel', { pl: '' }) } });
  receive('R_FANTASY_GRID', { grid: { CLASSICS: [matchUp(1).event] } });
  receive('R_UPDATE_FANTASY_GRID', { grid: { PLAYERS: [event] } });

  expect(fantasyGridIdsSelector('CLASSICS')(state())).toEqual([]);
  expect(fantasyEventNameSelector(event.id, 'pl')(state())).toBe('Duel');
  expect(fantasyGridSidesSelector(event.id, 'PLAYERS', 'pl')(state())).toEqual([
    { id: 'c1', name: '' },
    {},
  ]);
});

describe('filters', () => {
  beforeEach(() => {
    const cup = (text: string) => ({
      competitionId: 'cup',
      competitionName: name('Cup', { pl: text }),
    });
    const eventName = name('Spark vs. Wave', { pl: 'Iskra vs. Żagiel' });
    const league = { competitionId: 'league', competitionName: 'Liga' };
    setList(
      matchUp(1, { fixture: { startTime: '2030-01-02T12:30:00Z', path: cup('Puchar') } }),
      matchUp(2, { fixture: { startTime: '2030-01-02T14:00:00Z', path: league, eventName } }),
      matchUp(3, { fixture: { startTime: null, path: cup('Inny') } }),
      matchUp(4, { fixture: { path: null } }),
    );
  });

  test.each<[Partial<FantasyFilters>, number[]]>([
    [{ searchText: '  ' }, [1, 2, 3, 4]],
    [{ timeFilter: '1h' }, [1]],
    [{ timeFilter: '3h', selectedCompetitionId: 'league' }, [2]],
    [{ selectedCompetitionId: 'cup' }, [1, 3]],
    [{ searchText: ' ŻAGIEL ' }, [2]],
    [{ searchText: 'wave' }, [2]],
    [{ searchText: 'puchar' }, []],
  ])('%j', (filters, numbers) => {
    expect(fantasyApplyFilters(state().items, { ...state().filters, ...filters }, NOW)).toEqual(
      numbers.map(eventId),
    );
  });

  test('a league is named by its first event, and loses its name with its last', () => {
    state().setSelectedCompetitionId('league');
    expect(fantasyUniqueCompetitionsSelector('pl')(state())).toEqual([
      { competitionId: 'cup', competitionName: 'Puchar' },
      { competitionId: 'league', competitionName: 'Liga' },
    ]);
    expect(fantasySelectedCompetitionNameSelector('pl')(state())).toBe('Liga');

    receive('R_REMOVE_FANTASY', { eventId: eventId(2) });
    expect(fantasySelectedCompetitionNameSelector('pl')(state())).toBeNull();
    expect(listed()).toEqual([]);
  });
});
