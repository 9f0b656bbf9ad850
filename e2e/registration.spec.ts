import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { PASSWORD } from './openApp';
import {
  codeField,
  DOCUMENT_NUMBER,
  fill,
  fillDeclarations,
  fillIdentity,
  input,
  onward,
  PESEL,
} from './registrationSteps';
import { ACCOUNT, expectSignedIn, submitLogin, toasts } from './sessionSteps';

const PHONE = { width: 360, height: 640 };
/** What the on-screen keyboard leaves of it. */
const ABOVE_KEYBOARD = { width: 360, height: 340 };

const error = (page: Page, field: string) => page.getByTestId(`${field}-error`);

test('a Pole registers past every refusal without typing anything twice', async ({
  app,
  operator,
  page,
}) => {
  await page.setViewportSize(ABOVE_KEYBOARD);
  await app.open('/registration');
  await onward(page).click();

  // "Next" on the keyboard leads on. Field, message and the way on are in view together.
  for (const [field, value] of [
    ['registration-firstname', 'Łucja'],
    ['registration-lastname', 'Lis'],
  ] as const) {
    await expect(input(page, field)).toBeFocused();
    for (const part of [input(page, field), error(page, field), onward(page)])
      await expect(part).toBeInViewport({ ratio: 1 });
    await page.keyboard.type(value);
    await page.keyboard.press('Enter');
  }
  await page.getByRole('radio', { name: 'Kobieta' }).click();
  await fill(page, {
    'registration-username': 'lucja',
    'login-password': PASSWORD,
    'registration-email': 'jan@example.com',
  });
  await expect(error(page, 'registration-email')).toHaveText('Ten adres e-mail jest już zajęty');
  await expect(error(page, 'registration-email')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize(PHONE);
  await input(page, 'registration-email').fill('lucja@example.com');
  await page.getByTestId('registration-required-consents-checkbox').click();

  const refusal = { code: 423, data: [{ code: '4201' }] };
  await operator.control.fail({ method: 'POST', path: `${ACCOUNT}/register`, ...refusal });
  await onward(page).click();
  await expect(toasts(page).last()).toContainText('Ten login jest już zajęty. Wybierz inny.');
  await onward(page).click();

  await input(page, 'registration-phone').fill('+48 600 700 900');
  await page.keyboard.press('Enter');
  await codeField(page).fill('0000');
  await onward(page).click();
  await expect(toasts(page).last()).toContainText('Ten kod jest nieprawidłowy.');
  await expect(codeField(page)).toHaveValue('0000');
  await codeField(page).fill('1234');
  await onward(page).click();

  await input(page, 'registration-pesel').fill(PESEL);
  await fillIdentity(page);
  await onward(page).click();

  await operator.control.fail({ method: 'GET', path: `${ACCOUNT}/customer/limits`, code: 500 });
  await fillDeclarations(page);
  // Limits that were not shown are not sent: the button only asks for them again.
  const limit = input(page, 'registration-limit-DAILY_MAX_DEPOSIT');
  await expect(page.getByText('Nie udało się wczytać limitów')).toBeVisible();
  await onward(page).click();
  await expect(limit).toHaveValue('5000');
  await limit.fill('99999999');
  await expect(limit).toHaveValue('1000000');
  await onward(page).click();
  await expect(error(page, 'registration-limit-DAILY_MAX_DEPOSIT')).toBeVisible();
  await limit.fill('100');
  const hours = input(page, 'registration-limit-DAILY_SESSION_TIME_LIMIT');
  await hours.fill('1.5');
  await expect(hours).toHaveValue('1');
  await onward(page).click();

  await expect(page.getByTestId('registration-success-message')).toContainText('Łucja');
  await app.scan();
  await page.getByTestId('registration-success-message-btn-2').click();
  await expectSignedIn(page, 'lucja');

  const kept = await page.evaluate(() => JSON.stringify([localStorage, globalThis.sdkCalls]));
  for (const secret of [PASSWORD, PESEL, DOCUMENT_NUMBER, '0000'])
    expect(kept).not.toContain(secret);
});

test('a foreigner registers with a birth date, and can then log in', async ({ app, page }) => {
  await app.open('/registration', { language: 'en' });
  await fill(page, {
    'registration-firstname': 'Olena',
    'registration-lastname': 'Bondar',
    'registration-username': 'olena',
    'login-password': PASSWORD,
    'registration-email': 'olena@example.com',
  });
  await page.getByRole('radio', { name: 'Female' }).click();
  await page.getByTestId('registration-country').click();
  await page.getByRole('searchbox').fill('ukr');
  await page.getByRole('radio', { name: 'Ukraine' }).click();
  await page.getByTestId('registration-required-consents-checkbox').click();
  await onward(page).click();
  await input(page, 'registration-phone').fill('600700901');
  await onward(page).click();
  await codeField(page).fill('1234');
  await onward(page).click();

  const year = new Date().getFullYear();
  await fillIdentity(page);
  await fill(page, {
    'registration-date-of-birth-year': String(year - 17),
    'registration-date-of-birth-month': '1',
    'registration-date-of-birth-day': '1',
  });
  await onward(page).click();
  await expect(error(page, 'registration-date-of-birth')).toHaveText(
    'You must be at least 18 years old',
  );
  await input(page, 'registration-date-of-birth-year').fill('1995');
  await expect(error(page, 'registration-date-of-birth')).toHaveCount(0);
  await onward(page).click();
  await fillDeclarations(page);
  await onward(page).click();
  await expect(page.getByTestId('registration-success-message')).toContainText('Olena');

  await app.openAs('olena', '/profile');
  await expect(page.getByText('Olena Bondar')).toBeVisible();
});

test('an unfinished registration goes on where it stopped', async ({ app, page }) => {
  await app.open('/login');
  await submitLogin(page, 'ola');
  await expect(toasts(page)).toContainText('Twoja rejestracja nie została ukończona');
  await toasts(page).getByText('Dokończ rejestrację').click();
  await expect(page).toHaveURL('/registration?customerId=106&token=R106');
  await expect(toasts(page)).toHaveCount(0);

  await input(page, 'registration-pesel').fill(PESEL);
  await fillIdentity(page);
  await onward(page).click();
  await expect(page.getByTestId('registration-marketing-select-all-checkbox')).toBeVisible();
});
