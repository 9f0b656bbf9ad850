import type { Locator } from '@playwright/test';

/** Three or four times a second. */
const GAP_MS = 250;
/** Longer than each pause that ends by itself. */
const IMPATIENCE_MS = 3000;

/**
 * An impatient finger: while something happens, and for some time after, it taps on where the button
 * is, whatever that says by then.
 */
export async function tapOn(button: Locator, happen?: () => Promise<unknown>) {
  const page = button.page();
  const { x, y, width, height } = (await button.boundingBox())!;
  let isOver = false;

  async function wait() {
    await happen?.();
    await page.waitForTimeout(IMPATIENCE_MS);
  }
  async function tap() {
    while (!isOver) {
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await page.waitForTimeout(GAP_MS);
    }
  }
  await Promise.all([tap(), wait().finally(() => (isOver = true))]);
}
