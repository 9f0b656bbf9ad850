import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type Page } from '@playwright/test';
import type { Control } from '../../operator';

/** A selection as `control.market` names it: `id` is the market's. */
export interface FedSelection {
  id: string;
  selectionId: string;
}

const LOWEST_HUNDREDTHS = 110;
/** A selection's prices, in hundredths above its lowest: up and down in turn. */
const STEPS = [0, 2, 1, 3];
const LOOK_EVERY_MS = 200;

/**
 * Moves the prices that are in view. Each selection gets a range of prices of its own, so a text on
 * the screen tells whose it is, and the feed need not know how any screen is built.
 */
export async function createPriceFeed(control: Control, selections: FedSelection[]) {
  const moves = selections.map(() => 0);
  const priceOf = (index: number) =>
    (LOWEST_HUNDREDTHS + index * STEPS.length + STEPS[moves[index]! % STEPS.length]!) / 100;
  const ownerOf = (price: number) =>
    Math.floor((Math.round(price * 100) - LOWEST_HUNDREDTHS) / STEPS.length);
  const publish = (index: number) =>
    control.market({ ...selections[index]!, price: priceOf(index) });

  for (const index of selections.keys()) await publish(index);

  /** The prices in view, by the index of their selection. */
  async function look(page: Page, selector: string) {
    const prices = await page.evaluate(readPricesInView, selector);
    const owned = prices.filter((price) => selections[ownerOf(price)]);
    return new Map(owned.map((price) => [ownerOf(price), price]));
  }

  return {
    /** Sends each change as a message of its own. Throws unless the screen was seen to follow. */
    async run(page: Page, selector: string, changesPerSecond: number, durationMs: number) {
      let inView = await look(page, selector);
      if (inView.size === 0) throw new Error('No price of the feed is in view.');
      let [looks, looksWithChange] = [0, 0];
      const start = performance.now();

      async function watch() {
        while (performance.now() - start < durationMs) {
          await sleep(LOOK_EVERY_MS);
          const now = await look(page, selector);
          looks++;
          if ([...now].some(([index, price]) => (inView.get(index) ?? price) !== price)) {
            looksWithChange++;
          }
          if (now.size > 0) inView = now;
        }
      }

      async function send() {
        const deliveries: Promise<unknown>[] = [];
        for (let sent = 0; sent < (changesPerSecond * durationMs) / 1000; sent++) {
          await sleep(Math.max(0, start + (sent * 1000) / changesPerSecond - performance.now()));
          const index = [...inView.keys()][sent % inView.size]!;
          moves[index]!++;
          // Not awaited: a real feed does not wait for a slow phone.
          deliveries.push(publish(index));
        }
        if (performance.now() - start > durationMs * 1.05) throw new Error('The feed fell behind.');
        await Promise.all(deliveries);
      }

      await Promise.all([watch(), send()]);
      // A page that put the changes off, or dropped them, would look fast.
      if (looksWithChange < Math.max(1, looks / 4)) {
        throw new Error(`Prices in view had changed at only ${looksWithChange} of ${looks} looks.`);
      }
    },

    /** Every price in view is the last that was sent. */
    async expectCaughtUp(page: Page, selector: string) {
      await expect(async () => {
        const inView = [...(await look(page, selector))];
        expect(inView).toEqual(inView.map(([index]) => [index, priceOf(index)]));
      }).toPass({ timeout: 15_000 });
    },
  };
}

/** Runs in the page. An observer, because asking each element for its box would force a layout. */
function readPricesInView(selector: string) {
  return new Promise<number[]>((resolve) => {
    const prices = document.querySelectorAll(selector);
    if (prices.length === 0) resolve([]);
    const observer = new IntersectionObserver((entries) => {
      observer.disconnect();
      const shown = entries.filter(({ isIntersecting }) => isIntersecting);
      resolve(shown.map(({ target }) => Number(target.textContent.replace(',', '.'))));
    });
    prices.forEach((price) => observer.observe(price));
  });
}
