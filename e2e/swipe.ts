import type { Locator } from '@playwright/test';

/** Drags a row sideways and lets go; a negative distance goes to the left. */
export async function swipe(row: Locator, distance: number) {
  const page = row.page();
  await row.hover();
  const { y, height } = (await row.boundingBox())!;
  const [start, middle] = [distance < 0 ? 300 : 60, y + height / 2];
  await page.mouse.move(start, middle);
  await page.mouse.down();
  await page.mouse.move(start + distance, middle, { steps: 10 });
  // Comes to rest first: a fling counts for more than its way.
  for (const wobble of [1, 0]) {
    await page.waitForTimeout(150);
    await page.mouse.move(start + distance, middle + wobble);
  }
  await page.mouse.up();
}
