import type { Locator } from '@playwright/test';
import { expect } from './fixture';

/**
 * Taps something on a web page inside the app. Playwright waits for what lies over a button, but not
 * for what lies over the frame around it: the splash or a spinner would get the tap.
 */
export async function tapInPage(button: Locator) {
  await button.scrollIntoViewIfNeeded();
  await expect(async () => expect(await elementOver(button)).toBe('IFRAME')).toPass();
  await button.tap();
}

/** What a finger would touch there. */
async function elementOver(button: Locator) {
  const { x, y, width, height } = (await button.boundingBox())!;
  return button
    .page()
    .evaluate(([left, top]) => document.elementFromPoint(left, top)?.tagName, [
      x + width / 2,
      y + height / 2,
    ] as const);
}
