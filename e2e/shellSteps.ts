import type { Locator, Page } from '@playwright/test';
import { expect } from './fixture';

export const tab = (page: Page, id: string) => page.getByTestId(`bottomBarButton${id}`);

export const menuButton = (page: Page) => page.getByTestId('top-bar-hamburger-icon');

export const drawerRow = (page: Page, id: string) => page.getByTestId(`menu-navigation-item-${id}`);

export const profileButton = (page: Page) => page.getByTestId('nav-bar-profile-button');

export const signInButton = (page: Page) =>
  page.getByTestId('top-bar').getByRole('button', { name: 'Zaloguj się' });

/** The header of the stack screen on top. */
export const headerBack = (page: Page) =>
  page.getByTestId('screen-header').filter({ visible: true }).getByRole('button');

/** Screens that are covered stay in the page, hidden from a screen reader. */
export const inFront = (page: Page, testId: string) =>
  page.locator(`[data-testid="${testId}"]:not([aria-hidden="true"] *)`);

/** A sheet that slides away is no dialog any more, but its content still matches test ids. */
export const expectNoSheet = (page: Page) =>
  expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);

export async function closeSheet(page: Page) {
  await page.getByTestId('modal-header-close-button').click();
  await expectNoSheet(page);
}

/** What the customer passes on to other apps from now on. Call it before the launch. */
export async function watchShareSheet(page: Page) {
  const shared: string[] = [];
  await page.exposeFunction('tellShared', (text: string) => shared.push(text));
  await page.addInitScript('navigator.share = ({ text }) => tellShared(text)');
  return shared;
}

/** Turns the mouse wheel over a list, which loads page after page, until it shows the row. */
export async function wheelTo(list: Locator, row: Locator) {
  await expect(async () => {
    await list.hover();
    await list.page().mouse.wheel(0, 3000);
    await expect(row).toBeVisible({ timeout: 200 });
  }).toPass();
}

export async function expectHome(page: Page) {
  await expect(page).toHaveURL('/');
  await expect(tab(page, 'popular')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'popular')).toHaveCount(1);
}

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
