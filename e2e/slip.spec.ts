/*
 * Places bets through the slip and compares the amounts on screen with what the operator has
 * booked. Picks reach the slip from odds on the home screen, from an event or from a saved slip;
 * the tests then open it, adjust it and place the bet. booksOf gives the closing proof, with the
 * money left and the bets taken. Unless a test sets another stake it plays 10,00 PLN, and a 12%
 * tax is taken off except where a bonus or multiwin lifts it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventPath, eventScreen, marketCard, openMarket } from './marketsSteps';
import { playSdk } from './sessionSteps';
import { booksOf, firstPick, match, pickAt, savedSlip, tapHomeOdds } from './slipOffer';
import {
  leaveSuccess,
  openSlip,
  placeBet,
  placeButton,
  setStake,
  slipBanner,
  slipCards,
  slipMessage,
  slipSheet,
} from './slipSteps';
import { typeAnew, typeInto } from './typing';

/**
 * Anna's customer id, for reading her books instead of those that booksOf reads by default.
 */
const ANNA = 102;
/**
 * This only builds the expectation. Nothing is checked until a matcher is called on it and
 * awaited.
 */
const shown = (page: Page, testId: string) => expect(page.getByTestId(testId));

test('a single, from the banner to My bets', async ({ app, page, operator }) => {
  // Runs the click listener that the app gave to the push SDK. That needs the push id in the flags
  // before the launch, hence the step below.
  const tapNotification = (launchURL: string) =>
    playSdk(page, 'addClickListener', { notification: { launchURL } });
  await operator.control.set({ features: { oneSignalAppId: 'push-1' } });
  await app.openAs('jan');
  await pickAt(page, operator, [2.1]);
  // The tax leaves 8,80 of the stake of 10,00, and 8,80 × 2.10 is 18,48.
  await expect(slipBanner(page)).toHaveText(
    '1Stawka10,00 PLNKurs łączny2.10Możliwa wygrana18,48 PLN',
  );
  await app.scan();

  await openSlip(page);
  await expect(slipCards(page)).toHaveText([/2\.10Iskra Dolina - Grom Wola1X2: Iskra Dolina$/]);
  await expect(placeButton(page)).toHaveText('Postaw i graj o 18,48 PLN');
  await app.scan();
  // What it opens must not lie under the slip.
  await tapNotification('/promotions');
  await expect(slipSheet(page)).toBeHidden();
  await expect(page).toHaveURL('/promotions');
  // The slip was closed by the notification but has kept its pick, so it can be opened again from
  // here.
  await page.goBack();

  await openSlip(page);
  await placeBet(page);
  // Closed now, the slip would still hold the bet.
  await tapNotification('/live');
  await expect(page).toHaveURL('/live');
  // The success view survives the move to another screen, unlike the open slip before it.
  await shown(page, 'potentialWinAmount').toHaveText('18,48 PLN');
  await app.scan();
  expect(await booksOf(operator)).toMatchObject({
    money: 990,
    bets: [{ type: 'single', stake: 10, potentialReturnAfterTax: 18.48 }],
  });

  await page.getByTestId('goToMyBets').click();
  await expect(page).toHaveURL('/my-bets');
  await shown(page, 'myBetItem-50001').toContainText(
    /Solo10,00 PLNKurs2\.10Możliwa wygrana18,48 PLNIskra Dolina.*1X2:Iskra Dolina2\.10/,
  );
  await expect(slipSheet(page)).toBeHidden();
  await expect(slipBanner(page)).toBeHidden();
});

test('an accumulator with tax free and the booster, played twice', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan');
  await pickAt(page, operator, Array(7).fill(1.5));
  await openSlip(page);
  // Seven odds of 1.5 multiply to 17.09. Taxed, that returns 150,36; free of tax it is 170,86, and
  // the booster's 15% on top makes 196,49. The 46,13 shown as gain is the difference between the
  // first and the last.
  await shown(page, 'totalOddsValue').toHaveText('17.09');
  await shown(page, 'receivedTaxFree').toContainText('Zyskujesz 46,13 PLN');
  await shown(page, 'initialWinValue').toHaveText('150,36 PLN');
  await shown(page, 'bonusWinValue').toHaveText('46,13 PLN');
  await expect(placeButton(page)).toContainText('196,49 PLN');
  await app.scan();

  await placeBet(page);
  await expect(page.getByRole('img', { name: 'Bez podatku + Booster' })).toBeVisible();
  await shown(page, 'strikethroughAmount').toHaveText('150,36');
  // This brings the same picks back into the slip, so the second bet equals the first.
  await page.getByTestId('reload').click();
  await placeBet(page);
  const bet = { type: 'accumulator', stake: 10, potentialReturnAfterTax: 196.49 };
  // toMatchObject also compares the length of lists, so this proves exactly two bets, and 1000
  // less two stakes of 10 leaves 980.
  expect(await booksOf(operator)).toMatchObject({ money: 980, bets: [bet, bet] });
});

