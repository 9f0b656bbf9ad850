/*
 * Checks how a played slip and the server's answer become a chat coupon. Slips are built by
 * replaying steps, the answer goes through its own schema, and two of the three tests parse the
 * coupon with the chat's schema, so a coupon the chat would refuse fails there.
 */
import { SharedBetDataSchema } from '@/coupons';
import { BetSlipPlaceResponse } from '../placing/schemas';
import { A, A_GOALS, B, match, play, priced, tab, tap, tapLeg } from '../testing/play';
import { placedBetCoupon } from './placedBetCoupon';

const surroundings = {
  orderDate: '2030-01-01T12:00:00.000Z',
  iconOf: (id: string) => `/${id}.svg`,
};
/**
 * Parsing lifts the figures out of total and makes the first of entityIds the entityId that the
 * coupon reads.
 */
const reply = BetSlipPlaceResponse.parse({
  errors: null,
  entityIds: ['50002', '50003'],
  multiwin: true,
  ticketCount: 2,
  total: { maxTotalPrice: 7, maxPotentialReturnAfterTax: 123.2 },
});

test('the coupon shows one ticket, its events by date and a bet builder as one position', () => {
  const slip = play(
    tapLeg(A, A_GOALS),
    tap(B),
    tab('multiwin'),
    priced({ [B]: { date: '2030-01-01T15:00:00Z' } }),
  );
  // B was tapped last but starts earlier, so it leads. The return of 123.2 covers two tickets,
  // hence 61.60 for one.
  expect(SharedBetDataSchema.parse(placedBetCoupon(slip, reply, surroundings))).toMatchObject({
    betType: 'AKO BUILDER',
    barcode: '50002',
    totalFactor: '7.00',
    potentialWin: '61.60',
    positions: [
      {
        positionId: 1,
        eventId: match(2),
        factorValue: '2.00',
        eventDate: '2030-01-01T15:00:00.000Z',
        outcomeTitle: 'Iskra',
        iconUrl: '/pilka_nozna.svg',
      },
      {
        positionId: 2,
        eventId: match(1),
        factorValue: '3.50',
        outcomeTitle: '',
        betBuilderStakes: [{ stakeId: '1' }, { stakeId: '2' }],
      },
    ],
  });
});

test('a win that the answer does not tell is left out', () => {
  const silent = BetSlipPlaceResponse.parse({ errors: null, entityId: '50002' });
  const coupon = placedBetCoupon(play(tap(A), priced()), silent, surroundings);
  expect(SharedBetDataSchema.parse(coupon).potentialWin).toBeNull();
});

test('a system, or a bet without an id, makes no coupon', () => {
  const slip = play(tap(A, B), priced());
  expect(placedBetCoupon(tab('system')(slip), reply, surroundings)).toBeUndefined();
  // The same slip and answer, short of nothing but the id.
  expect(placedBetCoupon(slip, { ...reply, entityId: undefined }, surroundings)).toBeUndefined();
});
