/*
 * Plays taps, tabs, stakes and restored bets against the pure slip functions and checks the state
 * that comes out. A step is a function from slip to slip, and play runs the steps in order from a
 * starting slip, so no store or socket is needed. The tables cover which selections remain and in
 * what order, which events are builders, and which tab is active.
 */
import { betSlipRefIdsSelector } from '../selections/selectors';
import { toggleSelections } from '../selections/toggle';
import {
  A,
  A_DRAW,
  A_GOALS,
  B,
  C,
  match,
  newId,
  play,
  priced,
  stake,
  type Step,
  tab,
  tap,
  tapLeg,
  tickets,
  wallet,
} from '../testing/play';
import { betSlipTabsSelector } from './betSlipTabsSelector';
import { restoreBetToBetSlip } from './restoreBet';
import { changeSettings } from './settings';
import { initialBetSlipState } from './state';

/**
 * Wraps the toggling of a ready-made bet as a step, with a new sub id for each run as a real
 * action would have.
 */
const list =
  (refIds: string[], isBuilder = false): Step =>
  (slip) =>
    toggleSelections(slip, refIds, isBuilder, newId());

// Each row holds the steps, the ids expected in slip order, the numbers of the builder events and
// the active tab. A replaced outcome moves to the end because its event is taken out before it is
// added again. In the system row that ends for good, the leg is added and removed, yet the tab
// does not go back.
test.each<[string, Step[], string[], number[], string]>([
  ['one tap', [tap(A)], [A], [], 'single'],
  ['two events', [tap(A, B)], [A, B], [], 'accumulator'],
  ['a second tap takes it out', [tap(A, B, A)], [B], [], 'single'],
  [
    'another outcome replaces the first, at the end',
    [tap(A, B, A_DRAW)],
    [B, A_DRAW],
    [],
    'accumulator',
  ],
  ['legs join', [tapLeg(A, A_GOALS)], [A, A_GOALS], [1], 'accumulator-builder'],
  ['a leg replaces the plain selection', [tap(A_DRAW), tapLeg(A)], [A], [1], 'accumulator-builder'],
  ['a plain selection becomes a leg', [tap(A), tapLeg(A)], [A], [1], 'accumulator-builder'],
  ['a plain tap ends the builder', [tapLeg(A, A_GOALS), tap(A)], [A], [], 'single'],
  ['one leg is still a builder', [tapLeg(A, A_GOALS, A)], [A_GOALS], [1], 'accumulator-builder'],
  [
    'a list of one event is a builder',
    [list([A, A_GOALS], true)],
    [A, A_GOALS],
    [1],
    'accumulator-builder',
  ],
  ['a list adds what is missing', [tap(B), list([A, B, C])], [B, A, C], [], 'accumulator'],
  ['a list that is all there goes', [tap(C), list([A, B]), list([A, B])], [C], [], 'single'],
  ['a system stays', [tap(A, B), tab('system'), tap(C)], [A, B, C], [], 'system'],
  [
    'a builder ends a system for good',
    [tap(B, C), tab('system'), tapLeg(A, A)],
    [B, C],
    [],
    'accumulator',
  ],
  ['multiwin stays', [tap(B), tab('multiwin'), tapLeg(A)], [B, A], [1], 'multiwin'],
])('%s', (_, steps, refIds, builders, activeTab) => {
  const slip = play(...steps);
  expect(betSlipRefIdsSelector(slip)).toEqual(refIds);
  expect(slip.betSlipBuilders).toEqual(builders.map(match));
  expect(slip.betSlipActiveTab).toBe(activeTab);
});

// The comparison includes the sub id: the last tap sets a new one, but clearing an empty slip
// comes afterwards and puts the initial one back.
test('the last selection takes everything with it but the accepted odds', () => {
  const acceptAll: Step = (slip) => changeSettings(slip, 'betSlipAcceptedOdds', 'ALL');
  expect(
    play(
      tap(A),
      priced(),
      acceptAll,
      wallet('BONUS'),
      stake('50'),
      tab('multiwin'),
      tickets('3'),
      tap(A),
    ),
  ).toEqual(acceptAll(initialBetSlipState));
});

// Inputs count by value, not by spelling: "10" equals the initial stake of 10.00, and "01" equals
// one ticket.
test.each<[string, Step, Step, boolean]>([
  ['a tap', tab('single'), tap(B), true],
  ['a stake', tab('single'), stake('5'), true],
  ['a tab', tab('single'), tab('system'), false],
  ['a wallet', tab('single'), wallet('BONUS'), false],
  ['the same stake', tab('single'), stake('10'), false],
  ['a ticket count', tab('multiwin'), tickets('2'), true],
  ['the same ticket count', tab('multiwin'), tickets('01'), false],
])('does %s begin a new calculation?', (_, first, change, isNew) => {
  const before = play(tap(A), first);
  expect(change(before).betSlipSubId !== before.betSlipSubId).toBe(isNew);
});

// As a builder, A and B each mark their event; as an accumulator, just the event with two
// selections is marked. The last type is unknown, so its two events give an accumulator.
test.each([
  ['builder', [A, B], 'accumulator-builder', [1, 2]],
  ['accumulator', [A, A_GOALS, B], 'accumulator', [1]],
  ['system', [A, B, C], 'system', []],
  ['accumulator_builder', [A, A_GOALS], 'accumulator-builder', [1]],
  ['ako builder', [A, A_GOALS], 'accumulator-builder', [1]],
  ['constructor', [A, B], 'accumulator', []],
])('a restored "%s" replaces the slip', (betSlipType, refIds, activeTab, builders) => {
  // C and the bonus wallet are there to be lost: neither may survive the restoring.
  const before = play(tap(C), wallet('BONUS'));
  const slip = restoreBetToBetSlip(before, { betSlipType, refIds, totalStake: 25 }, 'restored');
  expect(betSlipRefIdsSelector(slip)).toEqual(refIds);
  expect(slip).toMatchObject({
    betSlipActiveTab: activeTab,
    betSlipBuilders: builders.map(match),
    betSlipStake: '25.00',
    betSlipSubId: 'restored',
    betSlipSettings: { betSlipWalletMode: 'REAL_MONEY' },
  });
});

// The multiwin tab carries an undefined disabled, which toEqual treats as absent.
test('the first tab follows the selections, and a builder rules out a system', () => {
  expect(betSlipTabsSelector(play())).toBe(false);
  expect(betSlipTabsSelector(play(tap(A, B)))).toEqual([
    { id: 'accumulator', title: 'sb_betSlip:accumulator' },
    { id: 'multiwin', title: 'sb_betSlip:multiwin', badge: true },
    { id: 'system', title: 'sb_betSlip:system', disabled: false },
  ]);
  expect(betSlipTabsSelector(play(tapLeg(A)))).toMatchObject([
    { id: 'accumulator-builder' },
    {},
    { disabled: true },
  ]);
});
