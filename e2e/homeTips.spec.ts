/*
 * Checks the three sections of tips on the home page: combos, bet builders and player props.
 * `SECTIONS` drives both the test made for each section and the comparison of skeletons with
 * cards. What lands on the slip is read from the operator, from the question by which the app asks
 * for a price, and not just from the page. Feeds are silenced or dropped, and the page's clock
 * moved, to play through loading, giving up and coming back.
 */
import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { NOTIFICATIONS_PATH } from '../operator/offer/feeds/paths';
import { expect, test } from './fixture';
import { eventScreen } from './marketsSteps';
import { openSlip, placeBet, placeButton, slipBanner, slipCards, slipSheet } from './slipSteps';

const SLIP_PATH = '/online-api/v1/bet-slip';
const MATCH = 'of#op:match:1001';
const SHOTS = `${MATCH}#236#player=sr:player:7#total=1.5`;

/**
 * Each pick is a market id, a space and a selection id, the form that `picksOnSlip` builds. In the
 * second section the last pick is selection 12 of the market with `total=2.5`. The test of silent
 * feeds pairs skeletons and cards by their index here.
 */
const SECTIONS = [
  {
    list: 'cotd-list',
    loader: 'cotd-list-loader',
    flag: 'comboBetEnabled',
    card: 'cotd-item-1',
    picks: [`${MATCH}#1 1`, 'of#op:match:1002#1 1'],
  },
  {
    list: 'bbotd-list',
    loader: 'bbotd-list-loader',
    flag: 'betBuilderOfTheDayEnabled',
    card: 'bbotd-item-5',
    picks: [`${MATCH}#1 1`, `${MATCH}#18#total=2.5 12`],
  },
  {
    list: 'player-props-list',
    loader: 'playerPropsLoader',
    flag: 'playerPropsEnabled',
    card: `player-props-item-${SHOTS}`,
    picks: [`${SHOTS} 12`],
  },
];

/**
 * A room is the place that a section holds, with skeletons or with cards, so the count tells how
 * many sections are shown.
 */
const rooms = (page: Page) => page.getByTestId(/-list-room$/);

const scrollTo = (page: Page, list: string) =>
  page.getByTestId(`${list}-room`).evaluate((room) => room.scrollIntoView({ block: 'center' }));

/** What the app has asked the operator to price. */
async function picksOnSlip({ control }: Operator) {
  // An empty slip has no such question, and the result is then an empty list rather than an error.
  const asked = (await control.subscriptions()).find(({ type }) => type === 'Q_CALCULATE');
  const bet = asked?.question.bet as { selections: Record<string, string>[] } | undefined;
  return bet?.selections.map(({ marketId, selectionId }) => `${marketId} ${selectionId}`) ?? [];
}

async function setFeeds({ control }: Operator, ...actions: ('silence' | 'accept' | 'drop')[]) {
  // Each action reaches both feeds before the next one starts. With accept before drop, a feed
  // that connects again after the drop finds the operator answering.
  for (const action of actions)
    for (const path of [NOTIFICATIONS_PATH, SLIP_PATH]) await control.sockets({ action, path });
}

for (const { list, flag, card, picks } of SECTIONS) {
  test(`${flag} alone shows its section, whose button fills and empties the slip`, async ({
    app,
    page,
    operator,
  }) => {
    // Flags are sent as strings. For the first section this gives `comboBetEnabled` 'true' and the
    // other two 'false'.
    const features = Object.fromEntries(SECTIONS.map((it) => [it.flag, String(it.flag === flag)]));
    await operator.control.set({ features });
    await app.open();
    await scrollTo(page, list);
    await expect(rooms(page)).toHaveCount(1);

    const button = page.getByTestId(card).locator('[aria-pressed]');
    await button.tap();
    await expect(button).toHaveAttribute('aria-pressed', 'true');
    await expect.poll(() => picksOnSlip(operator)).toEqual(picks);
    // The price is taken from the button itself, so the banner has to agree with whatever the
    // section shows.
    await expect(slipBanner(page)).toContainText(
      (await button.getByText(/^\d+\.\d\d$/).textContent())!,
    );

    await button.tap();
    await expect(slipBanner(page)).toBeHidden();
    await expect.poll(() => picksOnSlip(operator)).toEqual([]);
  });
}

