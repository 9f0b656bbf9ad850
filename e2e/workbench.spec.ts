/*
 * Tests the workbench, a page of the app's building blocks, in a real browser where sizes,
 * scrolling and hit areas can be measured. The first group opens the whole bench in several views,
 * takes a picture and then looks for controls without a role, without a name, too low for a
 * finger, or wider than the page. The second opens single sections and tries behaviour that
 * depends on layout. The searching functions return descriptions of what they find, so an empty
 * list is a pass and a failure shows the elements concerned.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixture';

const MIN_TOUCH_HEIGHT = 40;
const CONTROL_ROLES = [
  'button',
  'link',
  'checkbox',
  'radio',
  'switch',
  'tab',
  'textbox',
  'searchbox',
] as const;

/**
 * Four of the eight possible combinations are enough for every pair of values to occur once: each
 * width meets both themes and both languages, and each theme meets both languages.
 */
const VIEWS = [
  { width: 360, theme: 'dark', language: 'pl' },
  { width: 360, theme: 'fantasy', language: 'en' },
  { width: 412, theme: 'dark', language: 'en' },
  { width: 412, theme: 'fantasy', language: 'pl' },
] as const;

for (const { width, theme, language } of VIEWS) {
  test(`at ${width} in the ${theme} theme every control has a name and room for a finger`, async ({
    app,
    page,
  }, testInfo) => {
    await page.setViewportSize({ width, height: 800 });
    await app.open(`/workbench?theme=${theme}`, { language });
    const bench = page.getByTestId('workbench-page');
    await expect(bench.getByRole('heading', { name: `Theme: ${theme}` })).toBeVisible();
    await expect(bench.getByTestId('fantasy-scope')).toHaveCSS(
      'background-color',
      'rgb(27, 67, 69)',
    );
    await expect(bench.getByTestId('dark-scope')).toHaveCSS('background-color', 'rgb(20, 50, 69)');

    // The picture comes first: feeling for the controls scrolls their rows.
    await page.setViewportSize({ width, height: await bench.evaluate((all) => all.scrollHeight) });
    await expect(
      bench.getByTestId('sticky-sample').getByText('Kolejka 3', { exact: true }),
    ).toBeVisible();
    await expect(bench.locator('img[src$="International.svg"]')).toHaveJSProperty('complete', true);
    const path = testInfo.outputPath(`kit-${theme}-${width}.png`);
    await page.screenshot({ path, scale: 'css' });
    await testInfo.attach('the whole kit', { path });

    const controls = anyControl(bench);
    // On a page with no controls the searches below would find nothing to complain about, so a
    // fair number is demanded first.
    expect(await controls.count()).toBeGreaterThan(100);

    // What can be reached with the keyboard but is neither a native control nor given a role would
    // be announced as nothing in particular. The role-based search cannot find such elements,
    // hence this one by attribute.
    const withoutRole = bench.locator('[tabindex="0"]:not([role], button, a, input, textarea)');
    expect.soft(await markupOf(withoutRole), 'without a role').toEqual([]);
    // A pattern of nothing but blanks picks out controls whose accessible name is empty.
    expect.soft(await markupOf(anyControl(bench, /^\s*$/)), 'without a name').toEqual([]);
    expect
      .soft(await controls.evaluateAll(findLowTargets, MIN_TOUCH_HEIGHT), 'too low')
      .toEqual([]);
    expect.soft(await bench.evaluate(findTooWide), 'wider than the page').toEqual([]);
  });
}

