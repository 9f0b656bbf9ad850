import { translate } from '@/app/i18n';
import { BetSlipPlaceResponse } from '../schemas';
import { placedBetContent, placedBetWin } from './describePlacedBet';

const placed = (reply: object, total = {}) =>
  BetSlipPlaceResponse.parse({
    errors: null,
    total: { maxPotentialReturnAfterTax: 100, totalAmountWithoutBonus: 88, ...total },
    ...reply,
  });

test.each([
  [1, '1 kupon Multiwin przyjęty!'],
  [3, '3 kupony Multiwin przyjęte!'],
  [12, '12 kuponów Multiwin przyjętych!'],
  ['many', 'Kupon przyjęty!'],
])('the title for %s tickets', (ticketCount, title) => {
  expect(placedBetContent(placed({ multiwin: true, ticketCount }), translate).title).toBe(title);
});

test.each([
  [{}, 0, 0, true],
  [{ bonusDetails: { activeBoosterType: ['TAX_FREE'] } }, 0, 88, true],
  [{ multiwin: true }, 90, 90, true],
  [{ multiwin: true }, 100, 0, false],
  [{ multiwin: true }, 100.01, 0, false],
])(
  'the win of %j, %i as one ticket',
  (reply, totalAmountWithoutBonusAndMultiwin, amountWithoutBonus, isHighlighted) => {
    expect(placedBetWin(placed(reply, { totalAmountWithoutBonusAndMultiwin }))).toEqual({
      maxPotentialReturnAfterTax: 100,
      amountWithoutBonus,
      isHighlighted,
    });
  },
);
