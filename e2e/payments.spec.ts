/*
 * Plays deposits and withdrawals from the form to the final message, and checks after them that
 * money moved once or not at all. The page acts as the customer, while the operator's control
 * plays the bank and the network: it settles payments, moves the clock, loses answers and cuts
 * sockets. books joins the two sides by giving the balance with the number of payments begun, so a
 * double press or a repeated request shows up even where the balance looks right. Failures and
 * held requests have to be set up before the press or the launch that meets them.
 */
import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { holdRequest } from './holdRequest';
import { ACCOUNT, toasts } from './sessionSteps';
import { closeSheet, expectNoSheet, headerBack } from './shellSteps';
import { booksOf, pickAt } from './slipOffer';
import { openSlip, placeBet, placeButton } from './slipSteps';
import { tapInPage } from './tapInPage';
import { typeAnew, typeInto } from './typing';

const PAYMENT = `${ACCOUNT}/payment/payment`;
const [JAN, KAROL] = [101, 107];
/**
 * How long the message about the limit stays in view before the test leaves the screen, which is
 * long enough for it not to be carried along.
 */
const READ_MS = 1500;

const deposit = (page: Page) => page.getByTestId('deposit-button');
const withdraw = (page: Page) => page.getByTestId('withdraw-button');
const sheet = (page: Page) => page.getByRole('dialog');
/**
 * The locator is strict, so this works only while a single iframe is on the page.
 */
const provider = (page: Page) => page.locator('iframe').contentFrame();

const tryAgain = (page: Page) => page.getByRole('button', { name: 'Spróbuj ponownie' });
/**
 * The tests count on the failure being spent on one request: the press on the retry button that
 * follows has to succeed.
 */
const failOnce = (operator: Operator, path: string) =>
  operator.control.fail({ method: 'GET', path: ACCOUNT + path, code: 500 });

/** The customer's money, and how many payments the app has begun. */
async function books(operator: Operator, id: number) {
  // A request counts as begun even when its answer was lost, which tells a payment made twice from
  // one that was only reported badly.
  const { money } = await booksOf(operator, id);
  const begun = await operator.control.requests({ path: `${PAYMENT}/process` });
  return { money, begun: begun.length };
}

/**
 * Leaves the form with BLIK chosen and 50 typed in. The consent and the code are left to the
 * caller.
 */
async function chooseBlik(page: Page) {
  await page.getByTestId('payment-method-more-options-button').click();
  await page.getByRole('radio', { name: 'BLIK' }).last().click();
  // The amount lies under the sheet of methods, so typing waits until that has gone.
  await expectNoSheet(page);
  await typeInto(page.getByTestId('money-input'), '50');
}

const fold = (page: Page) => page.setViewportSize({ width: 412, height: 915 });
const unfold = (page: Page) => page.setViewportSize({ width: 1280, height: 800 });

/** It stands on the screen once, be it in a sheet or in a panel. */
const expectTold = (page: Page, result: string) =>
  expect(page.getByText(result, { exact: true }).filter({ visible: true })).toHaveCount(1);

/** The moment in which the screen says so is over too soon for a flow, so the page itself acts in it. */
async function actAsItSays(page: Page, result: string, action: 'restart' | 'go home') {
  // Has to be called before the press that starts the payment, as the observer sees only changes
  // made after it was set up.
  await page.evaluate(
    ([text, shouldRestart]) => {
      const watch = new MutationObserver(() => {
        if (!document.getElementById('root')!.innerText.includes(text)) return;
        // Stops watching before it acts, since going home changes the page again and would set off
        // the same action a second time.
        watch.disconnect();
        if (shouldRestart) return location.reload();
        history.pushState(null, '', '/');
        dispatchEvent(new PopStateEvent('popstate'));
      });
      watch.observe(document.body, { childList: true, subtree: true, characterData: true });
    },
    [result, action === 'restart'] as const,
  );
}

