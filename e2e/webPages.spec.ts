/*
 * Tests web pages shown in frames inside the app: inline pages, whole-screen pages, widgets and an
 * event's statistics. Two things are followed across the border of the frame: the height, which
 * the view takes over from its page, and links or messages, which either side may send. Heights
 * settle only after messages have passed, so both sides are measured again until they agree. Links
 * are tested with a small page that the browser's routing makes up.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixture';
import { eventPath } from './marketsSteps';
import { sdkCalls } from './sessionSteps';
import { tapInPage } from './tapInPage';

const pageIn = (view: Locator) => view.locator('iframe').contentFrame();

/** The view is as high as the page in it: nothing is cut off, and nothing is left over. */
async function expectToFit(view: Locator) {
  const heightOf = (element: Locator) =>
    element.evaluate((it) => it.getBoundingClientRect().height);
  await pageIn(view).locator('html').waitFor();
  await expect(async () => {
    // Both heights are read anew on each attempt, as either may still change. The lower bound of
    // 50 keeps an empty page in an equally empty view from passing, and one pixel of difference is
    // left for rounding.
    const content = await heightOf(pageIn(view).locator('html'));
    expect(content).toBeGreaterThan(50);
    expect(Math.abs((await heightOf(view)) - content)).toBeLessThanOrEqual(1);
  }).toPass({ timeout: 10_000 });
}

test('an inline page and the app speak to each other, and the view grows', async ({
  app,
  page,
}) => {
  await app.open('/workbench?section=webView');
  const view = page.getByTestId('inline-page');
  await expectToFit(view);
  await tapInPage(pageIn(view).getByRole('button', { name: 'Greet the app' }));
  await expect(page.getByText('The page said: hello')).toBeVisible();

  await page.getByRole('button', { name: 'Add a line' }).tap();
  await expect(pageIn(view).getByText('From the app')).toBeVisible();
  // The page has just become longer, so a view that measured it once at the start would fail here.
  await expectToFit(view);
});

test.describe('a page as a whole screen', () => {
  // Matches by path alone, whatever the host, so the same made-up page can stand for one of our
  // own and for a provider's.
  const serve = (page: Page, links: Record<string, string>) =>
    page.route(
      ({ pathname }) => pathname === '/faq',
      (route) => {
        const list = Object.entries(links).map(([name, to]) => `<p><a href="${to}">${name}</a>`);
        return route.fulfill({ contentType: 'text/html', body: list.join('') });
      },
    );
  const link = (page: Page, name: string) =>
    page.locator('iframe').contentFrame().getByRole('link', { name });

  test('sends foreign links outside and our own into the app', async ({ app, page, operator }) => {
    const foreign = `${operator.origin.replace('localhost', '127.0.0.1')}/?from=${operator.origin}`;
    await serve(page, { anchor: '#bonus', phone: 'tel:123', foreign, own: '/competition' });
    await page.addInitScript(() => (window.open = () => null));
    await app.open(`/workbench/web?uri=${encodeURIComponent(`${operator.origin}/faq`)}`);
    // The link into the app is left for last, because it takes the page with the others away.
    for (const name of ['anchor', 'phone', 'foreign']) await tapInPage(link(page, name));
    expect(await sdkCalls(page, 'links', 'openAddress')).toEqual([[foreign]]);
    // The first frame is the main one and the second is the page in it. Its address has gained the
    // anchor and nothing else, so neither the phone link nor the foreign one has moved it.
    expect(page.frames()[1]?.url()).toBe(`${operator.origin}/faq?isWebView=true#bonus`);

    await tapInPage(link(page, 'own'));
    await expect(page.getByTestId('prematch-sports')).toBeVisible();
  });

  test('comes back from a provider into the app', async ({ app, page, operator }) => {
    const provider = `${operator.origin.replace('localhost', '127.0.0.1')}/faq`;
    await serve(page, { back: `${operator.origin}/competition` });
    // To the browser a page made up here is on the internet, from where localhost needs leave.
    await page.context().grantPermissions(['local-network-access']);
    await app.open(`/workbench/web?stay=on&uri=${encodeURIComponent(provider)}`);
    await tapInPage(link(page, 'back'));
    await expect(page.getByTestId('prematch-sports')).toBeVisible();
  });
});

test('widgets take their pages’ heights, and a match without a tracker shows its card', async ({
  app,
  page,
}) => {
  await app.open('/workbench/widgets');
  for (const name of [
    'pitch-tracker',
    'statistics',
    'h2h',
    'tournament-preview',
    'video-streaming',
  ])
    await expectToFit(page.getByTestId('widgets').getByTestId(`live-event-${name}`));
  for (const index of [0, 1])
    await expectToFit(page.getByTestId('virtual-sports-iframe-stream').nth(index));
  await expect(page.getByTestId('widgets').getByTestId('datapreview-loader')).toHaveCount(0);
  await expect(
    page.getByTestId('untracked-match').getByTestId('liveEventHeaderItemBROD#op:match:3001'),
  ).toBeVisible();
  // Without a tracker there must be no frame at all, not even an empty one behind the card.
  await expect(page.getByTestId('untracked-match').locator('iframe')).toHaveCount(0);

  const preview = page.getByTestId('live-event-tournament-preview');
  await pageIn(preview)
    .locator('main')
    .evaluate((main) => {
      // Neither message holds a usable height: the first parses to null, which has no fields to
      // read, and the second gives a word instead of a number. The view has to survive both and
      // still follow the real growth that comes afterwards.
      for (const text of ['null', '{"type":"rn_height","height":"tall"}'])
        parent.postMessage(text, '*');
      // Delayed, so that the page grows after the two messages have been sent.
      setTimeout(() => main.append('One more line'), 100);
    });
  await expect(pageIn(preview).getByText('One more line')).toBeAttached();
  await expectToFit(preview);
});

test('an event shows its statistics, which stay loaded behind the markets', async ({
  app,
  page,
}) => {
  await app.open(eventPath('of#op:match:1001'));
  await page.getByRole('tab', { name: 'Statystyki' }).tap();
  const statistics = page.getByTestId('statistics-frame');
  await expect(pageIn(statistics).getByText('Ostatnie spotkania')).toBeVisible();
  await expectToFit(statistics);

  await app.scan();
  // The mark lives on the frame's element and not in its address. If the tab were built anew on
  // return, the element would come without it and the last check would fail.
  await statistics.locator('iframe').evaluate((frame) => frame.setAttribute('data-seen', 'yes'));
  await page.getByRole('tab', { name: 'Zakłady' }).tap();
  await expect(page.getByTestId('marketName').first()).toBeInViewport();
  // Out of the window, but not removed: the frame stays attached while the markets are shown.
  await expect(statistics).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Statystyki' }).tap();
  await expect(statistics.locator('iframe[data-seen]')).toBeInViewport();
});
