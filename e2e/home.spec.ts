/*
 * Follows the home page's list of popular events from its first skeletons to its footer, and then
 * the event rows that other screens use. Tests change prices, scores and states through the
 * operator's control and wait for the page to follow, without reloading it. The operator's clock
 * stands still, so whatever ends after a while there needs an explicit advance. The long-list
 * tests reset the operator once more, with more events, before the app opens.
 */
import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { POPULAR_PATH } from '../operator/offer/feeds/paths';
import { expect, test } from './fixture';
import { tab } from './shellSteps';

const MATCH = 'of#op:match:1001';
const FOOTBALL = 'of#op:match:2001';
const TENNIS = 'of#op:match:2002';
/**
 * Colours are written as the browser reports computed styles, since `toHaveCSS` compares with
 * those.
 */
const GREEN = 'rgb(48, 203, 73)';
const RED = 'rgb(255, 40, 40)';

const card = (page: Page, id: string) =>
  page.getByTestId('home-page').getByTestId(`base-event-wrapper-${id}`);
const button = (page: Page, id: string, pick = '1') =>
  card(page, id).getByTestId(`selection.${pick}`);
/**
 * Looks in the whole page, unlike `card`, and finds only what is mounted, so its count can be
 * lower than the number of events.
 */
const cards = (page: Page) => page.getByTestId(/^base-event-wrapper-/);

/**
 * Counts the subscriptions open at this moment, not those ever made. It drops to 0 once the app
 * has stopped asking.
 */
async function popularQuestions({ control }: Operator) {
  return (await control.subscriptions()).filter(({ type }) => type === 'Q_POPULAR_OFFER').length;
}

test('cards show competitors, times and the scores of each sport', async ({ app, page }) => {
  await app.open();
  await expect(page.getByRole('heading', { name: 'Popularne' })).toBeVisible();
  await expect(card(page, MATCH)).toContainText('Polska - Ekstraklasa | 1X2');
  await expect(page.getByTestId(`competitor.${MATCH}.1`)).toHaveText('Grom Wola');
  await expect(page.getByTestId(`eventDateTime.${MATCH}`)).toHaveText(/ \| \d\d:\d\d$/);
  await expect(card(page, MATCH).getByTestId('odds')).toHaveText(['2.10', '3.30', '3.50']);

  await expect(card(page, FOOTBALL).getByTestId('matchTime')).toHaveText("• 30' - 1. połowa");
  await expect(page.getByTestId(`gemScoreTitle${TENNIS}`)).toHaveText('Gem');
  await expect(page.getByTestId(`periodScoreTitle2${TENNIS}`)).toHaveText('S2');
});

test('in English the names that the operator sends are English too, and a screen reader knows', async ({
  app,
  page,
}) => {
  await app.open('/', { language: 'en' });
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');
  await expect(card(page, TENNIS)).toContainText('World - World Cup | Winner');
  await expect(card(page, FOOTBALL).getByTestId('matchTime')).toHaveText("• 30' - 1st half");
});

test('a price that moves shows its arrow and colour for a moment', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  // An arrow needs an earlier price to compare with, so the first one must be on screen before it
  // moves. Then 2.10 to 2.20 points up, and 3.50 to 3.10 points down.
  await expect(button(page, MATCH)).toContainText('2.10');
  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.2 });
  await operator.control.market({ id: `${MATCH}#1`, selectionId: '3', price: 3.1 });

  await expect(button(page, MATCH)).toContainText('2.20');
  await expect(button(page, MATCH).getByTestId('odds-arrow-up')).toBeVisible();
  await expect(button(page, MATCH).getByTestId('odds-edge')).toHaveCSS('border-top-color', GREEN);
  await expect(button(page, MATCH, '3').getByTestId('odds-arrow-down')).toBeVisible();
  await expect(button(page, MATCH, '3').getByTestId('odds-edge')).toHaveCSS(
    'border-bottom-color',
    RED,
  );
  // The arrows go by themselves, and this check repeats until they have.
  await expect(page.getByTestId(/^odds-arrow/)).toHaveCount(0);
});

test('a tap selects, a restart keeps it, a second tap takes it back', async ({ app, page }) => {
  await app.open();
  await button(page, MATCH, '2').tap();
  await button(page, MATCH).tap();
  // The list has one entry, so it also proves that the second pick took the place of the first in
  // the same market. Name and price stand without a space because the button's text is read as one
  // string.
  await expect(page.getByRole('button', { pressed: true })).toHaveText(['Iskra Dolina2.10']);

  await page.reload();
  await expect(button(page, MATCH)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByTestId(`activeBadgeGradient-${MATCH}`)).toBeVisible();

  await button(page, MATCH).tap();
  await expect(page.getByRole('button', { pressed: true })).toHaveCount(0);
  await expect(page.getByTestId(`activeBadgeGradient-${MATCH}`)).toBeHidden();
});

