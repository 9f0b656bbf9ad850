import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { sendAndHold } from './holdRequest';
import { PASSWORD, startAt } from './openApp';
import { ACCOUNT, expectSignedOut, submitLogin, toasts } from './sessionSteps';
import { expectNoSheet, setBackground } from './shellSteps';
import { typeAnew, typeInto } from './typing';

const SETTINGS = '/profile/settings';

const limit = (page: Page, name: string) => page.getByTestId(`limit-data-${name}`);
const editOrSave = (page: Page) => page.getByTestId('limitsEditSaveButton');
const dailyDeposit = (page: Page) => page.getByRole('textbox', { name: 'Dzienny limit wpłat' });

async function changeDailyDeposit(page: Page, value: string) {
  await editOrSave(page).click();
  await typeInto(dailyDeposit(page), value);
  await editOrSave(page).dblclick();
}

test('a lower limit holds at once, a higher one waits, and a lost answer is no success', async ({
  app,
  page,
  operator: { control },
}) => {
  const daily = limit(page, 'DAILY_MAX_DEPOSIT');
  await app.openAs('jan', `${SETTINGS}/limits`);
  await editOrSave(page).click();
  await typeInto(dailyDeposit(page), '40000');
  await expect(
    page.getByText(/^Przy .*\sPLN miesięcznie najwyżej .*\sPLN dziennie$/),
  ).toBeVisible();
  await expect(editOrSave(page)).toBeDisabled();
  await app.scan();
  await page.getByTestId('limitsCancelLimitsButton').click();

  await control.fail({ method: 'PUT', path: `${ACCOUNT}/customer/limits`, drop: 'after' });
  await changeDailyDeposit(page, '200,00');
  await expect(toasts(page)).toHaveText(/Sprawdź, jakie limity masz teraz/);
  await expect(daily).toContainText('200 PLN');

  const release = await sendAndHold(page, `${ACCOUNT}/customer/limits`, () =>
    changeDailyDeposit(page, '100'),
  );
  await dailyDeposit(page).press('Backspace');
  await expect(dailyDeposit(page)).toHaveValue('100');
  release();
  await expect(toasts(page).last()).toHaveText('Zapisaliśmy Twoje limity.');
  await expect(daily).toContainText('100 PLN');

  await changeDailyDeposit(page, '300');
  await expect(daily).toContainText(/Teraz 100\sPLN\. Od .* nowy limit to 300\sPLN/);
  const changes = await control.requests({ path: `${ACCOUNT}/customer/limits` });
  expect(changes.filter(({ method }) => method === 'PUT')).toHaveLength(3);
});

test('a limit holds from its moment on, and one that another phone changes is seen at the next visit', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const path = `${ACCOUNT}/customer/limits`;
  const daily = limit(page, 'DAILY_MAX_DEPOSIT');
  const setElsewhere = (pln: number, monthly = 30_000) =>
    control.customer({ id: 101, limits: { DAILY_MAX_DEPOSIT: pln, MONTHLY_MAX_DEPOSIT: monthly } });
  const visitAgain = async () => {
    await setBackground(page, true);
    await setBackground(page, false);
  };

  await startAt(page, operator, '2030-01-01T12:00:00Z');
  await setElsewhere(100);
  await app.openAs('jan', `${SETTINGS}/limits`);
  await changeDailyDeposit(page, '300');
  await expect(daily).toContainText(/Teraz 100\sPLN\. Od .* nowy limit to 300\sPLN/);
  await control.clock({ advance: 24 * 60 * 60 });
  await page.clock.fastForward('24:00:01');
  await expect(daily).toHaveText('Dzienny limit wpłat300 PLN');

  await control.fail({ path, status: 400 });
  await setElsewhere(500);
  const failed = page.waitForResponse(`**${path}`);
  await visitAgain();
  await failed;
  await visitAgain();
  await expect(daily).toContainText('500 PLN');
  // At once: a toast would leave by itself.
  expect(await toasts(page).filter({ hasNotText: 'Zapisaliśmy' }).count()).toBe(0);

  await editOrSave(page).click();
  await dailyDeposit(page).tap();
  await setElsewhere(400);
  await visitAgain();
  await expect(dailyDeposit(page)).toHaveValue('400');
  await typeInto(dailyDeposit(page), '250');
  await setElsewhere(200, 20_000);
  await visitAgain();
  await expect(daily).toContainText('Teraz: 200 PLN');
  await expect(page.getByRole('textbox', { name: 'Miesięczny limit wpłat' })).toHaveValue('20000');
  await expect(dailyDeposit(page)).toHaveValue('250');
  await app.scan();
  await editOrSave(page).click();
  await expect(daily).toContainText(/Teraz 200\sPLN\. Od .* nowy limit to 250\sPLN/);
  const sent = (await control.requests({ path })).filter(({ method }) => method === 'PUT');
  expect(sent.at(-1)?.body).toEqual([{ type: 7, value: 250 }]);
});

const BREAK = `${ACCOUNT}/customer/limits`;
const CLOSING = `${ACCOUNT}/customer/account/close-account`;

for (const [action, path, sent, reason] of [
  ['timeout', BREAK, '"value":24,"timeUnit":"HOURS"', 'zablokowane na Twoją prośbę'],
  ['self-exclusion', BREAK, '"value":6,"timeUnit":"MONTHS"', 'zablokowane na Twoją prośbę'],
  ['close-account', CLOSING, '"closeAccountReason":"Gram\\nza dużo"', 'konto jest nieaktywne'],
] as const) {
  test(`${action}: the session ends after the countdown, and the sign-in says why`, async ({
    app,
    page,
    operator: { control },
  }) => {
    const confirm = page.getByTestId('account-settings-actions');
    const password = page.getByRole('textbox', { name: 'Hasło' });
    await page.clock.install();
    await app.openAs('jan', `${SETTINGS}/account-settings`);
    await page.getByTestId(`account-settings-${action}`).click();
    if (action === 'self-exclusion') await page.getByRole('radio', { name: '6 miesięcy' }).click();
    if (action === 'close-account') await typeInto(page.getByRole('textbox'), 'Gram\nza dużo');
    await page.getByTestId('account-settings-main-button').click();
    await expect(confirm).toBeDisabled();
    await typeInto(password, 'wrong');
    await confirm.click();
    await expect(toasts(page)).toContainText('Sprawdź hasło');
    await app.scan();

    await typeAnew(password, PASSWORD);
    await confirm.dblclick();
    await expect(page.getByText(/^Wylogujemy Cię za \d+ sekund/)).toBeVisible();
    const requests = await control.requests({ path });
    expect(requests.filter(({ method }) => method !== 'GET')).toHaveLength(2);
    expect(JSON.stringify(requests.at(-1)?.body)).toContain(sent);

    // Not even a dead line keeps the customer in.
    const logout = `${ACCOUNT}/customer/session/logout`;
    if (action === 'close-account') await control.fail({ path: logout, drop: 'before' });
    await page.clock.runFor(10_000);
    await expectSignedOut(page);
    await expectNoSheet(page);
    // Nobody asks them back in.
    expect(await toasts(page).count()).toBe(0);
    await app.follow('/login');
    await submitLogin(page, 'jan');
    await expect(toasts(page).last()).toContainText(reason);
  });
}
