import type { Browser } from '@playwright/test';
import { startOperator } from '../operator';
import { buildIfStale, openPhone, slowDown, withBuiltApp } from './browser/slowPhone';
import { PRICE } from './browser/underFeed';
import type { Figure } from './figure';
import { median } from './median';

const BARE_BUILD = 'dist/bare';
const STARTS = 7;

/** The time to the first price, over the time that the same tools need to show one text. */
export async function measureStart(): Promise<Figure[]> {
  buildIfStale('bare', BARE_BUILD, 'bench/bare');
  const bare = await startOperator({ serve: BARE_BUILD, running: false });

  const ratios = await withBuiltApp({ popular: 60 }, async (browser, app) => {
    const pairs: number[] = [];
    // In pairs, so that whatever else the machine does weighs on both.
    for (let start = 0; start < STARTS; start++) {
      const bareMs = await timeUntil(browser, bare.origin, '[data-testid="bare-text"]');
      pairs.push((await timeUntil(browser, app.origin, PRICE)) / bareMs);
    }
    return pairs;
  }).finally(bare.close);

  return [{ name: 'start: first price / a bare app', value: median(ratios), goal: 4 }];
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