test('a goal locks the buttons for a while, and a locked one does nothing', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  await expect(button(page, FOOTBALL)).toBeEnabled();
  await operator.control.event({ id: FOOTBALL, score: [3, 1] });
  await expect(page.getByTestId(`fullScoreTitleFirst${FOOTBALL}`)).toHaveText('3');
  await expect(card(page, FOOTBALL).getByTestId('odds-button-padlock')).toHaveCount(3);

  // Without `force` Playwright would wait for the disabled button to become enabled. Both a touch
  // and a mouse press are tried.
  await button(page, FOOTBALL).tap({ force: true });
  await button(page, FOOTBALL).click({ force: true });
  // The lock lasts by the operator's clock, which does not run here, so the presses above surely
  // fell within it.
  await operator.control.clock({ advance: 11 });
  await expect(button(page, FOOTBALL)).toBeEnabled();
  await expect(button(page, FOOTBALL)).toBeVisible();
  // Checked after the unlocking, so a press that had been kept and carried out late would show as
  // well.
  await expect(page.getByRole('button', { pressed: true })).toHaveCount(0);
  await expect(page.getByTestId('coming-soon')).toHaveCount(0);
});

test('a match goes live in its place, and is gone once it has ended', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  await expect(button(page, MATCH)).toBeVisible();
  await operator.control.event({ id: MATCH, status: 'LIVE' });
  // The card is looked for as the first of the list, not by its id: going live must not move it.
  await expect(cards(page).first().getByTestId('liveBadge')).toBeVisible();

  await operator.control.event({ id: MATCH, status: 'ENDED' });
  // The odds go while the clock still stands. The card itself is expected to be gone once the
  // clock has moved on by 31.
  await expect(card(page, MATCH).getByTestId('odds')).toHaveCount(0);
  await operator.control.clock({ advance: 31 });
  await expect(card(page, MATCH)).toHaveCount(0);
  await expect(card(page, FOOTBALL)).toBeVisible();
});

test('a card opens its event; the list is asked for only while it is seen', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  await page.getByTestId(`competitor.${MATCH}.0`).tap();
  await expect(card(page, MATCH)).toBeHidden();
  // Leaving the list ends its subscription a little later than the screen changes, hence the poll.
  // The price below then moves while nobody listens, so 2.50 can only come from asking again.
  await expect.poll(() => popularQuestions(operator)).toBe(0);

  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.5 });
  await tab(page, 'popular').tap();
  await expect(button(page, MATCH)).toContainText('2.50');
  // Exactly one: the return must not leave a second subscription beside the first.
  expect(await popularQuestions(operator)).toBe(1);
});

test("a card's small icons lead to the bet builder and to the odds without margin", async ({
  app,
  page,
}) => {
  await app.open();
  await card(page, MATCH).getByRole('button', { name: 'Marża 0%' }).tap();
  await expect(page).toHaveURL(/margin-zero/);

  await tab(page, 'popular').tap();
  await expect(card(page, TENNIS).getByTestId('bet-builder-on-list-icon')).toHaveCount(0);
  await card(page, MATCH).getByTestId('bet-builder-on-list-icon').tap();
  await expect(page.getByTestId('betBuilderTrigger')).toBeVisible();
});

test('the first cards fill their skeletons exactly', async ({ app, page, operator }) => {
  // Refused before the app opens, so that no card can arrive before the skeletons have been
  // measured.
  await operator.control.sockets({ action: 'refuse', path: POPULAR_PATH });
  await app.open();
  // What stands above the cards is known once the flags are, under the splash.
  await expect(page.getByTestId('boot-splash')).toHaveCount(0);
  const skeleton = await page.getByTestId('datapreview-loader').first().boundingBox();
  const tips = await page.getByTestId('cotd-list-room').boundingBox();

  await operator.control.sockets({ action: 'accept', path: POPULAR_PATH });
  // The app has to connect again by itself after the refusals, and the longer timeout leaves room
  // for that.
  await expect(card(page, MATCH)).toBeVisible({ timeout: 15_000 });
  // Position and size must both match, so a card that pushes its neighbours by a single pixel
  // fails. The tips further down are compared in the same way.
  expect(await card(page, MATCH).boundingBox()).toEqual(skeleton);
  await expect(page.getByTestId('datapreview-loader')).toHaveCount(0);
  expect(await page.getByTestId('cotd-list-room').boundingBox()).toEqual(tips);
});

