/*
 * Puts the slip through trouble between the press and the answer: changed prices, lost
 * connections, failing servers, double taps and restarts. The shared setup leaves an open slip
 * with the first home match at 2.1 and a proposed stake of 10, for a customer who owns 1000. The
 * tests then disturb the operator through its control, or the request itself through page.route
 * and holdRequest, before or during the press. They compare what the slip tells the customer with
 * the operator's books or the requests it received, since a message alone does not prove that
 * money stayed or moved once.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { holdRequest } from './holdRequest';
import { submitButton, toasts } from './sessionSteps';
import { booksOf, match, pickAt, tapHomeOdds } from './slipOffer';
import {
  leaveSuccess,
  openSlip,
  PLACE_PATH,
  placeBet,
  placeButton,
  setStake,
  slipCards,
  slipMessage,
  slipSheet,
  stakeField,
  typeStake,
} from './slipSteps';

const SOCKET = '/online-api/v1/bet-slip';
const FREE_BETS = '/rest/kelvaro/offers/turnover/balance/freebet';
const BALANCE_SOCKET = '/kelvaro/websocket/customerBalance';
/**
 * The market that the setup bets on: pickAt gives its first price to match 1001.
 */
const MARKET = `${match(1001)}#1`;
/**
 * With toMatchObject an empty array matches only an empty array, so this also rules out a bet.
 */
const UNTOUCHED = { money: 1000, bets: [] };
/**
 * Expected where the page cannot know the outcome: a server error, a lost answer, or a restart
 * before the answer.
 */
const MAY_BE_PLACED = /kupon mógł zostać przyjęty\. Sprawdź Moje kupony/;

/** Any sooner, and the next press would count as the second half of a double tap. */
const readRefusal = (page: Page) => page.waitForTimeout(1000);
const closeSheet = (page: Page) => page.keyboard.press('Escape');

/** Two taps on the same spot, whatever stands there by the time of the second. */
async function doubleTap(page: Page, gapMs: number) {
  // Measured once, before the first tap, which may move or remove the button. Raw touches skip
  // Playwright's wait for a clickable element, so the second lands on whatever is there.
  const { x, y, width, height } = (await placeButton(page).boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.waitForTimeout(gapMs);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
}

test.beforeEach(async ({ app, page, operator }) => {
  await app.openAs('jan');
  await pickAt(page, operator, [2.1]);
  await openSlip(page);
  // At first a shield lies over the sheet.
  await placeButton(page).click({ trial: true });
});

test('a price that falls on the way is refused, unless the customer accepts changes', async ({
  page,
  operator: { control },
  operator,
}) => {
  // The price changes while the request is held, so the bet leaves the page at the old price and
  // reaches the operator after the new one is set.
  async function pressWhilePriceBecomes(price: number) {
    const release = await holdRequest(page, PLACE_PATH);
    await placeButton(page).click();
    await expect(page.getByTestId('betSlipPlacing')).toBeVisible();
    await control.market({ id: MARKET, selectionId: '1', price });
    release();
  }

  // The second time takes the choice back.
  for (const count of [1, 0, 1]) {
    await page.getByTestId('infoIcon').click();
    await page.getByTestId('radio-selection-HIGHER').click();
    await page.getByTestId('betslip-settings-save-changes').click();
    await expect(page.getByTestId('acceptsHigherOdds')).toHaveCount(count);
  }
  await pressWhilePriceBecomes(1.9);
  await expect(slipMessage(page, '70030051')).toContainText('Kurs się zmienił');
  // The slip has taken over the new price: 10 × 1.9 × 0.88 = 16.72. The same factor gives 13.20 at
  // 1.5 below.
  await expect(placeButton(page)).toContainText('16,72 PLN');
  expect(await booksOf(operator)).toMatchObject(UNTOUCHED);

  await page.getByTestId('acceptRateChangesSwitch').click();
  await readRefusal(page);
  await pressWhilePriceBecomes(1.5);
  await expect(page.getByTestId('potentialWinAmount')).toHaveText('13,20 PLN');
  expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{ totalPrice: 1.5 }] });
});

