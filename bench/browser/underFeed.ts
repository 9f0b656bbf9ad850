import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { Control, Operator, OperatorOptions } from '../../operator';
import type { Figure } from '../figure';
import { median } from '../median';
import { createPriceFeed, type FedSelection } from './priceFeed';
import { recordTasks } from './recordTasks';
import { openPhone, slowDown, withBuiltApp } from './slowPhone';

interface Scene {
  /** Begins the figures' names. */
  name: string;
  operator?: OperatorOptions;
  /** Every selection whose price can come into view. The feed gives them prices of its own. */
  selections(control: Control): Promise<FedSelection[]>;
  /** Brings the screen up, at full speed. */
  open(page: Page, operator: Operator): Promise<unknown>;
  /** Selects the elements whose whole text is a price. */
  price?: string;
  changesPerSecond?: number;
  /** 0 for a screen that does not scroll. */
  pixelsPerSecond?: number;
  goalMs?: number;
}

export const PRICE = '[data-testid="odds"]';

const RUNS = 5;
const RUN_MS = 4000;

/** The longest task of a screen on a slow phone, while it is scrolled and its prices in view move. */
export function measureUnderFeed(scene: Scene): Promise<Figure[]> {
  const { name, price = PRICE, changesPerSecond = 100, pixelsPerSecond = 600, goalMs = 50 } = scene;

  return withBuiltApp(scene.operator ?? {}, async (browser, operator) => {
    const feed = await createPriceFeed(operator.control, await scene.selections(operator.control));
    const page = await openPhone(browser);
    await scene.open(page, operator);
    const shownPrice = page.locator(price).filter({ visible: true }).first();
    await shownPrice.waitFor();
    await page.getByTestId('boot-splash').waitFor({ state: 'detached' });
    await sleep(2000);
    await shownPrice.scrollIntoViewIfNeeded();
    await slowDown(page);

    const runs = [];
    for (let run = 0; run < RUNS; run++) {
      const scrolling = { pixelsPerSecond, durationMs: RUN_MS };
      const scroller = pixelsPerSecond > 0 && (await shownPrice.evaluateHandle(findScroller));
      runs.push(
        await recordTasks(browser, page, () =>
          Promise.all([
            feed.run(page, price, changesPerSecond, RUN_MS),
            scroller && scroller.evaluate(scrollToAndFro, scrolling),
          ]),
        ),
      );
      await feed.expectCaughtUp(page, price);
    }

    const title = `${name}: longest task, ${pixelsPerSecond > 0 ? 'scrolled, ' : ''}${changesPerSecond} changes a second`;
    return [
      { name: `${title}, ms`, value: median(runs.map((run) => run.longestMs)), goal: goalMs },
      // Leaves out the time in which other programs had the processor.
      {
        name: `${title}, processor ms`,
        value: median(runs.map((run) => run.longestOwnMs)),
        goal: goalMs,
      },
    ];
  });
}

/** The selections of these markets, in the form that a scene names them. */
export const selectionsOf = (markets: { id: string; selections: { id: string }[] }[]) =>
  markets.flatMap(({ id, selections }) => selections.map((it) => ({ id, selectionId: it.id })));

/** Runs in the page. */
function findScroller(price: Element) {
  for (let view = price.parentElement; view; view = view.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(view).overflowY);
    if (scrolls && view.scrollHeight > view.clientHeight) return view;
  }
  throw new Error('The prices stand in nothing that scrolls.');
}

/** Runs in the page. Goes by the clock, as a finger does, and turns at either end. */
export async function scrollToAndFro(
  view: HTMLElement,
  { pixelsPerSecond, durationMs }: { pixelsPerSecond: number; durationMs: number },
) {
  const start = await new Promise(requestAnimationFrame);
  for (let before = start; before - start < durationMs;) {
    const now = await new Promise(requestAnimationFrame);
    const top = view.scrollTop;
    if (top <= 0) view.dataset.direction = 'down';
    else if (top >= view.scrollHeight - view.clientHeight - 1) view.dataset.direction = 'up';
    const pixels = ((now - before) * pixelsPerSecond) / 1000;
    view.scrollTop = top + (view.dataset.direction === 'up' ? -pixels : pixels);
    before = now;
  }
}
