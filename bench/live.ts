/*
 * Measures the longest task of the live page as it scrolls under price changes, and the highest
 * number of cards found mounted meanwhile.
 */
import { createRowCounter } from './browser/mountedRows';
import { measureUnderFeed, selectionsOf } from './browser/underFeed';
import type { Figure } from './figure';

const EVENTS = 500;
/** Five windows of cards. */
const MAX_MOUNTED_CARDS = 40;

export async function measureLive(): Promise<Figure[]> {
  const cards = createRowCounter('event_live_');
  const figures = await measureUnderFeed({
    name: `live list of ${EVENTS} events`,
    // One football match is under way anyhow.
    operator: { live: EVENTS - 1 },
    async selections(control) {
      const events = (await control.offer()).filter(
        ({ sportId, status }) => sportId === '1' && status === 'LIVE',
      );
      // The 499 asked for and the match already under way make 500. A shorter list would be
      // measured under a name that still says 500.
      if (events.length < EVENTS) throw new Error(`Only ${events.length} matches are live.`);
      return selectionsOf(events.flatMap(({ markets }) => markets.slice(0, 1)));
    },
    async open(page, { origin }) {
      await page.goto(`${origin}/live`);
      await cards.watch(page);
    },
  });
  return [
    ...figures,
    { name: 'live list: most cards mounted', value: cards.most(), goal: MAX_MOUNTED_CARDS },
  ];
}
