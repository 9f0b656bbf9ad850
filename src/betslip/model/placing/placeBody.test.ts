import type { BetSlipState } from '../slip/state';
import {
  A,
  A_GOALS,
  B,
  banker,
  C,
  choose,
  match,
  play,
  priced,
  stake,
  tab,
  tap,
  tapLeg,
  tickets,
  wallet,
} from '../testing/play';
import { betSlipPrepareForPlaceSelector } from './placeBody';

const bodyOf = (slip: BetSlipState) =>
  betSlipPrepareForPlaceSelector(slip, { locale: 'pl', freebetId: '123' });

test('a free bet on a bet builder and a plain selection, member by member', () => {
  const slip = play(
    tapLeg(A, A_GOALS),
    tap(B),
    wallet('FREE_BET'),
    priced({ [B]: { price: 2.1 } }),
    stake('20'),
  );
  const leg = (refid: string) => ({ refid, betbuilder: true, outright: false, marketTypeId: '1' });
  const competition = { sportId: '1', competitionId: 'op:tournament:202' };
  expect(JSON.stringify(bodyOf(slip))).toBe(
    JSON.stringify({
      currency: 'PLN',
      walletType: 'FREE_BET',
      bet: { type: 'accumulator-builder', unitStake: '20.00', totalPrice: 7 },
      selections: [
        {
          price: '2.1',
          refid: B,
          betbuilder: false,
          type: 'default',
          banker: false,
          outright: false,
          ...competition,
          marketTypeId: '1',
        },
        {
          type: 'builder',
          ...competition,
          eventId: match(1),
          price: '3.5',
          selections: [leg(A), leg(A_GOALS)],
        },
      ],
      interrelated: [[A, A_GOALS]],
      localization: { locale: 'pl' },
      acceptedOddsChange: 'NONE',
      extras: { freebetId: '123' },
    }),
  );
});

test('a free bet waits for its id', () => {
  const slip = play(tap(A), wallet('FREE_BET'), priced());
  expect(bodyOf(slip)).toBeTruthy();
  expect(betSlipPrepareForPlaceSelector(slip, { locale: 'pl', freebetId: null })).toBe(false);
});

test('a system has its stakes in its combinations', () => {
  const body = bodyOf(
    play(tap(A, B, C), priced(), tab('system'), banker(A), choose('1/2'), priced(), stake('2.5')),
  );
  expect(body).toHaveProperty('bet', {
    type: 'system',
    combinationTypes: [{ type: '2/3', unitStake: '2.50', totalStake: '5.00', combinations: 2 }],
  });
  expect(body).toMatchObject({
    selections: [{ banker: true }, { banker: false }, { banker: false }],
  });
});

test('tickets are paid in real money and leave the free bet alone', () => {
  const body = bodyOf(play(tap(A, B), wallet('FREE_BET'), tab('multiwin'), priced(), tickets('3')));
  expect(body).toMatchObject({
    walletType: 'REAL_MONEY',
    bet: { type: 'accumulator' },
    multiwin: true,
    ticketCount: 3,
  });
  expect(body).not.toHaveProperty('extras');
});
