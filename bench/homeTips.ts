import { setTimeout as sleep } from 'node:timers/promises';
import { recordTasks } from './browser/recordTasks';
import { openPhone, slowDown, withBuiltApp } from './browser/slowPhone';
import { PRICE, scrollToAndFro } from './browser/underFeed';
import type { Figure } from './figure';
import { median } from './median';

const RUNS = 5;
const GOAL_MS = 50;
/** On a tall phone all three rows are near from the start, and mount before any scroll. */
const SMALL_PHONE = { width: 360, height: 640 };
const SCROLLING = { pixelsPerSecond: 600, durationMs: 3000 };

/** The three rows of tips mount once in a launch, so a median over one launch never sees it. */
export function measureHomeTips(): Promise<Figure[]> {
  return withBuiltApp({}, async (browser, { origin }) => {
    const runs = [];
    for (let run = 0; run < RUNS; run++) {
      const page = await openPhone(browser);
      await page.setViewportSize(SMALL_PHONE);
      await page.goto(origin);
      await page.locator(PRICE).first().waitFor();
      await page.getByTestId('boot-splash').waitFor({ state: 'detached' });
      await sleep(1000);
      const players = page.getByTestId('player-props-shirt');
      if ((await players.count()) > 0)
        throw new Error('The last row was mounted before the scroll.');

      await slowDown(page);
      const list = await page.getByTestId('home-page').elementHandle();
      runs.push(await recordTasks(browser, page, () => list!.evaluate(scrollToAndFro, SCROLLING)));
      if ((await players.count()) < 3) throw new Error('The scroll did not mount the last row.');
      await page.close();
    }

    const title = 'home: longest task of the first scroll past the tips';
    return [
      { name: `${title}, ms`, value: median(runs.map((run) => run.longestMs)), goal: GOAL_MS },
      {
        name: `${title}, processor ms`,
        value: median(runs.map((run) => run.longestOwnMs)),
        goal: GOAL_MS,
      },
    ];
  });
}
