/*
 * Checks where each way into a screen leads: links, short links, tabs, the back key, sign-in,
 * sign-out, an expired session and maintenance. Most tests open the app once, act, and then
 * compare the address with the heading or screen in front. A link to an account screen is held
 * while a visitor signs in, and dropped if the visitor turns back. The operator's controls supply
 * what a press cannot: failing calls, ended sessions and maintenance notices.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { ACCOUNT, submitLogin } from './sessionSteps';
import { expectHome, headerBack, signInButton, tab } from './shellSteps';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

// The offer of a passkey would stand between the form and the sign-in.
test.beforeEach(({ operator }) => operator.control.set({ features: { passKeyEnabled: 'false' } }));

/**
 * The match id is encoded because a bare # would begin the fragment and cut the path short.
 */
const EVENT = 'legia_lech/of%23op%3Amatch%3A1001';

/**
 * Each address with the title its screen must announce. They are followed in this order in one
 * running app, so each screen opens over the one before.
 */
const PUBLIC_LINKS = {
  '/competition': 'Sport',
  '/competition/tenis?favourite=true': 'Tenis',
  '/competition/hokej/polska/liga': 'Hokej',
  [`/competition/1/2/3/${EVENT}`]: 'Piłka nożna',
  '/competition/margin-zero': 'Marża 0%',
  // The screen before holds the same event, and must not take it along.
  [`/live/${EVENT}`]: 'Na żywo',
  '/virtual-sports': 'Sporty wirtualne',
  '/virtual-sports/1/2': 'Sporty wirtualne',
  '/fantasy': 'Zakłady fantasy',
  [`/fantasy/derby/${EVENT}`]: 'Derby',
  '/gridora': 'Gridora',
  '/promotions': 'Promocje',
  '/information/faq': 'Najczęstsze pytania',
  '/information/regulations': 'Regulaminy',
  '/email-verification?code=e201&customerId=201': 'Weryfikacja adresu e-mail',
  '/registration': 'Rejestracja, krok 1 z 8',
};

/**
 * These need a signed-in customer; a visitor would be sent to sign-in instead.
 */
const CUSTOMER_LINKS = {
  '/my-bets': 'Moje kupony',
  '/calendar': 'Codziennie nowy prezent',
  '/profile/bonuses': 'Bonusy',
  '/profile/messages/301': 'Wiadomość',
  '/profile/deposit': 'Wpłata',
  '/profile/settings': 'Ustawienia',
  '/profile/settings/account-settings/timeout': 'Przerwa w grze',
};

for (const [login, links] of [
  [undefined, PUBLIC_LINKS],
  ['karol', CUSTOMER_LINKS],
] as const) {
  test(`a link opens its screen for ${login ? 'a customer' : 'a visitor'} and keeps its address`, async ({
    app,
    page,
  }) => {
    // One launch serves all the links, which tests following them in a running app and not a fresh
    // start for each.
    await (login ? app.openAs(login) : app.open());
    for (const [path, title] of Object.entries(links)) {
      await app.follow(path);
      // A screen reader and the keyboard go on from there.
      await expect(page.locator('h1:focus')).toHaveAccessibleName(title);
      await expect(page).toHaveURL(path);
    }
  });
}

test('a short link opens its target: at the first launch, and later without the server', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ cdn: { 'tiny_url.json': { lato: '/promotions/summer' } } });
  // The query of the short link is carried over to its target.
  await app.open('/lato?utm=1');
  await expect(page).toHaveURL('/promotions/summer?utm=1');

  // From here the list of short links cannot be fetched, so the second launch must resolve the
  // link with what the first one left behind.
  await operator.control.fail({ method: 'GET', path: '/cdn/tiny_url.json', times: 5, status: 500 });
  await page.goto('/lato');
  await expect(page).toHaveURL('/promotions/summer');
  // The launch began on the promotion, yet back has to lead home and not out of the app.
  await headerBack(page).click();
  await expectHome(page);
});

// A plain object inherits a "constructor" property, so a careless lookup among the short links
// would find something under that name. The third path is a short link whose target breaks off in
// the middle of an encoded character, which makes decoding throw.
for (const path of ['/no-such-page', '/constructor', '/undecodable']) {
  test(`the unknown path ${path} leads home`, async ({ app, page, operator }) => {
    await operator.control.set({ cdn: { 'tiny_url.json': { undecodable: '/promotions/%E0%A4' } } });
    await app.open(path);
    await expectHome(page);
  });
}

test('a query that cannot be decoded does not stop a link', async ({ app, page }) => {
  // A % with no two hex digits after it makes decodeURIComponent throw.
  await app.open('/live?utm=100%');
  await expect(page.getByTestId('live-screen')).toBeVisible();
});

test('back goes through the tabs in the order of the visits', async ({ app, page }) => {
  await app.open();
  await tab(page, 'live').click();
  await tab(page, 'sports').click();
  await expect(page).toHaveURL('/competition');
  // The visits were home, live, sports, so the first step back gives live and the second gives
  // home.
  await page.goBack();
  await expect(page.getByTestId('live-screen')).toBeVisible();
  await page.goBack();
  await expectHome(page);
});

test("a visitor's press on My bets leads there through sign-in", async ({ app, page }) => {
  await app.open();
  await tab(page, 'my-bets').click();
  // The address is that of sign-in for now; the wish for My bets is kept until the form is sent.
  await expect(page).toHaveURL('/login');
  await submitLogin(page, 'karol');
  await expect(page).toHaveURL('/my-bets');
  await expect(heading(page, 'Moje kupony')).toBeVisible();
});

