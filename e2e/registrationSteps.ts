import type { Page } from '@playwright/test';
import { expect } from './fixture';
import { typeAnew } from './typing';

export const PESEL = '95032101241';
export const DOCUMENT_NUMBER = 'ABC123456';

export const input = (page: Page, field: string) => page.getByTestId(`${field}-input`);
export const onward = (page: Page) => page.getByTestId('registration-action-submit');
export const codeField = (page: Page) => page.getByTestId('registration-phone-otp-code-field');

export async function fill(page: Page, values: Record<string, string>) {
  for (const [field, value] of Object.entries(values)) await typeAnew(input(page, field), value);
}

/** The phone fills the code in from the text message. */
export const takeCode = (page: Page) => codeField(page).fill('1234');

/** Nobody accepts what cannot be opened yet: pressed earlier, the button would ask once more. */
export async function acceptDocuments(page: Page) {
  await expect(
    page.getByTestId('registration-required-consents').getByRole('link'),
  ).not.toHaveCount(0);
  await page.getByTestId('registration-required-consents-checkbox').click();
}

/** The document and the address, as everybody gives them. */
export async function fillIdentity(page: Page) {
  await page.getByRole('radio', { name: /Dowód osobisty|Identity card/ }).click();
  await fill(page, {
    'document-number': DOCUMENT_NUMBER,
    'document-expiry-date': '20991231',
    'registration-city': 'Wola',
    'registration-postal-code': '00001',
    'registration-street': 'Lipowa 1',
  });
}

/** From the consents to offers to the limits. */
export async function fillDeclarations(page: Page) {
  await page.getByTestId('registration-marketing-select-all-checkbox').click();
  await onward(page).click();
  await page.getByTestId('registration-research-emails-checkbox').click();
  await onward(page).click();
  await page.getByTestId('registration-income-source').click();
  await page.getByRole('radio', { name: 'Umowa o pracę' }).click();
  await onward(page).click();
}