test('a suspended market locks the slip until it opens, at its new price', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.market({ id: MARKET, state: 'SUSPENDED' });
  await expect(page.getByTestId('betSlipItemLocked')).toBeVisible();
  await expect(slipMessage(page, 'warning.betSlip.oneOfSelectionsIsSuspended')).toBeVisible();
  await expect(placeButton(page)).toBeDisabled();
  await app.scan();

  // Opening and repricing go in one call, so the market does not open at the old 2.1 first. The
  // button then shows 10 × 2.5 × 0.88 = 22.00.
  await operator.control.market({ id: MARKET, state: 'OPEN', selectionId: '1', price: 2.5 });
  await expect(slipCards(page).getByTestId('odds-arrow-up')).toBeVisible();
  await expect(placeButton(page)).toContainText('22,00 PLN');
  await placeBet(page);
});

test('without its socket the slip says so and waits, also after a restart', async ({
  page,
  operator,
}) => {
  await setStake(page, '25');
  // Refusing comes before dropping; the other way round, the page could reconnect in between.
  await operator.control.sockets({ action: 'refuse', path: SOCKET });
  await operator.control.sockets({ action: 'drop', path: SOCKET });
  await expect(placeButton(page)).toBeDisabled();
  await expect(slipMessage(page, 'waiting-for-odds')).toContainText('połączenie z internetem');

  await page.reload();
  await openSlip(page);
  await expect(stakeField(page)).toHaveValue('25,00');
  await expect(placeButton(page)).toBeDisabled();
  await operator.control.sockets({ action: 'accept', path: SOCKET });
  // The click inside placeBet waits for the button to be enabled, which gives the socket time to
  // return.
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({ money: 975 });
});

test('a refusal says why and leaves no doubt; a failing server leaves one', async ({
  page,
  operator,
}) => {
  await setStake(page, '1');
  await expect(slipMessage(page, 'error.limit.unitStake.minimum')).toHaveText(
    'Minimalna stawka to 2,00 PLN.',
  );
  await setStake(page, '10');

  // Every plain JavaScript object inherits a property named "constructor", so looking this code up
  // in a table of messages could find a function instead of nothing. The slip has to show its
  // general message.
  const body = { errors: [{ errorCode: 'constructor' }] };
  await operator.control.fail({ path: PLACE_PATH, status: 400, body });
  await placeButton(page).click();
  await expect(slipMessage(page, 'unexpected-error')).toHaveText(/^Nie możemy przyjąć/);

  await readRefusal(page);
  await operator.control.fail({ path: PLACE_PATH, status: 500, body: 'Oops' });
  await placeButton(page).click();
  await expect(slipMessage(page, 'unexpected-error')).toHaveText(MAY_BE_PLACED);
  expect(await booksOf(operator)).toMatchObject(UNTOUCHED);
});

test('a lost answer is told, and the second half of a double tap does not repeat the bet', async ({
  page,
  operator,
}) => {
  // Not the operator's "drop": a browser silently repeats a request whose connection closes.
  await page.route(`**${PLACE_PATH}`, async (route) => {
    // The operator receives and books the bet, then the page loses the answer. That is why the
    // books show 990 and one bet while the slip is in doubt.
    await route.fetch();
    await route.abort();
  });
  await doubleTap(page, 400);
  await expect(slipMessage(page, 'unexpected-error')).toHaveText(MAY_BE_PLACED);
  await expect(slipMessage(page, 'unexpected-error')).toBeInViewport();
  expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{}] });
});

test('a restart while the answer is awaited leaves a warning on the slip', async ({
  page,
  operator,
}) => {
  // The answer is fetched but never handed to the page, which keeps waiting until it is reloaded.
  await page.route(`**${PLACE_PATH}`, (route) => route.fetch());
  await placeButton(page).click();
  // Reloading before the operator has the bet could cancel the request, and then there would be no
  // bet to warn about.
  await expect.poll(() => operator.control.bets()).toHaveLength(1);
  await page.reload();
  await openSlip(page);
  await expect(slipMessage(page, 'unexpected-error')).toHaveText(MAY_BE_PLACED);
});

