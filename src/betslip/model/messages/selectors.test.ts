import {
  A,
  A_ZERO,
  B,
  C,
  play,
  priced,
  type Step,
  tab,
  tap,
  tapZero,
  tickets,
  wallet,
} from '../testing/play';
import { betSlipMessagesSelector } from './selectors';

const further = ['interrelation', 'bonus_info', 'interrelation'].map((errorCode) => ({
  errorCode,
}));

test.each<[string, Step[], string[]]>([
  ['each further code once', [], ['interrelation', 'bonus_info']],
  [
    'notices come first',
    [wallet('FREE_BET'), tapZero(A_ZERO, A)],
    ['free_bet_info', 'margin_zero_info', 'interrelation', 'bonus_info'],
  ],
  [
    'an own error hides the rest',
    [wallet('FREE_BET'), tapZero(A_ZERO, A), tab('system')],
    ['freebet.in.system'],
  ],
  [
    'multiwin says only that it takes no free bet',
    [wallet('FREE_BET'), tab('multiwin'), tickets('20')],
    ['multiwin_money_info', 'interrelation'],
  ],
  [
    'what has left the slip',
    [tap(A), priced(), tap(C), priced({ [A]: null, [C]: null })],
    ['gone_info', 'gone_unnamed_info', 'interrelation', 'bonus_info'],
  ],
  ['too few tickets', [tab('multiwin'), tickets('0')], ['multiwin.ticketsCount.min']],
  ['too many tickets', [tab('multiwin'), tickets('21')], ['multiwin.ticketsCount.max']],
  ['tickets count only on their tab', [tickets('21')], ['interrelation', 'bonus_info']],
])('%s', (_, steps, codes) => {
  const messages = betSlipMessagesSelector(further)(play(tap(B), ...steps));
  expect(messages.map(({ errorCode }) => errorCode)).toEqual(codes);
});

test.each<[string, Step[], string]>([
  ['a system of two', [tap(A), tab('system')], 'system-too-small'],
  ['a system of three', [tap(A, C), tab('system')], 'error.limit.selections'],
  ['an accumulator of two', [tap(A)], 'error.limit.selections'],
])('%s with a wrong number of selections: %s', (_, steps, errorCode) => {
  const refused = [{ errorCode: 'error.limit.selections' }];
  expect(betSlipMessagesSelector(refused)(play(tap(B), ...steps))).toEqual([{ errorCode }]);
});