test('a deposit on the provider’s page counts only once it is paid', async ({
  app,
  page,
  operator,
}) => {
  // The list of providers fails first, so the form has to show its own error and recover by the
  // retry button.
  await failOnce(operator, '/payment/providers/active');
  await app.openAs('jan', '/profile/deposit');
  await expect(page.getByText('Nie udało się wczytać metod płatności')).toBeVisible();
  await expect(toasts(page)).toHaveCount(0);
  await app.scan();
  await tryAgain(page).click();
  // The form proposes what the provider takes, and warns only of what the customer has chosen.
  await expect(page.getByTestId('money-input')).toHaveValue('30');
  await expect(deposit(page)).toBeEnabled();
  await typeInto(page.getByTestId('money-input'), '10');
  await expect(page.getByText('Najniższa wpłata to 20,00 PLN')).toBeVisible();

  const ways = [
    ['Odrzuć płatność', 'Wpłata odrzucona', 1000],
    ['Zapłać', 'Wpłata przyjęta', 1050],
  ] as const;
  // A declined payment leaves 1000, and a paid one makes 1000 + 50 = 1050. The count grows by one
  // in each round, although the button is pressed twice.
  for (const [index, [choice, result, money]] of ways.entries()) {
    await page.getByText('50 PLN').click();
    await deposit(page).dblclick();
    await tapInPage(provider(page).getByRole('button', { name: choice }));
    await expect(sheet(page)).toContainText(result);
    expect(await books(operator, JAN)).toEqual({ money, begun: index + 1 });
    await app.scan();
    await closeSheet(page);
  }

  // The customer comes back without a decision, and the bank decides.
  await page.getByText('100 PLN').click();
  await deposit(page).click();
  await tapInPage(provider(page).getByRole('button', { name: 'Wróć do sklepu' }));
  await expect(sheet(page)).toContainText('Czekamy na potwierdzenie');
  await closeSheet(page);
  // While a payment is undecided, no other can be started from the form.
  await expect(deposit(page)).toBeDisabled();
  // Payments are numbered from 8001 in each test, and this is the third: one declined, one paid
  // and this one. It brings 1050 + 100 = 1150.
  await operator.control.payment({ id: 8003, status: 'SUCCESS' });
  await expect(sheet(page)).toContainText('Wpłata przyjęta');
  expect(await books(operator, JAN)).toEqual({ money: 1150, begun: 3 });
  await closeSheet(page);

  // The page stays open after the payment, and the customer leaves it by the back arrow.
  await page.getByText('50 PLN').click();
  await deposit(page).click();
  await expect(provider(page).getByText('50,00 PLN')).toBeVisible();
  // Paid while the provider's page is still open, so the app learns the result only after the
  // customer has left that page. The balance becomes 1150 + 50 = 1200.
  await operator.control.payment({ id: 8004, status: 'SUCCESS' });
  await headerBack(page).click();
  await expect(sheet(page)).toContainText('Wpłata przyjęta');
  expect(await books(operator, JAN)).toEqual({ money: 1200, begun: 4 });
});

test('BLIK: a wrong code, a declined payment and a right one', async ({ app, page, operator }) => {
  const { control } = operator;
  await app.openAs('jan', '/profile/deposit');
  await chooseBlik(page);
  const blikCode = page.getByTestId('deposit-blik-input-input');
  // The double press is part of the check: each code may begin one payment at most.
  const pay = async (code: string) => {
    await typeAnew(blikCode, code);
    await deposit(page).dblclick();
  };
  // The code is complete here, but the checkbox is not ticked yet, and that alone keeps the button
  // disabled.
  await typeInto(blikCode, '000000');
  await expect(deposit(page)).toBeDisabled();
  await page.getByRole('checkbox').click();
  await pay('000000');
  await expect(page.getByText('Nieprawidłowy kod BLIK')).toBeVisible();
  await app.scan();

  await pay('111111');
  await expect(sheet(page)).toContainText('Potwierdź wpłatę w aplikacji banku');
  // The bank's decision hangs on the operator's clock, so moving it brings the result without a
  // real wait.
  await control.clock({ advance: 4 });
  await expect(sheet(page)).toContainText('Wpłata odrzucona');
  await closeSheet(page);

  // While the customer is in the bank's app, the phone ends this one.
  await pay('123 456');
  await expect(sheet(page)).toContainText('Potwierdź wpłatę w aplikacji banku');
  // A full load, unlike app.follow, so the app starts anew on another screen and has to find the
  // unfinished payment by itself.
  await page.goto('/live');
  await expect(sheet(page).last()).toContainText('Potwierdź wpłatę w aplikacji banku');
  await control.clock({ advance: 4 });
  await expect(sheet(page)).toContainText('Wpłata przyjęta');
  // All three codes reached the operator and count as begun, but only the last one brought its 50.
  expect(await books(operator, JAN)).toEqual({ money: 1050, begun: 3 });
});

