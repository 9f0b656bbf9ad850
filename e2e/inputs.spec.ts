import { expect, test } from './fixture';
import { typeAnew, typeInto } from './typing';

test.beforeEach(({ app }) => app.open('/workbench?section=choiceFields,stakeInputs,textFields'));

test('a stake takes digits and two decimals, and comes back when nothing is typed', async ({
  page,
}) => {
  const stake = page.getByTestId('bench-stake');
  await stake.click();
  await expect(stake).toHaveValue('');
  await page.keyboard.type('- ');
  await stake.blur();
  await expect(stake).toHaveValue('25,00');

  // Pasted.
  await stake.fill('1 000,50 zł');
  await expect(stake).toHaveValue('1000,50');
  await stake.blur();

  await typeInto(stake, '1e-2.5,67');
  await expect(stake).toHaveValue('12,56');
  await expect(page.getByText('Reported stake: "12.56"')).toBeVisible();

  for (let left = 5; left > 0; left--) await page.keyboard.press('Backspace');
  await stake.blur();
  await expect(page.getByText('Reported stake: "10.00"')).toBeVisible();

  await typeInto(stake, '100');
  await page.keyboard.press('Home');
  await page.keyboard.press('Delete');
  await expect(stake).toHaveValue('0');
  await page.keyboard.type('3');
  await expect(stake).toHaveValue('3');
});

test('correcting the grosze keeps the decimal mark, also when the caller keeps a number', async ({
  page,
}) => {
  const amount = page.getByTestId('bench-cashout');
  await typeInto(amount, '12,5');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await amount.blur();
  await expect(amount).toHaveValue('12,70');
});

test('a count typed too high is marked, and minus brings it back within bounds', async ({
  page,
}) => {
  const count = page.getByRole('textbox', { name: 'Liczba kuponów' });
  await expect(page.getByRole('button', { name: 'Zmniejsz' })).toBeDisabled();
  await page.getByRole('button', { name: 'Zwiększ' }).click();
  await expect(count).toHaveValue('2');

  await typeInto(count, '02x5');
  await expect(count).toHaveValue('25');
  await expect(count).toHaveAttribute('aria-invalid', 'true');
  await expect(page.getByRole('button', { name: 'Zwiększ' })).toBeDisabled();
  await page.getByRole('button', { name: 'Zmniejsz' }).click();
  await expect(count).toHaveValue('20');

  await typeInto(count, '1,5');
  await expect(count).toHaveValue('1,');
  await count.blur();
  await expect(count).toHaveValue('1');
});

test('a refused form focuses its faulty field without jumping, and the field is put right', async ({
  page,
}) => {
  const field = page.getByTestId('bench-postal');
  const code = page.getByRole('textbox', { name: 'Kod pocztowy' });
  const height = (await field.boundingBox())?.height;

  await page.getByTestId('bench-text-submit').click();
  await expect(field.getByRole('alert')).toHaveText('Podaj kod pocztowy w formacie 00-000');
  await expect(code).toBeFocused();
  expect((await field.boundingBox())?.height).toBe(height);

  await page.keyboard.type('00x9507');
  await expect(code).toHaveValue('00-950');
  await expect(field.getByRole('alert')).toBeHidden();

  await page.keyboard.press('Tab');
  await page.keyboard.type('5');
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('bench-month-input')).toHaveValue('05');
});

test('a password is judged as it is typed, and can be shown', async ({ page }) => {
  const password = page.getByTestId('bench-password-input');
  await typeInto(password, 'tajne1');
  await expect(page.getByTestId('bench-password-info-0-error')).toBeVisible();
  await expect(page.getByTestId('bench-password-info-1-success')).toBeVisible();
  await expect(password).toHaveJSProperty('type', 'password');
  await page.getByRole('button', { name: 'Pokaż hasło' }).click();
  await expect(password).toHaveJSProperty('type', 'text');
});

test('a country is searched for and picked', async ({ page }) => {
  await page.getByTestId('bench-country').click();
  const list = page.getByRole('dialog');
  await typeInto(list.getByRole('searchbox'), 'xyz');
  await expect(list.getByText('Brak wyników')).toBeVisible();
  await typeAnew(list.getByRole('searchbox'), 'łot');
  await expect(list.getByRole('radio')).toHaveText(['Łotwa']);
  await list.getByRole('radio').click();
  await expect(list).toBeHidden();
  await expect(page.getByRole('button', { name: 'Obywatelstwo: Łotwa' })).toBeVisible();
});

test('consents are ticked together, and a link in one does not tick it', async ({ page }) => {
  const box = (name: string | RegExp) => page.getByRole('checkbox', { name });
  await box('Zaznacz wszystkie').check();
  await expect(box('SMS')).toBeChecked();
  await box('E-mail').uncheck();
  await expect(box('Zaznacz wszystkie')).not.toBeChecked();

  await page.getByTestId('bench-terms-checkbox-label-link').click();
  await expect(box(/link: 1/)).not.toBeChecked();
});
