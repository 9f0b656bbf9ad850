/*
 * Checks the fantasy part of the app: placing a bet, opening event pages by link, narrowing lists,
 * the change of theme and the tutorial. Screens that are covered stay in the page, so most lookups
 * go through `shown`, which keeps the visible matches. Prices, delays and endings of events come
 * from the `operator` fixture while the app is running. Themes are told apart by the background
 * colour that holds at a given element.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventScreen } from './marketsSteps';
import { expectHome, profileButton, tab } from './shellSteps';
import { openSlip, placeBet, setStake, slipBanner, slipSheet } from './slipSteps';

const CLASSIC = 'fa#op:match:5001';

/** Screens under the one in front stay in the page. */
const shown = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true });
/**
 * The pattern matches the beginning of the test id, so cards with different endings are counted
 * together.
 */
const cards = (page: Page) => shown(page, /^fantasy-list-event-action/);
const back = (page: Page) => page.getByRole('button', { name: 'Wstecz', exact: true });

/**
 * The id has to be encoded, since a bare "#" would start the fragment of the address: number 5001
 * ends the link as `fa%23op%3Amatch%3A5001`. The "-" fills the place where a link from the app has
 * the names of the teams.
 */
const eventLink = (category: string, number: number) =>
  `/fantasy/${category}/-/${encodeURIComponent(`fa#op:match:${number}`)}`;

/**
 * The keys must be written just as the style sheet writes the colours, for the property is
 * compared as text. A colour that is not listed gives `undefined`, which equals neither theme.
 */
const GROUNDS: Record<string, string> = { '#011420': 'dark', '#0a191a': 'fantasy' };

/** The theme that class names have at this place. */
async function expectTheme(place: Locator, theme: 'dark' | 'fantasy') {
  const ground = () =>
    place.evaluate((view) => getComputedStyle(view).getPropertyValue('--color-background'));
  // The colour is read again on each try, so the theme may change a moment after the step that
  // causes it.
  await expect.poll(async () => GROUNDS[await ground()]).toBe(theme);
}

