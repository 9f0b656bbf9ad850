import { expect, type Locator, type Page } from '@playwright/test';
import type { Operator } from '../operator';
import { inFront } from './shellSteps';

/** The link to an event's screen in the sports tab. */
export const eventPath = (eventId: string) =>
  `/competition/pilka_nozna/polska/ekstraklasa/mecz/${encodeURIComponent(eventId)}`;

export const eventScreen = (page: Page) => inFront(page, 'prematchEventScreen');

export const marketHeader = (page: Page, title: string) =>
  eventScreen(page).getByRole('button', { name: title, exact: true });

export const marketCard = (page: Page, title: string) =>
  eventScreen(page)
    .getByTestId(/^marketWrapper_|-rendering-strategy$/)
    .filter({ has: page.getByTestId('marketName').getByText(title, { exact: true }) });

/** Scrolls down until the list has rendered it. */
export async function scrollToMarket(page: Page, target: Locator) {
  const list = eventScreen(page).getByTestId('markets-list');
  await expect(async () => {
    if ((await target.count()) === 0) await list.evaluate((view) => void (view.scrollTop += 400));
    await target.scrollIntoViewIfNeeded({ timeout: 200 });
  }).toPass({ intervals: [50], timeout: 20_000 });
}

/** Finds the market's card and opens it, unless it is open. */
export async function openMarket(page: Page, title: string) {
  const header = marketHeader(page, title);
  await scrollToMarket(page, header);
  if ((await header.getAttribute('aria-expanded')) === 'false') await header.tap();
  return marketCard(page, title);
}

export async function lastQuestion({ control }: Operator) {
  const texts = await control.texts({ path: '/online-api/v1/bet-slip' });
  const last = texts.filter(({ text }) => text.includes('"type":"Q_CALCULATE"')).at(-1);
  return last && JSON.parse(last.text);
}

/** The slip asks for exactly these, each as its market's id and its own. */
export async function expectAsked(operator: Operator, ...expected: string[]) {
  const asked = async () =>
    (await lastQuestion(operator))?.bet.selections.map(
      (selection: Record<string, string>) => `${selection.marketId} ${selection.selectionId}`,
    );
  await expect.poll(asked).toEqual(expected);
}
