/*
 * Drives bonuses and free bets through the app in a browser and compares what the screen says with
 * the operator's books. The operator's control acts as the other side: it gives and pushes offers,
 * adds a bet and settles it, while the page only presses what a customer could. booksOf then reads
 * the balances, so a message on the screen is not taken as proof by itself. Within a test the
 * steps build on each other, since each balance follows from the offers switched or cancelled
 * before it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { ACCOUNT, signIn, toasts } from './sessionSteps';
import { profileButton, signInButton } from './shellSteps';
import { booksOf, match, tapHomeOdds } from './slipOffer';
import { openSlip, placeBet } from './slipSteps';

const JAN = 101;
const KAROL = 107;
/**
 * launch spreads this over its stored answers and skips null values, so the key is never written
 * and jan's waiting free bet pops up.
 */
const NEW_PHONE = { storage: { 'tx-offer-acceptance': null } };

const popup = (page: Page) =>
  page.getByRole('dialog').filter({ has: page.getByTestId('offer-accept') });
/**
 * The digits and the anchors keep out other ids with the same prefix, such as offer-activate and
 * offer-potential-win.
 */
const card = (page: Page, name: string) =>
  page.getByTestId(/^offer-\d+$/).filter({ has: page.getByRole('heading', { name }) });

test('an offer is switched, kept while its bet is open, and cancelled', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', '/profile/bonuses');
  await expect(page.getByTestId('offer-potential-win')).toContainText('10,00 PLN');
  const question = page.getByRole('dialog');
  await card(page, 'Freebet 10').getByTestId('offer-activate').click();
  await expect(question).toContainText('Masz już aktywny freebet');
  await app.scan();
  await page.getByTestId('offer-cancel-close').click();
  await expect(question).toBeHidden();
  // Closing the question changes nothing: the running free bet of 20 is still there.
  expect(await booksOf(operator)).toMatchObject({ freebet: 20 });

  await card(page, 'Freebet 10').getByTestId('offer-activate').click();
  await page.getByTestId('offer-cancel-accept').click();
  await expect(toasts(page)).toContainText('Freebet jest już aktywny');
  await expect(page.getByTestId('NoBonusesView')).toBeVisible();
  await expect(question).toBeHidden();
  // The free bet of 20 has given way to the one of 10, and the bonus of 50 runs on beside it.
  expect(await booksOf(operator)).toMatchObject({ bonus: 50, freebet: 10 });

  // An open bet from the BONUS wallet puts the bonus in play, which is what blocks its cancelling
  // below.
  const [bet = ''] = await operator.control.addBet({
    id: JAN,
    selections: [{ marketId: `${match(1001)}#1`, selectionId: '1' }],
    walletType: 'BONUS',
  });
  await page.getByTestId('tab-active').click();
  await expect(card(page, 'Freebet 10')).toBeVisible();
  await card(page, 'Bonus 50').getByTestId('offer-cancel').click();
  await page.getByTestId('offer-cancel-accept').click();
  // The refusal opens above the question, which stays beneath it and is answered again once the
  // bet is settled. Hence the last dialog.
  await expect(question.last()).toContainText('Ten bonus jest w grze');
  await page.getByTestId('offer-in-play-close').click();
  await operator.control.bet({ entityId: bet, status: 'LOSE' });
  await page.getByTestId('offer-cancel-accept').click();
  // It covers the cards, and a card that is covered has no heading.
  await expect(question).toBeHidden();
  await expect(card(page, 'Bonus 50')).toHaveCount(0);
  expect(await booksOf(operator)).toMatchObject({ money: 1000, bonus: 0, freebet: 10 });

  await page.getByTestId('tab-history').click();
  await expect(card(page, 'Bonus 50')).toContainText('Anulowany przez Ciebie');
});

test('a free bet goes from the pop-up into a bet', async ({ app, page, operator }) => {
  await operator.control.giveOffer({ id: KAROL, offerValue: 15 });
  await app.openAs('karol');
  await expect(popup(page)).toContainText('Freebet 15');
  await app.scan();
  await page.getByTestId('offer-accept').click();
  await expect(popup(page)).toBeHidden();

  await tapHomeOdds(page, 1001);
  await openSlip(page);
  await page.getByTestId('bet-slip-freebet-toggle-inactive').click();
  await expect(page.getByText(/^Grasz za freebet/)).toBeVisible();
  await placeBet(page);
  // The stake is booked on the free bet, so the 500 of money stays whole.
  expect(await booksOf(operator, KAROL)).toMatchObject({
    money: 500,
    freebet: 0,
    bets: [{ walletType: 'FREE_BET', stake: 10 }],
  });
});

test('an offer left for later waits in silence; others still pop up, pushed ones too', async ({
  app,
  page,
  operator,
}) => {
  // Given before jan signs in, so it already waits for karol when he takes over the same phone.
  await operator.control.giveOffer({ id: KAROL, offerValue: 5 });
  await app.openAs('jan', '/', NEW_PHONE);
  await page.getByTestId('offer-decline').click();
  await expect(popup(page)).toBeHidden();
  await page.reload();
  // The counter comes first because it shows that the app has started again; a pop-up counted
  // earlier could be missing merely because nothing had loaded.
  await expect(profileButton(page)).toContainText('3');
  await profileButton(page).click();
  await expect(page.getByTestId('offer-badge')).toHaveText('1');
  await expect(popup(page)).toHaveCount(0);

  await page.getByTestId('logout-button').click();
  await signInButton(page).click();
  await signIn(page, 'karol');
  await expect(popup(page)).toContainText('Freebet 5');
  await page.getByTestId('offer-decline').click();
  await expect(popup(page)).toBeHidden();

  const queueId = await operator.control.giveOffer({
    id: KAROL,
    offerType: 'TURNOVER_BONUS',
    offerValue: 30,
  });
  // Karol's app is already running, so this offer has to reach it by the push, without a new start
  // or sign-in.
  await operator.control.pushOffers({ id: KAROL, offers: { queue: [queueId] } });
  await expect(popup(page)).toContainText('Bonus 30');
  await page.getByTestId('offer-decline').click();
  await expect(popup(page)).toBeHidden();
  // The click does not wait for this request, so the operator's log is polled until it holds the
  // one for this queueId.
  await expect
    .poll(() => operator.control.requests({ path: `${ACCOUNT}/offers/readed/${queueId}` }))
    .toHaveLength(1);
  await expect(profileButton(page)).toContainText('2');
});
