import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { startAt } from './openApp';

const NOON = '2030-12-06T12:00:00+01:00';
const BEFORE_MIDNIGHT = '2030-12-06T23:50:00+01:00';
const QUARTER_S = 15 * 60;
const DAY_S = 24 * 60 * 60;

const day = (page: Page, number: number) => page.getByTestId(`calendar-day-${number}`);
const gift = (page: Page) => page.getByTestId('calendar-gift');
const reward = (page: Page) => page.getByTestId('calendar-reward');
const modal = (page: Page) => page.getByRole('dialog');

async function expectDays(page: Page, names: Record<number, string>) {
  for (const [number, name] of Object.entries(names))
    await expect(day(page, Number(number))).toHaveAccessibleName(`${number}: ${name}`);
}

async function openGift(page: Page) {
  await page.getByTestId('calendar-gift-open').click();
  await expect(page.getByTestId('calendar-opening')).toBeVisible();
  // No screen reader hears the page under it.
  await expect(page.getByRole('dialog', { name: 'Otwieramy Twój prezent' })).toBeVisible();
  await expect(page.locator('#root')).toHaveAttribute('inert');
  await page.clock.runFor(5000);
  await expect(page.getByTestId('calendar-opening')).toBeHidden();
}

test('a gift is opened, left for later, opened again and claimed', async ({
  app,
  page,
  operator,
}) => {
  await startAt(page, operator, NOON);
  await app.openAs('karol');
  await page.getByTestId('calendar-card-open').click();
  await expectDays(page, { 5: 'prezent nieodebrany', 6: 'prezent czeka', 7: 'jeszcze zamknięte' });
  await app.scan();

  await openGift(page);
  await expect(modal(page)).toContainText('Freebet świąteczny');
  await page.getByTestId('offer-decline').click();
  await expect(modal(page)).toHaveCount(0);
  await expectDays(page, { 6: 'prezent czeka' });

  await openGift(page);
  await page.getByTestId('offer-accept').click();
  await expect(modal(page)).toHaveCount(0);
  await expectDays(page, { 5: 'prezent nieodebrany', 6: 'prezent odebrany' });
  await expect(gift(page)).toContainText('Na dziś to już wszystko');
  await expect(reward(page)).toContainText(/Odebrany.*06\.12.*10,00 PLN/);
  await page.reload();
  await expectDays(page, { 6: 'prezent odebrany', 7: 'jeszcze zamknięte' });

  await page.getByTestId('calendar-back').click();
  await expect(page.getByTestId('calendar-card')).toContainText('Następny za');
});

test('midnight brings the next gift to an app that stays open, and it outlasts a restart', async ({
  app,
  page,
  operator,
}) => {
  await startAt(page, operator, BEFORE_MIDNIGHT);
  await app.openAs('karol', '/calendar');
  await expectDays(page, { 6: 'prezent czeka', 7: 'jeszcze zamknięte' });

  await operator.control.clock({ advance: QUARTER_S });
  await page.clock.fastForward(QUARTER_S * 1000);
  const newDay = { 6: 'prezent nieodebrany', 7: 'prezent czeka', 8: 'jeszcze zamknięte' };
  await expectDays(page, newDay);
  await openGift(page);
  await expect(modal(page)).toContainText('50 PLN');
  await page.getByTestId('calendar-info-close').click();
  await expect(modal(page)).toHaveCount(0);

  await page.reload();
  await expectDays(page, newDay);

  await operator.control.clock({ advance: DAY_S });
  await page.clock.fastForward(DAY_S * 1000);
  await expectDays(page, { 7: 'prezent otwarty', 8: 'prezent czeka' });
});

for (const timezoneId of ['Europe/London', 'America/New_York']) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test("the gift waits until the operator's midnight", async ({ app, page, operator }) => {
      await startAt(page, operator, NOON);
      await app.openAs('karol', '/calendar');
      await expectDays(page, { 6: 'prezent czeka', 7: 'jeszcze zamknięte' });
      await expect(gift(page)).toContainText(/Zostało\s*11:59/);
      await openGift(page);
      await page.getByTestId('offer-accept').click();
      await expectDays(page, { 6: 'prezent odebrany' });
    });
  });
}
