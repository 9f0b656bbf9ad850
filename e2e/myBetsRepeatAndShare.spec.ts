/*
 * Takes bets already in the books and either plays them again through the slip or shows them
 * through a link. The repeat tests end in the operator's books, where the balance and the new bet
 * show what was really placed. The link tests open a bet by its id as its owner, as a visitor and
 * as another customer, and check that a bet seen this way does not slip into the viewer's own
 * list.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { expectHome, setBackground, tab, watchShareSheet } from './shellSteps';
import { booksOf, match } from './slipOffer';
import { leaveSuccess, openSlip, placeBet, placeButton, slipCards, stakeField } from './slipSteps';

const card = (page: Page, id = '') => page.getByTestId(`myBetItem-${id}`);
/**
 * homeWin(1001, 901) names market 901 of match 1001; without a second number it is market 1.
 */
const homeWin = (number: number, market = 1) => ({
  marketId: `${match(number)}#${market}`,
  selectionId: '1',
});

test('a repeated bet is placed again with its open legs, its stake and its odds without margin', async ({
  app,
  page,
  operator,
}) => {
  const [entityId = ''] = await operator.control.addBet({
    id: 101,
    type: 'accumulator',
    stake: 12.5,
    selections: [homeWin(1001, 901), homeWin(1002)],
  });
  // This must follow the placing of the bet: the leg has to be open when the bet is made and
  // closed when it is repeated. Of the two legs only the first can then go into the slip.
  await operator.control.event({ id: match(1002), status: 'ENDED', score: [1, 0] });
  await app.openAs('jan', '/my-bets');
  await card(page, entityId).getByTestId('repeat-my-bet-button').click();
  await expect(page.getByText('Typy zostały dodane do kuponu.')).toBeVisible();
  await expect(page.getByTestId('myBetDetailsModal')).toBeHidden();

  await openSlip(page);
  await expect(page.getByTestId(/^betSlipMarginZeroLinkedOdds/)).toHaveText('2.10');
  await placeBet(page);
  await leaveSuccess(page);
  // The new bet joins the list that was in front all the time.
  await expect(page.getByTestId(/^myBetItem-\d+$/)).toHaveCount(2);
  // The accumulator comes back as a single, since one leg is left. The balance of 987.5 is 1000
  // less one stake of 12.5. The empty object accepts the old bet whatever it holds, but the list
  // must have exactly two entries.
  expect(await booksOf(operator)).toMatchObject({
    money: 987.5,
    bets: [{}, { type: 'single', stake: 12.5, legs: [{ selections: [homeWin(1001, 901)] }] }],
  });
});

test('a system replaces a filled slip only when asked, and costs what it cost, also with lag', async ({
  app,
  page,
  operator,
}) => {
  const { single, system } = await operator.control.sampleBets({ id: 101 });
  // Each slip message is held up for 400 ms, so the replacement has to survive late answers.
  await operator.control.sockets({ action: 'lag', path: '/online-api/v1/bet-slip', ms: 400 });
  await app.openAs('jan', '/my-bets');
  // This fills the slip; with an empty one the next repeat would have nothing to ask about.
  await card(page, single).getByTestId('repeat-my-bet-button').click();

  await card(page, system).getByTestId('myBetPlayedSystems').click();
  const details = page.getByTestId('myBetDetailsModal');
  await details.getByTestId('repeat-my-bet-button').click();
  await page.getByRole('button', { name: 'Anuluj' }).click();
  // The question must come again after a cancel, which shows that the first answer was not taken
  // as consent.
  await details.getByTestId('repeat-my-bet-button').click();
  await expect(page.getByText('Zastąpić obecny kupon?')).toBeVisible();
  await page.getByRole('button', { name: 'Zastąp kupon' }).click();
  await details.getByTestId('modal-header-close-button').click();

  await openSlip(page);
  // Three cards are the legs of the system alone, so the slip was replaced and not added to.
  await expect(slipCards(page)).toHaveCount(3);
  await expect(stakeField(page)).toHaveValue(/^10(,00)?$/);
  await page.getByTestId('selectCombinationInput').click();
  // Two of three legs make three pairs. At 10 for each pair the bet costs 30, which leaves 970 of
  // 1000 in the books below.
  await page.getByTestId('systemCheckbox_2/3').click();
  await page.getByTestId('activeSystemsConfirmButton').click();
  await expect(placeButton(page)).toBeEnabled();
  await placeBet(page);
  const { money, bets } = await booksOf(operator);
  expect([money, bets.at(-1)]).toMatchObject([970, { combinationTypes: ['2/3'], stake: 30 }]);
});

