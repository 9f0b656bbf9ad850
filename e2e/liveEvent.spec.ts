import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect, test } from './fixture';
import { eventPath, expectAsked, scrollToMarket } from './marketsSteps';
import { isPressableAtOnce, nextFrames } from './pressable';
import { expectHome, inFront, tab, setBackground } from './shellSteps';
import { swipe } from './swipe';

const FOOTBALL = 'of#op:match:2001';
const TENNIS = 'of#op:match:2002';
const SAME_LEAGUE = 'of#op:match:1001';
const OFFER_SOCKET = '/online-api/v1/sportevents/web-notifications';

const livePath = (eventId: string) => `/live/mecz/${encodeURIComponent(eventId)}`;

const screen = (page: Page) => inFront(page, 'liveEventScreen');
const listCard = (page: Page, id: string) => inFront(page, `event_live_${id}`);
const scoreCard = (within: Locator, id: string) => within.getByTestId(`liveEventHeaderItem${id}`);
const firstCard = (page: Page) =>
  screen(page)
    .getByTestId(/^liveEventHeaderItem/)
    .first();
const firstPrice = (page: Page) =>
  screen(page).getByTestId('marketSelectionRowOddsButton.1').first();

const expectShown = (page: Page, id: string) =>
  expect(firstCard(page)).toHaveAttribute('data-testid', `liveEventHeaderItem${id}`);

/** The open questions of the live screens, as "type subject". */
async function expectOpen({ control }: Operator, ...expected: string[]) {
  const open = async () =>
    (await control.subscriptions())
      .filter(({ type }) => /details|match-info|Q_EVENTS|Q_LIVE_HIERARCHY/.test(type))
      .map(({ type, id, question: { ids, sport, eventsIds, paths } }) =>
        [type, ids ? id : (sport ?? eventsIds ?? paths ?? [])].flat().map(String).join(' '),
      )
      .sort();
  await expect.poll(open).toEqual(expected.sort());
}

const questionsOf = (eventId: string, sport: string) => [
  `subscribe-details ${eventId}`,
  `q-match-info ${sport}`,
];

for (const [sport, before, id, stage] of [
  ['pilka_nozna', FOOTBALL, 'of#op:match:102001', '1. połowa'],
  ['tenis', TENNIS, 'of#op:match:102002', '1. set'],
] as const) {
  test(`list and screen follow a match from its kick-off to its end: ${sport}`, async ({
    app,
    page,
    operator,
  }) => {
    const { control } = operator;
    const card = listCard(page, id);
    const listPrice = card.getByTestId(/^selection\./).first();
    const openMatch = () => card.getByTestId('matchTime').tap();
    const goBack = () => screen(page).getByTestId('LiveEventHeaderBackButton').tap();
    const marketNow = async () => (await control.offer({ id }))[0]!.markets[0]!;

    // A match that ends leaves after 30 s, and its successor kicks off 30 s later.
    await control.event({ id: before, status: 'ENDED' });
    await control.clock({ advance: 31 });
    await app.open('/live');
    await expect(page.getByTestId(/^event_live_/).first()).toBeVisible();
    await control.clock({ advance: 30 });
    await page.getByTestId(`tab-${sport}`).tap();
    await expect(card).toContainText(stage);
    await openMatch();
    await expect(firstCard(page)).toContainText(stage);
    await expect(firstCard(page)).toContainText(/Mecz00$/);
    await expect(firstPrice(page)).toBeEnabled();
    await app.scan();

    const atKickOff = (await firstCard(page).textContent()) ?? '';
    await control.clock({ advance: 30 });
    await expect(firstCard(page)).not.toHaveText(atKickOff);

    await control.event({ id, score: null });
    await expect(firstCard(page)).not.toContainText('Mecz');
    const [match] = await control.offer({ id });
    await expect(firstCard(page)).toContainText(match!.name.replace(' vs. ', ''));
    await control.event({ id, score: [1, 0] });
    await expect(firstCard(page)).toContainText(/Mecz10$/);
    await expect(firstPrice(page)).toBeDisabled();
    await goBack();
    await expect(card.getByTestId(/^fullScoreTitle(First|Second)/)).toHaveText(['1', '0']);
    await expect(listPrice).toBeDisabled();

    await openMatch();
    await expect(firstPrice(page)).toBeDisabled();
    await control.clock({ advance: 10 });
    const market = await marketNow();
    const price = market.selections[0]!.price.toFixed(2);
    await expect(firstPrice(page)).toHaveText(price);
    await firstPrice(page).tap();
    await expectAsked(operator, `${market.id} 1`);
    await goBack();
    await expect(listPrice).toHaveText(price);

    await openMatch();
    await expectShown(page, id);
    await control.event({ id, status: 'ENDED' });
    await expect(page).toHaveURL('/live');
    await control.clock({ advance: 30 });
    await expect(card).toHaveCount(0);
  });
}

