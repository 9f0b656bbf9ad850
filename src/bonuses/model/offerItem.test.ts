/*
 * Checks how raw records become offers: the value, the conditions in words and the kind.
 */
import { offerRecord } from '../testing/offerRecord';
import { transformOfferItem, transformPushedOffer } from './offerItem';

// A value of 0 is kept; bonusValue steps in only when offerValue is missing.
test.each([
  [{ offerValue: 0, bonusValue: 25 }, 0],
  [{ bonusValue: 25 }, 25],
  [{}, 0],
])('an offer with %j is worth %d PLN', (fields, offerValue) => {
  expect(transformOfferItem(offerRecord(fields), true)).toMatchObject({ offerValue });
});

// Missing conditions give undefined, while empty ones give empty texts for events and sports. In
// the full case code 7 has no name and stays a number, and the repeated sport 1 appears once.
test.each([
  [undefined, [undefined, undefined, undefined]],
  [{}, [undefined, '', '']],
  [{ slipBetTypes: [] }, ['', '', '']],
  [
    {
      slipBetTypes: [100, 7],
      outcomeOneInEventTypes: [2, 1],
      outcomeAllInEventTypes: [1],
      betBuilderRequired: true,
      remoteOutcomeAllInCategoryIds: [{ categoryLvl1: '1' }, {}, { categoryLvl1: '1' }],
      remoteOutcomeOneInCategoryIds: [{ categoryLvl1: '2' }],
    },
    ['Single, 7', 'Live, Prematch, BetBuilder', '1, 2'],
  ],
])('the conditions %j are put in words', (betSlipConditions, words) => {
  const offer = transformOfferItem(offerRecord({ betSlipConditions }), true);
  expect([offer.betSlipEventTypes, offer.betSlipTypes, offer.betSlipEventSports]).toEqual(words);
});

// Only the free bet type makes a free bet; a missing type counts as a bonus.
test.each([
  ['TURNOVER_BALANCE_FREEBET', false],
  ['TURNOVER_BONUS', true],
  [undefined, true],
])('a pushed offer of type %s is a bonus: %s', (offerType, isBonus) => {
  expect(transformPushedOffer(offerRecord({ offerType }))).toMatchObject({ isBonus });
});
