/*
 * Drives the bet slip in a phone-sized window of 360 by 640 and checks what stays visible, what a
 * gesture removes and what a stored slip turns into. Picks reach the slip in two ways: tapped on
 * the home page through pickAt, or written to the device's storage by savedSlip before the app
 * opens. Tests that place a bet then ask the operator for its balance or its bets, so the result
 * does not rest on the screen alone. Customer jan starts with 1000, which makes a balance of 980
 * mean a stake of 20.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { booksOf, manyPicks, pickAt, savedSlip } from './slipOffer';
import {
  openSlip,
  placeBet,
  placeButton,
  slipCards,
  slipMessage,
  slipSheet,
  stakeField,
} from './slipSteps';
import { swipe } from './swipe';

const WINDOW = { width: 360, height: 640 };
const KEYBOARD_HEIGHT = 300;
/**
 * Without a ratio, toBeInViewport passes as soon as any part shows; 1 demands the whole element.
 */
const WHOLLY = { ratio: 1 };

test.use({ viewport: WINDOW });

/** A browser's keyboard takes its room from the page. */
async function raiseKeyboard(page: Page) {
  // The tap comes first, so the field already has the focus when the page shrinks from 640 to 340.
  await stakeField(page).tap();
  await page.setViewportSize({ ...WINDOW, height: WINDOW.height - KEYBOARD_HEIGHT });
}

test('above the keyboard the stake, its chips and the button are in view', async ({
  app,
  page,
  operator,
}) => {
  const chips = page.getByTestId('betslip-predefined-stakes');
  await app.openAs('jan');
  await pickAt(page, operator, [1.85, 2.1, 1.6]);
  await openSlip(page);
  // The proposed stake of 10 at the combined odds: 10 × 1.85 × 2.1 × 1.6 = 62.16.
  await expect(placeButton(page)).toContainText('62,16 PLN');
  await expect(chips).toBeHidden();

  await raiseKeyboard(page);
  await page.getByTestId('badge-tab-10').tap();
  await expect(stakeField(page)).toHaveValue('10,00');
  // What a chip has set is typed over like any proposal.
  await page.keyboard.type('1');
  await expect(stakeField(page)).toHaveValue('1');
  const tooLow = slipMessage(page, 'error.limit.unitStake.minimum');
  for (const part of [stakeField(page), chips, placeButton(page), tooLow]) {
    await expect(part).toBeInViewport(WHOLLY);
  }

  await page.keyboard.type('5');
  await page.getByTestId('badge-tab-20').tap();
  await expect(stakeField(page)).toHaveValue('20,00');
  await page.keyboard.type('500');
  await expect(stakeField(page)).toHaveValue('500');
  // A chip sets the stake and does not add to it: 500 becomes 20,00, not 520.
  await page.getByTestId('badge-tab-20').tap();
  await expect(stakeField(page)).toHaveValue('20,00');
  await expect(stakeField(page)).toBeFocused();
  await expect(placeButton(page)).toContainText('124,32 PLN');
  await app.scan();
  await placeBet(page);
  expect(await booksOf(operator)).toMatchObject({ money: 980 });
});

test('with 30 selections the list scrolls and the footer stays', async ({
  app,
  page,
  operator,
}) => {
  // Comes before the picks, which are taken from the offer that this reset creates.
  await operator.control.reset({ seed: 1, running: false, events: 80 });
  const picks = await manyPicks(operator, 30);
  await app.openAs('jan', '/', savedSlip(picks.map(({ refId }) => refId)));
  await openSlip(page);
  await expect(slipCards(page)).toHaveCount(30);
  await expect(page.getByTestId('bonusMessage').last()).toBeInViewport(WHOLLY);
  await expect(placeButton(page)).toBeEnabled();
  // Taken before the list moves, as the position that the button must still have after scrolling.
  const footer = await placeButton(page).boundingBox();

  await slipCards(page).first().scrollIntoViewIfNeeded();
  await expect(slipCards(page).last()).not.toBeInViewport();
  await expect(placeButton(page)).toBeInViewport(WHOLLY);
  expect(await placeButton(page).boundingBox()).toEqual(footer);
  await placeBet(page);
  expect((await operator.control.bets())[0]?.legs).toHaveLength(30);
});

test('a long swipe removes a card, a short one does not; the last takes the sheet along', async ({
  app,
  page,
  operator,
}) => {
  await app.open();
  await pickAt(page, operator, [2.1, 1.9]);
  await openSlip(page);
  await expect(placeButton(page)).toBeEnabled();
  // The short swipe comes first: had it removed its card too, no card would be left for the text
  // check below.
  await swipe(slipCards(page).last(), -100);
  await swipe(slipCards(page).first(), -280);
  await expect(slipCards(page)).toHaveText([/Fala Zatoka/]);

  await page.getByRole('button', { name: /^Usuń: Fala Zatoka/ }).click();
  await expect(slipSheet(page)).toBeHidden();
});

test('a saved multiwin slip leaves a tab that is no longer offered', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ features: { multiwinEnabled: 'false' } });
  const refIds = (await manyPicks(operator, 2)).map(({ refId }) => refId);
  const multiwin = { betSlipActiveTab: 'multiwin', betSlipMultiwinTicketsCount: '5' };
  await app.openAs('jan', '/', savedSlip(refIds, multiwin));
  await openSlip(page);
  await expect(slipSheet(page).getByRole('tab')).toHaveText(['AKO', 'System']);
  await placeBet(page);
  // One stake of 10 is paid. The stored count of 5 would have cost 50 and left 950.
  expect(await booksOf(operator)).toMatchObject({ money: 990 });
});
