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

test('a calm finger bets at once on odds that fall step by step', async ({
  app,
  page,
  operator,
}) => {
  const picks = await manyPicks(operator, 5);
  const movePrice = (index: number, price: number) => {
    const { id, selectionId } = picks[index]!;
    return operator.control.market({ id, selectionId, price });
  };
  for (const index of picks.keys()) await movePrice(index, 2);
  await app.openAs('jan', '/', savedSlip(picks.map(({ refId }) => refId)));
  await openSlip(page);
  // At first a shield lies over the sheet.
  await placeButton(page).tap({ trial: true });
  for (const [index, win] of ['312,00', '304,20', '296,60', '289,18', '281,95'].entries()) {
    await movePrice(index, 1.95);
    await expect(placeButton(page)).toContainText(win);
  }
  // Does not wait for a grey button.
  await placeButton(page).tap({ force: true });
  await expect(page.getByTestId('couponCreated')).toBeVisible();
});