for (const [status, result] of [
  ['SUCCESS', 'Wpłata przyjęta'],
  ['DECLINED', 'Wpłata odrzucona'],
] as const)
  test(`the link back from the bank starts the app, which asks first: ${status}`, async ({
    app,
    page,
    operator,
  }) => {
    await app.openAs('jan', '/profile/deposit');
    await page.getByText('50 PLN').click();
    await deposit(page).click();
    await expect(provider(page).getByText('50,00 PLN')).toBeVisible();
    // The bank has decided before the app starts again, so the result can come only from the app's
    // own question.
    await operator.control.payment({ id: 8001, status });
    // Held back before the load, so that the waiting message can be seen at all; with a quick
    // answer it could be gone before the check.
    const release = await holdRequest(page, `${ACCOUNT}/payment/transfer/8001/status`);
    await page.goto('/profile/deposit');
    await expect(sheet(page)).toContainText('Czekamy na potwierdzenie');
    release();
    await expect(sheet(page)).toContainText(result);
  });

test('a deposit over the daily limit leads to the limits; a lost answer repeats nothing', async ({
  app,
  page,
  operator,
}) => {
  // With a limit of 40 the deposit of 35 below passes, and the two of 50 do not.
  await operator.control.customer({ id: JAN, limits: { DAILY_MAX_DEPOSIT: 40 } });
  // A link chooses the amount, but never the page on which to pay.
  await app.openAs('jan', '/profile');
  // Encoding turns the slashes into %2F, so the whole address arrives as one segment of the path.
  await app.follow(`/profile/deposit/${encodeURIComponent('https://example.com')}`);
  await expect(page.getByTestId('money-input')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Nor does it make the app speak of a payment that nobody has begun.
  await app.follow('/profile/deposit?transactionId=9999');
  const question = { path: `${ACCOUNT}/payment/transfer/9999/status` };
  // Waits until the app has asked about the unknown payment. Looking for a sheet any earlier would
  // pass without proving anything.
  await expect.poll(() => operator.control.requests(question)).toHaveLength(1);
  await expectNoSheet(page);
  await app.follow('/profile');
  await app.follow('/profile/deposit?amount=35');
  // The operator receives the payment and acts on it, but its answer never reaches the app, which
  // therefore cannot know how it ended.
  await operator.control.fail({ path: `${PAYMENT}/process`, drop: 'after' });
  await deposit(page).click();
  await expect(sheet(page)).toContainText('Sprawdź saldo, zanim wpłacisz ponownie');
  await expect(toasts(page)).toHaveCount(0);
  await closeSheet(page);

  // The \s also matches a no-break space, which a plain space in the pattern would not.
  const overLimit = page.getByText(/dzienny limit. Limit odnowi się jutro o\s00:00/);
  await page.getByText('50 PLN').click();
  await deposit(page).click();
  await expect(overLimit).toBeVisible();
  // Whoever leaves before they can have read it takes it along.
  await page.waitForTimeout(READ_MS);
  await app.follow('/profile');
  // Its own time in view is longer.
  await expect(overLimit).toHaveCount(0, { timeout: 5000 });
  await app.follow('/profile/deposit?amount=50');
  await deposit(page).click();
  await expect(overLimit).toBeVisible();
  await page.getByText('Zmień limity').click();
  await expect(page).toHaveURL(/settings\/limits$/);
  // Only the deposit with the lost answer got as far as the process request; both that were over
  // the limit stopped before it. None was paid, so the 1000 stays.
  expect(await books(operator, JAN)).toEqual({ money: 1000, begun: 1 });
});

test('a withdrawal takes the money once, and says so only when it knows', async ({
  app,
  page,
  operator,
}) => {
  // Two different requests fail, one after the other, so the form needs two retries before it is
  // complete, one for each round of the loop.
  await failOnce(operator, '/customer/account/kyc/verification');
  await failOnce(operator, '/payment/user/bank/details');
  await app.openAs('karol', '/profile/withdraw');
  for (const _missing of ['whether there is an account', 'its number']) {
    await expect(page.getByText('Nie udało się wczytać danych do wypłaty')).toBeVisible();
    await expect(withdraw(page)).toBeDisabled();
    await tryAgain(page).click();
  }
  // Two digits and six groups of four make 26, the length of a Polish account number.
  await expect(page.getByTestId('withdrawal-bank-account-copy')).toContainText(/^\d\d( \d{4}){6}/);
  // One more than the 500 that karol has.
  await typeInto(page.getByTestId('money-input'), '501');
  await expect(page.getByText('Minimum: 20,00 PLN. Dostępne: 500,00 PLN')).toBeVisible();

  await page.getByText('50 PLN').click();
  await operator.control.fail({ path: `${PAYMENT}/process`, drop: 'after' });
  await withdraw(page).click();
  await expect(sheet(page)).toContainText('Sprawdź saldo i historię transakcji');
  await closeSheet(page);
  // The withdrawal did take place, 500 - 50 = 450, although the app never heard of it. That is why
  // the message sends the customer to the balance and the history.
  expect(await books(operator, KAROL)).toEqual({ money: 450, begun: 1 });

  // Holding the first request keeps the form in its sending state while the test tries to change
  // the amount.
  const release = await holdRequest(page, `${PAYMENT}/initialize`);
  await withdraw(page).dblclick();
  // The amount that was sent stays on the screen.
  await page.getByText('100 PLN').click({ force: true });
  await typeInto(page.getByTestId('money-input'), '7');
  await expect(page.getByTestId('money-input')).toHaveValue('50');
  release();
  await expect(sheet(page)).toContainText('Wypłata zlecona');
  // 450 - 50 = 400, and one more payment begun: the second press of the double click added
  // nothing.
  expect(await books(operator, KAROL)).toEqual({ money: 400, begun: 2 });
  await expect(page.getByTestId('money-input')).toHaveValue('');
  await expect(withdraw(page)).toBeDisabled();

  // Whoever has seen it is asked how it was, once.
  await page.getByTestId('modal-header-close-button').click();
  await sheet(page).getByRole('button', { name: 'Odpowiedz' }).click();
  await expect(page.locator('iframe')).toBeVisible();
  await closeSheet(page);
});

test('running offers are cancelled by a withdrawal only after a question', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', '/profile/withdraw');
  await page.getByText('50 PLN').click();
  await withdraw(page).click();
  await expect(sheet(page)).toContainText(/bonus i\sfreebet.* wypłacić 50,00\sPLN\?/);
  await app.scan();
  // Keeping the offers gives up the withdrawal as well: no payment is begun, and no error is shown
  // for it.
  await page.getByTestId('withdrawal-keep-offers').click();
  await expectNoSheet(page);
  await expect(page.getByText('Coś poszło nie tak')).toHaveCount(0);
  expect(await books(operator, JAN)).toEqual({ money: 1000, begun: 0 });

  await withdraw(page).click();
  await page.getByTestId('withdrawal-cancel-offers').click();
  // Bonus and free bet are asked about separately, and both questions lie on the screen at once.
  // The top one is answered first, which leaves one and then none.
  for (const left of [1, 0]) {
    await page.getByTestId('offer-cancel-accept').last().click();
    await expect(page.getByTestId('offer-cancel-accept')).toHaveCount(left);
  }
  await expect(sheet(page)).toContainText('Wypłata zlecona');
  expect(await books(operator, JAN)).toEqual({ money: 950, begun: 1 });
  expect(await operator.control.balance({ id: JAN })).toMatchObject({ TURNOVER_BONUS: 0 });
});

