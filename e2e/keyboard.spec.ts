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

test('the arrow keys turn the banners, and the focus goes along', async ({ app, page }) => {
  const inFront = (id: string) => page.getByTestId(`carousel-item-${id}`).locator(':focus');
  await app.open();
  await expect(page.getByRole('button', { name: 'Graj na żywo' })).toBeVisible();
  await pressByKeyboard(page, /^Graj na żywo$/, 'ArrowRight');
  await expect(inFront('b2')).toHaveRole('link');
  await page.keyboard.press('ArrowRight');
  await expect(inFront('b3')).toHaveAccessibleName('Graj bez marży, Na hity polskiej ligi');
  await app.scan();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowLeft');
  await expect(inFront('b4')).toHaveAccessibleName('100% na start, Do pierwszej wpłaty');
  await pressByKeyboard(page, /^Odbierz$/);
  await expect(page).toHaveURL('/registration');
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
