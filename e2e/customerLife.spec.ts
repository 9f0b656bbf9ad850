/*
 * Follows one new customer through a single long test: registration, proof of identity, deposit,
 * two bets, a withdrawal, a lower limit and the sign-out. The steps depend on each other, because
 * money, bets and limits left by one are what the next ones start from. Helpers for the longer
 * steps also move between screens, so each expects a certain screen in front. At several points
 * the page is compared with the operator's books, which `booksOf` reads for the customer `EWA`.
 */
import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { addFiles, BANK_ACCOUNT, button, fillDocument, openStep, panel } from './identitySteps';
import { PASSWORD, startAt } from './openApp';
import {
  acceptDocuments,
  fill,
  fillDeclarations,
  fillIdentity,
  input,
  onward,
  PESEL,
  takeCode,
} from './registrationSteps';
import { closeToast, expectSignedOut } from './sessionSteps';
import {
  closeSheet,
  expectNoSheet,
  headerBack,
  inFront,
  profileButton,
  tab,
  watchShareSheet,
} from './shellSteps';
import { booksOf, match, pickAt } from './slipOffer';
import { leaveSuccess, openSlip, placeBet, setStake } from './slipSteps';
import { tapInPage } from './tapInPage';
import { typeInto } from './typing';

const NOON = '2030-12-06T12:00:00+01:00';
/** The first customer to register. */
const EWA = 201;
const FRESH_INSTALL = {
  storage: { lang: null, APP_TRACKING_PERMISSION: null, 'tx-offer-acceptance': null },
};
/**
 * The ids follow the order in which the test places its bets: first the one before the match, then
 * the live one. Another bet placed earlier would shift them.
 */
const [PREMATCH_BET, LIVE_BET] = ['50001', '50002'];

const tile = (page: Page, id: string) => page.getByTestId(`navigation-button-${id}`);
const amountField = (page: Page) => page.getByRole('textbox', { name: 'Wpisz kwotę' });
const betCard = (page: Page, id: string) => page.getByTestId(`myBetItem-${id}`).first();

test('a life by taps alone, from the first launch to the sign-out, agrees with the books', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  // The watch is set up before the app opens. The array is still empty then, and is polled after
  // the link has been copied.
  const shared = await watchShareSheet(page);
  await startAt(page, operator, NOON);
  await app.open('/', FRESH_INSTALL);
  await button(page, 'Odrzuć').tap();
  await register(page);
  await proveIdentity(page, operator);

  // An offer looks for its customer ten seconds after a deposit.
  await control.giveOffer({ id: EWA, offerValue: 20 });
  await deposit(page, '200');
  // Moves the page's clock on by the ten seconds and fires the timers that fall due, without a
  // real wait.
  await page.clock.runFor(10_000);
  await page.getByTestId('offer-accept').tap();
  await closeToast(page);
  // `deposit` stays on its form, so the first step back reaches the profile with its balances, and
  // the one after the check leaves the profile.
  await headerBack(page).tap();
  // The 200 is the deposit and the 20 is the offer just accepted.
  await expectWallets(page, operator, { money: 200, freebet: 20 });
  await headerBack(page).tap();

  await pickAt(page, operator, [2.1]);
  await openSlip(page);
  await page.getByTestId('bet-slip-freebet-toggle-inactive').tap();
  await setStake(page, '15,50');
  await placeBet(page);
  await leaveSuccess(page);

  await tab(page, 'live').tap();
  await oddsOf(inFront(page, `event_live_${match(2001)}`)).tap();
  await openSlip(page);
  await setStake(page, '33,33');
  await placeBet(page);
  await button(page, 'Przejdź do Moich kuponów').tap();

  // The live bet has to be cashed out before the match below ends, as the list of open bets is
  // expected to be empty then.
  await page.getByTestId(`cashoutButton-active-${LIVE_BET}`).last().tap();
  await page.getByTestId('cashoutConfirmButton').tap();
  await page.getByTestId('cashoutCompletedSuccessButton').tap();
  await expect(betCard(page, LIVE_BET)).toBeHidden();

  await betCard(page, PREMATCH_BET).getByTestId('share-my-bet-button').tap();
  await page.getByTestId('copy-link-button').tap();
  // The whole array is compared, so a second shared link would fail here as well.
  await expect.poll(() => shared).toEqual([expect.stringContaining(`betSlipId=${PREMATCH_BET}`)]);
  await closeSheet(page);

  // A final score of 2:0 settles the remaining open bet, which `expectBets` then expects as won.
  await control.event({ id: match(1001), status: 'ENDED', score: [2, 0] });
  await expect(page.getByText('Nie masz otwartych kuponów')).toBeVisible();
  await page.getByRole('tab', { name: 'Rozliczone' }).tap();
  await expectBets(page, operator);

  await profileButton(page).tap();
  await withdraw(page, '50,05');
  await lowerLimit(page);
  // No amounts are given here: after the bets and the withdrawal it is enough that the page and
  // the books agree.
  await expectWallets(page, operator);
  await expectHistory(page, operator);
  await page.getByTestId('logout-button').tap();
  await expectSignedOut(page);
});

