import {
  A,
  A_GOALS,
  B,
  play,
  priced,
  stake,
  type Step,
  tab,
  tap,
  tapLeg,
  tickets,
  updated,
  wallet,
} from '../testing/play';
import { betSlipPrepareForPlaceSelector } from './placeBody';
import { betSlipPlaceLockSelector, type PlaceLock } from './placeLock';

const ready: Step = (slip) => priced()(tap(A)(slip));

test.each<[string, Step[], PlaceLock | null]>([
  ['nothing', [], 'empty'],
  ['a priced selection', [ready], null],
  ['a selection without its first price', [tap(A)], 'unpriced'],
  ['one such beside a priced one', [ready, tap(B)], 'unpriced'],
  [
    'a suspended selection',
    [ready, updated({ [A]: { selectionStatus: 'SUSPENDED' } })],
    'suspended',
  ],
  ['a settled selection', [ready, updated({ [A]: { selectionStatus: 'RESULTED' } })], 'suspended'],
  ...['FROZEN', null, undefined].map((selectionStatus): [string, Step[], PlaceLock] => [
    `a selection of the unknown status ${selectionStatus}`,
    [ready, updated({ [A]: { selectionStatus, price: 1.2 } })],
    'suspended',
  ]),
  ['odds of 0', [ready, updated({ [A]: { price: 0, totalPrice: 0 } })], 'suspended'],
  ['a leg without odds of its own', [tapLeg(A, A_GOALS), priced({ [A]: { price: 0 } })], null],
  ['a free bet', [ready, wallet('FREE_BET'), priced()], null],
  ['a free bet on a system', [ready, wallet('FREE_BET'), tab('system')], 'free-bet-in-system'],
  ['20 tickets', [ready, tab('multiwin'), priced(), tickets('20')], null],
  ['21 tickets', [ready, tab('multiwin'), tickets('21')], 'ticket-count'],
  ['0 tickets', [ready, tab('multiwin'), tickets('0')], 'ticket-count'],
  ['tickets that are no number', [ready, tab('multiwin'), tickets('x')], 'ticket-count'],
  ['a new stake', [ready, stake('25')], null],
  ['the totals of another tab', [ready, tab('system')], 'outdated'],
  ['the totals of a selection that has left', [tap(A, B), priced(), tap(B)], 'outdated'],
  ['the totals of one that the reply took out', [tap(A, B), priced({ [B]: null })], 'outdated'],
  ['a stake of 0', [ready, stake('0')], 'no-stake'],
  ['a stake that is no number', [ready, stake('.')], 'no-stake'],
  [
    'an error of the server',
    [tap(A), priced({}, { errors: [{ errorCode: 'interrelation' }] })],
    'server-errors',
  ],
  ['no calculated return', [tap(A), priced({}, { total: null })], 'no-return'],
])('a slip with %s', (_, steps, lock) => {
  const slip = play(...steps);
  expect(betSlipPlaceLockSelector(slip)).toBe(lock);
  const body = betSlipPrepareForPlaceSelector(slip, { locale: 'pl', freebetId: '123' });
  expect(body === false).toBe(lock !== null);
});
