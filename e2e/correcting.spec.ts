import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { BANK_ACCOUNT, button, openStep } from './identitySteps';
import { ACCOUNT } from './sessionSteps';
import { tapField, typeInto } from './typing';

// A digit in the middle of a long number is put right where it stands: the cursor stays there, and
// the next key counts there too.

/** What the field holds, with "|" for its cursor. */
const readEdit = (field: Locator) =>
  field.evaluate(({ value, selectionStart }: HTMLInputElement) =>
    [value.slice(0, selectionStart!), value.slice(selectionStart!)].join('|'),
  );

/** "Home ArrowRight*6 55": keys by their names, and digits. */
async function press({ keyboard }: Page, keys: string) {
  for (const part of keys.split(' ')) {
    const [key = '', times = 1] = part.split('*');
    if (/^\d+$/.test(key)) await keyboard.type(key);
    else for (let left = Number(times); left > 0; left--) await keyboard.press(key);
  }
}

test('a number keeps its cursor while it is corrected in the middle', async ({ app, page }) => {
  await app.openAs('piotr', '/profile');
  await button(page, 'Weryfikacja konta').click();
  await openStep(page, 'Dodaj numer rachunku');
  const number = page.getByPlaceholder('XX XXXX');
  await typeInto(number, BANK_ACCOUNT.replace('1090 1014', '1080 1514'));
  for (const [keys, edit] of [
    ['Home ArrowRight*6 Backspace 9', '61 109|0 1514 0000 0712 1981 2874'],
    ['ArrowRight*4 Backspace 0', '61 1090 10|14 0000 0712 1981 2874'],
    // The blank cannot be taken away: the next key takes the digit before it.
    ['ArrowLeft*2 Backspace', '61 1090| 1014 0000 0712 1981 2874'],
    ['Backspace*2', '61 10|10 1400 0007 1219 8128 74'],
    ['90', '61 1090| 1014 0000 0712 1981 2874'],
    // The number is full.
    ['5', '61 1090| 1014 0000 0712 1981 2874'],
    ['Shift+ArrowRight*5 2', '61 1090 2|000 0071 2198 1287 4'],
  ] as const) {
    await press(page, keys);
    expect(await readEdit(number)).toBe(edit);
  }
  // Pasted.
  await page.keyboard.insertText('34 5');
  expect(await readEdit(number)).toBe('61 1090 2345| 0000 0712 1981 2874');
});

test('the zeros of a limit wait for its new first digit', async ({ app, page, operator }) => {
  const { control } = operator;
  await control.customer({
    id: 101,
    limits: {
      DAILY_MAX_DEPOSIT: 5000,
      MONTHLY_MAX_DEPOSIT: 1_000_000,
      DAILY_SESSION_TIME_LIMIT: 10 * 60,
      MONTHLY_SESSION_TIME_LIMIT: 500 * 60,
    },
  });
  await app.openAs('jan', '/profile/settings/limits');
  const save = page.getByTestId('limitsEditSaveButton');
  await save.click();
  const daily = page.getByRole('textbox', { name: 'Dzienny limit wpłat' });
  await tapField(daily);
  for (const [keys, edit] of [
    ['Home ArrowRight Backspace', '|000'],
    ['3', '3|000'],
    ['Home Delete', '|000'],
    ['42', '42|000'],
    ['Backspace Home Shift+ArrowRight 2', '2|000'],
    ['Backspace End 7', '7|'],
    ['0500 Home Delete', '|0500'],
    ['Home Shift+End 2000 Home Delete', '|000'],
  ] as const) {
    await press(page, keys);
    expect(await readEdit(daily)).toBe(edit);
  }
  // Without a new digit there is no limit.
  await expect(save).toBeDisabled();
  await daily.blur();
  await expect(daily).toHaveValue('0');

  await typeInto(daily, '1000');
  await press(page, 'Home Delete 3');
  const monthlyTime = page.getByRole('textbox', { name: 'Miesięczny limit czasu' });
  await tapField(monthlyTime);
  await press(page, 'Home Delete 4');
  await save.click();
  await expect(save).toHaveText('Zmień limity');
  const requests = await control.requests({ path: `${ACCOUNT}/customer/limits` });
  expect(requests.find(({ method }) => method === 'PUT')?.body).toEqual([
    { type: 7, value: 3000 },
    { type: 15, value: 400 * 60, timeUnit: 'MINUTES' },
  ]);
});