test.describe('pieces that need a real layout', () => {
  test('a press just outside a small button counts', async ({ app, page }) => {
    await app.open('/workbench?section=modals');
    const button = page.getByTestId('open-modal-plain');
    await button.scrollIntoViewIfNeeded();
    // A screen that has just opened takes no press, and may still move.
    await expect(async () => {
      // Measured again on each attempt, because the button may have moved. The click lands 3
      // pixels above its upper edge, where just an enlarged touch area can catch it.
      const { x, y } = await boxOf(button);
      await page.mouse.click(x + 20, y - 3);
      await expect(page.getByRole('dialog')).toBeVisible({ timeout: 1000 });
    }).toPass();
  });

  for (const testId of ['plain-list', 'virtual-list']) {
    test(`the ${testId} brings an item to its middle`, async ({ app, page }) => {
      await app.open('/workbench?section=lists');
      const list = page.getByTestId(testId);
      const item = list.getByRole('button', { name: 'Kolejka 5', exact: true });
      await list.scrollIntoViewIfNeeded();
      // A normal tap would first scroll the item into view and so do part of the list's work. The
      // bare event leaves all the scrolling to the list.
      await item.dispatchEvent('click');
      await expect
        .poll(async () => Math.abs((await middleOf(item)) - (await middleOf(list))))
        .toBeLessThan(5);
    });
  }

  test('views learn that they have come into the window, also in a nested scroll area', async ({
    app,
    page,
  }) => {
    await app.open('/workbench?section=theme,icons,buttons,lists,motion');
    const sample = page.getByTestId('in-view-sample');
    const firstRow = page.getByTestId('sticky-sample').getByText('Kolejka 1', { exact: true });
    await expect(sample).toHaveText('Out of view');
    // The rows are not even drawn until their scroll area comes into the window, which the count
    // of 0 shows. Scrolling to it below makes them appear.
    await expect(firstRow).toHaveCount(0);
    await sample.scrollIntoViewIfNeeded();
    await expect(sample).toHaveText('In view');
    await page.getByTestId('sticky-sample').scrollIntoViewIfNeeded();
    await expect(firstRow).toBeVisible();
    await page.getByRole('heading', { name: 'Theme: dark' }).scrollIntoViewIfNeeded();
    await expect(sample).toHaveText('Out of view');
  });

  test('a head shrinks to half while its content scrolls, and grows back', async ({
    app,
    page,
  }) => {
    // Asks for motion explicitly, so that the outcome does not depend on the reduced-motion
    // setting of the browser.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await app.open('/workbench?section=motion');
    const head = page.getByTestId('shrinking-head');
    const toTop = page.getByRole('button', { name: 'Wróć na górę' });
    // Reaching this button is what scrolls the content, and that makes the head shrink from 80 to
    // 40 pixels. Tapping it scrolls back.
    await toTop.scrollIntoViewIfNeeded();
    await expect(head).toHaveCSS('height', '40px');
    await toTop.tap();
    await expect(head).toHaveCSS('height', '80px');
  });

  test('content follows its tab, and a web view tells its address', async ({ app, page }) => {
    await app.open('/workbench?section=motion,content');
    await page.getByTestId('tab-2. połowa').tap();
    await expect(page.getByText('Statystyki: 2. połowa')).toBeVisible();
    await expect(page.getByText('Web view at: Poland.svg')).toBeVisible();
  });

  test('a link opens its path in the app, from a screen and from a toast', async ({
    app,
    page,
  }) => {
    await app.open('/workbench?section=content,toasts');
    await page.getByRole('link', { name: 'Wiersze wydarzeń' }).tap();
    await expect(page).toHaveURL('/workbench/events');
    await page.goBack();
    await page.getByTestId('show-toast-error').tap();
    await page.getByTestId('toast-link').tap();
    await expect(page).not.toHaveURL(/workbench/);
  });
});

/**
 * Joins one locator per role into a single one that matches any of them. Without a name the roles
 * alone decide.
 */
function anyControl(within: Locator, name?: RegExp) {
  return CONTROL_ROLES.map((role) => within.getByRole(role, { name })).reduce((a, b) => a.or(b));
}

/**
 * The first 300 characters are enough to recognise an element in the report of a failure.
 */
function markupOf(found: Locator) {
  return found.evaluateAll((all) => all.map((element) => element.outerHTML.slice(0, 300)));
}

async function boxOf(element: Locator) {
  return element.evaluate((self) => {
    const { x, y, width } = self.getBoundingClientRect();
    return { x, y, width };
  });
}

async function middleOf(element: Locator) {
  const { x, width } = await boxOf(element);
  return x + width / 2;
}

/** Runs in the page. Feels along each control's height for the points at which a tap reaches it. */
function findLowTargets(controls: HTMLElement[], minHeight: number) {
  return controls.flatMap((control) => {
    // A link within a sentence is as high as its line and cannot be made higher without tearing
    // the text apart, so it is let off, as are disabled controls.
    const isInRunningText = getComputedStyle(control).display === 'inline';
    if (isInRunningText || control.matches(':disabled, [aria-disabled=true]')) return [];
    // A press on a text field's frame focuses the field.
    const frame = control.matches('input, textarea') && control.closest('[role=presentation]');
    const target = frame || control;
    // elementFromPoint knows nothing outside the window, so the target is brought to the middle
    // first, with room to probe above and below.
    target.scrollIntoView({ block: 'center', inline: 'center' });
    const { x, y, width, height } = target.getBoundingClientRect();
    let reach = 0;
    // Probes pixel by pixel from 40 above the middle to 39 below. A button 40 high is hit from -20
    // to 19, which makes 40 and passes; at 30 high it reaches 30 and is reported, unless its touch
    // area extends beyond its box. Whatever covers the target lowers the count.
    for (let step = -minHeight; step < minHeight; step++) {
      if (target.contains(document.elementFromPoint(x + width / 2, y + height / 2 + step))) reach++;
    }
    return reach < minHeight ? [`${control.ariaLabel ?? control.textContent}: ${reach}`] : [];
  });
}

/** Runs in the page. What stands in a row that scrolls sideways may stick out. */
function findTooWide(bench: HTMLElement) {
  // Climbs the parents until one scrolls sideways. The bench ends the climb and is not asked
  // itself, so its own overflow excuses nothing.
  const isInScrollingRow = ({ parentElement: parent }: Element): boolean =>
    parent !== null &&
    parent !== bench &&
    (getComputedStyle(parent).overflowX === 'auto' || isInScrollingRow(parent));

  return [...bench.querySelectorAll('*')]
    .filter((element) => {
      const { left, right } = element.getBoundingClientRect();
      // Half a pixel on either side is left for rounding.
      return (left < -0.5 || right > innerWidth + 0.5) && !isInScrollingRow(element);
    })
    .map((element) => element.outerHTML.slice(0, 300));
}
