import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { sendAndHold } from './holdRequest';
import { PASSWORD } from './openApp';
import { isPressableAtOnce } from './pressable';
import {
  acceptDocuments,
  codeField,
  DOCUMENT_NUMBER,
  fill,
  fillDeclarations,
  fillIdentity,
  input,
  onward,
  PESEL,
  takeCode,
} from './registrationSteps';
import { ACCOUNT, expectSignedIn, submitLogin, toasts } from './sessionSteps';
import { selectedText, typeAnew, typeInto } from './typing';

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
  // The documents do not come when the page opens, and at the first press only one that can be read.
  const path = `${ACCOUNT}/customer/consents/containers/public`;
  const documentsAnswered = () => page.waitForResponse((answer) => answer.url().includes(path));
  await operator.control.fail({ path, code: 500 });
  await Promise.all([documentsAnswered(), app.open('/registration')]);
  const odd = { REGULATIONS_TERMS_AND_CONDITIONS: [null], PEP: [{ definitionId: 1 }] };
  await operator.control.fail({ path, body: odd });
  await Promise.all([documentsAnswered(), onward(page).click()]);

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
  await typeAnew(input(page, 'registration-email'), 'lucja@example.com');
  await page.getByTestId('registration-required-consents-checkbox').click();

  // Nobody accepts what could not be opened.
  await onward(page).click();
  await expect(error(page, 'registration-required-consents')).toContainText('właśnie się wczytały');
  await expect(page.getByRole('link', { name: 'regulamin', exact: true })).toBeVisible();

  const refusal = { code: 423, data: [{ code: '4201' }] };
  await operator.control.fail({ method: 'POST', path: `${ACCOUNT}/register`, ...refusal });
  const release = await sendAndHold(page, `${ACCOUNT}/register`, () => onward(page).click());
  // What is changed now would show, and not be in the account.
  await typeInto(input(page, 'registration-username'), '2');
  await expect(input(page, 'registration-username')).toHaveValue('lucja');
  await expect(page.getByRole('radio', { name: 'Mężczyzna' })).toBeDisabled();
  release();
  await expect(toasts(page).last()).toContainText('Ten login jest już zajęty. Wybierz inny.');
  await onward(page).click();

  await typeInto(input(page, 'registration-phone'), '+48 600 700 900');
  await page.keyboard.press('Enter');
  await expect(page.getByText('na numer +48 600 700 900')).toBeVisible();
  await typeInto(codeField(page), '0000');
  await onward(page).click();
  await expect(toasts(page).last()).toContainText('Ten kod jest nieprawidłowy.');
  await expect(codeField(page)).toHaveValue('0000');
  await takeCode(page);
  await onward(page).click();

  await typeInto(input(page, 'registration-pesel'), PESEL);
  await fillIdentity(page);
  await onward(page).click();

  await operator.control.fail({ method: 'GET', path: `${ACCOUNT}/customer/limits`, code: 500 });
  const declaration = `${path}/PEP`;
  await operator.control.fail({ path: declaration, times: 99, body: { PEP: [null] } });
  await fillDeclarations(page);
  await expect(toasts(page).last()).toContainText('Coś poszło nie tak');
  await operator.control.fail({ path: declaration, times: 0 });
  await onward(page).click();
  // Limits that were not shown are not sent: the button only asks for them again.
  const limit = input(page, 'registration-limit-DAILY_MAX_DEPOSIT');
  await expect(page.getByText('Nie udało się wczytać limitów')).toBeVisible();
  const isPressableUnread = page.evaluate(isPressableAtOnce, {
    shown: 'registration-limit-DAILY_MAX_DEPOSIT-input',
    button: 'registration-action-submit',
    afterMs: 700,
  });
  await onward(page).click();
  expect(await isPressableUnread).toBe(false);
  await expect(limit).toHaveValue('5000');
  await typeInto(limit, '99999999');
  await expect(limit).toHaveValue('1000000');
  await onward(page).click();
  await expect(error(page, 'registration-limit-DAILY_MAX_DEPOSIT')).toBeVisible();
  // The refused field has got the focus.
  await expect.poll(() => selectedText(limit)).toBe('1000000');
  await page.keyboard.type('100,00');
  await expect(limit).toHaveValue('100.');
  const hours = input(page, 'registration-limit-DAILY_SESSION_TIME_LIMIT');
  await typeInto(hours, '1,5');
  await expect(hours).toHaveValue('1.');

  // The platform says yes, and in the same answer refuses a limit.
  const refused = {
    type: { name: 'DAILY_MAX_DEPOSIT', code: 7 },
    currentValue: null,
    details: { defaultValue: 50, maxValue: 50, minValue: 1 },
    updateStatus: 'VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT',
  };
  await operator.control.fail({
    method: 'PUT',
    path: `${ACCOUNT}/customer/limits`,
    body: { code: 200, data: [refused] },
  });
  await onward(page).click();
  await expect(toasts(page).last()).toContainText('Najwyższy dzienny limit wpłat to 50');
  await onward(page).click();

  await expect(page.getByTestId('registration-success-message')).toContainText('Łucja');
  await app.scan();
  await page.getByTestId('registration-success-message-btn-2').click();
  await expectSignedIn(page, 'lucja');

  const kept = await page.evaluate(() => JSON.stringify([localStorage, globalThis.sdkCalls]));
  for (const secret of [PASSWORD, PESEL, DOCUMENT_NUMBER, '0000'])
    expect(kept).not.toContain(secret);
});