/**
 * Starts signed out, with the top bar in reach. Each `onward` closes one page of the form, so the
 * fields must be filled in this order, and the code must be taken before the page with the PESEL.
 * The last three taps leave the form and put away what follows it.
 */
async function register(page: Page) {
  await page.getByTestId('top-bar').getByRole('button', { name: 'Załóż konto' }).tap();
  await fill(page, {
    'registration-firstname': 'Ewa',
    'registration-lastname': 'Lis',
    'registration-username': 'ewa',
    'login-password': PASSWORD,
    'registration-email': 'ewa@example.com',
  });
  await page.getByRole('radio', { name: 'Kobieta' }).tap();
  await acceptDocuments(page);
  await onward(page).tap();
  await fill(page, { 'registration-phone': '600700900' });
  await onward(page).tap();
  await takeCode(page);
  await onward(page).tap();
  await fill(page, { 'registration-pesel': PESEL });
  await fillIdentity(page);
  await onward(page).tap();
  await fillDeclarations(page);
  // The form comes with this limit filled in, and `lowerLimit` later brings it down to 300.
  await expect(input(page, 'registration-limit-DAILY_MAX_DEPOSIT')).toHaveValue('5000');
  await onward(page).tap();
  await button(page, 'Przejdź na stronę główną').tap();
  await button(page, 'Nie teraz').tap();
  await button(page, 'Zacznij grać').tap();
}

/**
 * Leaves the profile in front, from where `deposit` can tap its tile.
 */
async function proveIdentity(page: Page, { control }: Operator) {
  await button(page, 'Przejdź do konta').tap();
  await button(page, 'Weryfikacja konta').tap();
  await openStep(page, 'Dodaj dokument');
  await fillDocument(page);
  for (const side of ['przod.pdf', 'tyl.pdf']) await addFiles(page, [side]);
  await button(page, 'Wyślij dokument').tap();
  await closeToast(page);
  await openStep(page, 'Dodaj numer rachunku');
  await typeInto(page.getByPlaceholder('XX XXXX'), BANK_ACCOUNT);
  await button(page, 'Zapisz').tap();
  await closeToast(page);

  // She follows the link in her mail, and the operator's people look at what she has sent.
  await control.customer({ id: EWA, kyc: { emailVerified: true } });
  await control.clock({ advance: 60 });
  // A visit to the deposit form and back brings the profile to the front anew, where the panel
  // must show the outcome.
  await tile(page, 'deposit').tap();
  await headerBack(page).tap();
  await expect(panel(page)).toContainText('Twoje konto jest zweryfikowane');
}

/** The profile has such a form of its own, which must not be taken for this one. */
async function openAmountForm(page: Page, id: 'deposit' | 'withdraw') {
  await tile(page, id).tap();
  await expect(page).toHaveURL(`/profile/${id}`);
}

async function deposit(page: Page, amount: string) {
  await openAmountForm(page, 'deposit');
  await typeInto(amountField(page), amount);
  await page.getByRole('button', { name: 'Wpłać', exact: true }).tap();
  // The payment page is in an iframe, so its button has to be looked up in the content of that
  // frame.
  await tapInPage(page.locator('iframe').contentFrame().getByRole('button', { name: 'Zapłać' }));
  await expect(page.getByRole('dialog')).toContainText('Wpłata przyjęta');
  await closeSheet(page);
}

/**
 * Unlike `deposit`, it goes back to the profile by itself, where `lowerLimit` finds the settings
 * tile.
 */
