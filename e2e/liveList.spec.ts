import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { setBackground, tab } from './shellSteps';
import { openSlip, placeBet, slipCards } from './slipSteps';

const FOOTBALL = 'of#op:match:2001';
const TENNIS = 'of#op:match:2002';
const TREE = 'Q_LIVE_HIERARCHY all-sports';

const card = (page: Page, id: string) => page.getByTestId(`event_live_${id}`);
const cards = (page: Page) => page.getByTestId(/^event_live_/);
const buttons = (page: Page, id: string) => card(page, id).getByTestId(/^selection\./);
const padlocks = (page: Page, id: string) => card(page, id).getByTestId('odds-button-padlock');
const clockOf = (page: Page, id: string) => card(page, id).getByTestId('matchTime');
const scoreOf = (page: Page, id: string, column = 'full') =>
  card(page, id).getByTestId(new RegExp(`^${column}ScoreTitle(First|Second)`));

/** The questions about the live tree and about lists of events that the operator holds open. */
function expectQuestions({ control }: Operator, ...expected: string[]) {
  const read = async () =>
    (await control.subscriptions())
      .filter(({ type }) => type === 'Q_LIVE_HIERARCHY' || type === 'Q_EVENTS')
      .map(({ type, question }) => [type, question.path ?? question.paths].map(String).join(' '))
      .sort();
  return expect.poll(read, { timeout: 10_000 }).toEqual(expected.sort());
}

test('the list follows a match from its kick-off to its end, in football and in tennis', async ({
  app,
  page,
  operator: { control },
}) => {
  // A match that ends leaves after 30 s, and its successor kicks off 30 s later.
  for (const id of [FOOTBALL, TENNIS]) await control.event({ id, status: 'ENDED' });
  await control.clock({ advance: 31 });
  await app.open('/live');
  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByTestId('tab-pilka_nozna')).toBeHidden();
  await control.clock({ advance: 30 });

  for (const [sport, id, selections, stage] of [
    ['pilka_nozna', 'of#op:match:102001', 3, /\d+' - 1\. połowa/],
    ['tenis', 'of#op:match:102002', 2, /1\. set/],
  ] as const) {
    await page.getByTestId(`tab-${sport}`).click();
    await expect(clockOf(page, id)).toHaveText(stage);
    await expect(scoreOf(page, id)).toHaveText(['0', '0']);

    if (sport === 'tenis') {
      const game = scoreOf(page, id, 'gem');
      const before = await game.allTextContents();
      await control.clock({ advance: 30 });
      await expect(game).not.toHaveText(before);
      await expect(card(page, id).getByTestId(/^serving\./)).toHaveCount(1);
    }

    await control.event({ id, score: [1, 0] });
    await expect(scoreOf(page, id)).toHaveText(['1', '0']);
    await expect(padlocks(page, id)).toHaveCount(selections);

    await control.clock({ advance: 10 });
    const [event] = await control.offer({ id });
    const prices = event!.markets[0]!.selections.map(({ price }) => price.toFixed(2));
    await expect(buttons(page, id)).toHaveText(prices);

    await control.event({ id, status: 'ENDED' });
    await expect(clockOf(page, id)).toHaveText(/Zakończony/);
    await expect(padlocks(page, id)).toHaveCount(selections);

    // It was its sport's last match, so the tab goes with it and another sport takes over.
    await control.clock({ advance: 30 });
    await expect(page.getByTestId(`tab-${sport}`)).toBeHidden();
    await expect(card(page, id)).toBeHidden();
    await expect(cards(page).first()).toBeVisible();
  }
});

test('the price under "Under" bets under', async ({ app, page, operator: { control } }) => {
  await app.openAs('karol', '/live');
  await page.getByTestId('base-market-selection-names').click();
  await page.getByRole('radio', { name: 'Suma goli' }).click();
  const under = page.getByTestId('base-market-total-decrease');
  for (const line of ['1.5', '2.5', '3.5']) {
    await page.getByTestId('base-market-total-increase').click();
    await expect(under).toHaveText(`Poniżej ${line}`);
  }

  const title = (await under.boundingBox())!;
  const row = (await buttons(page, FOOTBALL).first().boundingBox())!;
  await page.mouse.click(title.x + title.width / 2, row.y + row.height / 2);
  await openSlip(page);
  await expect(slipCards(page)).toContainText('Poniżej 3.5');
  await placeBet(page);
  expect(await control.bets()).toMatchObject([
    { legs: [{ selections: [{ marketId: `${FOOTBALL}#18#total=3.5`, selectionId: '13' }] }] },
  ]);
});

test('the open questions are those of the screen in front', async ({ app, page, operator }) => {
  const { control } = operator;
  await app.open('/live');
  await expect(card(page, FOOTBALL)).toBeVisible();
  await expectQuestions(operator, TREE, 'Q_EVENTS pilka_nozna');

  await page.getByTestId('tab-pilka_nozna').click();
  await card(page, FOOTBALL).getByTestId('matchTime').click();
  await expectQuestions(operator, TREE);
  await page.goBack();
  await expectQuestions(operator, TREE, 'Q_EVENTS pilka_nozna');

  await page.getByTestId('tab-ebasketball').click();
  await expect(cards(page)).toHaveCount(2);
  await expectQuestions(operator, TREE, 'Q_EVENTS ebasketball,ebasketball_2');
  await page.getByTestId('tab-fav').click();
  await expectQuestions(operator, TREE);

  await page.getByTestId('tab-tenis').click();
  await tab(page, 'sports').click();
  await expectQuestions(operator);
  await tab(page, 'live').click();
  await expectQuestions(operator, TREE, 'Q_EVENTS tenis');

  await control.sockets({ action: 'drop' });
  await control.market({ id: `${TENNIS}#105`, selectionId: '1', price: 7.77 });
  await expect(buttons(page, TENNIS).first()).toHaveText('7.77', { timeout: 10_000 });
  await expectQuestions(operator, TREE, 'Q_EVENTS tenis');

  // The sport's last match ends while the app is away.
  await setBackground(page, true);
  await expectQuestions(operator);
  await control.event({ id: TENNIS, status: 'ENDED' });
  await control.clock({ advance: 30 });
  await setBackground(page, false);
  await expect(card(page, TENNIS)).toBeHidden();
  await expect(card(page, FOOTBALL)).toBeVisible();
  await expectQuestions(operator, TREE, 'Q_EVENTS pilka_nozna');
});

test('names that arrive after the events title their sections', async ({ app, page }) => {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route(/hierarchy.*\/competition\?/, async (route) => {
    await held;
    await route.continue();
  });
  await app.open('/live');
  await expect(card(page, FOOTBALL)).toBeVisible();
  await expect(page.getByTestId('EventBaseGroupHeader.Text')).not.toContainText('Polska');
  release();
  await expect(page.getByTestId('EventBaseGroupHeader.Text')).toHaveText('Polska - Ekstraklasa');
});
