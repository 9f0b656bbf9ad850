/*
 * Reads the site's content pages as a visitor: promotions, information and the confirmation of an
 * e-mail address. The first two show their content in frames, so links are tapped inside the frame
 * and judged outside it, by the app's address or by the calls recorded for opening an address
 * elsewhere. The last test loses one answer and then counts the requests, to tell a retry from a
 * refusal without asking.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { ACCOUNT, sdkCalls } from './sessionSteps';
import { headerBack } from './shellSteps';
import { tapInPage } from './tapInPage';

/**
 * The last frame belongs to the screen opened latest, as the earlier ones can remain in the page.
 */
const shownPage = (page: Page) => page.locator('iframe').last().contentFrame();

const openedOutside = (page: Page) => sdkCalls(page, 'links', 'openAddress');

test('a visitor reads the promotions, and their links lead to screens or outside', async ({
  app,
  page,
  operator,
}) => {
  // Must be in place before the app's scripts run. No real window opens, and the recorded calls
  // are checked instead.
  await page.addInitScript(() => (window.open = () => null));
  await app.open('/promotions');
  await expect(page.getByRole('link', { name: 'Zobacz szczegóły' })).toHaveCount(3);
  await expect(page.getByTestId('btn-register')).toBeVisible();
  await app.scan();

  await page.getByRole('tab', { name: 'Zakończone' }).tap();
  await expect(page.getByRole('link', { name: 'Zobacz szczegóły' })).toHaveCount(1);
  await page.getByTestId('promotion-list-cta-button-spring').tap();
  await expect(page).toHaveURL('/promotions/spring');

  await tapInPage(shownPage(page).getByRole('link', { name: 'Obserwuj nas' }));
  // The same server under another host name is another origin to the browser, so the link counts
  // as foreign without needing a foreign site.
  const foreign = `${operator.origin.replace('localhost', '127.0.0.1')}/pages/social.html`;
  await expect.poll(() => openedOutside(page)).toEqual([[foreign]]);
  await tapInPage(shownPage(page).getByRole('link', { name: 'Derby bez ryzyka' }));
  await expect(page).toHaveURL('/promotions/derby');
  await headerBack(page).tap();
  // Back returns to the promotion whose link was followed, not to the list.
  await expect(page).toHaveURL('/promotions/spring');

  // A link that leads out of its folder shows no page of the site, however its steps are written.
  for (const path of [
    '/promotions/%2E%2E%2Finformation%2Ffaq',
    '/information/x%2F..%2F..%2Fpromotions/derby',
  ]) {
    // Decoded, the first path climbs from the promotions to `information/faq` and the second from
    // the information pages to a promotion. Both must end at home.
    await app.follow(path);
    await expect(page).toHaveURL('/');
  }
});

test('information pages lead to each other and to the regulations, whose files open outside', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => (window.open = () => null));
  await app.open('/information/faq');
  await tapInPage(shownPage(page).getByRole('link', { name: 'Kontakt' }));
  // The contacts come with the support chat.
  await page.getByTestId('modal-header-close-button').tap();
  await expect(page).toHaveURL('/information/contact');
  await headerBack(page).tap();
  await expect(page).toHaveURL('/information/faq');
  await tapInPage(shownPage(page).getByRole('link', { name: 'Regulaminy' }));
  await expect(page).toHaveURL('/information/regulations');
  await page.getByTestId('Polityka prywatności-link').tap();
  // Exactly one call with one address. The timestamp differs from run to run, so just its digits
  // are required.
  await expect
    .poll(() => openedOutside(page))
    .toEqual([[expect.stringMatching(/\/privacy\.pdf\?timestamp=\d+$/)]]);
});

test('the link of the e-mail verifies an address; a damaged one says that it did not', async ({
  app,
  page,
  operator,
}) => {
  const path = `${ACCOUNT}/register/email-verification`;
  await operator.control.fail({ path, drop: 'after' });
  await app.open('/email-verification?code=e103&customerId=103');
  // A screen reader is told the same.
  const outcome = page.getByTestId('email-confirmation');
  await expect(outcome).toContainText('Nie dostaliśmy odpowiedzi.');
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).tap();
  // The same code is sent a second time, and the customer still learns that the address is
  // confirmed.
  await expect(outcome).toContainText('Adres e-mail potwierdzony');
  await app.follow('/email-verification?code=e103&customerId=abc');
  await expect(outcome).toContainText('Link mógł wygasnąć');
  // The first try and its retry make two. The link with `abc` for a customer was turned down
  // without a request.
  expect(await operator.control.requests({ path })).toHaveLength(2);
});