test('after a link the end of the match leads home, and leaves the live tab on its list', async ({
  app,
  page,
  operator,
}) => {
  await app.open(livePath(FOOTBALL));
  await expectShown(page, FOOTBALL);
  await operator.control.event({ id: FOOTBALL, status: 'ENDED' });
  await expectHome(page);
  await tab(page, 'live').tap();
  await expect(page).toHaveURL('/live');
});

test('a match that kicks off on its open screen gets the live one in its place', async ({
  app,
  page,
  operator: { control },
}) => {
  await app.open(`/fantasy/classics/-/${encodeURIComponent('fa#op:match:5001')}`);
  await page.getByRole('link', { name: /^Iskra Dolina vs/ }).tap();
  await expect(page.getByTestId('startTime')).toBeVisible();
  await page.getByTestId('tab-BETBUILDER').tap();

  await control.event({ id: SAME_LEAGUE });
  await expectShown(page, SAME_LEAGUE);
  await expect(firstPrice(page)).toHaveText('+');
  await expect(firstCard(page)).toContainText(/Mecz00$/);
  await expect(page.getByTestId('startTime')).toHaveCount(0);

  await scoreCard(screen(page), SAME_LEAGUE).waitFor();
  await control.event({ id: SAME_LEAGUE, status: 'ENDED' });
  await expect(inFront(page, 'fantasy-event')).toBeVisible();
});

test('the kick-off leaves the tab and the search as they were, and takes no press in its moment', async ({
  app,
  page,
  operator: { control },
}) => {
  const titles = page.getByTestId('marketName');
  await app.open(eventPath(SAME_LEAGUE));
  await page.getByTestId('badge-tab-scorers').tap();
  await page.getByTestId('search-markets-thumbnail').tap();
  await page.keyboard.type('1x2');
  await expect(titles).toHaveText(['1X2', '1X2 bez marży']);

  const isPressable = page.evaluate(isPressableAtOnce, { shown: 'liveEventScreen' });
  await control.event({ id: SAME_LEAGUE });
  expect(await isPressable).toBe(false);
  await page.keyboard.type(' bez');
  await expect(titles).toHaveText(['1X2 bez marży']);
  await page.keyboard.press('Escape');
  await expect(titles).toHaveText(['Kto strzeli pierwszego gola', 'Strzelec pierwszego gola']);
  await expect(page.getByTestId('badge-tab-scorers')).toBeInViewport({ ratio: 0.9 });
});

test('the kick-off leaves the markets scrolled, opened and closed as they were', async ({
  app,
  page,
  operator: { control },
}) => {
  const titles = page.getByTestId('marketName');
  const target = titles.filter({ hasText: 'Gole drużyny' });
  const topIn = async (scroller: string) =>
    (await target.boundingBox())!.y - (await inFront(page, scroller).boundingBox())!.y;
  await app.open(eventPath(SAME_LEAGUE));
  await titles.filter({ hasText: /^1X2$/ }).tap();
  await scrollToMarket(page, target);
  // The app hears of the scroll with the next frame.
  await page.waitForFunction(nextFrames);
  const place = await topIn('markets-list');

  await control.event({ id: SAME_LEAGUE });
  await expectShown(page, SAME_LEAGUE);
  await expect.poll(() => topIn('liveEventMarkets')).toBeCloseTo(place, 0);
});

