/*
 * Plays the two game screens that show a page in an iframe: the puzzle game and the card games.
 * Taps on the puzzle page's own buttons go through `tapInPage`, while the header and the question
 * about leaving belong to the app and are tapped directly. The game's endings are then read from
 * the app's address, and the number of visits from the requests that the operator has noted.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { ACCOUNT, signIn } from './sessionSteps';
import { headerBack } from './shellSteps';
import { tapInPage } from './tapInPage';

/**
 * The frame is a locator and is looked up anew at each use, so it still works after a retry has
 * loaded the page again.
 */
const game = (page: Page) => page.getByTestId('gridora').locator('iframe').contentFrame();

test('a customer is asked before leaving the puzzle game, and it closes when it is over', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('karol');
  // Set before the screen opens, so that the frame's first load meets the 503 and the retry below
  // has something to mend.
  await operator.control.fail({ path: '/pages/game.html', status: 503 });
  await app.follow('/gridora');
  await expect(page.getByText('Nie udało się wczytać strony')).toBeVisible();
  await app.scan();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).tap();
  // What the page says beyond its three endings does nothing.
  await tapInPage(game(page).getByRole('button', { name: 'Rekord' }));
  await headerBack(page).tap();
  await expect(page.getByText('Wyjść z gry?')).toBeVisible();
  await app.scan();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Wyjść z gry?')).toBeHidden();

  await headerBack(page).tap();
  await page.getByRole('button', { name: 'Graj dalej' }).tap();
  await expect(page.getByText('Wyjść z gry?')).toBeHidden();
  await tapInPage(game(page).getByRole('button', { name: 'Zakończ grę' }));
  await expect(page).toHaveURL('/');
});

test('the demo leads a visitor to registration, or by sign-in to the home page', async ({
  app,
  page,
}) => {
  await app.open('/gridora');
  await tapInPage(game(page).getByRole('button', { name: 'Załóż konto' }));
  await expect(page).toHaveURL(/\/registration/);
  await page.goBack();
  await tapInPage(game(page).getByRole('button', { name: 'Zaloguj się' }));
  await signIn(page, 'karol');
  await expect(page).toHaveURL('/');
});

test('card games get a fresh address at each visit, and none shows what is to come', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('karol', '/card-games');
  const cards = page.getByTestId('card-games').locator('iframe').contentFrame();
  await expect(cards.getByText('♠ ♥ ♣ ♦')).toBeVisible();
  await app.follow('/competition');
  await expect(page.getByTestId('card-games').locator('iframe')).toHaveCount(0);
  const visits = () => operator.control.requests({ path: `${ACCOUNT}/integration/tvbet/get_game` });
  // The opening above has already asked once, so the later count is compared with this one.
  // Exactly one more means that the second visit neither reused the old address nor asked twice.
  const before = (await visits()).length;
  await app.follow('/card-games');
  await expect(cards.getByText('♠ ♥ ♣ ♦')).toBeVisible();
  expect(await visits()).toHaveLength(before + 1);

  await operator.control.set({ features: { betCoreEnabled: 'false' } });
  await app.open('/card-games');
  await expect(page.getByText('Już niedługo')).toBeVisible();
});
