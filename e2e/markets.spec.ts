import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import {
  eventPath,
  eventScreen,
  expectAsked,
  lastQuestion,
  marketCard,
  marketHeader,
  openMarket,
  scrollToMarket,
} from './marketsSteps';
import { tab as bottomTab } from './shellSteps';
import { leaveSuccess, openSlip, placeBet, slipSheet } from './slipSteps';

const MATCH = 'of#op:match:1001';
const OTHER_MATCH = 'of#op:match:1002';
const OFFER_SOCKET = '/online-api/v1/sportevents/web-notifications';

const titles = (page: Page) => eventScreen(page).getByTestId('marketName');
const price = (card: Locator, name: string) =>
  card.getByRole('button', { name: new RegExp(`^${name.replace(/[+.]/g, '\\$&')}(:|$)`) });
const detailsTab = (page: Page, id: string) => eventScreen(page).getByTestId(`tab-${id}`);

const cardTab = (card: Locator, name: string) => card.getByRole('tab', { name }).tap();

type Bet = [title: string, expected: string, tap: (card: Locator) => Promise<void>];

const BETS: Record<string, Bet[]> = {
  'plain or table market': [
    ['1X2', '1 3', (card) => price(card, 'Grom Wola').tap()],
    ['Suma goli', '18#total=2.5 13', (card) => price(card, 'Poniżej 2.5').tap()],
    ['Handicap', '16#hcp=-1.5 1715', (card) => price(card, 'Grom Wola +1.5').tap()],
    [
      'Dokładna liczba goli',
      '19 11',
      async (card) => {
        await card.getByRole('radio', { name: '2+' }).tap();
        await card.getByTestId('goalsRenderingOddsButton').tap();
      },
    ],
    [
      'Dokładny wynik',
      '41 10',
      async (card) => {
        await card.getByTestId('firstCompetitorScore2').tap();
        await card.getByTestId('secondCompetitorScore1').tap();
        await card.getByTestId('scoreSelectionButton').tap();
      },
    ],
    ['Dokładny wynik', '41 17', (card) => price(card, 'Inny wynik').tap()],
    [
      'Suma goli w połowie',
      '68#total=1.5#period=2 12',
      async (card) => {
        await cardTab(card, '2. połowa');
        await price(card, 'Powyżej 1.5').tap();
      },
    ],
  ],
  'grouped market': [
    [
      'Gole drużyny',
      '61 3',
      async (card) => {
        await cardTab(card, 'Grom Wola');
        await price(card, '2+').tap();
      },
    ],
    [
      'Handicap 0:1 / 1:0',
      '63 2',
      async (card) => {
        await cardTab(card, 'Handicap 1:0');
        await price(card, 'Remis').tap();
      },
    ],
    [
      'Suma goli drużyny',
      '65#total=0.5 13',
      async (card) => {
        await cardTab(card, 'Grom Wola');
        await price(card, 'Poniżej 0.5').tap();
      },
    ],
    [
      'Różnica goli',
      '66 4',
      async (card) => {
        await cardTab(card, 'Grom Wola');
        await price(card, 'Grom Wola o 2+').tap();
      },
    ],
  ],
};

for (const [kind, bets] of Object.entries(BETS)) {
  test(`a price of each ${kind} puts exactly its selection on the slip`, async ({
    app,
    page,
    operator,
  }) => {
    await app.open(eventPath(MATCH));
    for (const [title, expected, tap] of bets) {
      await tap(await openMarket(page, title));
      await expectAsked(operator, `${MATCH}#${expected}`);
    }
  });
}

