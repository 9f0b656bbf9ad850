import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { ACCOUNT, toasts } from './sessionSteps';
import { expectHome, expectNoSheet } from './shellSteps';
import { booksOf, match, tapHomeOdds } from './slipOffer';
import { openSlip, placeBet, placeButton, PLACE_PATH, slipBanner, slipMessage } from './slipSteps';

const PLACED = 'Kupon przyjęty!';

/** Longer than anybody needs to notice an outcome. */
const READING_MS = 1500;

async function endView(page: Page, { control }: Operator) {
  const total = { maintenanceModeType: 'TOTAL_MAINTENANCE_MODE', active: true };
  await control.set({ maintenance: [total] });
  await expect(page.getByTestId('total-maintenance-mode')).toBeVisible();
  await control.set({ maintenance: [] });
}

/** What takes a success screen away without its customer. */
const ENDINGS: Record<string, (page: Page, operator: Operator) => Promise<unknown>> = {
  'the app': (page) => page.reload(),
  'the view, as maintenance begins': endView,
};

for (const [what, end] of Object.entries(ENDINGS)) {
  test(`a bet whose success screen ends with ${what} is not in the slip any more, and told again only if nobody can have read it`, async ({
    app,
    page,
    operator,
  }) => {
    await app.openAs('jan');
    for (const isRead of [true, false]) {
      await tapHomeOdds(page, 1001);
      await openSlip(page);
      await placeBet(page);
      if (isRead) await page.waitForTimeout(READING_MS);
      await end(page, operator);
      await expectHome(page);
      if (!isRead) await expect(toasts(page)).toContainText(PLACED);
      await expect(slipBanner(page)).toBeHidden();
      await expect(page.getByText(PLACED)).toHaveCount(isRead ? 0 : 1);
    }
    expect(await booksOf(operator)).toMatchObject({ money: 980 });
  });
}

test('a deposit that may have gone through is told of again after a maintenance', async ({
  app,
  page,
  operator,
}) => {
  const path = `${ACCOUNT}/payment/payment/process`;
  await operator.control.fail({ path, drop: 'after' });
  await app.openAs('jan', '/profile/deposit');
  await page.getByText('50 PLN').click();
  await page.getByTestId('deposit-button').click();
  const status = page.getByTestId('deposit-status');
  await expect(status).toContainText('Sprawdź saldo, zanim wpłacisz ponownie');
  await page.waitForTimeout(READING_MS);
  await endView(page, operator);
  await expectHome(page);
  await expect(status).toContainText('Sprawdź saldo, zanim wpłacisz ponownie');
  expect(await operator.control.requests({ path })).toHaveLength(1);
});

test('a cash-out is told again after a restart, until it can have been read', async ({
  app,
  page,
  operator,
}) => {
  const selections = [{ marketId: `${match(1001)}#1`, selectionId: '1' }];
  await operator.control.addBet({ id: 101, selections });
  await app.openAs('jan', '/my-bets');
  await page.getByTestId('cashoutButton-active-50001').click();
  await page.getByTestId('cashoutConfirmButton').click();
  const paid = page.getByTestId('cashoutPaidAmount');
  await expect(paid).toHaveText('8,36 PLN');
  await page.reload();
  await expect(paid).toHaveText('8,36 PLN');
  await page.waitForTimeout(READING_MS);
  await page.reload();
  await expect(page.getByTestId('noMyBetsView')).toBeVisible();
  await expect(paid).toBeHidden();
});

test('of two cash-outs that are found out together, the second is told once the first was read, also over a restart', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const byId = '/online-api/v1/betslip/by-id';
  const selections = [{ marketId: `${match(1001)}#1`, selectionId: '1' }];
  await control.addBet({ id: 101, count: 2, selections });
  await app.openAs('jan', '/my-bets');
  await expect(page.getByTestId(/^cashoutButton-active-/)).toHaveCount(2);

  // Neither the answers nor the sockets nor the bets themselves say that both were paid.
  await control.fail({ path: '/online-api/v2/cashout', status: 500, isDone: true, times: 2 });
  await control.fail({ path: byId, status: 503, times: 99 });
  await control.sockets({ action: 'silence' });
  for (const bet of ['50001', '50002']) {
    await page.getByTestId(`cashoutButton-active-${bet}`).click();
    await page.getByTestId('cashoutConfirmButton').click();
    await expect(page.getByTestId('questionNotice')).toContainText('Nie dostaliśmy odpowiedzi');
    await page.keyboard.press('Escape');
    await expectNoSheet(page);
  }
  expect(await booksOf(operator)).toMatchObject({ money: 1016.72 });

  await control.fail({ path: byId, times: 0 });
  const paid = page.getByTestId('cashoutPaidAmount');
  for (const _bet of ['the first', 'the second']) {
    await page.reload();
    await expect(paid).toHaveText('8,36 PLN');
    await page.waitForTimeout(READING_MS);
  }
  await control.sockets({ action: 'accept' });
  await page.reload();
  await expect(page.getByTestId('noMyBetsView')).toBeVisible();
  await expect(paid).toBeHidden();
});

test('on a busy phone the second half of a double tap does not pay for a second bet', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan');
  await tapHomeOdds(page, 1001);
  await openSlip(page);
  await operator.control.fail({ path: PLACE_PATH, drop: 'after' });
  await placeButton(page).click();
  await expect(slipMessage(page, 'unexpected-error')).toBeVisible();
  const { x, y, width, height } = (await placeButton(page).boundingBox())!;

  const work = page.evaluate(() => {
    for (const end = performance.now() + 3000; performance.now() < end;);
  });
  await page.mouse.click(x + width / 2, y + height / 2);
  await work;
  await expect(slipMessage(page, 'unexpected-error')).toBeVisible();
  expect(await booksOf(operator)).toMatchObject({ money: 990 });
});
