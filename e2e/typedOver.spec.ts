/*
 * Types over numbers that the app proposes, in deposits, withdrawals and limits, and checks that
 * the typed number alone reaches the field, the payment page or the operator. The place of the tap
 * is worked out from the width of the digits, then the field is tapped and keys are pressed one by
 * one. Nothing is cleared beforehand: the tests rest on the field selecting its own value at the
 * first touch. A field that keeps its focus does not select again, so it has to be left before the
 * next typing over.
 */
import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { sendAndHold } from './holdRequest';
import { fillDeclarations, fillIdentity, input, onward, PESEL } from './registrationSteps';
import { ACCOUNT, submitLogin, toasts } from './sessionSteps';
import { headerBack } from './shellSteps';
import { booksOf } from './slipOffer';
import { selectedText, typeInto } from './typing';

// The app proposes a number and the customer types another, which alone counts, wherever the finger
// has fallen: before the digits, between them, behind them.

const [BEFORE, BETWEEN, BEHIND] = [0, 0.5, 1];
const KAROL = 107;

const money = (page: Page) => page.getByTestId('money-input');

/** Where the field's digits stand, from their left edge at 0 to their right edge at 1. */
async function digits(field: Locator, place: number) {
  // An input does not tell where its digits are drawn, so a canvas with the same font measures
  // them. The field's alignment and padding then give their left edge.
  const position = await field.evaluate((element: HTMLInputElement, share) => {
    const style = getComputedStyle(element);
    const pen = document.createElement('canvas').getContext('2d')!;
    pen.font = style.font;
    const width = pen.measureText(element.value).width;
    const left =
      style.textAlign === 'right'
        ? element.clientWidth - parseFloat(style.paddingRight) - width
        : parseFloat(style.paddingLeft);
    // The tap stays one pixel inside the digits. With a width of 60, the places 0, 0.5 and 1 fall
    // 1, 30 and 59 pixels from the left edge.
    return { x: left + 1 + (width - 2) * share, y: element.clientHeight / 2 };
  }, place);
  return { position };
}

/**
 * The position is measured afresh on each call, because it depends on the value the field holds at
 * that moment.
 */
async function typeOver(field: Locator, place: number, text: string) {
  await typeInto(field, text, await digits(field, place));
}

async function sentLimits({ control }: Operator) {
  const requests = await control.requests({ path: `${ACCOUNT}/customer/limits` });
  return requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
}

test('an amount to deposit and one to withdraw', async ({ app, page, operator }) => {
  await app.openAs('jan', '/profile/deposit');
  await expect(money(page)).toHaveValue('30');
  for (const [place, amount] of [
    [BEFORE, '41'],
    [BETWEEN, '62'],
    [BEHIND, '53,50'],
  ] as const) {
    // Each round types over what the last one left: 30 becomes 41, then 62, then 53,50. If the
    // field did not select its value, a tap before the digits would give 4130. The blur makes the
    // next tap a first touch again.
    await typeOver(money(page), place, amount);
    await money(page).blur();
  }
  await page.getByTestId('deposit-button').click();
  await expect(page.locator('iframe').contentFrame().getByText('53,50 PLN')).toBeVisible();

  await app.openAs('karol', '/profile/withdraw');
  await expect(money(page)).toHaveValue('30');
  await typeOver(money(page), BEFORE, '50');
  await page.getByTestId('withdraw-button').click();
  await expect(page.getByRole('dialog')).toContainText('Wypłata zlecona');
  expect((await booksOf(operator, KAROL)).money).toBe(450);
});

test('a key too early, while the last payment is asked about, adds nothing to the amount', async ({
  app,
  page,
}) => {
  await app.openAs('jan', '/profile/deposit');
  await expect(money(page)).toHaveValue('30');
  await page.getByTestId('deposit-button').click();
  await expect(page.locator('iframe').contentFrame().getByText('30,00 PLN')).toBeVisible();
  // The answer about the last payment is held back until answer() is called, so the field can be
  // touched while the app still waits for it.
  const answer = await sendAndHold(page, `${ACCOUNT}/payment/transfer/8001/status`, () =>
    headerBack(page).click(),
  );
  await typeInto(money(page), '4');
  answer();
  await expect(page.getByTestId('deposit-button')).toBeEnabled();
  // Typed without a new tap, so this key would show if the early touch had left the field ready
  // for input. It takes a fresh tap to enter 45.
  await page.keyboard.type('5');
  await expect(money(page)).toHaveValue('30');
  await typeInto(money(page), '45');
  await expect(money(page)).toHaveValue('45');
});

