/*
 * Drives the list of a customer's bets against a simulated operator whose books, clock and sockets
 * the tests control. Each test first puts bets into the books, then opens the list and compares
 * the screen with what was put there. Time is moved on the operator's side to settle matches, and
 * fixed on both sides where dates are compared. The helpers at the top find cards by the bet's id,
 * so an id returned by the operator leads straight to its card.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventScreen } from './marketsSteps';
import { expectSignedOut, signIn } from './sessionSteps';
import { profileButton, tab } from './shellSteps';
import { firstPick, match } from './slipOffer';

/**
 * These ids must belong to the accounts that sign in as jan and karol, or the bets land with a
 * customer whose list the test never opens.
 */
const JAN = 101;
const KAROL = 107;
const HOME_WIN = [{ marketId: `${match(1001)}#1`, selectionId: '1' }];

const card = (page: Page, entityId?: string) => page.getByTestId(`myBetItem-${entityId}`).first();
/**
 * The anchors and digits let a count take in whole cards alone, not other elements whose test id
 * merely starts the same way.
 */
const cards = (page: Page) => page.getByTestId(/^myBetItem-\d+$/);
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('bets follow their match to its end: one wins, two lose', async ({ app, page, operator }) => {
  const { control } = operator;
  const { id: marketId } = await firstPick(operator, match(2001));
  // One bet on each outcome of the same market, so whatever the score, exactly one can win.
  for (const selectionId of ['1', '2', '3']) {
    await control.addBet({ id: JAN, selections: [{ marketId, selectionId }] });
  }
  await app.openAs('jan', '/my-bets');
  await expect(cards(page)).toHaveCount(3);
  await expect(page.getByTestId('matchTime').first()).toHaveText("• 30' - 1. połowa");

  // The operator's matches run faster than real ones.
  await control.clock({ advance: 5 * 60 });
  // Five minutes of the operator's clock carry the match from 30' to 75'; ten more bring it to its
  // end and empty the open list.
  await expect(page.getByTestId('matchTime').first()).toHaveText("• 75' - 2. połowa");
  await control.clock({ advance: 10 * 60 });
  await expect(page.getByText('Nie masz otwartych kuponów')).toBeVisible();

  const bets = await control.bets();
  // Sorted, because which of the three wins depends on the score.
  expect(bets.map(({ status }) => status).sort()).toEqual(['LOSE', 'LOSE', 'WIN']);
  await openTab(page, 'Rozliczone');
  for (const { entityId, status, paid } of bets) {
    const isWon = status === 'WIN';
    const result = card(page, entityId).getByRole('img', { name: isWon ? 'Wygrany' : 'Przegrany' });
    // The bet and its one leg.
    await expect(result).toHaveCount(2);
    // An empty list demands that no such element exists, so a lost bet must show no amount at all.
    // A payout of 12.5 is expected as "Wygrana12,50 PLN".
    await expect(page.getByTestId(`myBetWinAmount-${entityId}`)).toHaveText(
      isWon ? [`Wygrana${paid?.toFixed(2).replace('.', ',')} PLN`] : [],
    );
  }
});

test('pages, details, and the way to a match and back', async ({ app, page, operator }) => {
  // Without the right to read, the page could not tell the test what was copied.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.setViewportSize({ width: 360, height: 1400 });
  const { single, system, freeBet } = await operator.control.sampleBets({ id: JAN });
  await app.openAs('jan', '/my-bets');
  const details = page.getByTestId('myBetDetailsModal');

  await page.getByTestId(`validationNumber-V${single}`).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(`V${single}`);
  // A press on the number copies it and must not count as a press on the card, which would open
  // the details.
  await expect(details).toBeHidden();

  // The first page holds six bets. The button brings the other three and then goes away, as
  // nothing is left to load.
  await expect(cards(page)).toHaveCount(6);
  await page.getByTestId('loadMoreMyBetsButton').click();
  await expect(card(page, freeBet)).toContainText('Freebet');
  await expect(page.getByTestId('loadMoreMyBetsButton')).toBeHidden();
  await expect(page.getByTestId('my-bets-coupon-date').first()).toHaveText(/Dziś|Wczoraj/);
  await app.scan();

  await card(page, system).getByTestId('myBetPlayedSystems').click();
  await expect(details.getByTestId(/^myBetBaseSelectionItem-/)).toHaveCount(3);
  await app.scan();
  await details.getByText('Iskra Dolina - Grom Wola').click();
  await expect(eventScreen(page)).toContainText('Grom Wola');
  await expect(details).toBeHidden();
  // The match lies over the list without changing the tab, so the way back leads to My bets.
  await expect(tab(page, 'my-bets')).toHaveAttribute('aria-selected', 'true');

  await page.keyboard.press('Escape');
  // Still nine: the return keeps the page loaded by the button instead of starting again with six.
  await expect(cards(page)).toHaveCount(9);
  await expect(card(page, freeBet)).toBeVisible();
});

