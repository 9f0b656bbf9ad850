/*
 * Measures in a real page whether prices, amounts, odds arrows and tile names still have room when
 * the text is enlarged or the phone is narrow. Long or freshly moved prices are set at the
 * operator, the app opens with a stored text scale, and a function run in the page returns the
 * texts that are cut, so an empty list is a pass. An empty list is also what a blank screen gives,
 * and what lies outside the window is not judged. That is why the tests wait for something visible
 * before they measure.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { match } from './slipOffer';
import { openSlip, setStake } from './slipSteps';

const LEAGUE = '/competition/pilka_nozna/polska/ekstraklasa';

/** The prices, their arrows and the amounts in the window that end in dots, or reach out of their button or of a box that hides the rest. */
const cutFigures = (page: Page) =>
  page.evaluate(() => {
    const isCut = (text: Element) => {
      const { left, right, top, width } = text.getBoundingClientRect();
      // What has no width is not displayed, and what starts above or below the window is not on
      // show, so neither counts as cut.
      if (width === 0 || top < 0 || top > innerHeight) return false;
      if (left < 0 || right > innerWidth) return true;
      const button = text.closest('button, [role="button"]')?.getBoundingClientRect();
      if (button && (left < button.left || right > button.right)) return true;
      // Climbs from the text outwards. The first box that hides its sideways overflow and really
      // has some gives the verdict, and boxes further out are not asked. The spare pixel absorbs
      // rounding: with a clientWidth of 100, a scrollWidth of 101 is passed over and 102 is
      // judged.
      for (let box: Element | null = text; box; box = box.parentElement) {
        if (getComputedStyle(box).overflowX === 'hidden' && box.scrollWidth > box.clientWidth + 1)
          return box.contains(text) && right > box.getBoundingClientRect().right + 1;
      }
      return false;
    };
    // The ellipsis style alone proves nothing, for the dots appear only once the text is wider
    // than its box.
    const ends = (text: Element) =>
      getComputedStyle(text).textOverflow === 'ellipsis' && text.scrollWidth > text.clientWidth;
    const arrows = [...document.querySelectorAll('[data-testid^="odds-arrow"]')];
    // Two decimals make a figure: 125.50 and 53,50 are looked at, the 2.5 of a line is not. Arrows
    // carry no figure of their own, so they are judged by place alone and reported by the text
    // beside them.
    return [...document.querySelectorAll('[dir="auto"]')]
      .filter((text) => /\d[.,]\d\d\b/.test(text.textContent ?? '') && (ends(text) || isCut(text)))
      .map((text) => text.textContent)
      .concat(
        arrows.filter(isCut).map((arrow) => `the arrow of ${arrow.parentElement?.textContent}`),
      );
  });

test('at the largest text size no price and no amount is cut', async ({ app, page, operator }) => {
  const { control } = operator;
  await control.customer({ id: 101, balance: { MAIN_CUSTOMER_ACCOUNT_BALANCE: 1_234_567.89 } });
  await control.market({ id: `${match(1001)}#1`, selectionId: '1', price: 125.5 });
  await control.market({ id: `${match(1002)}#1`, selectionId: '1', price: 12_345.67 });
  await control.sampleBets({ id: 101 });
  // Soft, so that a cut figure on one screen does not keep the later screens from being measured.
  const expectWhole = async () => expect.soft(await cutFigures(page)).toEqual([]);

  await app.openAs('jan', LEAGUE, { storage: { textScale: '2' } });
  // Otherwise the text size is not what this flow says.
  await expect(page.getByText('Iskra Dolina')).toHaveCSS('font-size', '15.6px');
  await page.getByText('125.50').click();
  await page.getByText('4.00').first().click();
  await expectWhole();
  await openSlip(page);
  await setStake(page, '1234,5');
  await expectWhole();
  // From here on at the narrowest, where two fields share the row.
  await page.setViewportSize({ width: 320, height: 780 });
  await page.getByTestId('tab-multiwin').click();
  await expect(page.getByTestId('count-input')).toBeVisible();
  await expectWhole();

  for (const [path, text] of [
    ['/my-bets', 'Możliwa wygrana'],
    ['/profile', 'Freebet'],
    ['/live', 'Polska - Ekstraklasa'],
  ] as const) {
    // The wait for a text of the new screen comes before measuring, since a screen still loading
    // has no figures and would pass.
    await app.follow(path);
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await expectWhole();
  }

  // The live list has the narrowest buttons, and they hold the arrow of a change too.
  await control.market({ id: `${match(2001)}#1`, selectionId: '1', price: 125 });
  await expect(page.getByTestId('odds-arrow-up')).toBeVisible();
  await expectWhole();
});

test('on the narrowest phones larger names stay in their tiles, and amounts on one line', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 780 });
  await app.openAs('jan', '/profile', { storage: { textScale: '1.3' } });
  const tiles = page.getByTestId(/^navigation-button-/);
  // evaluateAll does not wait, so without this count it could run on no tiles at all and pass.
  await expect(tiles).toHaveCount(8);
  const tooWide = (all: Element[]) =>
    all.filter((tile) => tile.scrollWidth > tile.clientWidth).map((tile) => tile.textContent);
  expect(await tiles.evaluateAll(tooWide)).toEqual([]);

  // An amount that wrapped would be about twice as high as one that did not, so equal heights mean
  // that the longer one kept to its line.
  const heightOf = async (amount: string) => (await page.getByText(amount).boundingBox())?.height;
  expect(await heightOf('100 PLN')).toBe(await heightOf('50 PLN'));
});

for (const textScale of ['1', '1.3']) {
  test(`text size ${textScale}: on the narrowest phones no price of the live list is cut`, async ({
    app,
    page,
    operator: { control },
  }) => {
    // By now tennis is in its third set, and volleyball in its fourth.
    await control.clock({ advance: 300 });
    await app.open('/live', { storage: { textScale } });

    for (const [sport, number] of [
      ['pilka_nozna', 2001],
      ['tenis', 2002],
      ['siatkowka', 2004],
    ] as const) {
      await page.getByTestId(`tab-${sport}`).click();
      const [event] = await control.offer({ id: match(number) });
      const { id, selections } = event!.markets[0]!;
      for (const width of [320, 330, 360]) {
        await page.setViewportSize({ width, height: 780 });
        // Each has just moved, and has its arrow.
        for (const [index, selection] of selections.entries()) {
          // The width makes the price new each time. The first selection gets 18.95 at 320, 19.05
          // at 330 and 19.35 at 360, so there is a change to show an arrow for and a text to wait
          // for. The list holds three prices, so a market with a fourth selection would need
          // another.
          const price = [18.75, 88, 2.88][index]! + (width % 100) / 100;
          await control.market({ id, selectionId: selection.id, price });
          await expect(page.getByText(price.toFixed(2))).toBeVisible();
        }
        expect.soft(await cutFigures(page), `${sport} at ${width}`).toEqual([]);
      }
    }
  });
}