test('an empty answer to a payment is no refusal, and nobody pays twice', async ({
  app,
  page,
  operator,
}) => {
  // The operator carries the payment out but answers 204 without a body. The same order is given
  // again further down, since the first is used up by the deposit.
  const process = { path: `${PAYMENT}/process`, status: 204, isDone: true };
  await operator.control.fail(process);
  await app.openAs('karol', '/profile/deposit');
  await chooseBlik(page);
  await page.getByRole('checkbox').click();
  await typeInto(page.getByTestId('deposit-blik-input-input'), '123456');
  await deposit(page).click();
  await expect(sheet(page)).toContainText('Sprawdź saldo, zanim wpłacisz ponownie');
  await closeSheet(page);
  await expect(page.getByText('Nieprawidłowy kod BLIK')).toHaveCount(0);
  // A BLIK payment is credited once the clock has moved on, so the books are read only after this:
  // 500 + 50 = 550.
  await operator.control.clock({ advance: 4 });
  expect(await books(operator, KAROL)).toEqual({ money: 550, begun: 1 });

  await operator.control.fail(process);
  await app.follow('/profile/withdraw');
  await page.getByText('50 PLN').click();
  await withdraw(page).click();
  await expect(sheet(page)).toContainText('Sprawdź saldo i historię transakcji');
  // The withdrawal was carried out too: 550 - 50 = 500.
  expect(await books(operator, KAROL)).toEqual({ money: 500, begun: 2 });
});

