/*
 * Mounts one screen that asks for events in several ways and runs it against a simulated operator
 * for 60 rounds, each with a dropped socket and the operator's clock moved on by 60. Every round
 * ends by comparing what the stores and the live list hold with what the operator itself reports.
 * The open questions captured at the start are the yardstick for each later round, so a question
 * lost or added by reconnecting fails the test.
 */
import { setConnected } from '@/kit/network';
import { eventually } from '@/testing/mount';
import { useEventsDataStore } from '../events-data';
import { useEvents, useEventsDetails, useSubscribeMatchInfo } from '../legacy-socket';
import { usePopularOffer } from '../popular';
import { useEventResultsStore } from '../results';
import { store } from '../store';
import {
  byId,
  createLiveList,
  offerPrices,
  popularPrices,
  pricesIn,
  withOfferApp,
} from '../testing/offerApp';

const { operator, start, openQuestions } = withOfferApp();

const SPORT = 'pilka_nozna';
const OUTRIGHT = 'of#op:simple_tournament:4002';
const liveList = createLiveList('all-sports');

/**
 * The calls here fix what the checks below expect: SPORT with false alone, 'tenis' with both
 * flags, and one outright by its id. Whoever changes a call may also have to change the filter for
 * `covered`, the limit of three subscriptions and the number of open questions.
 */
function Screens() {
  useEvents(SPORT, false);
  useEvents('tenis', false);
  useEvents('tenis', true);
  useEventsDetails(OUTRIGHT);
  useSubscribeMatchInfo(SPORT);
  usePopularOffer();
  return <liveList.LiveList />;
}

/** Compares every store with the operator's own books, and tells which events are on show. */
async function expectStoresToMirrorOperator() {
  const offer = await operator.control.offer();
  const real = offer.filter(({ kind }) => kind !== 'fantasy' && kind !== 'virtual');
  const live = real.filter(({ status }) => status !== 'NOTSTARTED');
  const covered = real.filter(
    ({ id, path, status }) =>
      id === OUTRIGHT ||
      path.startsWith('tenis') ||
      (path.startsWith(SPORT) && status === 'NOTSTARTED'),
  );
  // The outright is compared with all its markets, other covered events with their listed ones
  // only.
  const listed = ({ markets }: (typeof offer)[number]) =>
    markets.filter(({ isListed }) => isListed);

  expect(offerPrices()).toEqual(
    byId(covered, (event) =>
      byId(
        event.id === OUTRIGHT ? event.markets : listed(event),
        (market) => `${market.state} ${pricesIn(market)}`,
      ),
    ),
  );
  expect(liveList.prices()).toEqual(byId(live, (event) => byId(listed(event), pricesIn)));
  expect(popularPrices()).toEqual(
    byId(
      offer.filter(({ isPopular }) => isPopular),
      ({ markets }) => byId(markets.slice(0, 1), pricesIn),
    ),
  );

  const { matchInfos } = useEventResultsStore.getState();
  const scores = matchInfos.keys().map((id) => ({ id, score: matchInfos.get(id)?.matchScore }));
  expect(byId(scores, ({ score }) => [score?.homeScore, score?.awayScore])).toEqual(
    byId(
      live.filter(({ path, status }) => path.startsWith(SPORT) && status === 'LIVE'),
      ({ score }) => score,
    ),
  );

  const ids = covered.map(({ id }) => id).sort();
  const { events, liveEvents, counts } = store.getState().subscriptions;
  expect([...useEventsDataStore.getState().eventsData.keys()].sort()).toEqual(ids);
  expect([...counts.keys()].sort()).toEqual(ids);
  // Screens calls useEvents three times, so more than three keys would mean that list
  // subscriptions pile up.
  expect(Object.keys({ ...events, ...liveEvents }).length).toBeLessThanOrEqual(3);
  return [...ids, ...live.map(({ id }) => id)];
}

test('an hour with a drop every minute leaves no stale price and nothing that is not asked for', async () => {
  await start(<Screens />);
  const questions = await eventually(async () => {
    expect(await openQuestions()).toHaveLength(7);
    return openQuestions();
  });
  const atFirst = await eventually(expectStoresToMirrorOperator);
  let atLast = atFirst;

  for (let minute = 0; minute < 60; minute++) {
    // Matches start and end while the app is away. The returning network spares us the retry's second.
    setConnected(false);
    await operator.control.sockets({ action: 'drop' });
    // The first 20 pass with the network off and the other 40 after the questions are back, so the
    // stores must catch up on missed changes and then follow new ones.
    await operator.control.clock({ advance: 20 });
    setConnected(true);
    await eventually(async () => expect(await openQuestions()).toEqual(questions));

    await operator.control.clock({ advance: 40 });
    atLast = await eventually(expectStoresToMirrorOperator);
    expect(await openQuestions()).toEqual(questions);
  }

  // The hour was not a quiet one: events have left and others have come.
  expect(atFirst.filter((id) => !atLast.includes(id)).length).toBeGreaterThan(5);
  expect(atLast.filter((id) => !atFirst.includes(id)).length).toBeGreaterThan(5);
}, 90_000);
