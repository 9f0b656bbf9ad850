import type { Page } from '@playwright/test';
import { expect, test } from './fixture';

const PLACE = '/online-api/v4/betslip/place';
const SOCKET = '/online-api/v1/bet-slip';

const fact = (page: Page, name: string) => page.getByTestId(`slip-${name}`);
const firstOdds = (page: Page) => page.getByTestId(/^slip-odds-/).first();

async function pickFirstOdds(page: Page) {
  await firstOdds(page).click();
  await expect(fact(page, 'lock')).toHaveText('no');
}

async function typeStake(page: Page, text: string) {
  await fact(page, 'stake').click();
  await page.keyboard.type(text);
}

test('a double press places one bet, for the stake that has just been typed', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', '/workbench/slip');
  await expect(fact(page, 'balance')).toHaveText(/^1\s000,00 PLN$/);
  await pickFirstOdds(page);
  await typeStake(page, '12,5');
  await operator.control.fail({ path: PLACE, delay: 300 });
  await fact(page, 'place').dblclick();

  await expect(fact(page, 'outcome')).toHaveText('placed 50001');
  await expect(fact(page, 'balance')).toHaveText('987,50 PLN');
  expect(await operator.control.requests({ path: PLACE })).toHaveLength(1);
});

test('a refused bet says why, costs nothing and stays in the slip', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('anna', '/workbench/slip');
  await pickFirstOdds(page);
  await fact(page, 'place').click();

  await expect(fact(page, 'outcome')).toHaveText('70030052');
  await expect(fact(page, 'balance')).toHaveText('1,50 PLN');
  await expect(fact(page, 'count')).toHaveText('1');
  expect(await operator.control.bets()).toEqual([]);
});

test('the slip survives a restart, and can be placed once it is priced anew', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('jan', '/workbench/slip');
  await pickFirstOdds(page);
  await typeStake(page, '25');
  await fact(page, 'stake').blur();
  await expect(fact(page, 'total-stake')).toHaveText('25,00 PLN');

  await operator.control.sockets({ action: 'refuse', path: SOCKET });
  await page.reload();
  await expect(fact(page, 'count')).toHaveText('1');
  await expect(fact(page, 'total-stake')).toHaveText('25,00 PLN');
  await expect(fact(page, 'place')).toBeDisabled();

  await operator.control.sockets({ action: 'accept', path: SOCKET });
  await fact(page, 'place').click();
  await expect(fact(page, 'balance')).toHaveText('975,00 PLN');
});

test('a stake typed for an earlier slip does not pay for the next', async ({ app, page }) => {
  await app.openAs('jan', '/workbench/slip');
  await pickFirstOdds(page);
  await typeStake(page, '500');
  await firstOdds(page).click();
  await pickFirstOdds(page);
  await expect(fact(page, 'stake')).toHaveValue('10,00');

  await fact(page, 'place').click();
  await expect(fact(page, 'balance')).toHaveText('990,00 PLN');
});
