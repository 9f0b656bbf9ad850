import { expect, type Page } from '@playwright/test';
import type { Operator } from '../operator';
import { pickAt } from './slipOffer';
import { typeInto } from './typing';

export const PLACE_PATH = '/online-api/v4/betslip/place';

export const slipBanner = (page: Page) => page.getByTestId('betSlipBanner');
export const slipSheet = (page: Page) => page.getByTestId('betSlipSheet');
export const placeButton = (page: Page) => page.getByTestId('betPlacementButton');
export const stakeField = (page: Page) => page.getByTestId('stakeInput').locator('input');
export const slipMessage = (page: Page, id: string) => page.getByTestId(`BetSlipError.${id}`);
export const slipCards = (page: Page) => page.getByTestId(/^betSlip\.(selection|builder)\./);

/** Opens the sheet by its banner, once odds have been tapped. */
export async function openSlip(page: Page) {
  await slipBanner(page).click();
  await expect(slipSheet(page)).toBeVisible();
}

/** Types the stake as a customer does ("12,5"), and stays in the field. */
export async function typeStake(page: Page, text: string) {
  await typeInto(stakeField(page), text);
}

export async function setStake(page: Page, text: string) {
  await typeStake(page, text);
  await stakeField(page).blur();
}

/** Presses the button of the open slip and waits for the success screen. */
export async function placeBet(page: Page) {
  await placeButton(page).click();
  await expect(page.getByTestId('couponCreated')).toBeVisible();
}

/** Leaves the success screen, which empties the slip. */
export async function leaveSuccess(page: Page) {
  await page.getByTestId('close').click();
  await expect(slipSheet(page)).toBeHidden();
}

/** A single bet on the first match of the home page, from the tap on its odds to the end. */
export async function betOnHomePage(page: Page, operator: Operator, price: number, stake: string) {
  await pickAt(page, operator, [price]);
  await openSlip(page);
  await setStake(page, stake);
  await placeBet(page);
  await leaveSuccess(page);
}