test('the booster is shown on its way, and a visitor is sent to sign in', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/', { language: 'en' });
  await pickAt(page, operator, Array(5).fill(1.4));
  await openSlip(page);
  await shown(page, 'receivedBooster').toContainText('Returns boosted by 5%');
  // Five odds of 1.4 return 47,33 after tax. The 5% is taken from that rounded amount: 2,37, for
  // 49,70 in all.
  await shown(page, 'bonusWinValue').toHaveText('2,37 PLN');
  await expect(placeButton(page)).toHaveText('Log in and bet · returns 49,70 PLN');

  // Removing one pick leaves four, so the hints count from there: one more for the booster at
  // five, three more for tax-free play at seven.
  await page
    .getByTestId(/^betslipCloseButton/)
    .last()
    .click();
  await shown(page, 'bonusMessage').toHaveText([
    'Add 3 more selections to bet tax-free',
    'Add 1 more selection to boost your returns by 5%',
  ]);
  await placeButton(page).click();
  await expect(page).toHaveURL(/login/);
  await expect(slipSheet(page)).toBeHidden();
});

test('a system with a banker', async ({ app, page, operator }) => {
  await app.openAs('jan');
  await pickAt(page, operator, [2.5, 2.5, 4]);
  await openSlip(page);
  await page.getByTestId('tab-system').click();
  // A system cannot be placed before a combination has been chosen.
  await expect(slipMessage(page, '70030010')).toBeVisible();
  await expect(placeButton(page)).toBeDisabled();
  await page.getByTestId('bankerButton').first().click();

  await page.getByTestId('selectCombinationInput').click();
  await page.getByTestId('systemCheckbox_1/2').click();
  // Cancelling throws the tick away, which is why the same box is ticked once more below.
  await page.getByTestId('systemsCancelButton').click();
  await shown(page, 'totalCombinations').toHaveText('Liczba kombinacji1B');
  await page.getByTestId('selectCombinationInput').click();
  await page.getByTestId('systemCheckbox_1/2').click();
  // With one pick as banker, two remain to combine: 1/2 gives two combinations and 2/2 gives one.
  // Three combinations at 10,00 each cost 30,00.
  await page.getByTestId('systemCheckbox_2/2').click();
  await shown(page, 'bet-slip-system-modal').toContainText('3 + 1B');
  await app.scan();
  await page.getByTestId('activeSystemsConfirmButton').click();
  await shown(page, 'totalStakeValue').toHaveText('30,00 PLN');

  await page.getByTestId('removeSystemSelectionButton-2/2').click();
  // Only 1/2 is left, so two combinations at 2,00 cost 4,00. With the banker they pay 2.5 × 2.5
  // and 2.5 × 4, together 16.25; times 2,00 and less 12% that is 28,60.
  await setStake(page, '2');
  await shown(page, 'totalStakeValue').toHaveText('4,00 PLN');
  await expect(placeButton(page)).toContainText('28,60 PLN');
  await app.scan();
  await placeBet(page);
  await shown(page, 'share-on-chat-button').toBeHidden();
  // The banker counts as a leg in the booking, so one of two beside it is sent as 2/3.
  expect(await booksOf(operator)).toMatchObject({
    money: 996,
    bets: [{ combinationTypes: ['2/3'], legs: [{ banker: true }, {}, {}] }],
  });
});

