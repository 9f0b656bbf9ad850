import { expect } from '@playwright/test';
import { manyPicks, savedSlip } from '../e2e/slipOffer';
import { openSlip, placeButton, slipCards } from '../e2e/slipSteps';
import { measureUnderFeed } from './browser/underFeed';

const FULL_SLIP = 30;

export function measureSlipSheet() {
  let picks: Awaited<ReturnType<typeof manyPicks>> = [];

  return measureUnderFeed({
    name: `slip, ${FULL_SLIP} selections`,
    operator: { events: 80 },
    price: '[data-testid^="betSlipOdds."]',
    changesPerSecond: 10,
    async selections(control) {
      picks = await manyPicks({ control }, FULL_SLIP);
      // At the feed's prices all thirty would pass the highest win, and the footer would stand still.
      const fed = picks.filter((_, index) => index % 2 === 0);
      return fed.map(({ id, selectionId }) => ({ id, selectionId }));
    },
    async open(page, { origin }) {
      const { storage } = savedSlip(picks.map(({ refId }) => refId));
      await page.addInitScript((saved) => Object.assign(localStorage, saved), storage);
      await page.goto(origin);
      await openSlip(page);
      await expect(slipCards(page)).toHaveCount(FULL_SLIP);
      await expect(placeButton(page)).toBeEnabled();
    },
  });
}
