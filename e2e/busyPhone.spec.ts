import { expect, test } from './fixture';
import { inOneGo } from './inOneGo';
import { firstPick, match, savedSlip } from './slipOffer';
import { openSlip, PLACE_PATH, placeButton, stakeField, typeStake } from './slipSteps';

// What was done while the phone was busy comes in one go, before anything has rendered.

test('a stake that is put right just before the field is left is the one that is bet', async ({
  app,
  page,
  operator,
}) => {
  const { refId } = await firstPick(operator, match(1001));
  await app.openAs('karol', '/', savedSlip([refId]));
  await openSlip(page);
  await typeStake(page, '100');
  const field = stakeField(page);
  await inOneGo(page, { field, text: '10' }, { leave: field }, { press: placeButton(page) });
  await expect(page.getByTestId('couponCreated')).toBeVisible();
  const [sent] = await operator.control.requests({ path: PLACE_PATH });
  expect(sent?.body).toMatchObject({ bet: { unitStake: '10.00' } });
});
