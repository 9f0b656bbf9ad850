/*
 * Covers what stands at the top of the home page: the banners, the quick links, the sports, and
 * the way to the list of top odds. The banners are moved by real touch or mouse input, and each
 * move waits until the expected banner rests in front, because presses are ignored for a moment
 * after a drag. Prices, flags and failures are set through the operator's control, whose notes of
 * requests also tell how often the banners' document was fetched.
 */
import type { Locator, Page } from '@playwright/test';
import { LEGACY_PATH } from '../operator/offer/feeds/paths';
import { expect, test } from './fixture';
import { setBackground, tab } from './shellSteps';

const MATCH = 'of#op:match:1001';
const SECOND = 'of#op:match:1002';

const banner = (page: Page, id: string) => page.getByTestId(`carousel-item-${id}`);
/**
 * A banner without a box gives NaN, which equals no number, so a poll on it goes on instead of
 * throwing.
 */
const leftOf = async (view: Locator) => Math.round((await view.boundingBox())?.x ?? Number.NaN);
const card = (within: Page | Locator, id: string) => within.getByTestId(`base-event-wrapper-${id}`);

/** Where the banners have their buttons. */
async function lowerEdgeOf(page: Page) {
  // A carousel at 100 with a height of 200 gives 280, 20 pixels above its lower edge.
  const { y, height } = (await page.getByTestId('carousel').boundingBox())!;
  return y + height - 20;
}

/**
 * A finger across the lower edge of the banners. Click afterwards: the browser swallows the first
 * tap after a fling.
 */
async function swipeTo(page: Page, id: string, direction: 'on' | 'back' = 'on') {
  await expect(banner(page, id)).toBeVisible();
  await expect(page.getByTestId('boot-splash')).toBeHidden();
  const y = await lowerEdgeOf(page);
  // From right to left brings the next banner, and the reversed list the one before.
  const way = [270, 240, 200, 150, 100, 50];
  if (direction === 'back') way.reverse();
  // Playwright's touchscreen can only tap, so the drag is sent as raw touch events over Chromium's
  // own protocol.
  const session = await page.context().newCDPSession(page);
  // The added `undefined` is the lifting of the finger. The steps are a touchStart at 270,
  // touchMoves from 240 to 50, and a touchEnd without points.
  for (const [step, x] of [...way, undefined].entries()) {
    await session.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : x ? 'touchMove' : 'touchEnd',
      touchPoints: x ? [{ x, y }] : [],
    });
  }
  await expectAtRest(page, id);
}

/** In front, and past the moment after a drag in which a banner takes no press. */
async function expectAtRest(page: Page, id: string) {
  // A banner in front has its left edge at 8.
  await expect.poll(() => leftOf(banner(page, id))).toBe(8);
  await page.waitForTimeout(250);
}

test('banners turn in a loop under a finger, which picks nothing on its way, and lead on', async ({
  app,
  page,
}) => {
  const goHome = () => tab(page, 'popular').click();
  await app.open();
  await page.getByRole('button', { name: 'Graj na żywo' }).tap();
  await expect(page).toHaveURL(/^[^?]*\/live/);
  await goHome();
  await page.getByRole('link', { name: 'Freebet 20 PLN' }).tap();
  await expect(page).toHaveURL('/promotions');
  await page.goBack();

  // Going back arrives at b4 and the next move on at b1, so the loop is crossed in both
  // directions.
  await swipeTo(page, 'b4', 'back');
  await swipeTo(page, 'b1');
  await swipeTo(page, 'b2');
  await banner(page, 'b2').getByRole('link').click();
  await expect(page.getByTestId('prematchEventScreen')).toContainText('Grom Wola');
  await goHome();

  await swipeTo(page, 'b3');
  // The finger has crossed the height at which the odds buttons stand several times, and none of
  // them may have taken it for a press.
  await expect(page.locator('[aria-pressed=true]')).toHaveCount(0);
  await page.getByRole('button', { name: 'Sprawdź kursy' }).click();
  await expect(page).toHaveURL('/competition/margin-zero');
});

