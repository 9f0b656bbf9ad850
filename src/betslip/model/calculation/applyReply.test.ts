/*
 * Checks how full replies and updates change a slip, and which messages the schemas let through.
 * Slips are built by replaying steps with play; priced and updated make steps that apply a server
 * reply, so they can also be called directly on a slip. Comparisons with toBe matter as much as
 * those with toEqual: state that a reply leaves alone must stay the same object, or its readers
 * render again.
 */
import {
  betSlipRefIdsSelector,
  betSlipSelectionSelector,
  betSlipSelectionsSelector,
} from '../selections/selectors';
import { initialBetSlipState } from '../slip/state';
import {
  A,
  A_GOALS,
  B,
  C,
  play,
  priced,
  tap,
  tapLeg,
  updated,
  wireSelection,
} from '../testing/play';
import { BetSlipTotalWS } from '../totals/schemas';
import { Calculation } from './schemas';

const RESULTED = { selectionStatus: 'RESULTED' };

// Both reply kinds compare subscriptionId with that of the slip first and hand back the very same
// state on a mismatch.
test('replies about an earlier slip change nothing', () => {
  const slip = play(tap(A), priced(), tap(B));
  const earlier = { subscriptionId: 'earlier' };
  expect(priced({ [B]: null }, earlier)(slip)).toBe(slip);
  expect(updated({ [A]: { price: 9 } }, earlier)(slip)).toBe(slip);
});

// B goes because it is settled, C because the reply leaves it out. The second reply lists only B,
// which is no longer in the slip: A leaves, B is not put back, and the slip equals the initial
// one.
test('a full reply removes the settled and the unlisted, and adds nothing', () => {
  const slip = play(tap(A, B), tapLeg(C), priced({ [B]: RESULTED, [C]: null }));
  expect(betSlipRefIdsSelector(slip)).toEqual([A]);
  expect(slip).toMatchObject({ betSlipActiveTab: 'single', betSlipBuilders: [] });
  expect(priced({}, { selections: [wireSelection(B)] })(slip)).toEqual(initialBetSlipState);
});

// B was priced before it left, so its stored selection is kept. C was never priced and the reply
// does not list it either, so only null remains. The last priced() removes nothing and must not
// clear the list.
test('what a reply took out has a name until the next pick', () => {
  const unlisted = { [C]: null };
  const slip = play(tap(A, B), priced(), tap(C), priced({ [B]: RESULTED, ...unlisted }), priced());
  expect(slip.betSlipGone).toEqual([betSlipSelectionSelector(B)(play(tap(B), priced())), null]);
  expect(tap(C)(slip).betSlipGone).toEqual([]);
});

// Unlike in a full reply, RESULTED does not remove A here. B is named without new values, so it
// keeps its identity.
test('an update touches only what it names', () => {
  const before = play(tap(A, B), priced());
  const after = updated({ [A]: { ...RESULTED, price: 2.2 }, [B]: {} })(before);
  expect(betSlipSelectionSelector(A)(after)).toEqual({
    ...betSlipSelectionSelector(A)(before),
    ...RESULTED,
    price: 2.2,
  });
  expect(betSlipSelectionSelector(B)(after)).toBe(betSlipSelectionSelector(B)(before));
  expect(after.betSlipTotal).toBe(before.betSlipTotal);
});

// An unpriced selection is stored as null, and an update skips it.
test('an update does not make an unpriced selection placeable', () => {
  expect(betSlipSelectionSelector(A)(play(tap(A), updated({ [A]: {} })))).toBeNull();
});

// The update names only A, yet mergeSelection copies 4.1 to each leg stored under the same event.
test('all legs carry the price of their bet builder', () => {
  const slip = play(tapLeg(A, A_GOALS), priced(), updated({ [A]: { totalPrice: 4.1 } }));
  expect(betSlipSelectionsSelector(slip).map(({ totalPrice }) => totalPrice)).toEqual([4.1, 4.1]);
});

// In an update undefined keeps the stored totals and null clears them; a full reply turns a
// missing member into null.
test('only an update that says nothing of the multiwin totals keeps them', () => {
  const slip = play(tap(A), priced({}, { multiwinTotal: { totalStake: 30 } }));
  expect(updated()(slip).betSlipMultiwinTotal?.totalStake).toBe(30);
  expect(updated({}, { multiwinTotal: null })(slip).betSlipMultiwinTotal).toBeNull();
  expect(priced()(slip).betSlipMultiwinTotal).toBeNull();
});

test.each([
  [{}, {}, true],
  [{ errors: undefined }, {}, false],
  [{ total: { totalStake: '10.00', totalPrice: null } }, {}, true],
  [{ total: { totalStake: 'ten' } }, {}, false],
  [{}, { price: '2.10' }, false],
  [{}, { price: null, eventName: null }, true],
  [{}, { selectionStatus: 'FROZEN' }, true],
  [{}, { date: null, sportNodeId: null, categoryNodeId: 5, outright: null }, true],
  [{}, { live: null, banker: null, eventName: { name: 'A', localizedName: null } }, true],
  [{ bonusDetails: { bonusGranted: null }, bonuses: { booster: 5 }, multiwin: {} }, {}, true],
  [{ additionalMarginSelections: [null], availableSelections: null }, {}, true],
  [{}, { date: 'soon' }, true],
  [{ multiwinTotal: { totalStake: 'ten' } }, {}, false],
  [{}, { fantasy: null }, false],
  [{}, { eventId: '__proto__' }, false],
])('a reply with %j and a selection with %j is accepted: %s', (reply, selection, isAccepted) => {
  // The overrides are spread last, so an undefined member replaces the default one.
  const selections = [{ ...wireSelection(A), ...selection }];
  const message = { type: 'R_CALCULATE', subscriptionId: '1', errors: null, selections, ...reply };
  expect(Calculation.safeParse(message).success).toBe(isAccepted);
});

// The tax is a percentage of the return: 300 of 2500 gives 12. Without a return the percentage is
// 0, even when a tax is given.
test.each([
  [{ potentialReturn: 2500, potentialReturnTax: 300 }, '2\u00A0500,00', 12, true],
  [{ maxPotentialReturn: 150 }, '150,00', 0, false],
  [{ potentialReturnTax: 5 }, '0,00', 0, true],
  [null, '0,00', 0, false],
])('the totals of %j', (total, maxPotentialReturn, potentialWinTax, hasPotentialReturnTax) => {
  expect(BetSlipTotalWS.parse(total)).toMatchObject({
    maxPotentialReturn,
    potentialWinTax,
    hasPotentialReturnTax,
  });
});