test('a customer shares a link, and a visitor who opens it sees the bet', async ({
  app,
  page,
  operator,
}) => {
  const { system } = await operator.control.sampleBets({ id: 101 });
  // Watching begins before the app opens, so that nothing shared is missed.
  const shared = await watchShareSheet(page);
  await app.openAs('jan', '/my-bets');
  await card(page, system).getByTestId('myBetPlayedSystems').click();
  const details = page.getByTestId('myBetDetailsModal');
  await details.getByTestId('share-my-bet-button').click();
  await expect(page.getByTestId('share-on-chat-button')).toBeDisabled();
  await page.getByTestId('copy-link-button').click();
  const link = `${operator.origin}/?betSlipId=${system}`;
  // Comparing the whole list also proves that one press shares just once.
  await expect.poll(() => shared).toEqual([`Zobacz mój kupon: ${link}`]);
  await app.scan();
  await page.getByTestId('modal-header-back-button').click();
  await expect(details).toBeVisible();

  // Without the stored sign-in, the full page load that follows starts the app as a visitor.
  await page.evaluate(() => localStorage.removeItem('tx_auth'));
  await page.goto(link);
  await expect(card(page, system)).toContainText('2 z 3');
  await expect(card(page, system)).toContainText('Iskra Dolina - Grom Wola');
  // The number is the only button left: a visitor is offered neither repeat nor share.
  await expect(card(page, system).getByRole('button')).toHaveText([`V${system}`]);
  await app.scan();
  await page.getByTestId('modal-header-close-button').click();
  await expectHome(page);

  await app.follow(`/?betSlipId=${system}`);
  await expect(card(page, system)).toBeVisible();
  // The shared bet is covered while the app is in the background and must be there again on
  // return, without following the link anew.
  await setBackground(page, true);
  await expect(card(page, system)).toBeHidden();
  await setBackground(page, false);
  await expect(card(page, system)).toBeVisible();
});

test("a bad link says so, and somebody else's bet stays out of My bets", async ({
  app,
  page,
  operator,
}) => {
  const [entityId] = await operator.control.addBet({ id: 107, selections: [homeWin(1001)] });
  // The id decodes to "../config", which is no bet number, so the app must say that there is no
  // such bet.
  await app.openAs('jan', '/?betSlipId=..%2Fconfig');
  await page.getByTestId('sharedMyBetNotFound').getByRole('button', { name: 'Zamknij' }).click();
  await expectHome(page);

  const path = '/online-api/v1/betslip/by-id/7';
  // Set before the link is followed. A lookup that the server answers with 404 has a message of
  // its own, unlike the malformed id above.
  await operator.control.fail({ method: 'GET', path, status: 404 });
  await app.follow('/?betSlipId=7');
  await expect(page.getByTestId('sharedMyBetError')).toBeVisible();
  await app.scan();

  await app.follow(`/?betSlipId=${entityId}`);
  await expect(card(page, entityId)).toBeVisible();
  await app.follow('/my-bets');
  // The message comes first because it shows that the list has loaded. A card could be missing
  // before that simply for want of an answer.
  await expect(page.getByText('Nie masz otwartych kuponów')).toBeVisible();
  await expect(card(page, entityId)).toBeHidden();
  await tab(page, 'popular').click();
  await expectHome(page);
  await expect(card(page, entityId)).toBeHidden();
});
