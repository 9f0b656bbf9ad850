/*
 * Queues raw server replies under fake timers and checks what the live list's callback is told.
 * Before each test one list is registered and `calls` starts empty; `receive` then queues replies
 * and lets the batch's time run out, and each handover adds its action and states to `calls`. The
 * first group is about how replies in a batch combine, the second about the content of a single
 * state.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventId, item, name } from '../testing/records';
import { expectLiveList, queueLiveListReply } from './replyQueue';
import type { EventStates } from '.';

const ID = eventId(1);
const LIST = 'list';

let calls: { action: string; states: EventStates }[];
let stopExpecting: () => void;

/**
 * The price is `unknown` so that a test can send an odd one, such as the string '3'. The
 * selections arrive as 10, 2, 1 on purpose, for the test of their order.
 */
const markets = (price: unknown) => [
  {
    id: `${ID}#1`,
    marketType: '1',
    order: 1,
    name: name('1X2'),
    selections: ['10', '2', '1'].map((id) => ({ id, name: name(id), price, status: 'OPEN' })),
  },
];
/**
 * `fields` comes last, so a test can replace the markets or even the id.
 */
const wireItem = (price: unknown, fields = {}) => ({
  ...item(1).event,
  markets: markets(price),
  ...fields,
});

const list = (...items: unknown[]) => ({ type: 'R_EVENTS', items });
const joining = (item: unknown) => ({ type: 'R_EVENT_DETAILS', eventId: ID, item });
const priced = (price: unknown) => ({
  type: 'R_MARKETS_UPDATE',
  eventId: ID,
  markets: markets(price),
});
const hidden = { type: 'R_EVENT_HIDE', eventId: ID };

/**
 * The reply is spread after the default `subscriptionId`, so one that brings its own keeps it. The
 * default wait is exactly one batch long.
 */
function receive(replies: object[], waitMs = 100) {
  for (const reply of replies) queueLiveListReply({ subscriptionId: LIST, ...reply });
  jest.advanceTimersByTime(waitMs);
}

const stateOf = (call = 0) => calls[call]?.states.get(ID);
/**
 * Tells each handover as its action and the price of selection 1 in the first market, such as 'set
 * 2'. Without a state or a price only the action is left, as for 'delete' or an emptied list.
 */
const story = () =>
  calls.map(({ action }, at) =>
    `${action} ${stateOf(at)?.markets?.get(`${ID}#1`)?.selections?.data.get('1')?.selectionPrice ?? ''}`.trim(),
  );

beforeEach(() => {
  jest.useFakeTimers();
  forgetRecordedCalls();
  calls = [];
  // Has to come after `calls` is renewed and the timers are faked, and is undone after each test
  // so that no list stays registered for the next.
  stopExpecting = expectLiveList(LIST, (states, action) => calls.push({ action, states }));
});
afterEach(() => {
  stopExpecting();
  jest.useRealTimers();
});