test('a bet builder', async ({ app, page, operator }) => {
  await app.openAs('jan', eventPath(match(1001)));
  await eventScreen(page).getByTestId('tab-BETBUILDER').click();
  await page.getByTestId('betBuilderTrigger').click();
  await page.getByTestId('closeBetBuilderModal').click();
  await marketCard(page, '1X2')
    .getByRole('button', { name: /^Iskra Dolina/ })
    .click();
  await eventScreen(page)
    .getByRole('button', { name: /^Powyżej 2\.5/ })
    .first()
    .click();

  // Both picks belong to one match and make up a single bet, so the counter stays at 1 and a
  // system is not on offer.
  await shown(page, 'betslipCounterClosed').toHaveText('1');
  await openSlip(page);
  await shown(page, `betSlipOdds.${match(1001)}`).toHaveText('3.59');
  await expect(page.getByTestId(/^betslipWinnerValue/)).toHaveText(['Iskra Dolina', 'Powyżej 2.5']);
  await shown(page, 'tab-system').toBeDisabled();
  await app.scan();
  await placeBet(page);
  // The price is one for the combination, not a product of legs: 8,80 × 3.59 is 31,59.
  expect(await booksOf(operator)).toMatchObject({
    money: 990,
    bets: [{ type: 'accumulator-builder', totalPrice: 3.59, potentialReturnAfterTax: 31.59 }],
  });
});

test('multiwin saves the tax on the win', async ({ app, page, operator }) => {
  await app.openAs('jan');
  await pickAt(page, operator, [2.5, 2.5, 4]);
  await openSlip(page);
  await setStake(page, '100');
  // The odds multiply to 25, so 100,00 would bring 2 500,00; the 12%, or 300,00, brings it down to
  // 2 200,00.
  await expect(placeButton(page)).toContainText('2 200,00 PLN');
  await page.getByRole('button', { name: 'Podatek od gier' }).click();
  await shown(page, 'bet-slip-footer-tax-modal-content').toContainText(
    /2\s500,00\sPLN.+12%, czyli 300,00\sPLN/,
  );
  await page.getByTestId('betSlipInfoCancel').click();

  await page.getByTestId('betSlipMultiwinToggle').click();
  await shown(page, 'count-input').toHaveValue('2');
  // Multiwin splits the stake and does not multiply it: two tickets of 50,00 return 1 250,00 each,
  // untaxed.
  await shown(page, 'totalStakeValue').toHaveText('100,00 PLN');
  await expect(placeButton(page)).toContainText('2 500,00 PLN');
  await shown(page, 'betSlipMultiwinRecalculate').toBeHidden();
  await app.scan();

  // Too many tickets block the button. The count then goes to 1 and one step up, so that two are
  // placed.
  await typeInto(page.getByTestId('count-input'), '25');
  await expect(slipMessage(page, 'multiwin.ticketsCount.max')).toBeVisible();
  await expect(placeButton(page)).toBeDisabled();
  await typeAnew(page.getByTestId('count-input'), '1');
  await expect(placeButton(page)).toBeEnabled();
  await page.getByTestId('count-input-increment').click();
  await placeBet(page);
  await shown(page, 'couponCreated').toHaveText('2 kupony Multiwin przyjęte!');
  await shown(page, 'strikethroughAmount').toBeVisible();
  const ticket = { stake: 50, potentialReturnAfterTax: 1250 };
  expect(await booksOf(operator)).toMatchObject({ money: 900, bets: [ticket, ticket] });
});

test('a free bet costs no money, and does not go into a system', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan');
  await pickAt(page, operator, [2.1]);
  await openSlip(page);
  await page.getByTestId('bet-slip-bonus-toggle-inactive').click();
  await expect(slipMessage(page, 'bonus_balance_too_high_info')).toBeVisible();
  await page.getByTestId('bet-slip-freebet-toggle-inactive').click();
  // A list with one entry demands exactly one message, so the one about the bonus must have gone.
  await expect(page.getByTestId(/^BetSlipError/)).toHaveText([/^Grasz za freebet/]);

  await page.getByTestId('tab-system').click();
  await expect(page.getByTestId(/^BetSlipError/)).toHaveText([/nie można użyć w\ssystemie/]);
  await page.getByTestId('tab-single').click();
  // The free bet is worth 20,00: 21 is refused, while 20 uses it up and leaves the money at 1000.
  await setStake(page, '21');
  await expect(slipMessage(page, 'freebet_too_small')).toContainText('wart 20,00 PLN');
  await expect(placeButton(page)).toBeDisabled();
  await setStake(page, '20');
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({
    money: 1000,
    freebet: 0,
    bets: [{ walletType: 'FREE_BET', stake: 20 }],
  });

  await page.getByTestId('reload').click();
  // With the free bet spent, the slip must fall back to the customer's own money.
  await expect(page.getByTestId(/^BetSlipError/)).toHaveText([/Grasz za własne pieniądze/]);
});

