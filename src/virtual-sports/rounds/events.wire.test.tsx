/*
 * Runs the hooks of the list screen against a test operator and checks both ends: the rows that
 * each render yields and the messages that go over the socket. A bare component stands in for the
 * screen and records what the events hook returns. The tests then change the focus, the choice,
 * the clock, the prices or the connection, and wait until the rows and the open questions agree
 * again. The stores are shared by the whole module, so they are reset before each test.
 */
import {
  handleSportHierarchyMessages,
  SportHierarchySubscriptionProvider,
  useSportHierarchyStore,
} from '@/hierarchy';
import { QueryProvider } from '@/kit/query';
import { OfferProvider } from '@/offer/provider';
import { store } from '@/offer/store';
import { withOfferApp } from '@/offer/testing/offerApp';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount, pause } from '@/testing/mount';
import { useVirtualSportsChoice, type VirtualSportsLink } from '../list/useVirtualSportsChoice';
import { handleVirtualActiveSeasonMessages } from '../season';
import { useActiveSeason } from '../season/useActiveSeason';
import { useVirtualSportsStore } from '../store';
import { node } from '../testing/records';
import { useVirtualSportsEvents } from './useVirtualSportsEvents';

const { operator, openQuestions } = withOfferApp();

const NOTIFICATIONS = '/online-api/v1/offer/notifications';
const FOOTBALL = 'virtual-football';
const DOGS = 'virtual-dogs';
const LEAGUE = `${FOOTBALL}/liga/vflm`;
const RACES = `${DOGS}/wyscigi/vdk`;
const HANDLERS = [handleSportHierarchyMessages, handleVirtualActiveSeasonMessages];
/**
 * Taken once for its actions, which write to the live store. The reset puts back the initial state
 * with these same functions; the values in this object are not to be read.
 */
const choose = useVirtualSportsStore.getState();

/**
 * One entry for each render of `List`, oldest first. Some tests empty it, or remember its length,
 * to look at later renders alone.
 */
let renders: ReturnType<typeof useVirtualSportsEvents>[] = [];
const note = (render: (typeof renders)[number]) => renders.push(render);
const shown = () => renders.at(-1);
/**
 * Takes the digits after the last colon: "vf#op:match:6005" becomes 6005.
 */
const numbersOf = (ids: string[]) => ids.map((id) => Number(id.split(':').pop()));
const shownNumbers = () => numbersOf(shown()?.rows.map(({ eventId }) => eventId) ?? []);
/**
 * What the store holds, as against what is shown: events left behind by an earlier round would
 * turn up here. Sorted, since a map keeps the order of insertion.
 */
const storedNumbers = () =>
  numbersOf([...store.getState().events.items.keys()]).sort((a, b) => a - b);
/**
 * The four matches of round n: round 1 has 6001 to 6004, round 2 has 6005 to 6008, round 11 has
 * 6041 to 6044.
 */
const round = (n: number) => [1, 2, 3, 4].map((match) => 6000 + (n - 1) * 4 + match);

/**
 * Calls the hooks in the list screen's order, each fed by the nodes of the first, and mounts the
 * same two hierarchy subscriptions. It draws nothing of its own.
 */
function List({ link }: { link?: VirtualSportsLink }) {
  const nodes = useVirtualSportsChoice(link);
  useActiveSeason(nodes.competitionPath);
  note(useVirtualSportsEvents(nodes));
  return (
    <>
      <SportHierarchySubscriptionProvider source="virtual" />
      {nodes.sportPath && (
        <SportHierarchySubscriptionProvider source="virtual" path={nodes.sportPath} />
      )}
    </>
  );
}

/**
 * Resolves when the first rows are there, so the tests start from a filled list.
 */
async function openList(link?: VirtualSportsLink) {
  const screen = createScreen();
  const app = await mount(
    <QueryProvider>
      <OfferProvider notificationHandlers={HANDLERS}>
        <screen.Screen>
          <List link={link} />
        </screen.Screen>
      </OfferProvider>
    </QueryProvider>,
  );
  await eventually(() => expect(shownNumbers()).not.toEqual([]));
  return { ...screen, ...app };
}

/**
 * Keeps the texts that are JSON objects; parsing any other text on the line could throw.
 */
async function sentMessages() {
  return (await operator.control.texts())
    .filter(({ text }) => text.startsWith('{'))
    .map(({ text }) => JSON.parse(text));
}

const eventQuestions = async () => (await sentMessages()).filter(({ op }) => op === 'q-events');