test('the last scorer and a price without margin put exactly their selections on the slip', async ({
  app,
  page,
  operator,
}) => {
  const match = (await operator.control.offer()).find(({ id }) => id === MATCH);
  const scorers = match!.markets.find(({ id }) => id === `${MATCH}#40`)!.selections;
  const outsider = scorers.reduce((a, b) => (b.price < a.price ? a : b));
  await app.open(eventPath(MATCH));

  const card = await openMarket(page, 'Strzelec pierwszego gola');
  // The last rows of a long card mount only as they come near.
  await scrollToMarket(page, card.getByTestId(`marketScorerRowOddsButton.${outsider.id}`));
  await card
    .getByTestId(/^marketScorerRowOddsButton/)
    .last()
    .tap();
  await expectAsked(operator, `${MATCH}#40 ${outsider.id}`);

  await price(await openMarket(page, '1X2 bez marży'), 'Iskra Dolina').tap();
  await expectAsked(operator, `${MATCH}#901 1`);
  // The slip also learns the regular selection, to switch between the two.
  expect((await lastQuestion(operator)).additionalMarginSelections).toEqual([
    { eventId: MATCH, marketId: `${MATCH}#1`, selectionId: '1' },
  ]);
});

test('tabs and the search narrow the markets; a pin lifts one, also after a restart', async ({
  app,
  page,
}) => {
  await app.open(eventPath(MATCH));
  await page.getByTestId('badge-tab-top').tap();
  await expect(titles(page)).toHaveText(['1X2', 'Suma goli']);

  // The search covers all tabs, and finds a group by its second member.
  await page.getByTestId('search-markets-thumbnail').tap();
  await page.keyboard.type(' WOLA - gole');
  await expect(titles(page)).toHaveText(['Gole drużyny']);
  await page.getByTestId('clearButton').tap();
  await expect(titles(page)).toHaveText(['1X2', 'Suma goli']);

  await page.getByTestId('badge-tab-wszystkie').tap();
  await expect(marketHeader(page, 'Suma goli w połowie')).toHaveAttribute('aria-expanded', 'false');
  await page.getByRole('button', { name: 'Przypnij: Suma goli w połowie' }).tap();
  await expect(titles(page).first()).toHaveText('Suma goli w połowie');

  await page.reload();
  await expect(titles(page).first()).toHaveText('Suma goli w połowie');
  await expect(eventScreen(page).getByRole('button', { expanded: true })).toHaveCount(6);
});

test('cards that were scrolled far away come back as the customer left them', async ({
  app,
  page,
}) => {
  const list = eventScreen(page).getByTestId('markets-list');
  const score = marketCard(page, 'Dokładny wynik');
  // The list keeps so many of its own heights that only a low one drops a card of this match.
  await page.setViewportSize({ width: 360, height: 470 });
  await app.open(eventPath(MATCH));
  await marketHeader(page, '1X2').tap();
  await (await openMarket(page, 'Dokładny wynik')).getByTestId('firstCompetitorScore2').tap();
  for (const title of ['Strzelec pierwszego gola', 'Gole drużyny', '1X2 bez marży'])
    await openMarket(page, title);
  await expect(async () => {
    await list.evaluate((view) => void (view.scrollTop += 400));
    await expect(score).toHaveCount(0, { timeout: 200 });
  }).toPass({ timeout: 20_000 });

  await list.evaluate((view) => void (view.scrollTop = 0));
  await expect(marketHeader(page, '1X2')).toHaveAttribute('aria-expanded', 'false');
  await scrollToMarket(page, score);
  await expect(score.getByTestId('scoreSelectionButton')).toContainText('2:0');
});

test('a split screen has room for a price of a match, and the scoreboard waits for a whole one', async ({
  app,
  page,
  operator,
}) => {
  const scoreboard = eventScreen(page).getByTestId('scoreboardContainer');
  const home = price(marketCard(page, '1X2'), 'Iskra Dolina');
  await page.setViewportSize({ width: 360, height: 380 });
  await app.open(eventPath(MATCH));
  await expect(page.getByRole('heading', { name: 'Iskra Dolina vs. Grom Wola' })).toBeVisible();
  await expect(home).toBeInViewport({ ratio: 1 });
  await home.tap();
  await expectAsked(operator, `${MATCH}#1 1`);

  await marketHeader(page, 'Suma goli').tap();
  for (const height of [800, 380]) {
    await page.setViewportSize({ width: 360, height });
    await expect(scoreboard).toHaveCount(height === 800 ? 1 : 0);
    await expect(marketHeader(page, 'Suma goli')).toHaveAttribute('aria-expanded', 'false');
  }
});