test('money that was paid in over a dead line can be played with', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  // With only 5 left the stake is not covered, so the slip's button offers a deposit in place of a
  // bet.
  await control.customer({ id: KAROL, balance: { MAIN_CUSTOMER_ACCOUNT_BALANCE: 5 } });
  await app.openAs('karol');
  await pickAt(page, operator, [2.1]);
  await openSlip(page);
  await expect(placeButton(page)).toHaveText('Wpłać i graj o 18,48 PLN');
  // The socket that carries the balance is dead from here on, so the app has to learn of the paid
  // money in some other way.
  await control.sockets({ action: 'die', path: '/kelvaro/websocket/customerBalance' });
  await placeButton(page).click();

  await chooseBlik(page);
  await page.getByRole('checkbox').click();
  await typeInto(page.getByTestId('deposit-blik-input-input'), '123456');
  await deposit(page).click();
  await expect(sheet(page)).toContainText('Potwierdź wpłatę w aplikacji banku');
  await control.clock({ advance: 4 });
  await expect(sheet(page)).toContainText('Wpłata przyjęta');
  await closeSheet(page);
  await app.follow('/');
  await openSlip(page);
  // The changed label shows that the slip knows the new balance, although nothing could arrive
  // over the dead socket.
  await expect(placeButton(page)).toHaveText('Postaw i graj o 18,48 PLN');
  await placeBet(page);
  // 5 + 50 - 10 = 45, where 10 is the stake of the bet.
  expect(await books(operator, KAROL)).toEqual({ money: 45, begun: 1 });
});

test('a phone that is folded and unfolded tells how a payment stands, and says it once', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await fold(page);
  await app.openAs('karol', '/profile/deposit');
  await chooseBlik(page);
  await page.getByRole('checkbox').click();
  await typeInto(page.getByTestId('deposit-blik-input-input'), '123456');
  await unfold(page);
  // The tick was made in the narrow layout, so it has to outlive the change to the wide one.
  await expect(page.getByRole('checkbox')).toBeChecked();
  await fold(page);
  await deposit(page).click();
  await expectTold(page, 'Potwierdź wpłatę w aplikacji banku');
  await unfold(page);
  await expectTold(page, 'Potwierdź wpłatę w aplikacji banku');
  await control.clock({ advance: 4 });
  // The result is checked before each turn, so it is seen once in the wide layout and twice in the
  // narrow one. The last turn leaves the phone folded.
  for (const turn of [fold, unfold, fold]) {
    await expectTold(page, 'Wpłata przyjęta');
    await turn(page);
  }
  await closeSheet(page);
  await expect(page.getByTestId('money-input')).toHaveValue('');

  await app.follow('/profile/withdraw');
  await unfold(page);
  await page.getByText('50 PLN').click();
  await control.fail({ path: `${PAYMENT}/process`, drop: 'after' });
  await withdraw(page).click();
  // Four turns show the unclear result twice in each layout and end unfolded, as they began.
  for (const turn of [fold, unfold, fold, unfold]) {
    await expectTold(page, 'Brak potwierdzenia wypłaty');
    await turn(page);
  }
  await expect(toasts(page)).toHaveCount(0);
  // The deposit and the withdrawal cancel out, 500 + 50 - 50, so it is the count of 2 that shows
  // neither was repeated.
  expect(await books(operator, KAROL)).toEqual({ money: 500, begun: 2 });
});

test('on a wide window a payment that ends elsewhere, or as its screen is left, is told there', async ({
  app,
  page,
  operator,
}) => {
  await unfold(page);
  await app.openAs('karol', '/profile/withdraw');
  // Held so that the withdrawal is still under way when its screen is left. Its result then has to
  // appear over the home screen.
  const release = await holdRequest(page, `${PAYMENT}/process`);
  await page.getByText('50 PLN').click();
  await withdraw(page).click();
  await expectTold(page, 'Zlecamy wypłatę');
  await app.follow('/');
  release();

  // Each round opens with the result of the withdrawal before it: first the held one, then the one
  // left by going home. The result that the restart interrupts is checked after the loop.
  for (const action of ['go home', 'restart'] as const) {
    await expect(sheet(page)).toContainText('Wypłata zlecona');
    await page.getByTestId('modal-header-close-button').click();
    await expect(sheet(page).getByRole('button', { name: 'Odpowiedz' })).toBeVisible();
    await closeSheet(page);

    await app.follow('/profile/withdraw');
    await page.getByText('50 PLN').click();
    await actAsItSays(page, 'Wypłata zlecona', action);
    // The wait for the load starts before the press, as the reload could otherwise be over
    // unnoticed. When going home it is false, and awaiting that passes at once.
    const restarted = action === 'restart' && page.waitForEvent('load');
    await withdraw(page).click();
    await restarted;
  }
  await expectTold(page, 'Wypłata zlecona');
  // Three withdrawals of 50 in all, one held and two from the loop: 500 - 150 = 350.
  expect(await books(operator, KAROL)).toEqual({ money: 350, begun: 3 });
});
