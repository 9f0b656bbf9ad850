/*
 * Checks modals, sheets, toasts, tabs and tooltips on the workbench page, by touch and by where
 * things lie in the window. Each test starts from a fresh load of that page and opens what it
 * needs by a test id. Gestures that Playwright's tap cannot make go through drag, which sends raw
 * touch events; WAYS_OUT wraps one of them with the backdrop and the back key, so that a test can
 * run through every way of leaving a modal.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { typeInto } from './typing';

test.beforeEach(({ app }) => app.open('/workbench?section=modals,tooltips,tabs'));

const tap = (page: Page, testId: string) => page.getByTestId(testId).tap();

/** Drags with a finger from the middle of an element, and rests before letting go. */
async function drag(page: Page, from: Locator, down: number) {
  // A trial tap presses nothing, but waits until the element is visible, still and uncovered.
  // Without it the middle could be measured while a sheet is still sliding in.
  await from.tap({ trial: true });
  const { x, y } = await from.evaluate((element) => {
    const box = element.getBoundingClientRect();
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  });
  // Playwright's own touchscreen only taps, so the finger is moved through the DevTools protocol,
  // which ties these tests to Chromium.
  const device = await page.context().newCDPSession(page);
  await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let step = 1; step <= 15; step++) {
    // Fifteen equal steps: for 150 the finger moves 10 pixels at a time and ends at y + 150. A
    // negative distance moves it up.
    const touchPoints = [{ x, y: y + (down * step) / 15 }];
    await device.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  // The browser spends the tap that follows a fling on stopping it.
  await page.waitForTimeout(200);
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

const WAYS_OUT: Record<string, (page: Page) => Promise<void>> = {
  // Near the area's corner, because its middle may lie under the modal itself.
  backdrop: (page) =>
    page.getByTestId('modal-backdrop-press-area').tap({ position: { x: 9, y: 9 } }),
  'back key': (page) => page.keyboard.press('Escape'),
  swipe: (page) => drag(page, page.getByTestId('modal-header'), 150),
};

test('every way out closes a question without an answer, and none closes a modal that must stay', async ({
  page,
}) => {
  const answer = page.getByTestId('modal-answer');
  for (const leave of Object.values(WAYS_OUT)) {
    // Answering first puts 'true' on the page, so the 'no answer' below must come from this round
    // and cannot be left over from the one before.
    await tap(page, 'open-modal-question');
    await page.getByRole('button', { name: 'Tak', exact: true }).tap();
    await expect(answer).toHaveText('true');

    await tap(page, 'open-modal-question');
    await leave(page);
    await expect(answer).toHaveText('no answer');
  }

  await tap(page, 'open-modal-not-closable');
  // All three ways are tried on the same open modal; the tap on its own button then succeeds only
  // if it is still there.
  for (const leave of Object.values(WAYS_OUT)) await leave(page);
  await tap(page, 'modal-done');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a covered modal comes back as it was, and toasts lie above modals', async ({ page }) => {
  const closeToast = page.getByRole('button', { name: 'Zamknij powiadomienie' });
  const input = page.getByTestId('modal-input');
  await tap(page, 'open-modal-stacked');
  await typeInto(input, '25');

  await tap(page, 'modal-cover');
  await expect(input).toBeHidden();
  await tap(page, 'modal-header-close-button');
  await expect(input).toHaveValue('25');

  await tap(page, 'modal-toast');
  const toast = page.getByRole('alert').filter({ hasText: 'Zapisano' }).filter({ has: closeToast });
  // A tap needs the button to receive the press, so it would fail if the modal lay over the toast.
  await toast.getByRole('button').tap();
  await expect(toast).toHaveCount(0, { timeout: 2000 });
  await expect(input).toBeVisible();
});

test('a sheet follows the height of its content, and scrolls what does not fit', async ({
  page,
}) => {
  await tap(page, 'open-modal-steps');
  await tap(page, 'modal-next');
  await expect(page.getByText('Zakład 8')).toBeInViewport({ ratio: 1 });
  // The first Escape goes back one step within the sheet, and the second closes it.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Krok 1' })).toBeVisible();
  await page.keyboard.press('Escape');

  await tap(page, 'open-modal-long');
  await drag(page, page.getByText('Zakład 18'), -500);
  await expect(page.getByText('Zakład 35')).toBeInViewport();
  // Once the content is scrolled, a drag downwards scrolls it back; the same movement on the
  // header would close the sheet.
  await drag(page, page.getByText('Zakład 25'), 200);
  await expect(page.getByRole('dialog', { name: 'Kombinacje' })).toBeVisible();
  await expect(page.getByTestId('modal-done')).toBeInViewport({ ratio: 1 });
});

test('the indicator slides under the chosen tab, which is brought into view', async ({ page }) => {
  const strip = page.getByTestId('sport-tabs');
  const tab = strip.getByTestId('tab-basketball');
  await strip.scrollIntoViewIfNeeded();
  // A real tap would scroll the tab into view by itself and prove nothing, so the bare event is
  // sent.
  await tab.dispatchEvent('click');

  await expect(tab).toHaveAttribute('aria-selected', 'true');
  await expect(tab).toBeInViewport({ ratio: 1 });
  // The line is still sliding after the click, so both boxes are measured again until they agree
  // within 2 pixels. A missing box gives NaN, which fails the comparison and leads to another try.
  await expect(async () => {
    const [box, line] = await Promise.all(
      [tab, strip.getByTestId('tabs-indicator')].map((part) => part.boundingBox()),
    );
    expect(Math.abs(Number(line?.x) - Number(box?.x))).toBeLessThan(2);
    expect(Math.abs(Number(line?.width) - Number(box?.width))).toBeLessThan(2);
  }).toPass();
});

test('a tooltip stays inside the window and closes on any press', async ({ page }) => {
  await tap(page, 'tooltip-left');
  await expect(page.getByRole('tooltip')).toBeInViewport({ ratio: 1 });
  await tap(page, 'tooltip-close-area');
  await expect(page.getByRole('tooltip')).toHaveCount(0);
});
