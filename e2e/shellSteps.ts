import type { Page } from '@playwright/test';
import { expect } from './fixture';

export const tab = (page: Page, id: string) => page.getByTestId(`bottomBarButton${id}`);

export const menuButton = (page: Page) => page.getByTestId('top-bar-hamburger-icon');

export const drawerRow = (page: Page, id: string) => page.getByTestId(`menu-navigation-item-${id}`);

export const profileButton = (page: Page) => page.getByTestId('nav-bar-profile-button');

export const signInButton = (page: Page) =>
  page.getByTestId('top-bar').getByRole('button', { name: 'Zaloguj' });

/** The header of the stack screen on top. */
export const headerBack = (page: Page) =>
  page.getByTestId('screen-header').filter({ visible: true }).getByRole('button');

export async function expectHome(page: Page) {
  await expect(page).toHaveURL('/');
  await expect(tab(page, 'popular')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'popular')).toHaveCount(1);
}