/**
 * The order counts, as `toEqual` compares the arrays place by place with what `openQuestions`
 * returns.
 */
const questionsOf = (sport: string, competition: string) => [
  `Q_ACTIVE_SEASON ${competition}`,
  'Q_VIRTUAL_PREMATCH_HIERARCHY all-sports',
  `Q_VIRTUAL_PREMATCH_HIERARCHY ${sport}`,
  `q-events ${competition}`,
];

beforeEach(() => {
  renders = [];
  useVirtualSportsStore.setState(useVirtualSportsStore.getInitialState());
  useSportHierarchyStore.setState(useSportHierarchyStore.getInitialState());
});

test('four questions follow the focus; the events stay for as long as the screen does', async () => {
  const list = await openList();
  expect(shownNumbers()).toEqual(round(1));
  expect(await openQuestions()).toEqual(questionsOf(FOOTBALL, LEAGUE));
  expect(await eventQuestions()).toMatchObject([{ size: 1000, virtualGroup: 'r1' }]);

  list.blur();
  await eventually(async () => expect(await openQuestions()).toEqual([]));
  // The questions are closed by now, yet the rows remain: a customer who comes back finds the list
  // filled.
  expect(shownNumbers()).toEqual(round(1));

  list.focus();
  await eventually(async () =>
    expect(await openQuestions()).toEqual(questionsOf(FOOTBALL, LEAGUE)),
  );
  await eventually(() => expect(shownNumbers()).toEqual(round(1)));
  await list.unmount();
  // Losing the focus keeps the events, unmounting removes them from the store.
  expect(storedNumbers()).toEqual([]);
});

test.each([0, 25])('quick changes leave one question of each kind (lag %i ms)', async (ms) => {
  const CUP = `${FOOTBALL}/liga/cup`;
  await openList();
  useSportHierarchyStore.getState().addItem(node(CUP, 99), 'virtual');
  await operator.control.sockets({ action: 'lag', ms });

  const steps = [
    () => choose.setActiveRoundId('r3'),
    () => choose.setActiveSportPath(DOGS),
    () => choose.setActiveRoundId('Race 2'),
    () => choose.setActiveSportPath(FOOTBALL),
    () => choose.setActiveCompetitionPath(CUP),
    () => choose.setActiveCompetitionPath(LEAGUE),
  ];
  // The six steps run four times, 24 changes in all, with gaps both longer and shorter than the
  // lag. They end on the league with no round chosen last, so round 1 must be back.
  for (const gapMs of [60, 0, 10, 30])
    for (const step of steps) {
      step();
      await pause(gapMs);
    }
  // At a lag of 25 this waits 100 ms, so that late answers to abandoned questions can arrive
  // before the check and would show if they were accepted.
  await pause(4 * ms);
  await eventually(() => expect(shownNumbers()).toEqual(round(1)));
  choose.setActiveRoundId('r5');
  await eventually(() => expect(shownNumbers()).toEqual(round(5)));

  expect(await openQuestions()).toEqual(questionsOf(FOOTBALL, LEAGUE));
  expect(storedNumbers()).toEqual(round(5));
  expect(Object.keys(store.getState().subscriptions.events)).toHaveLength(1);

  // At no moment were two open, and no race's name went out as a round.
  const open = { events: 0, seasons: 0 };
  // Replays the sent messages in order as two counters. A new question that goes out before the
  // old one is closed lifts a counter to 2 and fails. The seasons stop at 0, so that an extra
  // unsubscribe cannot hide a later overlap.
  for (const { op, type, unsubFrom, path, virtualGroup } of await sentMessages()) {
    open.events += Number(op === 'q-events') - Number(op === 'unsub');
    if (type === 'Q_ACTIVE_SEASON') open.seasons++;
    if (unsubFrom === 'Q_ACTIVE_SEASON') open.seasons = Math.max(open.seasons - 1, 0);
    expect(Math.max(open.events, open.seasons)).toBeLessThanOrEqual(1);
    // The races are asked for without a group and the football competitions with one such as "r3".
    // A "Race 2" left over from the dogs would match neither pattern.
    if (op === 'q-events') expect(virtualGroup ?? '').toMatch(path === RACES ? /^$/ : /^r\d+$/);
  }
});

