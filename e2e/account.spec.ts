import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { sendAndHold } from './holdRequest';
import { ACCOUNT, signIn, toasts } from './sessionSteps';
import { headerBack, signInButton, wheelTo } from './shellSteps';
import { betOnHomePage } from './slipSteps';
import { typeAnew, typeInto } from './typing';

const dialog = (page: Page) => page.getByRole('dialog');
const password = (page: Page, which: 'old' | 'new') =>
  page.getByTestId(`${which}-password-input-input`);
const tile = (page: Page, id: string) => page.getByTestId(`navigation-button-${id}`);

test('the profile leads to a deposit with the amount chosen, and changes the password', async ({
  app,
  page,
}) => {
  await app.openAs('jan', '/profile');
  await expect(page.getByTestId('money-input')).toHaveValue('30');
  await page.getByRole('tab', { name: '50 PLN' }).click();
  await page.getByTestId('deposit-button').click();
  await expect(page).toHaveURL('/profile/deposit?amount=50');
  await headerBack(page).click();

  await page.getByTestId('change-password-button').click();
  await typeInto(password(page, 'old'), 'Wrong1!a');
  await typeInto(password(page, 'new'), 'JAN');
  const save = dialog(page).getByTestId('change-password-button');
  await save.click();
  await expect(dialog(page).getByLabel('Warunek niespełniony')).toHaveCount(5);
  await app.scan();

  await typeAnew(password(page, 'new'), 'Nowe1!aa');
  await save.click();
  await expect(toasts(page)).toContainText('Nieprawidłowe hasło');
  await expect(dialog(page).getByText('Sprawdź obecne hasło')).toBeVisible();
  await expect(password(page, 'new')).toHaveValue('Nowe1!aa');

  await typeAnew(password(page, 'old'), 'Haslo1!a');
  const change = `${ACCOUNT}/customer/account/change-password`;
  const release = await sendAndHold(page, change, () => save.click());
  await expect(save).toBeDisabled();
  await password(page, 'new').press('Backspace');
  await expect(password(page, 'new')).toHaveValue('Nowe1!aa');
  await page.keyboard.press('Escape');
  release();
  await expect(dialog(page).getByText('Hasło zmienione')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('logout-button').click();
  await signInButton(page).click();
  await signIn(page, 'jan', 'Nowe1!aa');
});

test('PESEL and birth date are masked until asked for, and again when the screen is reopened', async ({
  app,
  page,
  operator,
}) => {
  const masked = page.getByTestId('data-preview-sensitive');
  await app.openAs('piotr');
  await page.getByTestId('kyc-info').getByRole('button').click();
  await tile(page, 'user-data').click();
  await expect(masked).toHaveText(['***********', '**********']);
  await expect(page.getByText('88030303456')).toHaveCount(0);

  await page.getByRole('button', { name: 'Pokaż: PESEL' }).click();
  await expect(page.getByText('88030303456')).toBeVisible();
  await expect(masked).toHaveText('**********');
  await headerBack(page).click();
  await tile(page, 'user-data').click();
  await expect(masked).toHaveCount(2);

  // A foreigner has no PESEL.
  const path = `${ACCOUNT}/customer/account/personal-data`;
  await operator.control.fail({ path, body: { formattedBirthDate: '03-03-1988' } });
  await page.reload();
  await expect(page.getByTestId('data-preview-row-value-personalDataPesel')).toHaveText('-');
  await expect(masked).toHaveText('**********');
});

test('each group of consents is saved by itself, and a failure keeps the choice', async ({
  app,
  page,
  operator,
}) => {
  const path = `${ACCOUNT}/customer/consents/definitions`;
  const offers = 'MARKETING_EMAIL,MARKETING_SMS,MARKETING_PHONE_CALL';
  const offersByMail = page.getByRole('checkbox', { name: 'E-mailem' }).first();
  const surveysByMail = page.getByRole('checkbox', { name: 'E-mailem' }).last();
  await app.openAs('jan', '/profile/settings');
  const documents = `${ACCOUNT}/customer/consents/containers/${offers}`;
  await operator.control.fail({ path: documents, code: 500 });
  await operator.control.fail({ path: documents, body: { MARKETING_SMS: [{ definitionId: 1 }] } });
  await tile(page, 'consents').click();
  await expect(page.getByText('Nie udało się wczytać Twoich zgód')).toBeVisible();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  const saveButtons = page.getByTestId('personal-consent-action');
  const saveOffers = saveButtons.first();
  // The failed group comes back after the other one, which would be the first until then.
  await expect(saveButtons).toHaveCount(2);
  // Nothing says that a consent is saved whose document could not be read. It is asked for again.
  await offersByMail.click();
  await saveOffers.click();
  await expect(toasts(page).last()).toContainText('Nie udało się zapisać zgód');
  await expect(offersByMail).not.toBeChecked();
  await page.getByRole('checkbox', { name: 'Zaznacz wszystkie' }).first().click();
  await surveysByMail.click();
  await operator.control.fail({ path, code: 500 });
  await saveOffers.click();
  await expect.poll(() => operator.control.requests({ path })).toHaveLength(1);
  await expect(toasts(page).last()).toContainText('Nie udało się zapisać zgód');
  await expect(offersByMail).toBeChecked();

  const release = await sendAndHold(page, path, () => saveOffers.click());
  await expect(offersByMail).toBeDisabled();
  release();
  await expect(toasts(page).last()).toContainText('Zapisaliśmy Twoje zgody');
  await page.reload();
  await expect(offersByMail).toBeChecked();
  await expect(surveysByMail).not.toBeChecked();
});

test('a tablet shows the way to limits and breaks above the consents', async ({ app, page }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await app.openAs('jan', '/profile/settings');
  await expect(page.getByTestId('personal-consent-action')).toHaveCount(2);
  await tile(page, 'account-settings').click();
  await expect(page).toHaveURL(/account-settings$/);
  await headerBack(page).click();
  await tile(page, 'limits').click();
  await expect(page.getByTestId('limits-section').first()).toBeVisible();
});

test('the history holds what the operator booked, and pages on to its first entry', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await app.openAs('jan');
  await betOnHomePage(page, operator, 2.1, '10');
  const selections = [{ marketId: 'of#op:match:1002#1', selectionId: '1' }];
  const [cashedOut = ''] = await control.addBet({ id: 101, selections });
  await control.bet({ entityId: '50001', status: 'WIN' });
  await control.bet({ entityId: cashedOut, status: 'TOTALLY_CASHED_OUT' });

  await app.follow('/profile/transaction-history');
  const rows = page.getByTestId(/^transaction-list-item-/);
  await expect(rows.nth(0)).toContainText(/Cashout.*\+\d,\d\d PLN/);
  await expect(rows.nth(1)).toContainText(/Wygrana.*\+18,48 PLN/);
  await expect(rows.nth(2)).toContainText(/Postawiony kupon.*-10,00 PLN/);

  const history = page.getByTestId('transaction-history-page');
  await wheelTo(history, page.getByTestId('transaction-list-item-9001'));
  const pages = await control.requests({ path: `${ACCOUNT}/transaction/transfers` });
  expect(pages.map(({ path }) => path.split('/').at(-2))).toEqual(['0', '20', '40']);
});
