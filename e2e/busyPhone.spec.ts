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

test('two moves in one go, to another tab and to the profile, leave nothing running behind', async ({
  app,
  page,
  operator: { control },
}) => {
  const asked = async () => (await control.subscriptions()).map(({ type }) => type);
  await app.openAs('jan', '/live');
  await expect.poll(asked).toContain('Q_EVENTS');
  const [tab, profile] = [page.getByTestId('bottomBarButtonsports'), 'nav-bar-profile-button'];
  await inOneGo(page, { press: tab }, { press: page.getByTestId(profile) });
  await expect(page).toHaveURL('/profile');
  await expect.poll(asked).not.toContain('Q_EVENTS');
});
