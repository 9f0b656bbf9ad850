/*
 * Runs the carousel's data path against a simulated operator: a test publishes a document, then
 * looks at the banners that come out, the requests that went in, and what was logged and reported.
 * The first tests call the fetch directly; the later ones mount components to follow retries, the
 * first showing and the refetches after a market or an event closes. The query cache and the
 * recorded calls outlive a single step, so they are cleared between checks and tests.
 */
import { useEffect } from 'react';
import { getQueryClient } from '@/kit/query';
import { eventItemSelector, store } from '@/offer/store';
import { withOfferApp } from '@/offer/testing/offerApp';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { eventually, pause } from '@/testing/mount';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { CarouselItemEffect } from './banner/CarouselItemEffect';
import { CarouselEvents } from './CarouselEvents';
import { carouselQuery, fetchCarouselData, refetchCarousel } from './query';
import { bound, written } from './testing';
import { useCarouselData } from './useCarouselData';

const MATCH = 'of#op:match:1001';
const LIVE = 'of#op:match:2001';
const DOCUMENT = '/cdn/bot_config.json';
const EVENTS = '/online-api/v1/events/by-ids';

const { operator, start } = withOfferApp();
/**
 * Replaces the whole document, so each call states everything that the carousel is to find there.
 */
const publish = (document: unknown) =>
  operator.control.set({ cdn: { 'bot_config.json': document } });
const fetchIds = async () => (await fetchCarouselData()).map(({ id }) => id);
const requests = (path: string) => operator.control.requests({ path });

/**
 * Takes the `type` tag of each report and then forgets the calls, so a second call in the same
 * test returns only what was reported since the first.
 */
function takeReports() {
  const types = recordedCalls('reporter').map(({ args: [, context] }) => context);
  forgetRecordedCalls();
  return types.map((context) => (context as { tags: { type: string } }).tags.type);
}

let logged: jest.SpyInstance;
beforeEach(() => {
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  // With an endless `gcTime` no cached query is dropped on a timer while a test runs; the `clear`
  // after each test empties the cache instead.
  getQueryClient().setDefaultOptions({ queries: { gcTime: Infinity } });
});
afterEach(() => {
  logged.mockRestore();
  getQueryClient().clear();
});

// The first banner has the priority 9, is marked hidden and has a period long past, yet it comes
// out first: none of these counts. The written empty `eventName` also survives, because only
// members that are absent are filled in from the event.
test('published banners come in the order written, the bound ones completed by one request', async () => {
  const over = 'of#op:match:2002';
  await operator.control.event({ id: over, status: 'ENDED' });
  await publish([
    written({ id: 'plain', priority: 9, isHidden: true, time: { activeFrom: 0, activeTo: 1 } }),
    bound('of#op:match:1002', { id: 'draft', status: 'draft' }),
    bound(LIVE, { id: 'live' }),
    bound(LIVE, { id: 'own words' }, { eventName: '' }),
    bound(over),
    bound('of#op:match:404'),
  ]);

  expect(await fetchCarouselData()).toMatchObject([
    { id: 'plain' },
    { id: 'live', data: { competitionPath: 'pilka_nozna/polska/ekstraklasa' } },
    { id: 'own words', data: { eventName: '' } },
  ]);
  // The ids go out as the banners name them, so LIVE appears twice. The draft's id is missing
  // because drafts are dropped before the ids are gathered.
  expect(await requests(EVENTS)).toMatchObject([
    { body: { ids: [LIVE, LIVE, over, 'of#op:match:404'] } },
  ]);
});

// In the last row each banner is refused on its own, the second for its empty event id. A list
// that loses all its banners this way is a failure, unlike one that was published empty.
test.each([
  ['is missing', null, 'fetch failed'],
  ['is no list', {}, 'validation error:'],
  ['has only odd banners', [written({ type: 'poster' }), bound('')], 'validation error:'],
])('a document that %s counts as a failure', async (_, document, message) => {
  await publish(document);
  await expect(fetchIds()).rejects.toThrow();
  expect(logged.mock.calls[0]?.[0]).toBe(`Carousel CONFIG ${message}`);
  expect(takeReports()).toContain('[carousel]');
  expect(await requests(EVENTS)).toEqual([]);
});