test('a long list is mounted only around the window; a card left far behind catches up on the way back', async ({
  app,
  page,
  operator,
}) => {
  const scrollTo = (y: number) =>
    page.getByTestId('home-page').evaluate((view, top) => void (view.scrollTop = top), y);
  // The fixture has already reset the operator. This second reset replaces its offer with 30
  // popular events, and has to come before the app reads the list.
  await operator.control.reset({ seed: 1, running: false, popular: 30 });
  await app.open();
  // Proves that the list has been filled. Otherwise the upper limit below would also hold for an
  // empty page.
  await expect(cards(page).nth(5)).toBeAttached();
  expect(await cards(page).count()).toBeLessThan(20);

  // Cards come and go while the list scrolls, so no single look finds all 30. The set lives
  // outside the retried block and gathers the ids across attempts, each of which scrolls 500
  // pixels further.
  const seen = new Set<string | null>();
  await expect(async () => {
    await page.getByTestId('home-page').evaluate((view) => void (view.scrollTop += 500));
    const ids = await cards(page).evaluateAll((all) =>
      all.map((one) => one.getAttribute('data-testid')),
    );
    for (const id of ids) seen.add(id);
    expect(seen.size).toBe(30);
  }).toPass({ intervals: [150], timeout: 20_000 });
  await expect.poll(() => cards(page).count()).toBeLessThan(25);

  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.5 });
  // That nothing changes gives no event to wait for, so a fixed pause lets the new price arrive.
  // The card is still in the page, as its text can be read, but it keeps 2.10 until it comes near
  // the window again.
  await page.waitForTimeout(300);
  await expect(button(page, MATCH)).toContainText('2.10');
  await scrollTo(0);
  await expect(button(page, MATCH)).toContainText('2.50');
});

test('one fling reaches the last card and the footer', async ({ app, page, operator }) => {
  await operator.control.reset({ seed: 1, running: false, popular: 60 });
  await app.open();
  await expect(cards(page).nth(5)).toBeAttached();
  // The footer is mounted last, and counts towards the page's length.
  await expect(page.getByTestId('footer')).toBeAttached();
  const list = page.getByTestId('home-page');
  const lengthAtFirst = await list.evaluate((view) => view.scrollHeight);
  // Most of the 60 cards are not mounted yet, so the length has to count room for them: more than
  // 8400 pixels, or 140 for each card.
  expect(lengthAtFirst).toBeGreaterThan(60 * 140);

  // Jumps to the end as it was measured before any scrolling. Had the reserved room been too
  // small, the list would grow on the way and the footer would stay out of view.
  await list.evaluate((view, end) => void (view.scrollTop = end), lengthAtFirst);
  await expect(page.getByTestId('footer')).toBeInViewport();
  await expect(async () => {
    const last = (await cards(page).last().boundingBox())!;
    const footer = (await page.getByTestId('footer').boundingBox())!;
    // The gap between the last mounted card and the footer. A card at 300 that is 150 high, with
    // the footer at 460, leaves 10. Until the real last cards are mounted the gap is larger, so
    // the block is retried.
    expect(footer.y - last.y - last.height).toBeLessThan(20);
  }).toPass();
});

test.describe('rows of other screens', () => {
  test.beforeEach(({ app }) => app.open('/workbench/events'));

  test("a list's header chooses the market and the line of all its rows", async ({ page }) => {
    const header = page.getByTestId('active-market-header');
    const row = page.getByTestId('competition-list').getByTestId(`eventContainer.${MATCH}`);
    await header.getByRole('button', { name: '1X2' }).tap();
    await page.getByRole('radio', { name: 'Suma goli', exact: true }).tap();
    // The line starts at its lowest value, which is why two steps up are needed to reach 2.5.
    await expect(page.getByTestId('base-market-total-decrease')).toBeDisabled();

    await page.getByTestId('base-market-total-increase').tap();
    await page.getByTestId('base-market-total-increase').tap();
    await expect(header).toHaveText('Suma goliPoniżej 2.5Powyżej 2.5');
    await expect(row.getByRole('button', { name: /2\.5/ }).first()).toHaveAccessibleName(
      'Poniżej 2.5 1.90',
    );
    // Read once, on purpose without waiting. An arrow disappears by itself, so a check that
    // repeats would pass even if the change of line had wrongly shown one.
    expect(await row.getByTestId(/^odds-arrow/).count()).toBe(0);
  });

  test('a time filter narrows the list', async ({ page }) => {
    const row = page.getByTestId('competition-list').getByTestId(`eventContainer.${MATCH}`);
    // The row must be there first, or its absence after the filter would prove nothing.
    await expect(row).toBeVisible();
    await page.getByTestId('badge-tab-1h').tap();
    await expect(row).toHaveCount(0);
  });

  test('a star marks the event in its row and on its card, and opens nothing', async ({ page }) => {
    const row = page.getByTestId('live-rows').getByTestId(`liveEventItem_${FOOTBALL}`);
    await row.getByRole('checkbox').tap();
    await expect(
      page.getByTestId(`liveEventHeaderItem${FOOTBALL}`).getByRole('checkbox'),
    ).toBeChecked();
    await expect(page).toHaveURL('/workbench/events');
  });

  test('legs of a bet builder add up, until a plain pick takes their place', async ({ page }) => {
    const chosen = page.getByRole('button', { pressed: true });
    await page.getByTestId('leg.1').tap();
    await page.getByTestId('leg.2').tap();
    await expect(chosen).toHaveText(['1+', '2+']);

    await page.getByTestId('competition-list').getByTestId('selection.3').first().tap();
    // One tap leaves two pressed buttons with the same price, and neither of the two legs is among
    // them any more.
    await expect(chosen).toHaveText(['3.50', '3.50']);
  });
});
