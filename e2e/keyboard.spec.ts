import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { slipSheet } from './slipSteps';

const MOST_STEPS = 80;

test('a bet is placed by keyboard alone, from the home page on', async ({ app, page }) => {
  await app.openAs('jan');
  await expect(page.getByTestId('odds').first()).toBeVisible();

  await pressByKeyboard(page, /^Iskra Dolina\s*2\.10$/);
  await pressByKeyboard(page, /Stawka\s*10,00/);
  const slip = page.getByRole('dialog', { name: 'Mój kupon' });
  await expect(slip.getByRole('heading', { name: 'Mój kupon' })).toBeFocused();

  const anyChange = slip.getByRole('switch', { name: 'Akceptuję wszystkie zmiany kursów' });
  await pressByKeyboard(page, /^Akceptuję wszystkie/, 'Space');
  await expect(anyChange).toBeChecked();
  await pressByKeyboard(page, /^Postaw/);
  await expect(page.getByTestId('couponCreated')).toBeVisible();
  await pressByKeyboard(page, /^Zamknij/);
  await expect(slipSheet(page)).toBeHidden();
  // The banner that led to the slip has gone with it.
  await expect(page.getByRole('heading', { name: 'Strona główna' })).toBeFocused();

  await pressByKeyboard(page, /^Iskra Dolina\s*Grom Wola/);
  await expect(page.getByRole('heading', { name: 'Piłka nożna' })).toBeFocused();
});

/** Walks on with the Tab key to the control of this name, which must show that it has the focus. */
async function pressByKeyboard(page: Page, name: RegExp, key = 'Enter') {
  const passed: string[] = [];
  while (passed.length < MOST_STEPS) {
    await page.keyboard.press('Tab');
    const focused = await page.evaluate(() => {
      const element = document.activeElement!;
      const { outlineStyle, outlineWidth } = getComputedStyle(element);
      return {
        name: element.getAttribute('aria-label') ?? element.textContent,
        hasRing: outlineStyle !== 'none' && outlineWidth !== '0px',
      };
    });
    passed.push(focused.name);
    if (!name.test(focused.name)) continue;
    expect(focused.hasRing, `${focused.name} shows its focus`).toBe(true);
    return page.keyboard.press(key);
  }
  throw new Error(`The Tab key passed ${passed.join(' | ')}`);
}
