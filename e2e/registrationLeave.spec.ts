import { expect, test } from './fixture';
import { sdkCalls } from './sessionSteps';
import { typeInto } from './typing';

test('a registration is left at once while it is empty, and after a question later', async ({
  app,
  page,
}) => {
  await app.open('/login');
  const name = page.getByTestId('registration-firstname-input');
  const back = page.getByRole('button', { name: 'Wstecz', exact: true }).first();
  const stay = page.getByRole('button', { name: 'Zostań' });

  await page.getByRole('link', { name: 'Załóż konto' }).click();
  await expect(name).toBeVisible();
  await back.click();
  await expect(name).toHaveCount(0);

  await page.getByRole('link', { name: 'Załóż konto' }).click();
  await typeInto(name, 'Ewa');
  await back.click();
  await expect(stay).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(stay).toHaveCount(0);
  await expect(name).toHaveValue('Ewa');

  await back.click();
  await app.scan();
  await page.getByRole('button', { name: 'Przerwij' }).click();
  await expect(name).toHaveCount(0);
  const events = await sdkCalls(page, 'analytics', 'logEvent');
  expect(events).toContainEqual(['registration_abandoned', { step: 'account' }]);
});