test('a search does not outlast the visit to narrow the markets of another screen', async ({
  app,
  page,
}) => {
  await app.open(eventPath(MATCH));
  await page.getByTestId('search-markets-thumbnail').tap();
  await page.keyboard.type('zzz');
  await expect(page.getByTestId('noBetBuilderMarketsListView')).toBeVisible();
  await app.scan();

  // An outright's screen has no search box in which a text could be seen or cleared.
  await bottomTab(page, 'popular').tap();
  await app.follow(eventPath('of#op:season:4001'));
  await expect(titles(page)).toHaveText(['Zwycięzca']);
});

test('explanations open over the markets, and the back key closes them first', async ({
  app,
  page,
}) => {
  await app.open(eventPath(MATCH));
  await marketCard(page, 'Handicap').getByTestId('marketTooltipTrigger').tap();
  await expect(page.getByTestId('marketTooltipExampleText')).toContainText('Przykład');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('marketTooltipModalContent')).toBeHidden();
  await expect(marketHeader(page, 'Handicap')).toHaveAttribute('aria-expanded', 'true');

  await (await openMarket(page, 'Gole drużyny')).getByTestId('marketTooltipTrigger').tap();
  await page.getByRole('tab', { name: 'Goście' }).tap();
  await expect(page.getByTestId('groupedMarketsTooltipModalDescription')).toContainText('goście');
  await app.scan();
  await page.getByTestId('groupedMarketsTooltipModalButton').tap();

  await (await openMarket(page, '1X2 bez marży')).getByTestId('marginZeroBadge').tap();
  await page.getByTestId('marginZeroInfoModalButton').tap();
  await expect(marketHeader(page, '1X2 bez marży')).toHaveAttribute('aria-expanded', 'true');
});

async function openFromHome(page: Page, eventId: string) {
  await bottomTab(page, 'popular').tap();
  await page.getByTestId(`competitor.${eventId}.0`).first().tap();
}

test('two events in two tabs each show and bet their own', async ({ app, page, operator }) => {
  const over = async () => price(await openMarket(page, 'Suma goli'), 'Powyżej 2.5');
  await operator.control.market({
    id: `${OTHER_MATCH}#18#total=2.5`,
    selectionId: '12',
    price: 2.77,
  });
  await app.open(eventPath(MATCH));
  await expect(await over()).toHaveText('1.90');

  await openFromHome(page, OTHER_MATCH);
  await expect(await over()).toHaveText('2.77');
  await (await over()).tap();
  await expectAsked(operator, `${OTHER_MATCH}#18#total=2.5 12`);

  await bottomTab(page, 'sports').tap();
  await expect(await over()).toHaveText('1.90');
  await (await over()).tap();
  await expectAsked(operator, `${OTHER_MATCH}#18#total=2.5 12`, `${MATCH}#18#total=2.5 12`);
});

test('of two screens of one event, the one that stays keeps getting prices', async ({
  app,
  page,
  operator,
}) => {
  const home = price(marketCard(page, '1X2'), 'Iskra Dolina');
  const move = (to: number) =>
    operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: to });
  await app.open(eventPath(MATCH));
  await expect(home).toHaveText('2.10');

  await openFromHome(page, MATCH);
  await move(2.2);
  await expect(home).toHaveText('2.20');

  await page.keyboard.press('Escape');
  await expect(eventScreen(page)).toHaveCount(0);
  await bottomTab(page, 'sports').tap();
  await move(2.3);
  await expect(home).toHaveText('2.30');

  await operator.control.market({ id: `${MATCH}#1`, state: 'SUSPENDED' });
  await expect(home).toBeDisabled();
});

test('of two screens of one event, each keeps its own bet-builder mode', async ({ app, page }) => {
  const home = price(marketCard(page, '1X2'), 'Iskra Dolina');
  await app.open(eventPath(MATCH));
  await detailsTab(page, 'BETBUILDER').tap();
  await expect(home).toHaveText('+');

  await openFromHome(page, MATCH);
  await detailsTab(page, 'OFFER').tap();
  await expect(home).toHaveText('2.10');
  await bottomTab(page, 'sports').tap();
  await expect(home).toHaveText('+');
  await bottomTab(page, 'popular').tap();
  await expect(home).toHaveText('2.10');

  await page.keyboard.press('Escape');
  await expect(eventScreen(page)).toHaveCount(0);
  await bottomTab(page, 'sports').tap();
  await expect(home).toHaveText('+');
});

