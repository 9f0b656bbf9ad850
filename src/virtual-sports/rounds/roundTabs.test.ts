/*
 * Checks how races are grouped into tabs and how a race is turned into runner rows. Both functions
 * are pure, so the tests feed them hand-made records and compare the whole result, order included.
 */
import { eventId, item, market, marketType, name } from '@/offer/testing/records';
import { racingGroupsOf, runnerRowsOf } from './roundTabs';

/**
 * Built from local date parts, so the expected labels read 09:05 in whichever time zone the tests
 * run.
 */
const at = (minute: number) => new Date(2030, 0, 1, 9, minute).toISOString();
const race = (number: number, title: string, startTime?: string) =>
  item(number, { fixture: { eventName: name(title), startTime } });

test('races of one name share a tab with their earliest start; ties go by name, no start last', () => {
  const races = [
    race(1, 'Late'),
    race(2, 'Park', at(10)),
    race(3, 'Park', at(5)),
    race(4, 'Downs', at(5)),
    race(5, 'Park', 'soon'),
  ];
  // 'soon' parses to no date, so race 5 sorts last, yet it joins Park, whose place and label came
  // from race 3.
  expect(racingGroupsOf(races, 'pl')).toEqual([
    { id: 'Downs', name: 'Downs', time: '09:05', eventIds: [eventId(4)] },
    { id: 'Park', name: 'Park', time: '09:05', eventIds: [3, 2, 5].map(eventId) },
    { id: 'Late', name: 'Late', time: '', eventIds: [eventId(1)] },
  ]);
});

const runners = (title: string, ...states: boolean[]) =>
  market('1', [], {
    name: name(title),
    selections: states.map((isActive, index) => ({ id: `${title}${index}`, isActive })),
  });

test('the dictionary names the market of the runners where the feed does not', () => {
  // Place stands first in the list, so without the lookup of '600' the row would be Place0.
  const win = { ...runners('Win', true), name: undefined, marketType: '600' };
  const race = item(1, { markets: [runners('Place', true), win] });
  const typeOf = (id: string) => (id === '600' ? marketType({ n: 'Win' }) : undefined);
  expect(runnerRowsOf(race, typeOf)).toMatchObject([{ selectionId: 'Win0' }]);
});

// One active runner is enough to put a market on offer, and then its inactive runners get rows
// too. With no active runner anywhere, a single row without a selection is left.
test.each([
  [
    [runners('Place', true), runners('Win', false, true)],
    ['Win0', 'Win1'],
  ],
  [[runners('Win', false), runners('Place', true)], ['Place0']],
  [[runners('Win', false)], [undefined]],
])('the runners are those of "Win", else of the first market on offer (%#)', (markets, ids) => {
  expect(runnerRowsOf(item(1, { markets })).map(({ selectionId }) => selectionId)).toEqual(ids);
});
