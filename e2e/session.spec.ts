import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import {
  ACCOUNT,
  expectSignedIn,
  expectSignedOut,
  fillStorage,
  sdkCalls,
  signIn,
  submitButton,
  submitLogin,
  toasts,
} from './sessionSteps';
import { profileButton, signInButton } from './shellSteps';

const CUSTOMERS = [
  ['jan', '1 000,00', '50,00', '20,00'],
  ['anna', '1,50', '20,00', '0,00'],
  ['piotr', '0,00', '0,00', '0,00'],
  ['karol', '500,00', '0,00', '0,00'],
] as const;

const fullName = (page: Page) => page.getByTestId('data-preview-value-fullname');

for (const [login, balance, bonus, freebet] of CUSTOMERS) {
  test(`${login} is sent to sign in, comes back to the profile and sees their money`, async ({
    app,
    page,
  }) => {
    await app.open('/profile');
    await signIn(page, login);

    await expect(fullName(page)).toHaveText(new RegExp(`^${login} \\S+`, 'i'));
    await expect(page.getByTestId('main-balance')).toHaveText(`${balance} PLN`);
    await expect(page.getByTestId('bonus-balance')).toHaveText(`${bonus} PLN`);
    await expect(page.getByTestId('freebet-balance')).toHaveText(`${freebet} PLN`);
  });
}

test('each refusal has its own text, and what was typed stays', async ({ app, page }) => {
  await app.open('/login');
  for (const [login, password, text] of [
    ['jan', 'Wrong1!a', 'Nieprawidłowy login lub hasło'],
    ['marek', undefined, 'Twoje konto jest zablokowane'],
    ['ewelina', undefined, 'na Twoją prośbę'],
  ] as const) {
    await submitLogin(page, login, password);
    await expect(toasts(page).last()).toContainText(text);
    await expect(page.getByTestId('login-username-input')).toHaveValue(login);
  }
  await expectSignedOut(page);
  expect(await sdkCalls(page, 'reporter', 'captureException')).toEqual([]);
});

test('an empty form sends nothing; a broken answer is told and reported without the password', async ({
  app,
  page,
  operator,
}) => {
  const path = `${ACCOUNT}/customer/session/login`;
  await app.open('/login');
  await submitButton(page).click();
  await expect(page.getByText('Wpisz login')).toBeVisible();
  await expect(page.getByText('Wpisz hasło')).toBeVisible();
  expect(await operator.control.requests({ path })).toEqual([]);

  await operator.control.fail({ path, code: 200, data: { login: 'jan' } });
  await submitLogin(page, 'jan', 'Secret1!x');
  await expect(toasts(page).getByRole('link')).toHaveText('napisz do obsługi klienta');
  await expectSignedOut(page);
  const reports = JSON.stringify(await sdkCalls(page, 'reporter', 'captureException'));
  expect(reports).toContain('[signIn]');
  expect(reports).not.toContain('Secret1!x');
});

test('the session outlives a restart, and a balance changes without one', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/profile');
  await signIn(page, 'jan');
  await page.reload();
  await expect(page.getByTestId('main-balance')).toHaveText('1 000,00 PLN');
  await expect(page.getByTestId('messages-badge')).toHaveText('2');

  await operator.control.customer({ id: 101, balance: { MAIN_CUSTOMER_ACCOUNT_BALANCE: 12.5 } });
  await expect(page.getByTestId('main-balance')).toHaveText('12,50 PLN');
  await expect(page.getByTestId('bonus-balance')).toHaveText('50,00 PLN');
});

test('signing out needs the server, and leaves nothing for the next customer', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', '/profile');
  await expect(page.getByTestId('main-balance')).toHaveText('1 000,00 PLN');

  await operator.control.fail({ path: `${ACCOUNT}/customer/session/logout`, status: 503 });
  await page.getByTestId('logout-button').click();
  await expect(toasts(page)).toContainText('Coś poszło nie tak');
  await expectSignedIn(page, 'jan');

  // Two presses before the button has rendered again.
  await page.getByTestId('logout-button').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expectSignedOut(page);
  const requests = await operator.control.requests();
  expect(requests.filter(({ path }) => path.endsWith('/logout'))).toHaveLength(2);
  await expect(fullName(page)).toHaveCount(0);

  await operator.control.sockets({ action: 'refuse', path: '/kelvaro/websocket/customerBalance' });
  await signInButton(page).click();
  await signIn(page, 'anna');
  await profileButton(page).click();
  await expect(fullName(page)).toHaveText(/^anna/i);
  await expect(page.getByTestId('main-balance')).toHaveCount(0);
});

test('on a full phone a session outlives a restart, and so does its end', async ({ app, page }) => {
  await app.openAs('jan', '/profile');
  await fillStorage(page);
  await page.reload();
  await page.reload();
  await expect(page.getByTestId('main-balance')).toHaveText('1 000,00 PLN');

  await page.getByTestId('logout-button').click();
  await expect(signInButton(page)).toBeVisible();
  // Nobody can tell the app then that the session has ended.
  await page.route(`**${ACCOUNT}/**`, (route) => route.abort());
  await page.goto('/');
  await expect(signInButton(page)).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/jan|S101/i);

  await page.unrouteAll();
  await page.reload();
  await expect(signInButton(page)).toBeVisible();
});

for (const end of ['socket', 'code'] as const) {
  test(`a session that the server ends by ${end} signs out once`, async ({
    app,
    page,
    operator,
  }) => {
    await app.openAs('jan', '/');
    await expect
      .poll(() => operator.control.requests({ path: `${ACCOUNT}/customer/consents` }))
      .toHaveLength(1);

    await operator.control.session({ id: 101, end });
    // The profile asks for the day's sessions.
    if (end === 'code') await profileButton(page).click();

    // At once: it stays for five seconds only.
    await expect(toasts(page)).toHaveText(/^Twoja sesja wygasła\. Zaloguj się ponownie/);
    await toasts(page).getByText('Zaloguj się ponownie').click();
    await expectSignedOut(page);
    await expect.poll(() => sdkCalls(page, 'crm', 'signOut')).toHaveLength(1);
    await signIn(page, 'jan');
    expect(await sdkCalls(page, 'crm', 'signOut')).toHaveLength(1);
  });
}
