import type { Page } from '@playwright/test';

/** Sends the app to the background, or brings it back. */
export function setBackground(page: Page, isHidden: boolean) {
  return page.evaluate((hidden) => {
    Object.defineProperties(document, {
      hidden: { value: hidden, configurable: true },
      visibilityState: { value: hidden ? 'hidden' : 'visible', configurable: true },
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);
}
