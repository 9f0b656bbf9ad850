/*
 * Walks through replacing a forgotten password, from the login screen over the mailed link and
 * back to signing in, and then through links that cannot be used. The mail is read from the
 * operator fixture, so the link followed is the one produced by the request just made.
 */
import { expect, test } from './fixture';
import { signIn, submitButton, toasts } from './sessionSteps';
import { tab } from './shellSteps';
import { typeAnew, typeInto } from './typing';

test('a forgotten password is replaced through the link in the e-mail', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/login');
  await page.getByRole('button', { name: 'Nie pamiętasz hasła?' }).click();
  const email = page.getByTestId('forgot-password-email-input');
  await typeInto(email, 'nobody@example.com');
  await submitButton(page).click();
  await expect(toasts(page)).toContainText('Nie znaleźliśmy konta');

  await typeAnew(email, 'jan@example.com');
  await email.press('Enter');
  await expect(page.getByRole('heading', { name: 'Sprawdź skrzynkę' })).toBeFocused();

  // Without a mail the blank page makes the next step fail at the password field, not on an
  // undefined link.
  const [mail] = await operator.control.mail();
  await page.goto(mail?.link ?? 'about:blank');
  const password = page.getByTestId('new-password-password-input');
  // Seven characters break the first listed rule; one more of the same kind, below, is enough to
  // pass.
  await typeInto(password, 'Nowe1!a');
  await submitButton(page).click();
  await expect(page.getByTestId('new-password-password-info-0-error')).toBeVisible();

  await typeAnew(password, 'Nowe1!aa');
  await submitButton(page).click();
  await expect(page.getByRole('heading', { name: 'Hasło zmienione' })).toBeFocused();
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  // Copied with the blank behind it.
  await signIn(page, 'jan', 'Nowe1!aa ');
});

test('an expired link says so, and a broken one leads to the login screen', async ({
  app,
  page,
}) => {
  await app.open('/new-password/101/old');
  await typeInto(page.getByTestId('new-password-password-input'), 'Nowe1!aa');
  await submitButton(page).click();
  await expect(toasts(page)).toContainText('Ten link wygasł');
  await expect(page.getByTestId('new-password-password-input')).toHaveValue('Nowe1!aa');

  // A name where the customer's number belongs makes the link unusable before any password is
  // typed.
  await page.goto('/new-password/jan/old');
  await expect(page.getByTestId('login-username-input')).toBeVisible();
  await page.getByTestId('top-bar-back-icon').click();
  await expect(tab(page, 'popular')).toBeVisible();
});
