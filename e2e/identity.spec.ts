import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { sendAndHold } from './holdRequest';
import {
  addFiles,
  BANK_ACCOUNT,
  button,
  fillDocument,
  openStep,
  panel,
  SCAN,
} from './identitySteps';
import { ACCOUNT, toasts } from './sessionSteps';
import { typeAnew, typeInto } from './typing';

const step = (page: Page, title: string) =>
  panel(page).getByRole('listitem').filter({ hasText: title });
test('a photographed and a picked side of the card and a bank account activate the account', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('piotr', '/profile');
  await button(page, 'Weryfikacja konta').click();
  await app.scan();

  await openStep(page, 'Dodaj dokument');
  await fillDocument(page);
  await button(page, 'Dodaj zdjęcie lub plik').click();
  await button(page, 'Zrób zdjęcie').click();
  await page.getByTestId('document-camera').getByRole('button', { name: 'Zrób zdjęcie' }).click();
  await button(page, 'Użyj zdjęcia').click();
  await addFiles(page);
  await expect(button(page, 'Dodaj zdjęcie lub plik')).toBeDisabled();
  await app.scan();
  const deliver = await sendAndHold(page, `${ACCOUNT}/document/scans*`, () =>
    button(page, 'Wyślij dokument').click(),
  );
  await expect(button(page, `Usuń plik ${SCAN.name}`)).toBeDisabled();
  deliver();
  await expect(step(page, 'Dokument tożsamości')).toContainText('W toku');

  await openStep(page, 'Dodaj numer rachunku');
  const number = page.getByPlaceholder('XX XXXX');
  await typeInto(number, BANK_ACCOUNT);
  const release = await sendAndHold(page, `${ACCOUNT}/payment/user/bank/details`, () =>
    button(page, 'Zapisz').click(),
  );
  await number.press('Backspace');
  await expect(number).toHaveValue(BANK_ACCOUNT);
  release();
  await expect(toasts(page).last()).toContainText('Zapisaliśmy numer rachunku');
  // Its record has been read: a request still under way would bring the state from before the check.
  await expect(step(page, 'Rachunek bankowy')).toContainText('W toku');

  await operator.control.clock({ advance: 60 });
  await page.getByRole('button', { name: 'Dokumenty' }).click();
  await expect(page.getByText('Dowód osobisty ABC123456')).toHaveCount(2);
  await expect(panel(page)).toContainText('Twoje konto jest zweryfikowane');
});

test('a photo that is missing is asked for: of the document, then of its other side', async ({
  app,
  page,
  operator,
}) => {
  const ofBothSides = page.getByText('dodaj zdjęcia obu stron');
  await app.openAs('piotr', '/profile/documents');
  await button(page, 'Dodaj dokument').click();
  await page.getByRole('radio', { name: 'Paszport' }).click();
  await expect(ofBothSides).toHaveCount(0);
  await fillDocument(page);
  await expect(ofBothSides).toBeVisible();
  await button(page, 'Wyślij dokument').click();
  await expect(toasts(page)).toContainText('potrzebujemy jeszcze zdjęcia');
  const expiry = page.getByRole('textbox', { name: 'Data ważności' });
  await toasts(page).getByText('Dodaj zdjęcie').click();
  await expect(expiry).toHaveValue('2999-12-31');
  await page.keyboard.press('Escape');
  await expect(expiry).toBeHidden();

  await expect(page.getByText('Czeka na zdjęcie')).toBeVisible();
  await app.scan();
  await button(page, 'Dodaj zdjęcie').click();
  await expect(page.getByRole('textbox', { name: 'Numer dokumentu' })).toHaveValue('ABC123456');
  await typeAnew(expiry, '29991231');
  await addFiles(page, ['a.pdf', 'b.pdf']);
  await button(page, 'Wyślij dokument').click();
  await expect(page.getByText('Czeka na weryfikację')).toHaveCount(2);
  await expect(page.getByText('Czeka na zdjęcie')).toHaveCount(0);

  await operator.control.customer({ id: 103, kyc: { documents: ['APPROVED', 'REJECTED'] } });
  await app.follow('/profile/withdraw');
  await page.getByRole('link', { name: 'dodaj drugą stronę dowodu' }).click();
  await button(page, 'Weryfikacja konta').click();
  await expect(step(page, 'Dokument tożsamości')).toContainText('Brakuje jeszcze drugiej');
  await openStep(page, 'Dodaj drugą stronę dowodu');
  await expect(page.getByRole('radio', { name: 'Dowód osobisty' })).toBeChecked();
  await expect(page.getByText('Dodaj zdjęcie drugiej strony')).toBeVisible();
});

test('each failure says what is wrong and keeps what was entered', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('piotr', '/profile/documents');
  await button(page, 'Weryfikacja konta').click();

  await openStep(page, 'Dodaj numer rachunku');
  const number = page.getByPlaceholder('XX XXXX');
  // Copied from the bank, with the country's letters.
  await number.fill(`PL${BANK_ACCOUNT.replace(/4$/, '5')}`);
  await button(page, 'Zapisz').click();
  await expect(page.getByText('Sprawdź numer rachunku')).toBeVisible();
  await operator.control.fail({ path: `${ACCOUNT}/payment/user/bank/details`, drop: 'after' });
  await typeAnew(number, BANK_ACCOUNT);
  await button(page, 'Zapisz').click();
  await expect(toasts(page)).toContainText('Nie udało się zapisać numeru rachunku');
  await expect(number).toHaveValue(BANK_ACCOUNT);
  await button(page, 'Zamknij').last().click();
  await expect(step(page, 'Rachunek bankowy')).toContainText('W toku');

  await openStep(page, 'Dodaj dokument');
  await fillDocument(page);
  await addFiles(page, [SCAN.name, 'a.pdf', 'b.pdf']);
  await expect(page.getByText('Możesz dodać najwyżej 2 pliki')).toBeVisible();
  await app.scan();
  for (const name of ['a.pdf', 'b.pdf']) await button(page, `Usuń plik ${name}`).click();
  await expect(page.getByText('Możesz dodać najwyżej 2 pliki')).toHaveCount(0);
  await button(page, 'Dodaj zdjęcie lub plik').click();
  // The fake camera is allowed whatever the browser's permissions say.
  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('Permission denied', 'NotAllowedError'));
  });
  await button(page, 'Zrób zdjęcie').click();
  await expect(toasts(page).last()).toContainText('nie ma dostępu do aparatu');

  await button(page, 'Wstecz').last().click();
  await operator.control.fail({
    path: `${ACCOUNT}/document/scans`,
    method: 'POST',
    drop: 'after',
  });
  await button(page, 'Wyślij dokument').click();
  await expect(toasts(page).last()).toContainText('Coś poszło nie tak');
  await expect(page.getByText('Czeka na weryfikację')).toBeVisible();
  await expect(page.getByText(SCAN.name)).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Data ważności' })).toHaveValue('2999-12-31');
});
