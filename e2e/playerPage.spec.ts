/*
 * Two runs through a player's page, with the operator changing offer, match and sockets behind the
 * open page. The first slows one socket at a time while the test goes back and forth between the
 * player's page and the match screen, and checks that a late answer changes neither. The second
 * takes the match from kick-off to its end, then opens the saved address again. Both enter from
 * the home page through openPlayer, and both end by checking that they are home.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventScreen, expectAsked, marketHeader } from './marketsSteps';
import { expectHome } from './shellSteps';

const MATCH = 'of#op:match:1001';
/**
 * Ends before the total, which the tests append: `#total=1.5` names the tile on the home page,
 * `#total=2.5` the market that takes the bet.
 */
const SHOTS = `${MATCH}#236#player=sr:player:7`;
const EVENT_SOCKET = '/online-api/v1/sportevents/web-notifications';
const PLAYER_SOCKET = '/online-api/v1/offer/notifications';
/**
 * Compared as an array, so number and order count too: a market of the match among them would fail
 * the check.
 */
const HIS_MARKETS = [
  'Strzelec pierwszego gola',
  'Strzeli gola w meczu',
  'Strzały',
  'Asysty',
  'Kartki',
  'Podania',
];

const playerPage = (page: Page) => page.getByTestId('advanced-player-props');
const titles = (page: Page) => playerPage(page).getByTestId('marketName');
const openEvent = (page: Page) => playerPage(page).getByRole('link').tap();

async function openPlayer(page: Page) {
  await page
    .getByTestId('player-props-list-room')
    .evaluate((room) => room.scrollIntoView({ block: 'center' }));
  await page.getByTestId(`player-props-item-${SHOTS}#total=1.5`).getByText('Nowak').tap();
}

test("a player's page takes a bet, and leads to his match and back, also with slow answers", async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await app.open();
  await openPlayer(page);
  await expect(playerPage(page).getByRole('heading', { level: 1 })).toHaveText('JAN NOWAK');
  await expect(titles(page)).toHaveText(HIS_MARKETS);

  await playerPage(page).getByRole('tab', { name: 'Poniżej' }).first().tap();
  // The new price becomes part of the button's name, so the tap below finds its button only after
  // the live change has rendered.
  await control.market({ id: `${SHOTS}#total=2.5`, selectionId: '13', price: 1.77 });
  await playerPage(page).getByRole('button', { name: 'Poniżej 2.5: 1.77' }).tap();
  await expectAsked(operator, `${SHOTS}#total=2.5 13`);
  await app.scan();

  // The player's answer is the slow one: it must not cut the match down to his markets.
  await control.sockets({ action: 'lag', path: PLAYER_SOCKET, ms: 1000 });
  await openEvent(page);
  await expect(marketHeader(page, '1X2')).toBeVisible();
  await page.keyboard.press('Escape');
  await openEvent(page);
  // Outlasts the lag of 1000 ms, so the player's late answer has had its chance to narrow the
  // match's list before the second look.
  await page.waitForTimeout(1200);
  await expect(marketHeader(page, '1X2')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(titles(page)).toHaveText(HIS_MARKETS);

  // The match's answer is the slow one: it must not put everybody's markets under his name.
  await control.sockets({ action: 'accept', path: PLAYER_SOCKET });
  await control.sockets({ action: 'lag', path: EVENT_SOCKET, ms: 1000 });
  await openEvent(page);
  // Proves that the match screen is up. Without it the single, unrepeated count below could find
  // nothing merely because no screen was there yet.
  await expect(eventScreen(page).getByTestId('scoreboardContainer')).toBeVisible();
  // Nor do his markets stand in for the match's meanwhile.
  expect(await eventScreen(page).getByTestId('marketName').count()).toBe(0);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1200);
  await expect(titles(page)).toHaveText(HIS_MARKETS);
  await openEvent(page);
  await expect(marketHeader(page, '1X2')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByTestId('advanced-player-props-header-close-button').tap();
  await expect(playerPage(page)).toHaveCount(0);
  await expectHome(page);
  // The banner shows the same match, and its prices are live again.
  await control.market({ id: 'of#op:match:1001#1', selectionId: '1', price: 2.22 });
  await expect(page.getByTestId('carouselOddButton').first()).toContainText('2.22');
  await expect
    .poll(async () => (await control.subscriptions()).map(({ type }) => type))
    .not.toContain('Q_EVENT_DETAILS');
});

test("a player's page follows his match from the kick-off to its end, and leads back, also after a link", async ({
  app,
  page,
  operator: { control },
}) => {
  // Must precede the opening, so that the app's timers run on the clock that runFor moves below.
  await page.clock.install();
  await app.open();
  await openPlayer(page);
  const price = playerPage(page).getByRole('button', { name: /^Powyżej 1.5: / });
  const place = await price.first().boundingBox();
  const link = page.url();

  await control.event({ id: MATCH });
  await expect(playerPage(page).getByRole('link')).toContainText(/0:0.*0' - 1\. połowa/);
  // Going live must not shift the prices under a finger: position and size are compared with those
  // before the kick-off.
  expect(await price.first().boundingBox()).toEqual(place);
  await control.event({ id: MATCH, score: [0, 2] });
  await expect(playerPage(page).getByRole('link')).toContainText('0:2');
  await expect(price.first()).toBeDisabled();
  await app.scan();

  await control.event({ id: MATCH, status: 'ENDED' });
  await expect(playerPage(page)).toContainText('Zakłady na ten mecz już się zakończyły');
  await expect(price).toHaveCount(0);
  // Moves the operator's clock, not the page's. The name goes, but the page stays and still offers
  // its way back.
  await control.clock({ advance: 31 });
  await expect(playerPage(page)).not.toContainText('NOWAK');
  await playerPage(page).getByRole('button', { name: 'Wstecz' }).last().tap();
  await expect(playerPage(page)).toHaveCount(0);

  await app.follow(link);
  await expect(playerPage(page)).toBeVisible();
  await page.clock.runFor(8000);
  await expect(playerPage(page)).toContainText('Wydarzenie jest niedostępne');
  await playerPage(page).getByRole('button', { name: 'Wstecz' }).last().tap();
  await expectHome(page);
});
