/*
 * Drives passkey sign-in through the browser's DevTools protocol, where a virtual authenticator
 * plays the part of the fingerprint reader. Tests that need a working passkey add the device
 * before they open the app, sign in once with a password and then let the passkey do the rest.
 * Results are read from the stored session, the toasts and the requests recorded by the operator
 * fixture.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import {
  ACCOUNT,
  expectSignedIn,
  expectSignedOut,
  signIn,
  stored,
  submitLogin,
  toasts,
} from './sessionSteps';
import { signInButton } from './shellSteps';

/**
 * The device starts out verified, so it confirms requests without a prompt. The returned function
 * holds on to the authenticator's id, with which a test can later make the same device refuse.
 */
async function addAuthenticator(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('WebAuthn.enable');
  const { authenticatorId } = await browser.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasResidentKey: true,
      hasUserVerification: true,
      isUserVerified: true,
    },
  });
  return {
    recognises: (isUserVerified: boolean) =>
      browser.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified }),
  };
}

/**
 * The wait in the middle matters: the sign-in button is pressed only once the stored token is
 * gone.
 */
async function signOutAndReturn(page: Page) {
  await page.getByTestId('logout-button').click();
  await expectSignedOut(page);
  await signInButton(page).click();
}

test('a passkey made at one sign-in opens the next without a password', async ({
  app,
  page,
  operator,
}) => {
  await addAuthenticator(page);
  await app.open('/profile');
  await submitLogin(page, 'jan');
  await page.getByRole('button', { name: 'Utwórz klucz dostępu' }).click();
  await expectSignedIn(page, 'jan');
  expect(await stored(page, 'passKeyUser')).toBe('jan');

  await signOutAndReturn(page);
  await expectSignedIn(page, 'jan');
  const sessions = await operator.control.requests({ path: `${ACCOUNT}/customer/session` });
  // Reads of the session history share this path, so they are dropped to leave just the changes,
  // in order.
  const changes = sessions.filter(({ path }) => !path.includes('/session-history/'));
  expect(changes.map(({ path }) => path.split('/').at(-1))).toEqual([
    'login',
    'logout',
    'device-code',
  ]);
});

test('a finger that is not recognised shows no error, and the button tries again', async ({
  app,
  page,
  operator,
}) => {
  const device = await addAuthenticator(page);
  await app.open('/profile');
  await submitLogin(page, 'jan');
  await page.getByRole('button', { name: 'Utwórz klucz dostępu' }).click();
  await expectSignedIn(page, 'jan');

  await device.recognises(false);
  // Listening starts before the sign-out, because the attempt follows the press inside
  // signOutAndReturn and its message could otherwise be missed.
  const failure = page.waitForEvent('console', (line) =>
    line.text().includes('PASS_KEY_LOGIN_ERROR'),
  );
  await signOutAndReturn(page);
  await failure;
  await expect(toasts(page)).toHaveCount(0);
  expect(
    await operator.control.requests({ path: `${ACCOUNT}/biometric/finishAuthentication` }),
  ).toEqual([]);

  await device.recognises(true);
  await page.getByTestId('login-passkey-button').click();
  await expectSignedIn(page, 'jan');
});

test('who has refused is not asked again', async ({ app, page, operator }) => {
  await app.open('/profile');
  await signIn(page, 'jan');
  await signOutAndReturn(page);

  // signIn would wait here for the refusal button, which must not come a second time.
  await submitLogin(page, 'jan');
  await expectSignedIn(page, 'jan');
  expect(await operator.control.requests({ path: `${ACCOUNT}/biometric` })).toHaveLength(1);
});

test('a passkey service without an answer hardly holds up the sign-in, and nobody is told', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.fail({ path: `${ACCOUNT}/biometric/startRegistration`, delay: 30_000 });
  await app.open('/login');
  await submitLogin(page, 'jan');

  await expectSignedIn(page, 'jan');
  await expect(toasts(page)).toHaveCount(0);
});

test('a passkey that the server does not know is forgotten', async ({ app, page }) => {
  await app.open('/login', { storage: { passKeyUser: 'anna' } });
  // Seen first, the button shows that the stored name was taken up before it is dropped.
  await expect(page.getByTestId('login-passkey-button')).toBeVisible();
  await expect.poll(() => stored(page, 'passKeyUser')).toBeNull();
});