/** Follows how many rows of markets slide at once, at the most. */
const watchSlidingRows = (page: Page) =>
  page.evaluateHandle(() => {
    const seen = { most: 0 };
    requestAnimationFrame(function look() {
      const sliding = document.getAnimations().filter(({ effect }) => {
        const box = effect instanceof KeyframeEffect ? effect.target : null;
        return box?.parentElement?.dataset.testid === 'markets-list';
      });
      seen.most = Math.max(seen.most, sliding.length);
      requestAnimationFrame(look);
    });
    return seen;
  });

test('of 300 markets none slides at a goal, and at a pin only those in view', async ({
  app,
  page,
  operator: { control },
}) => {
  await control.reset({ seed: 1, running: false, markets: 300 });
  await control.event({ id: SAME_LEAGUE });
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.open(livePath(SAME_LEAGUE));
  await expect(firstPrice(page)).toBeVisible();
  const padlocks = screen(page).getByTestId('odds-button-padlock');
  const rows = await watchSlidingRows(page);
  const most = () => rows.evaluate((seen) => seen.most);

  await control.event({ id: SAME_LEAGUE, score: [1, 0] });
  await expect(padlocks.first()).toBeVisible();
  await control.clock({ advance: 11 });
  await expect(padlocks).toHaveCount(0);
  expect(await most()).toBe(0);

  await screen(page).getByRole('button', { name: 'Przypnij: Handicap', exact: true }).tap();
  await expect(screen(page).getByTestId('marketName').first()).toHaveText('Handicap');
  await expect.poll(most).toBeGreaterThan(0);
  expect(await most()).toBeLessThan(30);
});

test('a panel opens, gives way and closes, and the chat leaves it open; a bet builder is priced', async ({
  app,
  page,
}) => {
  const panelTab = (id: string) => screen(page).getByTestId(`outlineTab${id}`);
  await app.open(livePath(FOOTBALL));
  await panelTab('stream').tap();
  const picture = page.getByTestId('liveStream').frameLocator('iframe').getByRole('img');
  await expect(picture).toBeVisible();
  await app.scan();

  await panelTab('h2h').tap();
  await expect(page.getByTestId('liveStream')).toHaveCount(0);
  await panelTab('chat').tap();
  await expect(page).toHaveURL(/^[^?]+\/chat\?.*2001/);
  await page.goBack();
  await expect(page.getByTestId('live-event-h2h')).toBeVisible();
  await panelTab('h2h').tap();
  await expect(page.getByTestId('live-event-h2h')).toHaveCount(0);

  // The slip must know which event is shown, to ask what can still join its bet builder.
  await screen(page).getByTestId('tab-BETBUILDER').tap();
  await firstPrice(page).tap();
  await expect(screen(page).getByTestId('marketSelectionRowOddsButton.3').first()).toBeDisabled();

  await app.follow(livePath(TENNIS));
  await expectShown(page, TENNIS);
  await expect(panelTab('stream')).toBeDisabled();
  await app.follow(livePath('BROD#op:match:3002'));
  await panelTab('stream').tap();
  await expect(page.getByTestId('live-event-video-streaming')).toBeVisible();
});

test('the header leads to other matches, and the questions follow', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const abroad = (await control.offer({})).find(({ path }) => path === 'pilka_nozna/anglia/liga');
  const abroadId = abroad?.id ?? '';
  await control.event({ id: abroadId, status: 'LIVE' });
  await app.open(livePath(FOOTBALL));
  await firstCard(page).getByRole('checkbox').tap();

  await control.event({ id: SAME_LEAGUE, status: 'LIVE' });
  await scoreCard(screen(page), SAME_LEAGUE).getByText('Iskra Dolina').tap();
  await expectShown(page, SAME_LEAGUE);
  await expectOpen(operator, 'Q_LIVE_HIERARCHY', ...questionsOf(SAME_LEAGUE, 'pilka_nozna'));

  await page.getByTestId('LiveEventHeaderCompetitionsModal').tap();
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Polska - Ekstraklasa (2)');
  await app.scan();
  await page.getByRole('radio', { name: /^Anglia/ }).tap();
  await expectShown(page, abroadId);

  await page.getByTestId('LiveEventHeaderFavouritesModal').tap();
  await expectOpen(
    operator,
    'Q_LIVE_HIERARCHY',
    `q-match-info-by-ids ${FOOTBALL}`,
    ...questionsOf(abroadId, 'pilka_nozna'),
  );
  await app.scan();
  await scoreCard(page.getByTestId('FavouritesList'), FOOTBALL).tap();
  await expect(page.getByTestId('FavouritesList')).toHaveCount(0);
  await expectShown(page, FOOTBALL);
  const questions = ['Q_LIVE_HIERARCHY', ...questionsOf(FOOTBALL, 'pilka_nozna')];
  await expectOpen(operator, ...questions);

  await setBackground(page, true);
  await expectOpen(operator);
  await setBackground(page, false);
  await expectOpen(operator, ...questions);
  await control.sockets({ action: 'drop' });
  await expectOpen(operator, ...questions);
  await tab(page, 'sports').tap();
  await expectOpen(operator);
});