test('a fantasy bet, from the landing page to My bets', async ({ app, page, operator }) => {
  await app.openAs('karol', '/fantasy');
  await expect(cards(page).first()).toContainText('+9');
  await app.scan();

  await page.getByTestId(`fantasy-popular-grid-columnCLASSICS-${CLASSIC}`).click();
  // `[^?]*` keeps the match in front of any query, so the names of the teams must be in the path
  // itself.
  await expect(page).toHaveURL(/^[^?]*\/fantasy\/classics\/iskra-dolina_burza-las\//);
  // The new price marks the selection: the next line finds its button by 2.55, and the same number
  // is looked for in My bets at the end.
  await operator.control.market({ id: `${CLASSIC}#1`, selectionId: '1', price: 2.55 });
  await page.getByTestId('fantasy-event').getByRole('button', { name: /2\.55/ }).click();
  await openSlip(page);
  await expectTheme(slipSheet(page), 'fantasy');
  await setStake(page, '10');
  await placeBet(page);
  // Exactly one bet is expected, with one leg and one selection in it.
  expect(await operator.control.bets()).toMatchObject([
    { legs: [{ selections: [{ marketId: `${CLASSIC}#1`, selectionId: '1' }] }] },
  ]);

  await page.getByTestId('goToMyBets').click();
  await expect(page).toHaveURL(/\/my-bets/);
  await expect(page.getByText('2.55').filter({ visible: true }).first()).toBeVisible();
  await expectTheme(tab(page, 'my-bets'), 'dark');
});

test('each event page opens by its link, waits for a slow answer, and gives up an unknown event', async ({
  app,
  page,
  operator,
}) => {
  // A second of delay on the sockets keeps the loaders in view long enough to be counted.
  await operator.control.sockets({ action: 'lag', ms: 1000 });
  await app.open(eventLink('classics', 5001));

  for (const [category, number, title, sideId, side] of [
    ['classics', 5001, 'Klasyki', 'fantasy-competitor-name', 'Iskra Dolina'],
    ['derby', 5002, 'Derby', 'fantasy-competitor-name', 'Fala Zatoka'],
    ['players', 5003, 'Zawodnicy', 'last-name-label-text', 'Mazur'],
  ] as const) {
    // The first page was already opened by `app.open`, so the loaders are counted for the other
    // two, which are reached from within the app.
    if (category !== 'classics') {
      await app.follow(eventLink(category, number));
      await expect(shown(page, 'datapreview-loader')).toHaveCount(4);
    }
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
    await expect(shown(page, sideId).first()).toHaveText(side);
    // The hours have two digits or more, so "100godz.:05min:09sek." fits as well.
    await expect(page.getByRole('timer')).toHaveText(/^\d\d+godz\.:\d\dmin:\d\dsek\.$/);
    await expect(shown(page, 'marketName').first()).toHaveText('1X2');
  }
  await app.scan();

  await operator.control.sockets({ action: 'accept' });
  // The event ends while its page is open, and the page must change without being opened again.
  await operator.control.event({ id: 'fa#op:match:5003', status: 'ENDED' });
  await expect(shown(page, 'closedEventView')).toBeVisible();

  await app.follow(eventLink('classics', 5999));
  // The loaders come first and the message after them, so an event that is not known is still
  // waited for.
  await expect(shown(page, 'datapreview-loader')).toHaveCount(4);
  await expect(shown(page, 'NoConentIconView')).toContainText('Wydarzenie jest niedostępne');
});

test('a list is narrowed by league, time and search, and forgets that when it is left', async ({
  app,
  page,
}) => {
  await app.open('/fantasy');
  await page.getByTestId('fantasy-category').filter({ hasText: 'Derby' }).click();
  await expect(cards(page)).toHaveCount(3);

  await page.getByTestId('fantasy-league-chip').click();
  await app.scan();
  await page.getByRole('radio', { name: 'Liga angielska' }).click();
  // The filters add up: three cards in the category, one in the league, and none once the tab for
  // three hours is chosen too.
  await expect(cards(page)).toHaveCount(1);
  await shown(page, 'badge-tab-3h').click();
  await expect(shown(page, 'no-filtered-data-fantasy')).toBeVisible();

  await back(page).click();
  await expect(page.getByTestId('fantasy-popular')).toHaveCount(1);
  // A fifth card shows that the league and the time no longer narrow the list.
  await expect(cards(page).nth(4)).toBeAttached();
  await shown(page, 'fantasy-search-toggle').click();
  // The keys go to whatever has the focus, so opening the search must have put the cursor into its
  // field.
  await page.keyboard.type('ISKRA DOL');
  await expect(cards(page)).toHaveCount(1);
  await expect(page.getByTestId('fantasy-popular-grid')).toHaveCount(0);
  // Closing the search takes the field away but keeps the words on a button, which brings the
  // field back with them.
  await shown(page, 'fantasy-search-toggle').click();
  await expect(shown(page, 'search-bar')).toHaveCount(0);
  await page.getByRole('button', { name: 'Szukaj: ISKRA DOL' }).click();
  await expect(shown(page, 'search-bar')).toHaveValue('ISKRA DOL');

  // A wide window has the search and the categories at the side of every list.
  const phoneSize = page.viewportSize()!;
  await page.setViewportSize({ width: 1100, height: 800 });
  // The words must outlast the change of layout, which puts the search in another place.
  await expect(shown(page, 'search-bar')).toHaveValue('ISKRA DOL');
  await shown(page, 'fantasy-category').filter({ hasText: 'Klasyki' }).click();
  await expect(shown(page, 'fantasy-category').and(page.locator('[aria-current]'))).toHaveText(
    'Klasyki',
  );
  await expect(cards(page)).toHaveCount(1);
  await page.goBack();
  // Going back through the browser's history, on the other hand, must leave the field empty.
  await expect(shown(page, 'search-bar')).toHaveValue('');
  // The rest of the test needs the phone's layout again.
  await page.setViewportSize(phoneSize);

  await back(page).click();
  await expectHome(page);
});

test('all that is not fantasy has the dark theme', async ({ app, page }) => {
  await app.openAs('karol', eventLink('derby', 5002));
  const topBar = page.getByTestId('top-bar');
  await expectTheme(topBar, 'fantasy');
  // Puts a selection on the slip, which the end of the test needs for the slip's banner and sheet.
  await page
    .getByTestId('fantasy-event')
    .getByRole('button', { name: /\d\.\d\d/ })
    .first()
    .click();

  await page.getByTestId('fantasy-real-event-name').last().click();
  await expect(eventScreen(page).getByTestId('homeCompetitorName')).toHaveText('Iskra Dolina');
  // The event of the ordinary offer opens above the fantasy one and is dark, while the covered
  // page must have its own theme when it is back in front.
  await expectTheme(eventScreen(page), 'dark');
  await back(page).click();
  await expectTheme(shown(page, 'fantasy-event'), 'fantasy');

  await profileButton(page).click();
  // The top bar stays while the screens change, so it has to take on the theme of the one in
  // front, both on the way to the profile and on the way back.
  await expectTheme(topBar, 'dark');
  await page.goBack();
  await expectTheme(topBar, 'fantasy');

  await tab(page, 'popular').click();
  // With the fantasy screens left, the bars and then the slip must be dark too.
  for (const bar of [topBar, tab(page, 'popular'), slipBanner(page)])
    await expectTheme(bar, 'dark');
  await openSlip(page);
  await expectTheme(slipSheet(page), 'dark');
});

test('the link to the tutorial asks for it again, though it is completed', async ({
  app,
  page,
  operator,
}) => {
  const text = { title: 'Fantasy', description: 'Jak to działa' };
  // The version equals the one stored as done below, so the tutorial has no newer version to show.
  const fantasy = { id: 2, version: 1, enabled: true, firstPage: text, lastPage: text, steps: [] };
  await operator.control.set({ tutorials: { fantasy, whatsNew: null, onboarding: null } });
  // The text has the shape in which the app keeps this state, with `state` and `version` at the
  // top, and must be in the storage when the app starts.
  const tutorial = JSON.stringify({
    state: { fantasy: { done: true, version: 1, shouldOpen: false } },
    version: 0,
  });
  await app.open('/fantasy', { storage: { tutorial } });
  // Reads the storage afresh on each call, so it tells what has really been saved.
  const isAskedFor = () =>
    page.evaluate(() => JSON.parse(localStorage.tutorial).state.fantasy.shouldOpen);

  await expect(page.getByTestId('fantasy-tutorial')).toBeVisible();
  // Checked before the click, to show that opening the page does not ask for the tutorial by
  // itself.
  expect(await isAskedFor()).toBe(false);
  await page.getByTestId('fantasy-tutorial').click();
  // This is not retried, so the request has to be saved by the time the click is done.
  expect(await isAskedFor()).toBe(true);
});