test('the date filter narrows the settled bets, until the tab is left', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  // The operator's clock is stopped here and the page's is set to the same moment below. If they
  // differed, the days on screen would not be those of the books.
  await control.reset({ seed: 1, running: false, now: '2030-03-20T12:00:00Z' });
  await page.clock.setSystemTime('2030-03-20T12:00:00Z');
  // The second is placed late on the 10th by the customer's clock, the third just after midnight.
  for (const placeTime of [
    '2030-02-05T12:00:00Z',
    '2030-03-10T22:59:00Z',
    '2030-03-10T23:01:00Z',
  ]) {
    // In March the customer is one hour ahead of UTC: 22:59Z is 23:59 on the 10th, and 23:01Z is
    // 00:01 on the 11th.
    const [entityId] = await control.addBet({ id: JAN, selections: HOME_WIN, placeTime });
    await control.bet({ entityId: entityId!, status: 'WIN' });
  }
  const days = page.getByTestId('my-bets-coupon-date');
  const chip = page.getByTestId('myBetsDateFilterChip');
  // The exact name matters, as "2 lutego 2030" is also part of "12 lutego 2030".
  const day = (name: string) =>
    page.getByTestId('datePicker').getByRole('button', { name: `${name} 2030`, exact: true });

  await app.openAs('jan', '/my-bets?tab=COMPLETED');
  // The February bet is missing although no filter has been chosen yet; it takes a chosen range to
  // bring it up.
  await expect(days).toHaveText(['11 mar', '10 mar']);
  await expect(page).toHaveURL('/my-bets');

  await page.getByTestId('myBetsFilterButton').click();
  await app.scan();
  await page.getByTestId('fromDateInput').click();
  await day('2 lutego').click();
  // The second press replaces the first, so the range starts on the 5th. That day counts too, as
  // its bet is listed.
  await day('5 lutego').click();
  await page.getByTestId('toDateInput').click();
  // Today is the 20th, and a day still to come cannot be chosen.
  await expect(day('21 marca')).toBeDisabled();
  // The last day counts to its end: the bet of 23:59 stays, the one of 00:01 on the 11th goes.
  await day('10 marca').click();
  await app.scan();
  await page.getByTestId('showResultsButton').click();
  await expect(chip).toHaveText('od 05 lut 2030 do 10 mar 2030');
  await expect(days).toHaveText(['10 mar', '05 lut']);

  await openTab(page, 'Otwarte');
  await expect(page.getByText('Nie masz otwartych kuponów')).toBeVisible();
  await openTab(page, 'Rozliczone');
  await expect(days).toHaveText(['11 mar', '10 mar']);
  await expect(chip).toBeHidden();
});

test("the next customer sees none of the first one's bets", async ({ app, page, operator }) => {
  const { control } = operator;
  const [jans] = await control.addBet({ id: JAN, selections: HOME_WIN });
  const [karols] = await control.addBet({ id: KAROL, selections: HOME_WIN });
  await app.openAs('jan', '/my-bets');
  await expect(card(page, jans)).toBeVisible();

  await profileButton(page).click();
  await page.getByTestId('logout-button').click();
  await expectSignedOut(page);

  // While the server does not answer, whatever was left over would be on show.
  const path = '/online-api/v2/my-bets/bet-slips';
  // Refused before the tab is opened, so that no answer can fill the list for karol first.
  await control.sockets({ action: 'refuse', path });
  await tab(page, 'my-bets').click();
  await signIn(page, 'karol');
  // The placeholder shows that karol's list is open and waiting. Counting cards before that would
  // find none in any case and prove nothing.
  await expect(page.getByTestId('myBetListSkeleton').filter({ visible: true })).toBeVisible();
  await expect(cards(page)).toHaveCount(0);

  await control.sockets({ action: 'accept', path });
  await expect(card(page, karols)).toBeVisible();
  await expect(cards(page)).toHaveCount(1);
});
