import type { Page } from '@playwright/test';
import { expect } from './fixture';
import { typeInto } from './typing';

export const SCAN = {
  name: 'dowod-tyl.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.7'),
};
export const BANK_ACCOUNT = '61 1090 1014 0000 0712 1981 2874';

// Screens under the top one of a stack stay in the page.
export const panel = (page: Page) =>
  page.getByTestId('account-verification-status-container').filter({ visible: true });
export const button = (page: Page, name: string) => page.getByRole('button', { name });

export async function openStep(page: Page, action: string) {
  await panel(page).getByRole('button', { name: action }).click();
}

export async function fillDocument(page: Page) {
  await page.getByRole('radio', { name: 'Dowód osobisty' }).click();
  await typeInto(page.getByRole('textbox', { name: 'Numer dokumentu' }), 'ABC123456');
  await typeInto(page.getByRole('textbox', { name: 'Data ważności' }), '29991231');
}

export async function addFiles(page: Page, names = [SCAN.name]) {
  await button(page, 'Dodaj zdjęcie lub plik').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Wybierz plik z telefonu').click();
  await (await chooser).setFiles(names.map((name) => ({ ...SCAN, name })));
  for (const name of names) await expect(page.getByText(name, { exact: true })).toBeVisible();
}
