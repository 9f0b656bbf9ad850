/*
 * Checks the favourites against the real store, its storage and a test operator. The first test
 * covers toggling and saving. The second lets the clean-up hook ask which events still exist and
 * marks another one meanwhile, to see which favourites each kind of answer leaves.
 */
import { getQueryClient } from '@/kit/query';
import { storage } from '@/platform/storage';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import {
  favouriteLiveEventsIdsSelector,
  favouriteLiveEventUniqueIdsSelector,
  useFavouritesStore,
  useRemoveNonExistentFavourites,
} from '.';

const operator = withOperator();

const RUNNING = 'of#op:match:2001';
const ENDED = 'of#op:match:2002';
const UNKNOWN = 'of#op:match:1';
const LATE = 'of#op:match:2';

const favourites = useFavouritesStore.getState;
const toggle = (id: string, sportId = '1') =>
  favourites().toggleLiveEvent({ id, sportId, competitionId: '' });

function Host() {
  useRemoveNonExistentFavourites();
  return null;
}

// `setState` merges, so the lists are emptied and the actions stay.
beforeEach(() => useFavouritesStore.setState({ marketIds: [], liveEvents: [] }));
afterEach(() => getQueryClient().clear());

test('an event marked with and without its sport goes with one tap, and every change is saved', () => {
  // The same id with sport '1' and with '' makes two entries but one unique id. The third toggle
  // finds the entry with sport '1' and removes both.
  toggle(RUNNING);
  toggle(RUNNING, '');
  expect(favouriteLiveEventUniqueIdsSelector(favourites())).toEqual([RUNNING]);
  toggle(RUNNING);

  // Pinning 1 and 18, then removing 1 and pinning it again, puts it at the end: 18, 1.
  for (const id of ['1', '18']) favourites().addMarketId(id);
  favourites().removeMarketId('1');
  favourites().addMarketId('1');
  expect(JSON.parse(storage.getItem('tx_favourites') ?? '')).toEqual({
    state: { marketIds: ['18', '1'], liveEvents: [] },
    version: 1,
  });
});

test.each([
  { what: 'the answer', failure: { delay: 100 }, left: [RUNNING, LATE] },
  { what: 'a 404', failure: { delay: 100, status: 404 }, left: [LATE] },
  { what: 'another failure', failure: { status: 400 }, left: [RUNNING, ENDED, UNKNOWN, LATE] },
  {
    what: 'a wrong answer',
    failure: { status: 200, body: [{ id: RUNNING }] },
    left: [RUNNING, ENDED, UNKNOWN, LATE],
  },
])('after $what a star tapped during the check is still there', async ({ failure, left }) => {
  const path = '/online-api/v1/events/by-ids';
  // The event has ended, so a proper answer removes it, along with the id that the operator does
  // not know. A 404 removes all three ids that were asked for. Other failures and an answer of the
  // wrong shape remove nothing.
  await operator.control.event({ id: ENDED, status: 'ENDED' });
  await operator.control.fail({ method: 'POST', path, ...failure });
  for (const id of [RUNNING, ENDED, UNKNOWN]) toggle(id);

  await mount(
    <>
      <Host />
      <Host />
    </>,
  );
  // Marked after the hook has mounted with the first three, so this id must survive in each case.
  toggle(LATE);

  await eventually(() => expect(getQueryClient().isFetching()).toBe(0));
  expect(favouriteLiveEventsIdsSelector(favourites())).toEqual(left);
  // Two hosts are mounted, yet they share one request.
  expect(await operator.control.requests({ path })).toHaveLength(1);
});
