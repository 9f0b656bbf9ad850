import type { Page } from '@playwright/test';
import { expect } from './fixture';
import { PASSWORD } from './openApp';
import { typeAnew } from './typing';

export const ACCOUNT = '/rest/kelvaro';

export async function submitLogin(page: Page, login: string, password = PASSWORD) {
  await typeAnew(page.getByTestId('login-username-input'), login);
  await typeAnew(page.getByTestId('login-password-input'), password);
  await submitButton(page).click();
}

/** From the login screen, turning down the passkey. */
export async function signIn(page: Page, login: string, password = PASSWORD) {
  await submitLogin(page, login, password);
  await page.getByRole('button', { name: 'Nie teraz' }).click();
  await expectSignedIn(page, login);
}

// Screens under the top one of a stack stay in the page.
export const submitButton = (page: Page) =>
  page.getByTestId('login-submit-button').filter({ visible: true });

export const toasts = (page: Page) => page.getByTestId('toast-item');

/** The answer to what was just done lies over the header until it is closed, or for five seconds. */
export async function closeToast(page: Page) {
  const toast = toasts(page);
  await expect(toast).toBeVisible();
  await expect(async () => {
    if (await toast.isVisible()) await toast.getByRole('button').tap({ timeout: 500 });
    await expect(toast).toHaveCount(0, { timeout: 500 });
  }).toPass();
}

export const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

/** From now on the phone has no room for anything new, also after a restart. */
export async function fillStorage(page: Page) {
  function refuseItems() {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      if (this === localStorage) throw new DOMException('No room', 'QuotaExceededError');
      setItem.call(this, key, value);
    };
  }
  await page.addInitScript(refuseItems);
  await page.evaluate(refuseItems);
}

export async function expectSignedIn(page: Page, login: string) {
  await expect.poll(() => storedSession(page)).toMatchObject({ status: 'signIn', user: { login } });
}

export async function expectSignedOut(page: Page) {
  await expect.poll(async () => (await storedSession(page))?.token ?? null).toBeNull();
}

/** The arguments of each call that would have gone to this method of an outside SDK. */
export function sdkCalls(page: Page, sdk: string, method: string) {
  return page.evaluate(
    (wanted) =>
      (globalThis.sdkCalls ?? [])
        .filter((call) => call.sdk === wanted.sdk && call.method === wanted.method)
        .map((call) => call.args),
    { sdk, method },
  );
}

/** Calls the functions that the app has handed to an SDK, as the SDK would. */
export function playSdk(page: Page, method: string, argument?: unknown) {
  return page.evaluate(
    (play) => {
      const calls = globalThis.sdkCalls?.filter((call) => call.method === play.method) ?? [];
      const answers = calls.map(({ args: [handed] }) => {
        const [callback] = typeof handed === 'function' ? [handed] : Object.values(handed ?? {});
        return callback(play.argument);
      });
      return answers.at(-1);
    },
    { method, argument },
  );
}

async function storedSession(page: Page) {
  return JSON.parse((await stored(page, 'tx_auth')) ?? '{}').state;
}
