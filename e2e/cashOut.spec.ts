import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { holdRequest } from './holdRequest';
import { toasts } from './sessionSteps';
import { expectNoSheet } from './shellSteps';
import { booksOf, match } from './slipOffer';
import { betOnHomePage } from './slipSteps';
import { typeInto } from './typing';

const BET = '50001';
const HOME_WIN = { id: `${match(1001)}#1`, selectionId: '1' };
const CASHOUT_PATH = '/online-api/v2/cashout';
const SOCKET = '/online-api/v2/my-bets';

const card = (page: Page) => page.getByTestId(`myBetItem-${BET}`).first();
const offer = (page: Page) => page.getByTestId(`cashoutButton-active-${BET}`).last();
const confirm = (page: Page) => page.getByTestId('cashoutConfirmButton');
const paidAmount = (page: Page) => page.getByTestId('cashoutPaidAmount');
const targetAction = (page: Page) => page.getByTestId('auto-cashout-action-button');
const dialog = (page: Page) => page.getByRole('dialog');

async function typeTarget(page: Page, text: string) {
  await page.getByTestId('amount-input').blur();
  await typeInto(page.getByTestId('amount-input'), text);
}

test('a bet from the slip is cashed out for exactly the amount shown', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await app.openAs('jan');
  await betOnHomePage(page, operator, 2.1, '10');
  await app.follow('/my-bets');
  await expect(offer(page)).toHaveText('Cashout 8,36 PLN');

  await control.market({ id: HOME_WIN.id, state: 'SUSPENDED' });
  await page.getByTestId(`cashoutButton-disabled-${BET}`).click({ force: true });
  await control.market({ ...HOME_WIN, price: 1.05, state: 'OPEN' });
  await expect(offer(page)).toHaveText('Cashout 16,72 PLN');
  await expectNoSheet(page);

  // From the details, which must not stay behind the success as an empty card.
  await card(page).getByTestId('my-bet-type').click();
  await dialog(page).getByTestId(`cashoutButton-active-${BET}`).click();
  await app.scan();
  await confirm(page).click();
  await expect(paidAmount(page)).toHaveText('16,72 PLN');
  await expect(toasts(page)).toHaveCount(0);
  await app.scan();
  expect(await booksOf(operator)).toMatchObject({ money: 1006.72 });

  // The button stands over the tab bar, which would lead away.
  await page.getByTestId('cashoutCompletedSuccessButton').dblclick({ delay: 60 });
  await expectNoSheet(page);
  await expect(page.getByTestId('noMyBetsView')).toBeVisible();
  await expect(page.getByText(/^1\s006,72/).first()).toBeVisible();
});

