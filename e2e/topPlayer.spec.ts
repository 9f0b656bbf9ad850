/*
 * Drives the block of player markets on an event's screen: choosing a player, tapping prices in
 * the block and in its modal, searching, and recovering from failures. The tests change prices and
 * states at the operator while the app is open, then check what the block shows and which
 * selection the slip asks about. Market ids carry the player and the total, so an expected id
 * proves that the tap reached the right player's market. The picker covers the block, so it has to
 * be closed before the block is tapped again.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventPath, eventScreen, expectAsked, scrollToMarket } from './marketsSteps';

const MATCH = 'of#op:match:1001';
/** Jan Nowak of the home team. */
const FORWARD = 'sr:player:7';
/** Igor Krawczyk of the away team. */
const KEEPER = 'sr:player:12';

const blockOf = (page: Page) => eventScreen(page).getByTestId('advanced-player-rendering-strategy');
/**
 * The button's accessible name begins with the selection's name and a colon, while its text is the
 * price. Anchoring at both ends keeps a longer name that merely contains this one from matching.
 */
const price = (area: Locator, name: string) =>
  area.getByRole('button', { name: new RegExp(`^${name}:`) });

/**
 * The team's tab comes first, as the player is looked for under it. Waiting for the picker to go
 * keeps the caller's next tap from landing on it.
 */
async function pick(page: Page, team: string, player: string) {
  const picker = page.getByTestId('top-player-picker-modal');
  await picker.getByRole('tab', { name: team }).tap();
  await picker.getByRole('radio', { name: player }).tap();
  await expect(picker).toBeHidden();
}

test("a player's price puts exactly its selection on the slip, from the block and from its modal", async ({
  app,
  page,
  operator,
}) => {
  const block = blockOf(page);
  await operator.control.market({ id: `${MATCH}#235`, selectionId: 'sr:player:21', price: 1.5 });
  await app.open(eventPath(MATCH));
  await scrollToMarket(page, block);
  await price(block, 'Strzeli gola w meczu').tap();
  await expectAsked(operator, `${MATCH}#235 sr:player:21`);

  await block.getByTestId('top-player-picker').tap();
  await expect(page.getByRole('radio', { checked: true }).last()).toBeVisible();
  await app.scan();
  await pick(page, 'Iskra Dolina', 'Jan Nowak');
  await block.getByRole('tab', { name: 'Strzały' }).tap();
  await price(block, 'Poniżej 1.5').tap();
  await expectAsked(operator, `${MATCH}#236#player=${FORWARD}#total=1.5 13`);
  await app.scan();

  const modal = page.getByTestId('top-player-markets-modal');
  const id = `${MATCH}#236#player=${FORWARD}#total=3.5`;
  await block.getByRole('button', { name: 'Pokaż więcej' }).tap();
  // The price changes while the modal is open, so seeing 4.44 shows that the modal follows the
  // operator and not just the state it was opened with.
  await operator.control.market({ id, selectionId: '12', price: 4.44 });
  await expect(price(modal, 'Powyżej 3.5')).toHaveText('4.44');
  await price(modal, 'Powyżej 3.5').tap();
  await expectAsked(operator, `${id} 12`);

  // Suspending the market must disable its other selection too, not just the one that was tapped.
  await operator.control.market({ id, state: 'SUSPENDED' });
  await expect(price(modal, 'Poniżej 3.5')).toBeDisabled();
});

test('a search finds the block; it explains its tabs, and leads on from a player without offer', async ({
  app,
  page,
  operator,
}) => {
  const block = blockOf(page);
  await app.open(eventPath(MATCH));
  await page.getByTestId('search-markets-thumbnail').tap();
  // Keys go to whatever has the focus, so this also needs the search field to take the focus by
  // itself.
  await page.keyboard.type('kartki');

  const tooltip = page.getByTestId('top-player-tooltip-modal');
  await block.getByTestId('marketTooltipTrigger').tap();
  await expect(tooltip).toContainText('co najmniej jednego gola');
  await tooltip.getByRole('tab', { name: 'Podania' }).tap();
  await expect(tooltip).toContainText('Ile podań');
  await app.scan();
  await page.getByTestId('topPlayerTooltipModalButton').tap();

  await block.getByTestId('top-player-picker').tap();
  await pick(page, 'Grom Wola', 'Igor Krawczyk');
  await expect(block.getByRole('tab')).toHaveText(['Kartki', 'Podania']);
  const { markets } = (await operator.control.offer()).find(({ id }) => id === MATCH)!;
  // The closing # ends the player's id. Without it, sr:player:12 would also match the markets of a
  // player such as sr:player:121.
  for (const { id } of markets.filter((market) => market.id.includes(`=${KEEPER}#`))) {
    await operator.control.market({ id, state: 'RESULTED' });
  }

  await block.getByRole('button', { name: 'Sprawdź innych zawodników' }).tap();
  await expect(page.getByRole('radio', { name: 'Igor Krawczyk' })).toHaveCount(0);
  await pick(page, 'Iskra Dolina', 'Jan Nowak');
  await expect(price(block, 'Strzeli gola w meczu')).toBeVisible();
});

test('the block comes after a failed dictionary, and follows its prices over a slow line that drops', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const block = blockOf(page);
  const id = `${MATCH}#238#player=${KEEPER}#total=0.5`;
  // Three requests fail, so the block appears only if the app asks a fourth time.
  await control.fail({ path: '/online-api/v1/market-types', status: 503, times: 3 });
  await control.sockets({ action: 'lag', ms: 700 });
  await app.open(eventPath(MATCH));
  await scrollToMarket(page, block);
  await block.getByTestId('top-player-picker').tap();
  await pick(page, 'Grom Wola', 'Igor Krawczyk');

  // The price moves right after the line drops, so 6.66 has to reach the block through a new
  // connection. The long timeout leaves room for that at 700 ms of lag.
  await control.sockets({ action: 'drop' });
  await control.market({ id, selectionId: '12', price: 6.66 });
  await expect(price(block, 'Powyżej 0.5')).toHaveText('6.66', { timeout: 20_000 });
  await price(block, 'Powyżej 0.5').tap();
  await expectAsked(operator, `${id} 12`);
});