test("a banner's odds go on the slip and follow the market; closed, it is fetched once more", async ({
  app,
  page,
  operator: { control },
}) => {
  const odds = banner(page, 'b2').getByTestId('carouselOddButton');
  const fetches = async () => (await control.requests({ path: '/cdn/bot_config.json' })).length;
  await app.openAs('karol');
  await swipeTo(page, 'b2');
  await expect(banner(page, 'b5')).toBeAttached();
  // A signed-in customer gets b5 and not b4, which a visitor was shown.
  await expect(banner(page, 'b4')).toHaveCount(0);

  await odds.first().click();
  await expect(card(page, MATCH).getByTestId('selection.1')).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.4 });
  await expect(odds).toHaveText(['Iskra Dolina2.40', 'Remis3.30', 'Grom Wola3.50']);
  await app.scan();
  await odds.first().click();
  await expect(page.locator('[aria-pressed=true]')).toHaveCount(0);

  // A drag that has come to rest turns the page if it was long, and picks nothing.
  const y = await lowerEdgeOf(page);
  // Each row is start, end and the banner expected in front. 70 pixels to the left are too short
  // and b2 stays, 160 turn to b3, and 160 to the right come back to b2.
  for (const [from, to, inFront] of [
    [250, 180, 'b2'],
    [250, 90, 'b3'],
    [90, 250, 'b2'],
  ] as const) {
    await page.mouse.move(from, y);
    await page.mouse.down();
    await page.mouse.move(to, y, { steps: 8 });
    // The pause and the last single pixel bring the speed down to almost nothing before the
    // release, so that the length of the drag decides and not its swing.
    await page.waitForTimeout(100);
    await page.mouse.move(to + 1, y);
    await page.mouse.up();
    await expectAtRest(page, inFront);
  }
  await expect(page.locator('[aria-pressed=true]')).toHaveCount(0);

  // Taps, price changes and drags have not fetched the document again. Only the closing of the
  // market below does, and the match going live after it adds no third fetch.
  expect(await fetches()).toBe(1);
  await control.market({ id: `${MATCH}#1`, state: 'RESULTED' });
  await expect(odds.getByTestId('odds-button-padlock')).toHaveCount(3);
  await expect.poll(fetches).toBe(2);
  await control.event({ id: MATCH, score: [1, 0] });
  await expect(card(page, MATCH).getByTestId('liveBadge')).toBeVisible();
  expect(await fetches()).toBe(2);
  // The banners' document was read before the kick-off.
  await banner(page, 'b2').getByRole('link').click();
  // The score 1 and 0 follows the label without spaces in the screen's text.
  await expect(page.getByTestId('liveEventScreen')).toContainText(/Mecz10/);
  await page.goBack();

  // An ended match takes its banner away, and the next one has to move to the front without a
  // touch.
  await control.event({ id: MATCH, status: 'ENDED' });
  await expect(banner(page, 'b2')).toHaveCount(0);
  await expect.poll(() => leftOf(banner(page, 'b3'))).toBe(8);
});

test('each quick link leads to its screen', async ({ app, page }) => {
  await app.open();
  for (const [name, address] of Object.entries({
    Ekstraklasa: /\/competition\/pilka_nozna\/polska\/ekstraklasa/,
    Gridora: /\/gridora$/,
    'Czat typera': /\/chat$/,
    Promocje: /\/promotions$/,
    'Sporty wirtualne': /\/virtual-sports$/,
    'Mecze Fantasy': /\/fantasy$/,
  })) {
    // The links are on the home page, so each round goes back there first.
    await app.follow('/');
    await page.getByTestId('quick-links').getByRole('link', { name }).tap();
    await expect(page).toHaveURL(address);
  }
});

test('with fewer flags come the sports and the top odds, whose list fills at each visit', async ({
  app,
  page,
  operator: { control },
}) => {
  const screen = page.getByTestId('marginZeroScreen');
  const off = ['watchers', 'fantasy', 'gridora', 'virtualSportsMobile'];
  // Gives `watchersEnabled`, `fantasyEnabled` and so on, each with the string 'false'.
  await control.set({ features: Object.fromEntries(off.map((it) => [`${it}Enabled`, 'false'])) });
  await app.open('/', { language: 'en' });
  await expect(card(page, MATCH)).toContainText('Poland');
  await page.getByRole('link', { name: 'Tennis' }).tap();
  await expect(page).toHaveURL(/\/competition\/tenis/);

  // The price differs between the two visits, so a list kept from the first would fail the second.
  // Both values have two decimals that `String` keeps, whereas 2.10 would turn into '2.1'.
  for (const price of [2.05, 2.15]) {
    await control.market({ id: `${SECOND}#901`, selectionId: '1', price });
    await tab(page, 'popular').tap();
    await page.getByRole('link', { name: 'Top odds' }).tap();
    // These are the ordinary odds 2.10, 3.30 and 3.50 without the margin. Their inverses add up to
    // about 1.065, and 2.10 times that is 2.24.
    await expect(card(screen, MATCH).getByTestId('odds')).toHaveText(['2.24', '3.51', '3.73']);
    await expect(card(screen, SECOND).getByTestId('odds').first()).toHaveText(String(price));
    await app.scan();
    await screen.getByRole('button', { name: 'Back' }).tap();
    await expect(screen).toHaveCount(0);
    // Set at the end of a round, so the second visit is the one that has to fill its list from
    // late answers.
    await control.sockets({ action: 'lag', path: LEGACY_PATH, ms: 200 });
  }
});

test('top odds that fail to load can be asked for again, and come anew after a night', async ({
  app,
  page,
  operator: { control },
}) => {
  const path = '/online-api/v1/betting-offer/configuration/margin';
  // 99 failures outlast the attempts that the app makes by itself, so the error stays until
  // `times: 0` ends it below.
  await control.fail({ path, status: 500, times: 99 });
  await page.clock.install();
  await app.open('/competition/margin-zero');
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await expect(retry).toBeVisible();
  await app.scan();

  // The app also asks again by itself, and must not be the first.
  await page.clock.pauseAt(Date.now() + 1000);
  await control.fail({ path, times: 0 });
  await retry.tap();
  await page.clock.resume();
  await card(page.getByTestId('marginZeroScreen'), SECOND).getByTestId('selection.1').tap();
  await expect(page.getByTestId('betSlipBanner')).toContainText('2.02');

  // With both events ended the list is empty, so the six odds at the end must come from asking
  // again after the return from the background.
  for (const id of [MATCH, SECOND]) await control.event({ id, status: 'ENDED' });
  await expect(page.getByText('Brak wyników')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Marża 0%' })).toHaveCount(1);

  await setBackground(page, true);
  await control.clock({ advance: 60 });
  await setBackground(page, false);
  await expect(page.getByTestId('marginZeroScreen').getByTestId('odds')).toHaveCount(6);
});