test('the first touch selects the amount, the next one only sets the cursor', async ({
  app,
  page,
}) => {
  const field = money(page);
  await app.openAs('jan', '/profile/deposit?amount=3000');
  await field.tap(await digits(field, BEHIND));
  await expect.poll(() => selectedText(field)).toBe('3000');
  // Leaving with Shift+Tab and coming back with Tab shows that focus from the keyboard selects the
  // amount just as a finger does.
  await field.press('Shift+Tab');
  await page.keyboard.press('Tab');
  await expect.poll(() => selectedText(field)).toBe('3000');
  await field.blur();

  // A finger stays on the mouse for a moment.
  await field.click({ ...(await digits(field, BETWEEN)), delay: 80 });
  await expect.poll(() => selectedText(field)).toBe('3000');
  // The field has the focus already, so this click just puts the cursor before the digits, and the
  // 1 that follows makes 13000 out of 3000.
  await field.click({ ...(await digits(field, BEFORE)), delay: 80 });
  await expect.poll(() => selectedText(field)).toBe('');
  await field.pressSequentially('1');
  await expect(field).toHaveValue('13000');
});

test('the limits that hold', async ({ app, page, operator }) => {
  await app.openAs('jan', '/profile/settings/limits');
  await page.getByTestId('limitsEditSaveButton').click();
  await typeOver(input(page, 'limitsTextInput-DAILY_MAX_DEPOSIT'), BEFORE, '150');
  await typeOver(input(page, 'limitsTextInput-DAILY_SESSION_TIME_LIMIT'), BEHIND, '12');
  await page.getByTestId('limitsEditSaveButton').click();
  await expect(toasts(page)).toHaveText('Zapisaliśmy Twoje limity.');
  // The outer list holds one entry per PUT, so this also proves that a single request was sent,
  // with the two changed limits in it. Hours become minutes on the way: 12 are sent as 720.
  expect(await sentLimits(operator)).toEqual([
    [
      { type: 7, value: 150 },
      { type: 13, value: 12 * 60, timeUnit: 'MINUTES' },
    ],
  ]);
});

test('the limits of a sign-up', async ({ app, page, operator }) => {
  await app.open('/login');
  await submitLogin(page, 'ola');
  await toasts(page).getByText('Dokończ rejestrację').click();
  await typeInto(input(page, 'registration-pesel'), PESEL);
  await fillIdentity(page);
  await onward(page).click();
  await fillDeclarations(page);
  // MONTHLY_MAX_DEPOSIT has to stay last, because the keys pressed after the loop go to the field
  // that still has the focus. Home and Delete take the 6 off 6000, and 9 makes it 9000.
  for (const [name, place, value] of [
    ['DAILY_MAX_DEPOSIT', BEHIND, '200'],
    ['DAILY_SESSION_TIME_LIMIT', BETWEEN, '2'],
    ['MONTHLY_SESSION_TIME_LIMIT', BEHIND, '60'],
    ['MONTHLY_MAX_DEPOSIT', BEFORE, '6000'],
  ] as const)
    await typeOver(input(page, `registration-limit-${name}`), place, value);
  // The last one is put right at its first digit.
  for (const key of ['Home', 'Delete', '9']) await page.keyboard.press(key);
  await onward(page).click();
  await expect(page.getByTestId('registration-success-message')).toBeVisible();
  expect(await sentLimits(operator)).toEqual([
    [
      { type: 7, value: 200 },
      { type: 9, value: 9000 },
      { type: 13, value: 2 * 60, timeUnit: 'MINUTES' },
      { type: 15, value: 60 * 60, timeUnit: 'MINUTES' },
    ],
  ]);
});