test('an odd banner costs only itself, and an odd button only the button', async () => {
  const [button, odd] = [{ type: 'buttonLink' }, { type: 'hologram' }];
  const soon = { activeFrom: 'soon', activeTo: 1 };
  await publish([
    written({ type: 'poster' }),
    bound(''),
    written({ time: soon }),
    null,
    written({ id: 'plain', actions: [odd, button] }),
  ]);
  expect(await fetchCarouselData()).toMatchObject([{ id: 'plain', actions: [button] }]);
  // Five reports for five odd records: the poster, the empty event id, the unreadable date, the
  // null and the hologram button.
  expect(recordedCalls('reporter')).toHaveLength(5);
  forgetRecordedCalls();
});

// Losing the events request must not reject the whole fetch. With no events to match, the bound
// banner is dropped and the plain one stays.
test('without an answer about the events only the bound banners go', async () => {
  await publish([bound(MATCH), written({ id: 'plain' })]);
  await operator.control.fail({ path: EVENTS, status: 500 });
  expect(await fetchIds()).toEqual(['plain']);
  expect(logged.mock.calls[0]?.slice(0, 2)).toMatchObject([
    'Carousel EVENTS fetch failed',
    { status: 500 },
  ]);
  expect(takeReports()).toEqual(['[carousel] events']);
});

test('banners that fail are asked for again while the page has focus; that there are none is an answer', async () => {
  const { Screen, blur } = createScreen();
  const fetches = async () => (await requests(DOCUMENT)).length;
  await publish([]);
  // Two failures and then an empty list make three fetches. The pause that follows shows that the
  // empty list ended the attempts.
  await operator.control.fail({ path: DOCUMENT, status: 503, times: 2 });
  await start(
    <Screen>
      <CarouselEvents />
    </Screen>,
  );
  await eventually(async () => expect(await fetches()).toBe(3));
  expect(takeReports()).toEqual(['[carousel]']);
  await pause(1200);
  expect(await fetches()).toBe(3);

  // Without focus only the explicit refetch goes out, as the fourth fetch. Its failure is reported
  // as a new outage, since the first report was already taken.
  blur();
  await operator.control.fail({ path: DOCUMENT, status: 503 });
  refetchCarousel();
  await pause(1200);
  expect(await fetches()).toBe(4);
  expect(takeReports()).toEqual(['[carousel]']);
});

test.each([
  ['come with the one that waits for its event', true, '|match plain'],
  ['do not wait long for an event that does not come', false, '|plain'],
])('the first banners %s', async (_, doEventsCome, story) => {
  // Collects each distinct set of ids in the order shown, starting with the empty one. `|match
  // plain` therefore also proves that `plain` was never shown alone first; that would give
  // `|plain|match plain`.
  const seen = new Set<string>();
  function Reader() {
    const banners = useCarouselData(useAfterFirstPrices());
    useEffect(() => void seen.add(banners.map(({ id }) => id).join(' ')));
    return null;
  }
  await publish([bound(MATCH, { id: 'match' }), written({ id: 'plain' })]);
  await start(
    <>
      {doEventsCome && <CarouselEvents />}
      <Reader />
    </>,
  );
  await eventually(() => expect([...seen].join('|')).toBe(story));
});

test('a closed market asks for the banners once, however its match goes on; the end asks again', async () => {
  const held = () => getQueryClient().getQueryData(carouselQuery.queryKey);
  const item = () => eventItemSelector(store.getState(), MATCH);
  await publish([bound(MATCH)]);
  await start(
    <>
      <CarouselEvents />
      <CarouselItemEffect eventId={MATCH} marketType="1" />
    </>,
  );
  await eventually(() => expect(item()).toBeDefined());

  await operator.control.market({ id: `${MATCH}#1`, state: 'RESULTED' });
  // One request came with the mount and the second with the closed market; the loop below must not
  // add a third.
  await eventually(async () => expect(await requests(EVENTS)).toHaveLength(2));
  for (const price of [2, 3, 4]) {
    const before = item();
    await operator.control.market({ id: `${MATCH}#901`, selectionId: '1', price });
    // Waiting for a new item object makes sure that each price has reached the store before the
    // next is sent, so the three changes cannot merge into one.
    await eventually(() => expect(item()).not.toBe(before));
  }
  await pause(50);
  expect(await requests(DOCUMENT)).toHaveLength(2);
  // The event itself still takes bets, so the refetched list keeps the banner. Only the end of the
  // match empties it.
  expect(held()).toHaveLength(1);

  await operator.control.event({ id: MATCH, status: 'ENDED' });
  await eventually(() => expect(held()).toEqual([]));
});