test('the free bet was used on another phone: a finger that goes on tapping bets no own money', async ({
  page,
  operator: { control },
  operator,
}) => {
  await page.getByTestId('bet-slip-freebet-toggle-inactive').click();
  await expect(slipMessage(page, 'free_bet_info')).toBeVisible();
  // Both sources are cut before the offer expires: the socket is refused and the request is held
  // for 60 seconds, longer than the tapping below lasts. The page therefore restarts without
  // knowing that the free bet is gone.
  await control.sockets({ action: 'refuse', path: BALANCE_SOCKET });
  await control.sockets({ action: 'drop', path: BALANCE_SOCKET });
  await control.fail({ path: FREE_BETS, delay: 60_000, times: 9 });
  await control.customer({ id: 101, offers: { 501: 'OFFER_EXPIRED' } });
  await page.reload();
  await openSlip(page);
  await expect(placeButton(page)).toBeDisabled();
  // From here the balance can arrive, and the slip may change to own money under the tapping
  // finger.
  await control.sockets({ action: 'accept', path: BALANCE_SOCKET });

  // In the page, since on a busy machine each tap from outside takes too long.
  await page.evaluate(async () => {
    const find = (id: string) => document.querySelector(`[data-testid="${id}"]`);
    function tapPlaceButton() {
      const button = find('betPlacementButton');
      if (!button) return;
      const { left, top } = button.getBoundingClientRect();
      // What a finger hits there: a disabled button hides behind its box.
      const hit = document.elementFromPoint(left + 12, top + 8)!;
      for (const type of ['mousedown', 'mouseup', 'click'])
        hit.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 }));
    }
    let end = performance.now() + 10_000;
    // Taps about every 20 ms for at most 10 seconds. Once the notice about own money shows, the
    // end moves to 1.7 seconds later. isTold lets that happen once; otherwise the notice would
    // push the end forward on every pass.
    for (let isTold = false; performance.now() < end;) {
      tapPlaceButton();
      if (!isTold && find('BetSlipError.own_money_info')) {
        isTold = true;
        end = performance.now() + 1700;
      }
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  });
  // isVisible does not wait, so this shows that the button is there right after the tapping, not
  // some time later.
  expect(await placeButton(page).isVisible()).toBe(true);
  expect(await control.requests({ path: PLACE_PATH })).toEqual([]);
  // A press after the pause does count, and it pays 10 of the customer's own money.
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({ money: 990 });
});

test('a double tap on the button of a modal does not reach the place button under it', async ({
  page,
  operator,
}) => {
  await page.getByRole('button', { name: 'Podatek od gier' }).click();
  await page.getByTestId('betSlipInfoCancel').click({ trial: true });
  // The spot is that of the place button, measured although the modal covers it. The first tap
  // closes the modal, and the second follows 100 ms later.
  await doubleTap(page, 100);
  await expect(page.getByTestId('betSlipInfoCancel')).toBeHidden();
  // Waits until nothing covers the place button any more, and only then are the requests counted.
  await placeButton(page).click({ trial: true });
  expect(await operator.control.requests({ path: PLACE_PATH })).toEqual([]);
});

test('the total stake is what a press pays, also before the server has priced it', async ({
  page,
  operator,
}) => {
  const total = page.getByTestId('totalStakeValue');
  await page.getByTestId('tab-multiwin').click();
  await expect(total).toHaveText('10,00 PLN');
  await expect(placeButton(page)).toBeEnabled();
  // From here no price comes from the server, so the totals below have to be worked out in the
  // page.
  await operator.control.sockets({ action: 'silence', path: SOCKET });

  await page.getByTestId('count-input-increment').click();
  // Read once, without the retries of toHaveText: the total must be right as soon as the click
  // returns. Two tickets of 10 make 20, and two of 35 make 70.
  expect(await total.textContent()).toBe('20,00 PLN');
  await typeStake(page, '35');
  expect(await total.textContent()).toBe('70,00 PLN');
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({ money: 930 });
});

// With 600 ms the second tap, 200 ms after the first, comes while the answer is still awaited;
// without a delay the answer may already be there.
for (const [line, delay] of Object.entries({ slow: 600, quick: 0 })) {
  test(`a double tap on a ${line} line places one bet, for the stake just typed`, async ({
    page,
    operator,
  }) => {
    if (delay) await operator.control.fail({ path: PLACE_PATH, delay });
    // The field keeps the focus, so the first tap has to take over the typed text as well as place
    // the bet. 12.5 × 2.1 × 0.88 = 23.10.
    await typeStake(page, '12,5');
    await doubleTap(page, 200);
    await expect(page.getByTestId('potentialWinAmount')).toHaveText('23,10 PLN');
    expect(await booksOf(operator)).toMatchObject({ money: 987.5, bets: [{ stake: 12.5 }] });
  });
}

