import { expect, test } from './fixture';
import { pickAt } from './slipOffer';
import { leaveSuccess, openSlip, placeBet, slipBanner } from './slipSteps';

test('a single', async ({ app, page, operator }) => {
  await app.openAs('jan');
  await pickAt(page, operator, [2.1]);
  await expect(page.getByTestId('betSlipPotentialWin')).toContainText('18,48 PLN');
  await openSlip(page);
  await placeBet(page);
  await leaveSuccess(page);
  await expect(slipBanner(page)).toBeHidden();
  expect(await operator.control.bets()).toHaveLength(1);
});