test('the scores stay, and lead on, while the prices of the chosen match are awaited', async ({
  app,
  page,
  operator: { control },
}) => {
  await control.event({ id: SAME_LEAGUE, status: 'LIVE' });
  await app.open(livePath(FOOTBALL));
  await expect(scoreCard(screen(page), SAME_LEAGUE)).toBeVisible();
  await control.sockets({ action: 'silence', path: OFFER_SOCKET });
  for (const [id, name] of [
    [SAME_LEAGUE, 'Iskra Dolina'],
    [FOOTBALL, 'Iskra Lipnik'],
  ] as const) {
    await scoreCard(screen(page), id).getByText(name).tap();
    await expectShown(page, id);
    await expect(firstPrice(page)).toHaveCount(0);
  }
});

test('a match that ends under another tab takes only its own screen, at the return', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.event({ id: SAME_LEAGUE, status: 'LIVE' });
  await app.open();
  await page.getByTestId(`competitor.${SAME_LEAGUE}.0`).tap();
  await expectShown(page, SAME_LEAGUE);

  // Its neighbour's card opens in the live tab, whose screen hears of the end too.
  await scoreCard(screen(page), FOOTBALL).getByText('Iskra Lipnik').tap();
  await expect(tab(page, 'live')).toHaveAttribute('aria-selected', 'true');
  await expectShown(page, FOOTBALL);
  await expect(scoreCard(screen(page), SAME_LEAGUE)).toBeVisible();
  await operator.control.event({ id: SAME_LEAGUE, status: 'ENDED' });
  await expect(scoreCard(screen(page), SAME_LEAGUE)).toHaveCount(0);
  await expectShown(page, FOOTBALL);

  await tab(page, 'popular').tap();
  await expect(screen(page)).toHaveCount(0);
  await expectHome(page);
});

test('a match that ends leads to the live list, not to another match that was opened before', async ({
  app,
  page,
  operator: { control },
}) => {
  await control.event({ id: SAME_LEAGUE, status: 'LIVE' });
  await app.open();
  await page.getByTestId(`competitor.${SAME_LEAGUE}.0`).tap();
  await scoreCard(screen(page), FOOTBALL).getByText('Iskra Lipnik').tap();
  await expectShown(page, FOOTBALL);
  await expect(firstPrice(page)).toBeVisible();

  await control.event({ id: FOOTBALL, status: 'ENDED' });
  await expect(listCard(page, SAME_LEAGUE)).toBeVisible();
  await expect(page).toHaveURL('/live');
});

test('a silent socket does not throw the customer off, and an unknown event says so', async ({
  app,
  page,
  operator,
}) => {
  await page.clock.install();
  await app.open(livePath(FOOTBALL));
  await expectShown(page, FOOTBALL);

  await operator.control.sockets({ action: 'silence', path: OFFER_SOCKET });
  await screen(page).getByTestId('outlineTabchat').tap();
  await expectOpen(operator);
  await page.goBack();
  await expect(firstPrice(page)).toBeVisible();
  await page.clock.runFor(12_000);
  await expect(firstPrice(page)).toBeVisible();

  await operator.control.sockets({ action: 'accept' });
  await app.follow(livePath('of#op:match:9'));
  await expect(firstPrice(page)).toHaveCount(0);
  await page.clock.runFor(8000);
  await expect(screen(page).getByText('Wydarzenie jest niedostępne')).toBeVisible();
  await expect(screen(page).getByRole('button', { name: 'Spróbuj ponownie' })).toBeVisible();
});