test('a foreigner registers with a birth date, and logs in when the last answer is lost', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/registration', { language: 'en' });
  await fill(page, { 'registration-username': 'Haslo1_a', 'login-password': 'Haslo1_a' });
  await expect(page.getByTestId('login-password-info-7-error')).toContainText('Different');
  await fill(page, {
    'registration-firstname': 'Olena',
    'registration-lastname': 'Bondar',
    'registration-username': 'olena',
    'login-password': PASSWORD,
    'registration-email': 'olena@example.com',
  });
  await expect(page.getByTestId('login-password-info-7-success')).toContainText('Different');
  await page.getByRole('radio', { name: 'Female' }).click();
  await page.getByTestId('registration-country').click();
  await typeInto(page.getByRole('searchbox'), 'ukr');
  await page.getByRole('radio', { name: 'Ukraine' }).click();
  await acceptDocuments(page);
  await onward(page).click();
  await typeInto(input(page, 'registration-phone'), '600700901');

  // The answer leads on while the question is open, and leaves it there.
  await operator.control.fail({ path: `${ACCOUNT}/register/send-verification-code`, delay: 1000 });
  await onward(page).click();
  await page.getByTestId('top-bar-back-icon').click();
  await expect(codeField(page)).toBeAttached();
  await page.getByRole('button', { name: 'Stay' }).click();
  await takeCode(page);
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
  await typeAnew(input(page, 'registration-date-of-birth-year'), '1995');
  await expect(error(page, 'registration-date-of-birth')).toHaveCount(0);
  await onward(page).click();
  await operator.control.fail({ method: 'PUT', path: `${ACCOUNT}/register`, drop: 'after' });
  await fillDeclarations(page);
  const offer = page.getByRole('dialog', { name: 'Your account may be ready' });
  await offer.getByRole('button', { name: 'Back to the registration' }).click();
  // The operator has the registration, and refuses the second one.
  await onward(page).click();
  await app.scan();
  await offer.getByRole('button', { name: 'Log in' }).click();
  await submitLogin(page, 'olena');
  await page.getByRole('button', { name: 'Not now' }).click();
  await expectSignedIn(page, 'olena');
});

test('an unfinished registration goes on where it stopped', async ({ app, page, operator }) => {
  const signUp = `${ACCOUNT}/register/get/106`;
  const goOn = async () => {
    await submitLogin(page, 'ola');
    await expect(toasts(page)).toContainText('Twoja rejestracja nie została ukończona');
    // Whoever listens to it first, or gets there by a switch, needs this long.
    await page.clock.fastForward(14_000);
    await toasts(page).getByText('Dokończ rejestrację').click();
    await expect(page).toHaveURL('/registration');
  };
  await page.clock.install();
  // A link may come from anybody: it leads to the sign-in, and only from there into a registration.
  await app.open('/registration?customerId=106&token=R106');
  await operator.control.fail({ path: signUp, code: 423 });
  await goOn();
  await expect(
    page.getByText('Nie możemy otworzyć tej rejestracji', { exact: true }),
  ).toBeVisible();
  await app.scan();
  await page.getByRole('button', { name: 'Zaloguj się' }).click();

  await operator.control.fail({ path: signUp, code: 500 });
  await goOn();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(toasts(page)).toHaveCount(0);

  await typeInto(input(page, 'registration-pesel'), PESEL);
  await fillIdentity(page);
  await onward(page).click();

  await page.getByTestId('registration-marketing-select-all-checkbox').click();
  await onward(page).click();
  const sources = `${ACCOUNT}/customer/consents/containers/public/SOF`;
  await operator.control.fail({ path: sources, code: 500 });
  await page.getByTestId('registration-research-emails-checkbox').click();
  await onward(page).click();
  await expect(page.getByText('Nie udało się wczytać źródeł środków')).toBeVisible();
  // What cannot be chosen is not sent without it: the button asks for it.
  await onward(page).click();
  await expect(page.getByTestId('registration-income-source')).toBeVisible();
  const sent = await operator.control.requests({ path: `${ACCOUNT}/register` });
  expect(sent.filter(({ method }) => method === 'PUT')).toEqual([]);
});
