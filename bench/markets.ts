/*
 * Measures the longest task of one match's page, where the feed covers the selections of all its
 * markets, not just the first.
 */
import { eventPath } from '../e2e/marketsSteps';
import { measureUnderFeed, selectionsOf } from './browser/underFeed';

/** It has a market of every type. */
const MATCH = 'of#op:match:1001';

export const measureMarkets = () =>
  measureUnderFeed({
    name: 'markets',
    async selections(control) {
      const match = (await control.offer()).filter(({ id }) => id === MATCH);
      return selectionsOf(match.flatMap(({ markets }) => markets));
    },
    async open(page, { origin, control }) {
      // Comes before the navigation, so the page never loads without it.
      await control.set({ features: { defaultOpenMarkets: '1000' } });
      await page.goto(origin + eventPath(MATCH));
    },
  });
