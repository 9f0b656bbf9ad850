import { findAccessibilityFaults } from './accessibility';
import { expect, test } from './fixture';

test('the scan sees pale texts, also over pictures, and a page that an open sheet leaves in reach', async ({
  app,
  page,
}) => {
  await app.openAs('jan');
  const onPicture = page.getByText('EKSTRAKLASA', { exact: true });
  const onGround = page.getByTestId('funds-button-title');
  const under = page.locator('[inert]').filter({ has: onGround });
  await expect(onPicture).toBeVisible();
  await app.scan();

  for (const text of [onPicture, onGround]) {
    await text.evaluate((element) => element.style.setProperty('color', '#0a1c2c', 'important'));
  }
  const faults = await findAccessibilityFaults(page);
  expect(faults).toEqual([
    expect.stringMatching(/^color-contrast.*SALDO/),
    expect.stringMatching(/^color-contrast.*EKSTRAKLASA/),
  ]);
  for (const text of [onPicture, onGround]) {
    await text.evaluate((element) => element.style.removeProperty('color'));
  }

  await onGround.click();
  await under.evaluate((element) => element.removeAttribute('inert'));
  const found = await findAccessibilityFaults(page);
  expect(found).toContainEqual(expect.stringMatching(/^aria-hidden-focus/));
  await page.keyboard.press('Escape');
});