test('without real money the bonus pays, as far as it goes', async ({ app, page, operator }) => {
  await app.openAs('anna');
  await pickAt(page, operator, [2.1]);
  await openSlip(page);
  await expect(slipMessage(page, 'bonus_info')).toBeVisible();
  // Pressing the active toggle brings up the way to a deposit, yet the bet placed below is still
  // paid from the bonus.
  await page.getByTestId('bet-slip-bonus-toggle-active').click();
  await shown(page, 'bonus-deposit-message-link').toBeVisible();
  await app.scan();
  await placeBet(page);
  expect(await booksOf(operator, ANNA)).toMatchObject({
    money: 1.5,
    bonus: 10,
    bets: [{ walletType: 'BONUS', stake: 10 }],
  });

  await page.getByTestId('reload').click();
  // Neither the 10 of bonus nor the 1,50 of money covers a stake of 15, so the button offers a
  // deposit. The return it names is 13,20 × 2.10, or 27,72.
  await setStake(page, '15');
  await expect(slipMessage(page, 'low_deposit')).toBeVisible();
  await expect(placeButton(page)).toHaveText('Wpłać i graj o 27,72 PLN');
  await placeButton(page).click();
  await expect(page).toHaveURL(/deposit/);
  await expect(slipSheet(page)).toBeHidden();
  // The button led to the deposit without placing anything: the earlier bet is still the only one.
  expect(await operator.control.bets()).toHaveLength(1);
});

test('odds without a margin are swapped for the regular ones, and back', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', eventPath(match(1001)));
  const market = await openMarket(page, '1X2 bez marży');
  await market.getByRole('button', { name: /^Iskra Dolina/ }).click();
  // The better price is read from the screen, as the test does not know it in advance. It must lie
  // above the regular 2.10, or the swap could not be told apart.
  const enhanced = (await market.getByTestId('odds').first().textContent())!;
  expect(Number(enhanced)).toBeGreaterThan(2.1);
  await openSlip(page);
  const price = page.getByTestId(/^betSlipOdds\./);
  await expect(price).toHaveText(enhanced);
  await expect(page.getByTestId(/^betSlipMarginZeroLinkedOdds/)).toHaveText('2.10');

  await page.getByTestId('betSlipMarginZeroToggle').click();
  await expect(price).toHaveText('2.10');
  await expect(slipMessage(page, 'margin_zero_swapped_to_regular')).toBeVisible();
  await page.getByTestId('betSlipMarginZeroToggle').click();
  await expect(page.getByTestId(/^BetSlipError/)).toHaveText(['Przywróciliśmy kursy bez marży.']);
  await app.scan();
  await placeBet(page);
  // After two swaps the bet has to be booked at the better price again, not at the regular one.
  expect(await booksOf(operator)).toMatchObject({ bets: [{ totalPrice: Number(enhanced) }] });
});

test('fantasy does not mix with the rest: the customer says what stays', async ({
  app,
  page,
  operator,
}) => {
  const fantasy = await firstPick(operator, 'fa#op:match:5001');
  // The fantasy pick is in the slip from the launch, so the first tap on a match already meets the
  // conflict.
  await app.openAs('jan', '/', savedSlip([fantasy.refId]));
  await shown(page, 'betSlipTotalOdds').toContainText(/\d\.\d\d/);
  await tapHomeOdds(page, 1001);
  await expect(page.getByRole('dialog')).toContainText('Typów Fantasy nie można łączyć');
  // Escape must leave the question open, since the cancel button is pressed right after it.
  // Cancelling keeps the fantasy pick and drops the new one.
  await page.keyboard.press('Escape');
  await page.getByTestId('conflictCancelButton').click();
  await shown(page, 'betslipCounterClosed').toHaveText('1');

  await tapHomeOdds(page, 1001);
  await page.getByTestId('conflictConfirmButton').click();
  await openSlip(page);
  await placeBet(page);
  await leaveSuccess(page);
  // One leg with one selection, from the match, shows that confirming replaced the fantasy pick
  // and did not add to it.
  expect(await booksOf(operator)).toMatchObject({
    money: 990,
    bets: [{ legs: [{ selections: [{ eventId: match(1001) }] }] }],
  });
});