test('rounds follow one another with the clock, into the next season', async () => {
  await openList();
  await operator.control.clock({ advance: 3 * 60 });
  await eventually(() => expect(shownNumbers()).toEqual(round(2)));
  expect(storedNumbers()).toEqual(round(2));

  // A round lasts 180 on this clock. The first advance led to round 2, and 1620 more are nine
  // rounds, hence 11.
  await operator.control.clock({ advance: 27 * 60 });
  await eventually(() => expect(shownNumbers()).toEqual(round(11)));
  expect(storedNumbers()).toEqual(round(11));
  expect(shown()?.tabs).toHaveLength(10);
});

test('races come and go in one renewal, which never blanks the chosen race', async () => {
  await openList({ sportNodeId: DOGS, competitionNodeId: 'vdk' });
  const tabs = () => shown()?.tabs.map(({ id }) => id);
  expect(tabs()).toEqual(['Race 1', 'Race 2', 'Race 3', 'Race 4', 'Race 5']);
  choose.setActiveRoundId('Race 3');
  // Six rows with one event id: a race is listed once for each of its runners.
  await eventually(() => expect(shownNumbers()).toEqual(Array(6).fill(7003)));
  await operator.control.sockets({ action: 'lag', ms: 25 });
  // Emptied so that the check below sees the renewal alone, and not the renders that led up to it.
  renders = [];

  await operator.control.clock({ advance: 150 });
  await eventually(() =>
    expect(tabs()).toEqual(['Race 2', 'Race 3', 'Race 4', 'Race 5', 'Race 6']),
  );
  // The sixth row exists only if the race is complete. A render that was blank, partial or of
  // another race would stay in the filtered list and fail the test.
  expect(renders.filter(({ rows }) => rows[5]?.eventId !== 'vd#op:match:7003')).toEqual([]);
  expect(storedNumbers()).toEqual([7002, 7003, 7004, 7005, 7006]);
  // One question for the opening and one for the renewal: the choice of Race 3 needed none, as the
  // store holds all five races at once.
  expect(await eventQuestions()).toHaveLength(2);
});

test('a price renders no list, and an empty answer ends the wait', async () => {
  await openList({ sportNodeId: DOGS });
  await pause(50);
  // The offer's state is kept by reference: when another object takes its place, the price has
  // reached the store, and an unchanged number of renders means something.
  const before = { renders: renders.length, offer: store.getState() };
  await operator.control.market({ id: 'vd#op:match:7001#600', selectionId: '1', price: 9.5 });
  await eventually(() => expect(store.getState()).not.toBe(before.offer));
  await pause();
  expect(renders).toHaveLength(before.renders);

  useSportHierarchyStore.getState().addItem(node(`${DOGS}/wyscigi/empty`), 'virtual');
  choose.setActiveCompetitionPath(`${DOGS}/wyscigi/empty`);
  await eventually(() => expect(shown()).toMatchObject({ rows: [], isLoading: false }));
  // The very first render after the choice must already be empty and loading, with neither the old
  // races nor a premature "no events".
  expect(renders[before.renders]).toMatchObject({ rows: [], isLoading: true });
});

test('a league is awaited until its season has come, or is known to be none', async () => {
  await openList();
  // The first render that claims to be done must have rows: the wait for the season may not pass
  // for an empty round.
  expect(renders.find(({ isLoading }) => !isLoading)?.rows).not.toEqual([]);

  const over = { type: 'R_ACTIVE_SEASON_DEACTIVATE', subscriptionId: 'any', path: LEAGUE };
  await operator.control.send({ path: NOTIFICATIONS, text: JSON.stringify(over) });
  await eventually(() => expect(shown()).toMatchObject({ rows: [], isLoading: false }));
});

test('after a broken line the same round is asked for again, and brings the prices of now', async () => {
  await openList();
  choose.setActiveRoundId('r2');
  await eventually(() => expect(shownNumbers()).toEqual(round(2)));

  await operator.control.sockets({ action: 'drop' });
  // Match 6005 is the first of round 2, the round on show. Its price changes right after the drop,
  // so the wait below ends when the store has the new value.
  await operator.control.market({ id: 'vf#op:match:6005#610', selectionId: '1', price: 9.5 });
  await eventually(() => {
    const match = store.getState().events.items.get('vf#op:match:6005');
    expect(Number(match?.event.markets[0]?.selections[0]?.price)).toBe(9.5);
  });
  // The renewed line must carry the same four questions, with none doubled by the reconnection.
  await eventually(async () =>
    expect(await openQuestions()).toEqual(questionsOf(FOOTBALL, LEAGUE)),
  );
  expect(shownNumbers()).toEqual(round(2));
});
