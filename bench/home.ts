/*
 * Measures the longest task of the home page while it is scrolled and prices of the popular
 * events' first markets move.
 */
import { measureUnderFeed, selectionsOf } from './browser/underFeed';

export const measureHome = () =>
  measureUnderFeed({
    name: 'home',
    operator: { popular: 60 },
    async selections(control) {
      const events = (await control.offer()).filter(({ isPopular }) => isPopular);
      return selectionsOf(events.flatMap(({ markets }) => markets.slice(0, 1)));
    },
    open: (page, { origin }) => page.goto(origin),
  });