async function withdraw(page: Page, amount: string) {
  await openAmountForm(page, 'withdraw');
  await typeInto(amountField(page), amount);
  await page.getByRole('button', { name: 'Wypłać', exact: true }).tap();
  await expect(page.getByRole('dialog')).toContainText('Wypłata zlecona');
  await page.getByTestId('modal-header-close-button').tap();
  await button(page, 'Nie teraz').tap();
  await expectNoSheet(page);
  await headerBack(page).tap();
}

async function lowerLimit(page: Page) {
  await tile(page, 'settings').tap();
  await tile(page, 'limits').tap();
  // The same button first opens the limits for editing and then, after the new amount is typed,
  // saves them.
  await page.getByTestId('limitsEditSaveButton').tap();
  await typeInto(page.getByRole('textbox', { name: 'Dzienny limit wpłat' }), '300');
  await page.getByTestId('limitsEditSaveButton').tap();
  await expect(page.getByTestId('limit-data-DAILY_MAX_DEPOSIT')).toContainText('300 PLN');
  await closeToast(page);
  // Two steps back, out of the limits and out of the settings, return to the profile.
  await headerBack(page).tap();
  await headerBack(page).tap();
}

const oddsOf = (event: Locator) => event.getByTestId(/^selection\./).first();

/**
 * Writes an amount as the page does, with two decimals and a comma: 33.33 becomes "33,33 PLN" and
 * 200 becomes "200,00 PLN". Thousands get no separator.
 */
const text = (amount: number) => `${amount.toFixed(2).replace('.', ',')} PLN`;

/** The profile shows what the operator has in each wallet. */
async function expectWallets(page: Page, operator: Operator, expected = {}) {
  const books = await booksOf(operator, EWA);
  // With the default `{}` this passes for any books, and the three comparisons below do the work.
  expect(books).toMatchObject(expected);
  await expect(page.getByTestId('main-balance')).toHaveText(text(books.money));
  await expect(page.getByTestId('bonus-balance')).toHaveText(text(books.bonus));
  await expect(page.getByTestId('freebet-balance')).toHaveText(text(books.freebet));
}

/** Each settled bet is listed with its stake and what it has paid. */
async function expectBets(page: Page, operator: Operator) {
  const { bets } = await booksOf(operator, EWA);
  // For an array, `toMatchObject` also checks length and order, so there must be exactly these two
  // bets.
  expect(bets).toMatchObject([
    { entityId: PREMATCH_BET, status: 'WIN' },
    { entityId: LIVE_BET, status: 'TOTALLY_CASHED_OUT' },
  ]);
  // A bet without `paid` is expected to show "0,00 PLN".
  for (const { entityId, stake, paid = 0 } of bets) {
    const card = betCard(page, entityId);
    await expect(card.getByTestId('myBetItem-price')).toHaveText(text(stake));
    await expect(card.getByTestId(`myBetWinAmount-${entityId}`)).toContainText(text(paid));
  }
}

/** The history lists the operator's ledger, and adds up to what is in the wallets. */
async function expectHistory(page: Page, operator: Operator) {
  await tile(page, 'transaction-history').tap();
  const ledger = await operator.control.transactions({ id: EWA });
  const rows = page.getByTestId(/^transaction-list-item-/);
  // This has to come before the rows are read, since `evaluateAll` takes what is there at that
  // moment and does not wait for more.
  await expect(rows).toHaveCount(ledger.length);
  const listed = await rows.evaluateAll((elements) =>
    elements.map((row) => ({
      id: row.dataset.testid,
      amount: row.querySelector('[data-testid="transaction-amount"]')?.textContent ?? '',
    })),
  );
  // Turns the text back into a number and keeps its sign: "-50,05 PLN" becomes -50.05.
  const amounts = listed.map(({ amount }) => Number(amount.replace(' PLN', '').replace(',', '.')));
  // Ids and amounts are compared pairwise and in order. The sign is dropped, as the ledger's
  // amounts are compared without one.
  expect(listed.map(({ id }, index) => [id, Math.abs(amounts[index]!)])).toEqual(
    ledger.map(({ transactionId, amount }) => [`transaction-list-item-${transactionId}`, amount]),
  );
  const { money, bonus, freebet } = await booksOf(operator, EWA);
  // Here the signs count: what came in less what went out must equal the three wallets together.
  // The sum of decimals can be off by a tiny fraction, hence the comparison to six places.
  expect(amounts.reduce((sum, amount) => sum + amount, 0)).toBeCloseTo(money + bonus + freebet, 6);
  // Returns to the profile, where the sign-out button is tapped next.
  await headerBack(page).tap();
}
