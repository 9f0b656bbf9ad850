import { expect, test } from './fixture';
import { holdRequest } from './holdRequest';
import { booksOf, manyPicks, match, savedSlip } from './slipOffer';
import { openSlip, PLACE_PATH, placeBet, placeButton, slipMessage } from './slipSteps';
import { tapOn } from './tapOn';

// Whoever taps on a grey button until it gives in has not read what it says by then.

const HOME_WIN = { id: `${match(1001)}#1`, selectionId: '1' };
const UNTOUCHED = { money: 1000, bets: [] };

test.describe('a finger that taps on bets nothing', () => {
  test.beforeEach(async ({ app, page, operator }) => {
    await operator.control.market({ ...HOME_WIN, price: 2.6 });
    await app.openAs('jan', '/', savedSlip([`${match(1001)}.${HOME_WIN.id}.1`]));
    await openSlip(page);
    await expect(placeButton(page)).toContainText('22,88 PLN');
  });

  test('as a goal halves the odds', async ({ page, operator }) => {
    await operator.control.market({ id: HOME_WIN.id, state: 'SUSPENDED' });
    await expect(placeButton(page)).toBeDisabled();
    await tapOn(placeButton(page), () =>
      operator.control.market({ ...HOME_WIN, price: 1.3, state: 'OPEN' }),
    );
    expect(await booksOf(operator)).toMatchObject(UNTOUCHED);
    await expect(placeButton(page)).toContainText('11,44 PLN');

    await placeBet(page);
    expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{ totalPrice: 1.3 }] });
  });

  test('as the free bet is used on another phone', async ({ page, operator }) => {
    await page.getByTestId('bet-slip-freebet-toggle-inactive').tap();
    await expect(slipMessage(page, 'free_bet_info')).toBeVisible();
    await operator.control.customer({ id: 101, offers: { 501: 'OFFER_EXPIRED' } });
    await expect(slipMessage(page, 'own_money_info')).toBeVisible();
    await tapOn(placeButton(page));
    expect(await booksOf(operator)).toMatchObject(UNTOUCHED);

    await placeBet(page);
    expect(await booksOf(operator)).toMatchObject({ money: 990 });
  });

  test('as the odds fall on the way, and the bet is refused', async ({ page, operator }) => {
    const release = await holdRequest(page, PLACE_PATH);
    await placeButton(page).tap();
    await expect(page.getByTestId('betSlipPlacing')).toBeVisible();
    await operator.control.market({ ...HOME_WIN, price: 1.3 });
    release();
    await expect(slipMessage(page, '70030051')).toBeVisible();
    await tapOn(placeButton(page));
    expect(await booksOf(operator)).toMatchObject(UNTOUCHED);

    await placeBet(page);
    expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{ totalPrice: 1.3 }] });
  });

  test('as the answer to its bet is lost', async ({ page, operator }) => {
    await page.route(
      `**${PLACE_PATH}`,
      async (route) => {
        await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
    await placeButton(page).tap();
    await expect(slipMessage(page, 'unexpected-error')).toBeVisible();
    await tapOn(placeButton(page));
    expect(await booksOf(operator)).toMatchObject({ money: 990, bets: [{}] });

    await placeBet(page);
    expect(await booksOf(operator)).toMatchObject({ money: 980, bets: [{}, {}] });
  });
});

test('a finger that taps on takes no cash-out whose offer has fallen to half', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const selections = [{ marketId: HOME_WIN.id, selectionId: HOME_WIN.selectionId }];
  await control.addBet({ id: 101, selections });
  await app.openAs('jan', '/my-bets');
  await page
    .getByTestId(/^cashoutButton-active-/)
    .first()
    .tap();
  const confirm = page.getByTestId('cashoutConfirmButton');
  await expect(confirm).toHaveText(/ 8,36\sPLN$/);
  await control.market({ ...HOME_WIN, price: 4.2 });
  await expect(confirm).toHaveText(/ 4,18\sPLN$/);
  await tapOn(confirm);
  expect(await booksOf(operator)).toMatchObject({ money: 1000 });

  await confirm.tap();
  await expect(page.getByTestId('cashoutPaidAmount')).toHaveText('4,18 PLN');
});

test('a calm finger bets at once on odds that move all the time', async ({
  app,
  page,
  operator,
}) => {
  const picks = await manyPicks(operator, 5);
  async function movePrices(price: number) {
    for (const { id, selectionId } of picks) {
      await operator.control.market({ id, selectionId, price });
      await page.waitForTimeout(200);
    }
  }
  await movePrices(2);
  await app.openAs('jan', '/', savedSlip(picks.map(({ refId }) => refId)));
  await openSlip(page);
  await expect(placeButton(page)).toContainText('320,00 PLN');
  await movePrices(1.95);
  await expect(placeButton(page)).toContainText('281,95 PLN');
  // Does not wait for a grey button.
  await placeButton(page).tap({ force: true });
  await expect(page.getByTestId('couponCreated')).toBeVisible();
});