test('over a slow line a second visit still ends on the markets', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  await operator.control.sockets({ action: 'lag', path: OFFER_SOCKET, ms: 1800 });
  for (let visit = 0; visit < 2; visit++) {
    await openFromHome(page, MATCH);
    await expect(price(marketCard(page, '1X2'), 'Iskra Dolina')).toHaveText('2.10');
    await page.keyboard.press('Escape');
    await expect(eventScreen(page)).toHaveCount(0);
  }
});

test('a bet builder goes from its first leg to the placed bet', async ({ app, page, operator }) => {
  const fetches = () =>
    operator.control
      .requests()
      .then((all) => all.filter(({ path }) => path.endsWith('/available-selections')).length);
  await app.openAs('jan', eventPath(MATCH));
  await detailsTab(page, 'BETBUILDER').tap();
  await page.getByTestId('betBuilderTrigger').tap();
  await page.getByTestId('closeBetBuilderModal').tap();

  // The first leg makes the list ask again; a refusal must not empty it.
  await operator.control.fail({ path: '/online-api/v1/betbuilder', status: 503 });
  const winner = marketCard(page, '1X2');
  await price(winner, 'Iskra Dolina').tap();
  await expect(price(winner, 'Grom Wola')).toBeDisabled();
  await price(marketCard(page, 'Suma goli'), 'Powyżej 2.5').tap();
  await expect(price(marketCard(page, 'Suma goli'), 'Poniżej 2.5')).toBeDisabled();
  await expectAsked(operator, `${MATCH}#1 1`, `${MATCH}#18#total=2.5 12`);
  await app.scan();

  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.5 });
  await openSlip(page);
  await expect(slipSheet(page)).toContainText('4.28');
  await placeBet(page);
  expect(await operator.control.bets()).toHaveLength(1);
  // Once on entering, and twice when the event joined the slip, since the first was refused. Not for a
  // leg or a price.
  await expect.poll(fetches).toBe(3);

  await leaveSuccess(page);
  await expect(price(winner, 'Grom Wola')).toBeEnabled();
});

test('an outright lists its favourite first, without filters', async ({ app, page }) => {
  await app.open(eventPath('of#op:simple_tournament:4002'), { language: 'en' });
  const prices = marketCard(page, 'Winner').getByTestId('odds');
  await expect(prices).toHaveCount(12);
  const shown = (await prices.allTextContents()).map(Number);
  expect(shown).toEqual([...shown].sort((a, b) => a - b));
  await expect(page.getByTestId('search-markets-thumbnail')).toHaveCount(0);
  await expect(detailsTab(page, 'BETBUILDER')).toHaveCount(0);
  await expect(detailsTab(page, 'STATISTICS')).toBeDisabled();

  // Football has a bet builder, but an outright has nothing to combine.
  await app.follow(eventPath('of#op:season:4001'));
  await expect(eventScreen(page).getByTestId('outrightName')).toHaveText('Ekstraklasa - winner');
  await expect(detailsTab(page, 'OFFER')).toBeVisible();
  await expect(detailsTab(page, 'BETBUILDER')).toHaveCount(0);
});

test('an event whose markets are all suspended is closed; a broken link names no event', async ({
  app,
  page,
  operator,
}) => {
  await app.open(eventPath(MATCH));
  await expect(titles(page).first()).toBeVisible();
  const { markets } = (await operator.control.offer()).find(({ id }) => id === MATCH)!;
  for (const { id } of markets) await operator.control.market({ id, state: 'SUSPENDED' });
  await expect(page.getByTestId('closedEventView')).toBeVisible();

  await app.follow(eventPath('100%'));
  await expect(eventScreen(page).getByTestId('closedEventView')).toBeVisible();
});
