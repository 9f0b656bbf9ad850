/*
 * Measures the longest task of one league's page under scrolling and moving prices, and the most
 * rows mounted meanwhile. The scene picks its selections before the page opens, and the row count
 * is read only once the scene has ended.
 */
import { createRowCounter } from './browser/mountedRows';
import { measureUnderFeed, selectionsOf } from './browser/underFeed';
import type { Figure } from './figure';

const LEAGUE = 'pilka_nozna/anglia/liga';
const EVENTS = 300;
/** Five windows of rows. */
const MAX_MOUNTED_ROWS = 50;

export async function measureCompetition(): Promise<Figure[]> {
  const rows = createRowCounter('eventContainer.');
  const figures = await measureUnderFeed({
    name: `competition of ${EVENTS} events`,
    // The league gets a tenth of what fills the offer.
    operator: { events: 10 * EVENTS + 80 },
    async selections(control) {
      const events = (await control.offer()).filter(
        ({ path, status }) => path === LEAGUE && status === 'NOTSTARTED',
      );
      if (events.length < EVENTS) throw new Error(`The league has only ${events.length} events.`);
      return selectionsOf(events.flatMap(({ markets }) => markets.slice(0, 1)));
    },
    async open(page, { origin }) {
      await page.goto(`${origin}/competition/${LEAGUE}`);
      // Comes after the navigation, because a new document would drop the interval that does the
      // counting.
      await rows.watch(page);
    },
  });
  return [
    ...figures,
    { name: 'competition: most rows mounted', value: rows.most(), goal: MAX_MOUNTED_ROWS },
  ];
}