const favourite = (page: Page, id: string) => inFront(page, `liveEventItem_${id}`);

test('favourites come by star and swipe, outlive a restart, and go by swipe or at the final whistle', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  const groups = page.getByTestId('competitionName');
  await app.open('/live');
  await listCard(page, FOOTBALL).getByRole('checkbox').tap();
  await page.getByTestId('tab-tenis').tap();
  await swipe(listCard(page, TENNIS), 280);
  await expect(page.getByTestId('live-favourites-counter')).toHaveText('2');
  await expect(page).toHaveURL('/live');

  await page.reload();
  await page.getByTestId('tab-fav').tap();
  await expect(groups).toHaveCount(2);
  await expectOpen(
    operator,
    'Q_LIVE_HIERARCHY',
    `q-match-info-by-ids ${FOOTBALL} ${TENNIS}`,
    `subscribe-details ${FOOTBALL}`,
    `subscribe-details ${TENNIS}`,
  );
  await control.market({ id: `${FOOTBALL}#1`, selectionId: '1', price: 1.37 });
  await favourite(page, FOOTBALL).getByText('1.37').tap();
  await expectAsked(operator, `${FOOTBALL}#1 1`);
  await control.event({ id: FOOTBALL, score: [4, 1] });
  await expect(favourite(page, FOOTBALL)).toContainText('Mecz41');
  await app.scan();

  const league = groups.filter({ hasText: 'Ekstraklasa' });
  await league.tap();
  await expect(favourite(page, FOOTBALL)).toHaveCount(0);
  await league.tap();

  // Both events are held, so the screen changes in place. Tennis has no tab to close this panel by.
  await favourite(page, FOOTBALL).getByTestId(`competitor.${FOOTBALL}.0`).tap();
  await screen(page).getByTestId('outlineTabpreview').tap();
  const preview = page.getByTestId('live-event-tournament-preview');
  await expect(preview).toBeVisible();
  await page.getByTestId('LiveEventHeaderFavouritesModal').tap();
  await scoreCard(page.getByTestId('FavouritesList'), TENNIS).tap();
  await expectShown(page, TENNIS);
  await expect(preview).toHaveCount(0);
  await page.getByTestId('LiveEventHeaderBackButton').tap();

  await swipe(favourite(page, FOOTBALL), -280);
  await expect(groups).toHaveCount(1);

  await control.event({ id: TENNIS, status: 'ENDED' });
  await expect(page.getByRole('heading', { name: 'Brak ulubionych' })).toBeVisible();
  await expect(page.getByTestId('live-favourites-counter')).toHaveCount(0);
});

test('with slow answers every visit to the favourites and to an event ends on its content', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await app.open('/live');
  await listCard(page, FOOTBALL).getByRole('checkbox').tap();
  await control.sockets({ action: 'lag', path: OFFER_SOCKET, ms: 700 });

  for (const price of [1.37, 1.48]) {
    await page.getByTestId('tab-fav').tap();
    await favourite(page, FOOTBALL).getByTestId(`competitor.${FOOTBALL}.0`).tap();
    // The prices stand where they will stay, before the scores above them have come.
    const place = await firstPrice(page).boundingBox();
    await expectShown(page, FOOTBALL);
    expect(await firstPrice(page).boundingBox()).toEqual(place);

    await expectOpen(operator, 'Q_LIVE_HIERARCHY', ...questionsOf(FOOTBALL, 'pilka_nozna'));
    await control.market({ id: `${FOOTBALL}#1`, selectionId: '1', price });
    await expect(firstPrice(page)).toHaveText(String(price));
    await page.getByTestId('LiveEventHeaderBackButton').tap();
    await page.getByTestId('tab-pilka_nozna').tap();
    await expectOpen(operator, 'Q_LIVE_HIERARCHY', 'Q_EVENTS pilka_nozna');
  }

  await listCard(page, FOOTBALL).getByText('Iskra Lipnik').tap();
  await expectShown(page, FOOTBALL);
  await control.event({ id: FOOTBALL, status: 'ENDED' });
  await expect(page).toHaveURL('/live');
});
