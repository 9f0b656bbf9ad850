import type { Page } from '@playwright/test';

/** Counts a list's rows while a scene runs, and keeps the highest count. */
export function createRowCounter(testIdPrefix: string) {
  let most = 0;
  return {
    most: () => most,
    async watch(page: Page) {
      await page.exposeFunction('tellRows', (count: number) => (most = Math.max(most, count)));
      await page.evaluate(
        `setInterval(() => tellRows(document.querySelectorAll('[data-testid^="${testIdPrefix}"]').length), 250)`,
      );
    },
  };
}
