import { expect, type Page } from '@playwright/test';
import type { Operator } from '../operator';

/** Matches of the home page, in its order. */
const POPULAR = [1001, 1002, 1003, 2005, 1004, 1005, 1006];

export const match = (number: number) => `of#op:match:${number}`;

/** Taps the first odds of a match on the home page, whose list renders only what is near. */
export async function tapHomeOdds(page: Page, number: number) {
  const card = page.getByTestId(`base-event-wrapper-${match(number)}`);
  await expect(page.getByTestId(/^base-event-wrapper-/).first()).toBeVisible();
  await expect(async () => {
    await page.getByTestId('home-page').evaluate((list) => void (list.scrollTop += 200));
    expect(await card.count()).toBe(1);
  }).toPass({ intervals: [50] });
  await card
    .getByTestId(/^selection\./)
    .first()
    .click();
}

/** The first selection of an event's first market: the home win. */
export async function firstPick({ control }: Pick<Operator, 'control'>, eventId: string) {
  const [event] = await control.offer({ id: eventId });
  const market = event!.markets[0]!;
  const selectionId = market.selections[0]!.id;
  return { id: market.id, selectionId, refId: `${eventId}.${market.id}.${selectionId}` };
}

/** Gives the home page's first matches these odds, and taps them. */
export async function pickAt(page: Page, operator: Operator, prices: number[]) {
  for (const [index, price] of prices.entries()) {
    const number = POPULAR[index]!;
    const { id, selectionId } = await firstPick(operator, match(number));
    await operator.control.market({ id, selectionId, price });
    await tapHomeOdds(page, number);
  }
}

/** The storage of a device on which these selections were picked before the app was closed. */
export function savedSlip(refIds: string[], more: object = {}) {
  const betSlipSelections: Record<string, Record<string, null>> = {};
  for (const refId of refIds) (betSlipSelections[refId.split('.')[0]!] ??= {})[refId] = null;
  const state = { betSlipSelections, betSlipActiveTab: 'accumulator', ...more };
  return { storage: { 'bet-slip': JSON.stringify({ state, version: 6 }) } };
}

/** The home wins of that many matches that are open for betting, at odds low enough to combine. */
export async function manyPicks(operator: Pick<Operator, 'control'>, count: number) {
  const events = (await operator.control.offer()).filter(
    ({ kind, markets }) => kind === 'match' && markets[0]?.state === 'OPEN',
  );
  const picks = await Promise.all(events.slice(0, count).map(({ id }) => firstPick(operator, id)));
  for (const { id, selectionId } of picks) {
    await operator.control.market({ id, selectionId, price: 1.05 });
  }
  return picks;
}

/** What the operator's books say: the bets, and the wallets of the customer. */
export async function booksOf({ control }: Operator, id = 101) {
  const balance = await control.balance({ id });
  return {
    bets: await control.bets(),
    money: balance.MAIN_CUSTOMER_ACCOUNT_BALANCE,
    bonus: balance.TURNOVER_BONUS,
    freebet: balance.TURNOVER_BALANCE_FREEBET,
  };
}