test('an emptied stake sends nothing; one that only the focus emptied still counts', async ({
  page,
  operator,
}) => {
  // Here the customer deletes the stake, and the press must not fall back to the proposed 10.
  await typeStake(page, '5');
  await page.keyboard.press('Backspace');
  await placeButton(page).click();
  await expect(slipMessage(page, 'not-sent')).toContainText('Kupon nie został wysłany');
  expect(await operator.control.requests({ path: PLACE_PATH })).toEqual([]);

  // Leaving the field empty brings the proposal back. Entering it again clears only what is shown,
  // so the 30 typed before is still paid and 970 remains.
  await setStake(page, '');
  await expect(stakeField(page)).toHaveValue('10,00');
  await setStake(page, '30');
  await stakeField(page).click();
  await expect(stakeField(page)).toHaveValue('');
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({ money: 970 });
});

test('a stake typed for an earlier slip does not pay for the next', async ({ page, operator }) => {
  await typeStake(page, '500');
  await page.getByTestId('clearAllButton').click();
  await expect(slipSheet(page)).toBeHidden();
  await tapHomeOdds(page, 1002);
  await openSlip(page);
  await placeBet(page);
  // The new slip pays its own proposal of 10; the 500 typed before clearing is gone.
  expect(await booksOf(operator)).toMatchObject({ money: 990 });
});

test('the sheet is closed while placing: a toast tells, and the next sheet takes over', async ({
  page,
  operator,
}) => {
  const release = await holdRequest(page, PLACE_PATH);
  await placeButton(page).click();
  await closeSheet(page);
  // The second match is picked while the first bet is still on its way, so it must neither join
  // that bet nor vanish with it.
  await tapHomeOdds(page, 1002);
  release();
  await expect(page.getByText('Kupon przyjęty!')).toBeVisible();

  await openSlip(page);
  // The reopened sheet first shows the success of the earlier bet, 10 × 2.1 × 0.88 = 18.48.
  // Leaving it reveals the slip with the later pick.
  await expect(page.getByTestId('potentialWinAmount')).toHaveText('18,48 PLN');
  await leaveSuccess(page);
  await openSlip(page);
  await expect(slipCards(page)).toHaveText([/Fala Zatoka/]);
  expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{ type: 'single' }] });
});

test('a bet that nobody can confirm is told until it is closed, covers nothing, and goes with its customer', async ({
  app,
  page,
  operator,
}) => {
  // The delay leaves half a second to close the sheet before the connection fails, so the news has
  // to come as a toast.
  await operator.control.fail({ path: PLACE_PATH, drop: 'after', delay: 500 });
  await placeButton(page).click();
  await closeSheet(page);
  await expect(toasts(page)).toContainText('Nie wiemy, czy kupon został przyjęty');
  await app.follow('/profile/deposit');
  await expect(page.getByTestId('deposit-button')).toBeEnabled();
  const [message, button] = [toasts(page), page.getByTestId('deposit-button')];
  const { y, height } = (await button.boundingBox())!;
  // The toast has to start at or below the lower edge of the deposit button, so the two do not
  // overlap.
  expect((await message.boundingBox())!.y).toBeGreaterThanOrEqual(y + height);

  await operator.control.session({ id: 101, end: 'socket' });
  // The pattern is anchored at the start, so the toast about the earlier bet must have given way
  // to the one about the session.
  await expect(toasts(page)).toHaveText(/^Twoja sesja wygasła/);
  await toasts(page).getByText('Zaloguj się ponownie').click();
  await expect(submitButton(page)).toBeVisible();
});

test.describe('with its animations', () => {
  test.use({ reducedMotion: 'no-preference' });

  test('an answer that comes while the sheet slides away is told too', async ({ page }) => {
    await page.route(`**${PLACE_PATH}`, async (route) => {
      // The answer is already in hand when Escape starts the closing, and it is delivered straight
      // after the key press, without waiting for the sheet to be hidden.
      const response = await route.fetch();
      await closeSheet(page);
      await route.fulfill({ response });
    });
    await placeButton(page).click();
    await expect(slipSheet(page)).toBeHidden();
    await expect(page.getByText('Kupon przyjęty!')).toBeVisible();
  });
});
