import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { type Browser, chromium, expect, type Page } from '@playwright/test';
import { launchOptions, phone } from '../e2e/chromium';
import { type Operator, startOperator } from '../operator';
import type { Figure } from './figure';
import { recordTasks } from './recordTasks';

const BUILD = 'dist/web';
const SLOWDOWN = 4;
const ROWS = 60;
const CHANGES_PER_SECOND = 100;
const FEED_MS = 10_000;
const STARTS = 5;

const CARD = '[data-testid^="base-event-wrapper-"]';
const PRICE = '[data-testid="odds"]';

/** The home page of the built app, in a browser that is as slow as a modest phone. */
export async function measureHome(): Promise<Figure[]> {
  buildIfStale();
  const operator = await startOperator({ port: 0, serve: BUILD, popular: ROWS, running: false });
  const browser = await chromium.launch(launchOptions());
  try {
    return [...(await measureFeed(browser, operator)), await measureStart(browser, operator)];
  } finally {
    await browser.close();
    await operator.close();
  }
}

async function measureFeed(browser: Browser, operator: Operator): Promise<Figure[]> {
  const page = await openPhone(browser);
  await page.goto(operator.origin);
  await mountAllRows(page);
  await slowDown(page);

  const feed = await createFeed(operator);
  const silent = await recordTasks(browser, page, () => sleep(FEED_MS));
  const fed = await recordTasks(browser, page, feed.run);

  // A page that had dropped the messages would look fast. Far cards catch up as they come near.
  for (const [eventId, price] of feed.lastPrices) {
    const button = page.getByTestId(`base-event-wrapper-${eventId}`).getByTestId('selection.1');
    await button.scrollIntoViewIfNeeded();
    await expect(button.locator(PRICE)).toHaveText(price);
  }
  await page.close();

  return [
    { name: 'home: longest task under the feed, ms', value: fed.longestMs, goal: 50 },
    { name: 'home: tasks over 50 ms', value: fed.longCount, goal: 0 },
    // Leaves out the time in which other programs had the processor.
    { name: 'home: longest task in processor time, ms', value: fed.longestOwnMs, goal: 50 },
    { name: 'home: busy share under the feed', value: fed.busyShare, goal: 1 },
    {
      name: 'home: busy share, as a ratio to a silent feed',
      value: fed.busyShare / silent.busyShare,
      goal: Infinity,
    },
  ];
}

/** The list grows as it is scrolled, and its rows then stay. */
async function mountAllRows(page: Page) {
  const scrollTo = (y: number) =>
    page.getByTestId('home-page').evaluate((view, top) => void (view.scrollTop = top), y);

  await page.locator(PRICE).first().waitFor();
  await scrollTo(1e6);
  await expect(page.locator(CARD)).toHaveCount(ROWS, { timeout: 60_000 });
  await scrollTo(0);
  await sleep(1000);
}

/** Moves every selection of every row in turn, up and down, each change in a message of its own. */
async function createFeed({ control }: Operator) {
  const events = (await control.offer({})).filter(({ isPopular }) => isPopular);
  const selections = [0, 1, 2].flatMap((place) =>
    events.flatMap(({ id: eventId, markets: [market] }) => {
      const selectionId = market?.selections[place]?.id;
      return market && selectionId ? { eventId, id: market.id, selectionId } : [];
    }),
  );
  const lastPrices = new Map<string, string>();

  async function run() {
    const deliveries: Promise<unknown>[] = [];
    const start = performance.now();
    for (let sent = 0; sent < (CHANGES_PER_SECOND * FEED_MS) / 1000; sent++) {
      await sleep(Math.max(0, start + (sent * 1000) / CHANGES_PER_SECOND - performance.now()));
      const { eventId, ...selection } = selections[sent % selections.length]!;
      const round = Math.floor(sent / selections.length);
      const price = 20 + round / 100 + (round % 2);
      // Not awaited: a real feed does not wait for a slow phone.
      deliveries.push(control.market({ ...selection, price }));
      if (selection.selectionId === '1') lastPrices.set(eventId, price.toFixed(2));
    }
    if (performance.now() - start > FEED_MS * 1.05) throw new Error('The feed fell behind.');
    await Promise.all(deliveries);
  }

  return { run, lastPrices };
}

async function measureStart(browser: Browser, { origin }: Operator): Promise<Figure> {
  const ratios: number[] = [];
  // In pairs, so that whatever else the machine does weighs on both.
  for (let start = 0; start < STARTS; start++) {
    const empty = await timeUntil(
      browser,
      `${origin}/workbench/empty`,
      '[data-testid="workbench-page"]',
    );
    ratios.push((await timeUntil(browser, origin, PRICE)) / empty);
  }
  const median = ratios.sort((a, b) => a - b)[Math.floor(STARTS / 2)] ?? NaN;
  return { name: 'home: first price, as a ratio to an empty page', value: median, goal: 2 };
}

/** From opening the address, with nothing cached, to the end of the first frame with the element. */
async function timeUntil(browser: Browser, address: string, selector: string) {
  const page = await openPhone(browser);
  await slowDown(page);
  await page.addInitScript(`
    window.shownAt = new Promise((resolve) => requestAnimationFrame(function look() {
      if (document.querySelector('${selector}')) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    }));
  `);
  await page.goto(address, { waitUntil: 'commit' });
  const shownAt = await page.evaluate<number>('window.shownAt');
  await page.close();
  return shownAt;
}

async function openPhone(browser: Browser) {
  const page = await browser.newPage(phone);
  await page.addInitScript(`localStorage.setItem('APP_TRACKING_PERMISSION', 'true')`);
  return page;
}

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

function buildIfStale() {
  const builtAt = statSync(join(BUILD, 'index.html'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' });
  if (sources.some((file) => statSync(join('src', file)).mtimeMs > builtAt)) {
    // The origin that the other benchmarks run on must not be written into the app.
    const { EXPO_PUBLIC_OPERATOR_ORIGIN: _, EXPO_OS: __, ...env } = process.env;
    execFileSync('npm', ['run', 'build', '--', 'web'], { env, stdio: 'pipe' });
  }
}
