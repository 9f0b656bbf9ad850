import { expect, test } from './fixture';
import { ACCOUNT, expectSignedIn, expectSignedOut, sdkCalls, signIn, toasts } from './sessionSteps';

const CHECKBOX = 'regulations-checkbox-checkbox';
// Beside the label, whose middle may be the link.
const ON_THE_BOX = { position: { x: 12, y: 12 } };

test('required documents stay in front, one after the other, until they are accepted', async ({
  app,
  page,
  operator,
}) => {
  // A container that cannot be read holds up none of the others.
  await operator.control.oddRecord({ path: `${ACCOUNT}/customer/consents`, lists: ['PEP'] });
  await app.open('/profile');
  await signIn(page, 'tomasz');
  const header = page.getByTestId('modal-header');

  for (const title of ['Regulamin zakładów', 'Polityka prywatności']) {
    await expect(header).toContainText(title);
    await page.keyboard.press('Escape');
    await page.mouse.click(10, 60);
    await expect(page.getByTestId('accept-button')).toBeDisabled();
    await page.getByTestId(CHECKBOX).click(ON_THE_BOX);
    await page.getByTestId('accept-button').click();
  }
  await expect(page.getByTestId('accept-button')).toHaveCount(0);

  const documents = page.waitForResponse(/consents\/containers/);
  await page.reload();
  await documents;
  await page.getByTestId('logout-button').click();
  await expectSignedOut(page);
});

test('the label opens the file; declining asks once more and then signs out', async ({
  app,
  page,
}) => {
  await app.openAs('tomasz');
  await page.getByText('terms.pdf').click();
  expect(await sdkCalls(page, 'links', 'openAddress')).toEqual([
    [expect.stringMatching(/terms\.pdf\?timestamp=\d+$/)],
  ]);
  await expect(page.getByTestId('accept-button')).toBeDisabled();

  await page.getByTestId('reject-button').click();
  await page.getByRole('button', { name: 'Anuluj' }).click();
  await expect(page.getByTestId('modal-header')).toContainText('Regulamin zakładów');
  await expectSignedIn(page, 'tomasz');

  await page.getByTestId('reject-button').click();
  await page.getByTestId('confirm-reject-button').click();
  await expectSignedOut(page);
  await expect(page.getByTestId('reject-button')).toHaveCount(0);
});

test('documents that could not be read at the start come later, without a word of it', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.fail({ path: '/cdn/regulations', status: 503, times: 4 });
  await operator.control.fail({
    path: `${ACCOUNT}/customer/consents/containers`,
    status: 503,
    times: 4,
  });
  await app.openAs('tomasz');
  await expect(page.getByTestId('modal-header')).toContainText('Regulamin zakładów', {
    timeout: 30_000,
  });
  await expect(toasts(page)).toHaveCount(0);
});

test('a document whose acceptance failed comes again at the next start', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.fail({ path: `${ACCOUNT}/customer/consents/definitions`, code: 500 });
  await app.openAs('tomasz');
  await page.getByTestId(CHECKBOX).click(ON_THE_BOX);
  await page.getByTestId('accept-button').click();
  await expect(toasts(page)).toContainText('Nie udało się zapisać zgód');
  await expect(page.getByTestId('accept-button')).toHaveCount(0);

  await page.reload();
  await expect(page.getByTestId('modal-header')).toContainText('Regulamin zakładów');
});
