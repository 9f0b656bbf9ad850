import { SharedBetDataSchema } from '@/coupons';
import { slipWith } from '../testing/slipWith';
import { myBetCoupon } from './myBetCoupon';

const EARLY = '2030-01-01T15:00:00Z';
const LATE = '2030-01-01T18:00:00Z';
const REFS = ['1', '2', '3', '4'];

const sportHierarchyDetails = new Map([
  ['pilka_nozna/polska', { icon: 'Poland', name: '', sportId: '1', categoryId: '31' }],
  ['pilka_nozna', { icon: 'soccer', name: '', sportId: '1' }],
]);

const leg = (refid: string, eventId: string, more?: object) => ({
  refid,
  eventId,
  sportId: '1',
  price: 2.1,
  ...more,
});

/** The coupon as the chat's check lets it through, if it does. */
function couponOf(selections: object[], bet: object, legStatus = 'OPEN', more?: object) {
  const slip = slipWith({
    currency: 'PLN',
    selections,
    events: [
      { eventId: 'late', startTime: LATE },
      { eventId: 'early', fixture: { startTime: EARLY } },
    ],
    localizedLabels: REFS.map((refId) => ({
      refId,
      eventLabels: { pl: `Mecz ${refId}` },
      marketLabels: { en: `Market ${refId}` },
      selectionLabels: { pl: `Typ ${refId}` },
    })),
    bet: {
      betStatus: 'OPEN',
      maxCombinationPrice: 4.41,
      state: { betLegs: REFS.slice(0, 3).map((betLegId) => ({ betLegId, status: legStatus })) },
      ...bet,
    },
    ...more,
  });
  const coupon = myBetCoupon(slip, { language: 'pl', sportHierarchyDetails });
  return SharedBetDataSchema.safeParse(coupon).data;
}

test('an accumulator lists its legs by start time, with prices as text', () => {
  const legs = [leg('1', 'late', { sportId: '99' }), leg('2', 'early')];
  expect(couponOf(legs, { betType: 'ACCUMULATOR' })).toMatchObject({
    betType: 'ACCUMULATOR',
    barcode: '50001',
    totalFactor: '4.41',
    potentialWin: '18.48',
    positions: [
      {
        positionId: 2,
        factorValue: '2.1',
        eventDate: EARLY,
        eventTitle: 'Mecz 2',
        outcomeGroupTitle: 'Market 2',
        outcomeTitle: 'Typ 2',
        iconUrl: 'soccer',
      },
      { positionId: 1, eventDate: LATE, iconUrl: '' },
    ],
  });
});

test.each([
  ['OPEN', undefined, 4, 1],
  ['LOSE', undefined, 2, 3],
  ['VOID', undefined, 25, 5],
  ['CANCEL', undefined, 24, 6],
  ['TOTALLY_CASHED_OUT', undefined, 5, 7],
  ['MANUAL_SETTLED', 'WIN', 1, 2],
  ['MANUAL_SETTLED', undefined, 4, 1],
])('%s (by hand: %s) is %d for the bet and %d for its leg', (betStatus, byHand, status, ofLeg) => {
  const manualSettlement = { status: byHand };
  expect(
    couponOf([leg('1', 'late')], { betStatus }, betStatus, { manualSettlement }),
  ).toMatchObject({ status, positions: [{ status: ofLeg }] });
});

test('a builder is one position for each event', () => {
  const stakes = (...ids: string[]) => ids.map((stakeId) => ({ stakeId }));
  const older = [leg('1', 'late'), leg('2', 'early'), leg('4', 'late')];
  expect(couponOf(older, { betType: 'BUILDER' }, 'WIN')?.positions).toMatchObject([
    { positionId: 1, factorValue: '', outcomeTitle: '', betBuilderStakes: stakes('2') },
    { positionId: 2, betBuilderStakes: [{ status: 2 }, { stakeId: '4', status: 1 }] },
  ]);

  const group = leg('1', 'late', {
    price: '3.59',
    selections: [leg('2', 'late'), leg('4', 'late')],
  });
  const coupon = couponOf([group, leg('3', 'early')], { betType: 'ACCUMULATOR_BUILDER' });
  expect(coupon?.positions).toMatchObject([
    { positionId: 3, outcomeTitle: 'Typ 3' },
    {
      positionId: 2,
      factorValue: '3.59',
      eventTitle: 'Mecz 1',
      betBuilderStakes: stakes('2', '4'),
    },
  ]);
});

test.each([
  ['a system', [leg('1', 'late')], { betType: 'SYSTEM' }],
  ['a leg without a state', [leg('4', 'late')], {}],
  ['a leg of an unknown event', [leg('1', 'other')], {}],
])('%s is not posted', (_, legs, bet) => {
  expect(couponOf(legs, bet)).toBeUndefined();
});