test.describe('with an open bet', () => {
  test.beforeEach(async ({ app, page, operator }) => {
    const selections = [{ marketId: HOME_WIN.id, selectionId: HOME_WIN.selectionId }];
    await operator.control.addBet({ id: 101, selections });
    await app.openAs('jan', '/my-bets');
    await expect(offer(page)).toContainText('8,36');
  });

  test('a fallen offer is refused and named; then a double tap pays it once, and "no" comes too late', async ({
    app,
    page,
    operator,
  }) => {
    const { control } = operator;
    const requestCount = async () => (await control.requests({ path: CASHOUT_PATH })).length;
    await offer(page).dblclick({ delay: 60 });
    // At first a shield lies over the question, which the lag must outlast.
    await confirm(page).click({ trial: true });
    await control.sockets({ action: 'lag', ms: 1500, path: SOCKET });
    await control.market({ ...HOME_WIN, price: 4.2 });
    await expect(confirm(page)).toHaveText(/ 8,36\sPLN$/);
    expect(await requestCount()).toBe(0);
    await confirm(page).click();
    await expect(page.getByText(/oferta się zmieniła. Sprawdź nową/)).toBeVisible();
    await expect(confirm(page)).toHaveText(/ 4,18\sPLN$/);
    await expect(confirm(page)).toBeEnabled();
    await expect(page.getByTestId('questionNotice')).toContainText('Oferta spadła');
    await app.scan();
    expect(await booksOf(operator)).toMatchObject({ money: 1000 });

    const release = await holdRequest(page, CASHOUT_PATH);
    await confirm(page).evaluate((button: HTMLElement) => [button.click(), button.click()]);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('button', { name: 'Anuluj' })).toBeDisabled();
    await expect(page.getByTestId('questionNotice')).toContainText('Nie można go już cofnąć');
    release();

    await expect(paidAmount(page)).toHaveText('4,18 PLN');
    await expect(card(page)).toBeHidden();
    expect(await requestCount()).toBe(2);
    expect(await booksOf(operator)).toMatchObject({ money: 1004.18 });
  });

  test('whoever taps on while the offer falls is not paid the lower one; whoever reads it is', async ({
    page,
    operator,
  }) => {
    const { control } = operator;
    await offer(page).click();
    await expect(confirm(page)).toBeEnabled();
    await control.market({ ...HOME_WIN, price: 4.2 });
    await expect(confirm(page)).toHaveText(/ 4,18\sPLN$/);
    const { x, y, width, height } = (await confirm(page).boundingBox())!;
    // A disabled button hears no mouse, neither on its label nor beside it.
    for (const place of [8, width / 2])
      for (let tap = 0; tap < 8; tap++) {
        await page.mouse.click(x + place, y + height / 2);
        await page.waitForTimeout(200);
      }
    expect(await control.requests({ path: CASHOUT_PATH })).toEqual([]);

    await confirm(page).click();
    await expect(paidAmount(page)).toHaveText('4,18 PLN');
  });

  test('an app that is ended during a cash-out tells at its next start what was paid', async ({
    page,
    operator,
  }) => {
    const { control } = operator;
    // Neither the answer nor the socket tells before the app ends.
    await page.route(`**${CASHOUT_PATH}`, (route) => route.fetch());
    await control.sockets({ action: 'lag', ms: 60_000, path: SOCKET });
    await offer(page).click();
    await confirm(page).click();
    await expect.poll(async () => (await booksOf(operator)).money).toBe(1008.36);
    await control.sockets({ action: 'accept' });
    await page.goto('/');
    await expect(paidAmount(page)).toHaveText('8,36 PLN');
  });

  test('an automatic cash-out is set, outlasts a lost line, is changed and fires', async ({
    app,
    page,
    operator,
  }) => {
    const { control } = operator;
    await page.getByTestId('auto-cashout-button').click();
    await typeTarget(page, '18,49');
    await expect(page.getByTestId('auto-cashout-error-message-error')).toContainText('18,48');
    await expect(targetAction(page)).toBeDisabled();

    await typeTarget(page, '17,5');
    await control.sockets({ action: 'drop' });
    await control.market({ ...HOME_WIN, price: 4.2 });
    await expect(page.getByTestId('current-cashout-amount')).toContainText('4,18');
    await page.keyboard.press('Escape');
    await page.getByTestId('no-back-to-editing-button').click();
    await app.scan();
    await targetAction(page).click();
    await expectNoSheet(page);

    await expect(card(page).getByTestId('auto-cashout-card')).toContainText('17,50 PLN');
    await card(page).getByTestId('auto-cashout-card').click();
    await typeTarget(page, '15');
    await targetAction(page).click();
    await expect(dialog(page)).toContainText('z 17,50 PLN na 15,00 PLN');
    await page.getByTestId('yes-change-amount-button').click();
    await expect(page.getByText('Zapisaliśmy nową kwotę')).toBeVisible();

    await control.market({ ...HOME_WIN, price: 1.05 });
    await expect(page.getByTestId('noMyBetsView')).toBeVisible();
    expect(await booksOf(operator)).toMatchObject({ money: 1016.72 });
  });

  test('a target is switched off; one below the offer leads to a cash-out, but not by a double tap', async ({
    page,
    operator,
  }) => {
    await page.getByTestId('auto-cashout-button').click();
    await typeTarget(page, '15');
    await targetAction(page).click();
    await expectNoSheet(page);
    await card(page).getByTestId('auto-cashout-card').click();
    await dialog(page).getByTestId('auto-cashout-card-delete-button').click();
    await page.getByTestId('yes-turn-off-button').click();
    await expect(targetAction(page)).toHaveText('Włącz');
    await expect(page.getByTestId('auto-cashout-card')).toHaveCount(0);

    await typeTarget(page, '8');
    await targetAction(page).dblclick({ delay: 60 });
    await expect(page.getByTestId('yes-cashout-button')).toHaveText(/Cashout 8,36\sPLN/);
    await expect(page.getByTestId('yes-cashout-button')).toBeEnabled();
    expect(await operator.control.requests({ path: CASHOUT_PATH })).toEqual([]);

    await page.getByTestId('yes-cashout-button').click();
    await expect(paidAmount(page)).toHaveText('8,36 PLN');
    await page.getByTestId('modal-header-close-button').click();
    await expectNoSheet(page);
  });
});
