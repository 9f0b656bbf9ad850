import type { Locator } from '@playwright/test';

const STEPS = 10;

/**
 * Drags a row sideways and lets go; a negative distance goes to the left. With a finger: a mouse
 * would also click the row that it lets go of.
 */
export async function swipe(row: Locator, distance: number) {
  const page = row.page();
  await row.hover();
  const { y, height } = (await row.boundingBox())!;
  const [start, middle] = [distance < 0 ? 300 : 60, y + height / 2];
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', x: number, wobble = 0) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: middle + wobble }] });

  await touch('touchStart', start);
  for (let step = 1; step <= STEPS; step++)
    await touch('touchMove', start + (distance * step) / STEPS);
  // Comes to rest first: a fling counts for more than its way.
  for (const wobble of [1, 0]) {
    await page.waitForTimeout(150);
    await touch('touchMove', start + distance, wobble);
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await browser.detach();
}