test('a combo beside another pick of its match locks the slip; alone it is placed at its price', async ({
  app,
  page,
  operator,
}) => {
  const button = page.getByTestId('cotd-item-1').getByTestId('cotd-selection-button');
  await app.openAs('karol');
  const draw = page.getByTestId(`base-event-wrapper-${MATCH}`).locator('[aria-pressed]').nth(1);
  await draw.tap();
  await scrollTo(page, 'cotd-list');
  // The total of 3.36 appears only after this change. Waiting for it before the tap makes sure
  // that the combo goes on the slip at the moved price.
  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 1.77 });
  await expect(button).toContainText('3.36');
  await button.tap();

  await openSlip(page);
  await expect(slipSheet(page)).toContainText('Typów z tego samego wydarzenia nie można łączyć');
  await expect(placeButton(page)).toBeDisabled();

  // The draw was picked before the combo, so it is the first card. Without it no two picks share a
  // match, and the bet can be placed.
  await slipCards(page).first().getByRole('button', { name: /Usuń/ }).tap();
  await placeBet(page);
  expect(await operator.control.bets()).toMatchObject([{ type: 'accumulator', totalPrice: 3.36 }]);
});

test('silent feeds hold the room of their cards, go after the deadline and come back late', async ({
  app,
  page,
  operator,
}) => {
  // Measures a box relative to the top of its room, because scrolling puts each room elsewhere in
  // the window. Among the skeletons it takes the second element with that id, for a card the
  // first.
  const boxIn = async (list: string, testId: string) => {
    const room = page.getByTestId(`${list}-room`);
    await scrollTo(page, list);
    await expect(room.getByTestId(testId).last()).toBeAttached();
    const { y: top } = (await room.boundingBox())!;
    const box = (await room
      .getByTestId(testId)
      .nth(testId === 'datapreview-loader' ? 1 : 0)
      .boundingBox())!;
    return { ...box, y: box.y - top };
  };
  await setFeeds(operator, 'silence');
  // The page's clock is replaced before the app opens, so that the app's own timers already run on
  // it and can be moved forward.
  await page.clock.install();
  await app.open();
  const skeletons = [];
  for (const { list, loader } of SECTIONS) {
    skeletons.push(await boxIn(list, 'datapreview-loader'));
    await expect(page.getByTestId(loader)).toBeVisible();
  }

  // Passes the deadline after which the app gives up on silent feeds and removes the rooms.
  await page.clock.fastForward(10_000);
  await expect(rooms(page)).toHaveCount(0);

  await setFeeds(operator, 'accept', 'drop');
  // Gives the dropped feeds time to connect again, on the page's clock.
  await page.clock.fastForward(5000);
  await expect(rooms(page)).toHaveCount(3);
  for (const [index, { list, card }] of SECTIONS.entries())
    expect(await boxIn(list, card)).toEqual(skeletons[index]);
});

test("a long bet's details put all its legs on the slip, and close", async ({
  app,
  page,
  operator,
}) => {
  const details = page.getByRole('dialog');
  await app.open();
  await scrollTo(page, 'cotd-list');
  await page.getByTestId('cotd-item-2').getByRole('button', { name: 'Szczegóły' }).tap();
  await expect(details.getByTestId('cotd-selection-list')).toHaveCount(5);
  await app.scan();
  await details.getByTestId('cotd-selection-button').tap();
  await expect(details).toBeHidden();
  await expect.poll(() => picksOnSlip(operator)).toHaveLength(5);

  await scrollTo(page, 'bbotd-list');
  await page.getByTestId('bbotd-item-6').getByTestId('bbotd-header-home').tap();
  await expect(details.getByTestId('bbotd-selection-list')).toHaveCount(3);
});

test("without player pages a player's card opens his match; the tips are asked for only at home", async ({
  app,
  page,
  operator,
}) => {
  const questions = async () =>
    (await operator.control.subscriptions()).filter(({ type }) => /COMBO|PLAYER_PROPS/.test(type));
  await operator.control.set({
    features: { advancedPlayerPropsEnabled: 'false', comboBetEnabled: 'false' },
  });
  await app.open();
  await scrollTo(page, 'player-props-list');
  const card = page.getByTestId(`player-props-item-${SHOTS}`);
  await card.getByText('Nowak').waitFor();
  // Two questions remain although the combos are switched off. They are counted after the card is
  // visible, so they have been sent by then.
  expect(await questions()).toHaveLength(2);

  await card.getByText('Nowak').tap();
  await expect(eventScreen(page)).toBeVisible();
  await expect.poll(questions).toEqual([]);

  // Nobody asks for the tips at this moment, so 2.75 on the way back shows that the card was
  // filled anew.
  await operator.control.market({ id: SHOTS, selectionId: '12', price: 2.75 });
  await page.goBack();
  await expect(card).toContainText('2.75');
});