describe('a batch', () => {
  // `told` lists the handovers in order, and `reports` counts what was reported as unreadable. In
  // the first case four replies make three handovers: prices 3 and 4 fall into one update, where
  // the later wins, and the delete goes last although it came second.
  test.each([
    {
      what: 'is handed over in a fixed order',
      replies: [list(wireItem(2)), hidden, priced(3), priced(4)],
      told: ['set 2', 'update 4', 'delete'],
      reports: 0,
    },
    {
      what: 'forgets what came before a full list',
      replies: [priced(3), hidden, list(wireItem(2))],
      told: ['set 2'],
      reports: 0,
    },
    {
      what: 'forgets what came of a match before it joined',
      replies: [list(wireItem(2)), priced(3), hidden, joining(wireItem(4)), priced(5)],
      told: ['set 2', 'add 4', 'update 5'],
      reports: 0,
    },
    {
      what: 'forgets a match that joined before a full list',
      replies: [joining(wireItem(4)), list(wireItem(2))],
      told: ['set 2'],
      reports: 0,
    },
    {
      what: 'empties the list for an empty one',
      replies: [priced(3), list()],
      told: ['set'],
      reports: 0,
    },
    {
      what: 'keeps the list when no event of the new one can be read',
      replies: [priced(3), list(null)],
      told: ['update 3'],
      reports: 1,
    },
    {
      what: "passes over another feature's reply",
      replies: [{ ...priced(3), subscriptionId: 'uuid' }],
      told: [],
      reports: 0,
    },
    {
      what: 'leaves out what cannot be read',
      replies: [list(null, wireItem(2)), joining(null), { ...priced(3), markets: [{}] }],
      told: ['set 2'],
      reports: 3,
    },
    {
      what: 'leaves out an event with an invalid value',
      replies: [list(wireItem(2)), priced('3')],
      told: ['set 2'],
      reports: 1,
    },
  ])('$what', ({ replies, told, reports }) => {
    // One call, so all replies of a case share a batch.
    receive(replies);
    expect(story()).toEqual(told);
    expect(recordedCalls('reporter')).toHaveLength(reports);
  });

  test('loses one match of two to an odd value, and only odd markets and facts of the other', () => {
    // Has its own id, so it stands beside the good market instead of replacing it in the map.
    const odd = { ...markets('3')[0], id: `${ID}#2` };
    const matchInfo = {
      matchInfoDetails: { server: '1' },
      matchScore: { homeScore: 3, periodScores: [{ periodType: 'GOLDEN' }] },
    };
    const other = eventId(2);
    // The first event carries an odd market, server, period score and market count, and still
    // stays. The second has an odd `eventStatus`, which an event cannot do without once it is
    // sent, so it is lost whole. Its later update is lost too, as its only market is odd.
    receive([
      list(wireItem(2, { markets: [odd, ...markets(2)], matchInfo, mn: 'x' }), {
        ...wireItem(2),
        id: other,
        matchInfo: { eventStatus: 1 },
      }),
      priced(4),
      { ...priced('5'), eventId: other },
    ]);
    expect(story()).toEqual(['set 2', 'update 4']);
    expect(calls.map(({ states }) => [...states.keys()])).toEqual([[ID], [ID]]);
    expect([...(stateOf()?.markets?.keys() ?? [])]).toEqual([`${ID}#1`]);
    expect(stateOf()?.match).toMatchObject({ homeScore: 3, periodScores: [] });
  });

  test('spans 100 ms from its first reply, and misses a list that is no longer asked for', () => {
    // The second reply arrives at 60 ms and does not restart the clock: the batch ends at 100 ms
    // with price 3. Price 4 opens a new batch, which is 99 ms old when the list is withdrawn.
    receive([priced(2)], 60);
    receive([priced(3)], 40);
    receive([priced(4)], 99);
    stopExpecting();
    // Queues nothing, but moves time past the end of that second batch.
    receive([]);
    expect(story()).toEqual(['update 3']);
  });
});

describe('a state', () => {
  test('is flat and localised, and takes only the live facts that it knows', () => {
    const period = { homeScore: 1, awayScore: 0, periodNumber: 1, periodType: 'REGULARPERIOD' };
    // Mixes known fields with `outs`, `newToUs` and `matchTimeExtended`, which must not turn up in
    // the state. Of the nulls, only `homeGameScore` is to survive.
    const matchInfo = {
      eventStatus: null,
      matchStatusDescription: { pl: 'Przerwa' },
      matchInfoDetails: { server: 1, outs: null, newToUs: 1 },
      matchTime: { time: '45:00', matchTimeDetails: { matchTimeExtended: '2:10' } },
      matchScore: {
        homeScore: 1,
        awayScore: 0,
        periodScores: [period],
        matchScoreDetails: { homeGameScore: null },
      },
    };
    // This sport together with the node id below makes the competition id 'atp_legends' instead of
    // 'c'.
    const path = { sportId: '12005', competitionId: 'c', roundName: 'UNAVAILABLE' };
    const { fixture } = item(1, {
      fixture: { sportNodeId: 'tennis', competitionNodeId: 'v_atp_legends', path },
    }).event;
    receive([list(wireItem(2, { matchInfo, fixture }))]);

    expect(stateOf()?.match).toEqual({
      matchStatusDescription: 'Przerwa',
      server: 1,
      time: '45:00',
      homeScore: 1,
      awayScore: 0,
      periodScores: [period],
      homeGameScore: null,
    });
    // `toMatchObject` would not notice an extra key, so the absence of the null status is checked
    // by itself.
    expect(stateOf()?.event).not.toHaveProperty('eventStatus');
    expect(stateOf()?.event).toMatchObject({
      path: 'tennis/v_atp_legends',
      competitionId: 'atp_legends',
      roundName: undefined,
    });
    // Sorted as numbers; as text, 10 would come before 2.
    expect(stateOf()?.markets?.get(`${ID}#1`)?.selections?.ids).toEqual(['1', '2', '10']);
  });

  test('of an update holds only what the update carries', () => {
    const update = (event: object) => ({ type: 'R_EVENT_UPDATE', eventId: ID, event });
    receive([update({ mn: 12 }), update({ mn: '13' })]);
    // Strict equality also fails on keys that hold undefined, which could wipe out known values
    // when states are merged.
    expect(stateOf()?.event).toStrictEqual({ marketsCounter: 12 });
  });
});