test("a visitor's link to an account screen leads there through sign-in", async ({ app, page }) => {
  await app.open('/profile/messages/301');
  await expect(page).toHaveURL('/login');
  await submitLogin(page, 'jan');
  await expect(page).toHaveURL('/profile/messages/301');
  await expect(heading(page, 'Wiadomość')).toBeVisible();
});

for (const path of ['/my-bets', '/profile/deposit']) {
  test(`a visitor who turns back from sign-in is home, and ${path} is forgotten`, async ({
    app,
    page,
  }) => {
    await app.open(path);
    await expect(page).toHaveURL('/login');
    await page.getByTestId('top-bar-back-icon').click();
    await expectHome(page);

    // Signing in later from home must stay at home. If the first target were still remembered, it
    // would open now.
    await signInButton(page).click();
    await submitLogin(page, 'karol');
    await expectHome(page);
  });
}

test('signing out closes the account screens', async ({ app, page }) => {
  await app.openAs('karol', '/profile');
  await page.getByTestId('logout-button').click();
  await expectHome(page);
  // Counted rather than checked for being hidden, because a screen can stay in the page beneath
  // the one in front.
  await expect(page.getByTestId('logout-button')).toHaveCount(0);
  await expect(signInButton(page)).toBeVisible();
});

// A press leaves home beneath My bets, while a link starts the app on it; both must end at home.
for (const way of ['press', 'link']) {
  test(`an expired session closes My bets, opened by a ${way}, and leads home`, async ({
    app,
    page,
    operator,
  }) => {
    await app.openAs('karol', way === 'link' ? '/my-bets' : '/');
    if (way === 'press') await tab(page, 'my-bets').click();
    await expect(heading(page, 'Moje kupony')).toBeVisible();
    // The session is ended over the socket, so the customer's balance subscription has to be open
    // first. Otherwise the end could come before anyone listens.
    await expect
      .poll(async () => JSON.stringify(await operator.control.connections()))
      .toContain('customerBalance');
    await operator.control.session({ id: 107, end: 'socket' });
    await expectHome(page);
    await expect(page.getByTestId('coming-soon')).toHaveCount(0);
  });
}

test('the page is dark before the app has drawn anything', async ({ page }) => {
  // Only the HTML document gets through, while scripts, style sheets and images are dropped. The
  // colour must therefore come from the document itself.
  await page.route('**/*', (route) =>
    route.request().resourceType() === 'document' ? route.continue() : route.abort(),
  );
  await page.goto('/');
  await expect(page.locator('html')).toHaveCSS('background-color', 'rgb(1, 20, 32)');
});

test('a refused call shows its toast with the link to support', async ({ app, page, operator }) => {
  await operator.control.fail({
    method: 'POST',
    path: `${ACCOUNT}/customer/session/login`,
    times: 1,
    code: 999,
  });
  await app.open('/login');
  await submitLogin(page, 'jan');
  await expect(page.getByTestId('toast-item')).toContainText(
    'Coś poszło nie tak. Spróbuj ponownie lub napisz do obsługi klienta.',
  );
});

test('a link opened during maintenance is followed when the notice ends', async ({
  app,
  page,
  operator,
}) => {
  const total = { id: 1, maintenanceModeType: 'TOTAL_MAINTENANCE_MODE', active: true };
  await operator.control.set({ maintenance: [total] });
  // The link is opened with a query and a fragment. Once the notice ends, the expected address has
  // neither.
  await app.open('/promotions/summer?screen=constructor#rules');
  await expect(page.getByTestId('total-maintenance-mode')).toBeVisible();

  // The notice is withdrawn while the app is running, and the link must go on without a reload.
  await operator.control.set({ maintenance: [] });
  await expect(heading(page, 'Promocje')).toBeVisible();
  await expect(page).toHaveURL('/promotions/summer');
});

test('total maintenance replaces everything, and gives it back', async ({
  app,
  page,
  operator,
}) => {
  // Not by opening it: an address that opened the app shortly before is gone back to.
  await app.open();
  await app.follow('/promotions/summer');
  await expect(heading(page, 'Promocje')).toBeVisible();

  const total = { maintenanceModeType: 'TOTAL_MAINTENANCE_MODE' };
  // Two notices with different ends, of which only the second is active. The screen must show
  // 2031; 2032 would mean that the inactive one was read.
  await operator.control.set({
    maintenance: [
      { ...total, id: 1, endDate: '2032-01-01T12:00:00Z', active: false },
      { ...total, id: 2, endDate: '2031-03-04T12:00:00Z', active: true },
    ],
  });
  await expect(page.getByTestId('total-maintenance-mode')).toContainText('2031');
  await expect(page.getByTestId('coming-soon')).toHaveCount(0);

  await operator.control.set({ maintenance: [] });
  await expect(page.getByTestId('total-maintenance-mode')).toHaveCount(0);
  // The promotion that was open before is not restored: the app starts again from home.
  await expectHome(page);
  await tab(page, 'sports').click();
  await expect(heading(page, 'Wszystkie dyscypliny')).toBeVisible();
  // The tabs work again, and since this is a visitor, My bets asks for sign-in as usual.
  await tab(page, 'my-bets').click();
  await expect(page).toHaveURL('/login');
});
