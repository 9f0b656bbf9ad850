import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { BANK_ACCOUNT, button, openStep } from './identitySteps';
import { typeInto } from './typing';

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
