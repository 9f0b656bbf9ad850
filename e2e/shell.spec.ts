/*
 * Exercises the frame around the screens: tab bar, top bar, drawer and footer. The tests move
 * through the app with the shared locators and judge the result by the address and by what is
 * visible. The operator fixture changes balances, flags and footer content, in some tests before
 * the launch and in others while the app runs. Covered screens stay in the page, which is why
 * several checks filter for visible elements or count how many copies exist.
 */
import { expect, test } from './fixture';
import { startAt } from './openApp';
import { ACCOUNT, sdkCalls, signIn } from './sessionSteps';
import {
  drawerRow,
  expectHome,
  headerBack,
  menuButton,
  profileButton,
  signInButton,
  tab,
} from './shellSteps';

test.describe('the tab bar', () => {
  test('a tab is found as it was left, with its sport; a second press leads to its start', async ({
    app,
    page,
  }) => {
    await app.open('/competition/pilka_nozna');
    // A locator is looked up anew at each use, so this one constant follows the icon through its
    // changes: coloured while the tab is open, plain once it is left, and gone at the tab's start.
    const sportIcon = tab(page, 'sports').getByTestId('sport-soccer-icon').locator('img');
    await expect(sportIcon).toHaveAttribute('src', /\/graphical\//);

    await tab(page, 'popular').click();
    await expectHome(page);
    // More than one icon may match while screens change, and a strict check on a single element
    // would then fail.
    await expect(sportIcon.last()).toHaveAttribute('src', /\/system\//);

    await tab(page, 'sports').click();
    await expect(page).toHaveURL('/competition/pilka_nozna');
    // The first press above restored the competition that was left open; this one, on the tab
    // already in front, goes back to the start of its stack.
    await tab(page, 'sports').click();
    await expect(page).toHaveURL('/competition');
    await expect(sportIcon).toHaveCount(0);
  });

  test("a visitor's press on the card games leads there through sign-in", async ({ app, page }) => {
    await app.open();
    await tab(page, 'card-games').click();
    await signIn(page, 'jan');
    await expect(page).toHaveURL('/card-games');
    await expect(tab(page, 'card-games')).toHaveAttribute('aria-selected', 'true');
  });

  test.describe('with motion', () => {
    // The slide can only be observed if the page is told that motion is welcome.
    test.use({ reducedMotion: 'no-preference' });

    test('a tab slides in from its side and comes to rest', async ({ app, page }) => {
      await app.open();
      await tab(page, 'live').click();
      await expect(page).toHaveURL('/live');
      // Sampling starts before the press, because the slide could be over by the time a later
      // check looks. It reads the position once per animation frame and keeps the first side seen:
      // a left edge at 120 is noted as "right", one at -120 as "left", and later frames do not
      // overwrite it.
      await page.evaluate(() => {
        const home = document.querySelector('[data-testid="home-page"]')!;
        const note = () => {
          const { left } = home.getBoundingClientRect();
          if (left !== 0) document.body.dataset.cameFrom ??= left > 0 ? 'right' : 'left';
          requestAnimationFrame(note);
        };
        note();
      });
      await tab(page, 'popular').click();
      // The browser exposes dataset.cameFrom as the attribute data-came-from.
      await expect(page.locator('body')).toHaveAttribute('data-came-from', 'right');
      await expect.poll(async () => (await page.getByTestId('home-page').boundingBox())?.x).toBe(0);
    });
  });
});

test.describe('the top bar', () => {
  test('funds follow the operator, in the button and in its modal', async ({
    app,
    page,
    operator,
  }) => {
    await app.openAs('jan', '/', { language: 'en' });
    const button = page.getByTestId('funds-button');
    await expect(button).toHaveText('BALANCE1 000,00 PLN');
    // Two messages and a free bet.
    await expect(profileButton(page)).toHaveText('3');

    await button.click();
    // The balance changes while the modal is open. Only the main account is sent, so the bonus and
    // the free bet below must keep their amounts.
    await operator.control.customer({
      id: 101,
      balance: { MAIN_CUSTOMER_ACCOUNT_BALANCE: 1234.5 },
    });
    await expect(page.getByTestId('funds-modal-content')).toContainText('1 234,50');
    await expect(page.getByTestId('funds-bonus')).toHaveText('50,00');
    await expect(page.getByTestId('funds-freebet')).toHaveText('20,00');
    await app.scan();

    await page.getByTestId('funds-action-button').click();
    await expect(page).toHaveURL('/profile/deposit');
    await expect(page.getByTestId('funds-modal-content')).toHaveCount(0);
    await expect(button).toContainText('1 234,50');
  });

  test('the funds modal goes with the session', async ({ app, page, operator }) => {
    await app.openAs('jan');
    await page.getByTestId('funds-button').click();
    await expect(page.getByTestId('funds-modal-content')).toBeVisible();
    // The session ends from the operator's side, with no press in the page, and the modal has to
    // go without being closed by hand.
    await operator.control.session({ id: 101, end: 'socket' });
    await expect(page.getByTestId('funds-modal-content')).toHaveCount(0);
    await expect(signInButton(page)).toBeVisible();
  });

  test('sign-in is left by back, by close, which leads home, or by signing in', async ({
    app,
    page,
  }) => {
    await app.open('/live');
    await signInButton(page).click();
    await page.getByTestId('top-bar-back-icon').click();
    await expect(page).toHaveURL('/live');

    // Registration is opened from /live as well, yet its close button leads home, whereas back
    // returned to /live.
    await page.getByRole('button', { name: 'Załóż konto' }).click();
    await expect(page).toHaveURL('/registration');
    await page.getByTestId('top-bar-close-icon').click();
    await expectHome(page);

    await signInButton(page).click();
    await signIn(page, 'jan');
    await expect(page.getByTestId('funds-button')).toBeVisible();
  });

  test('the profile is opened once, counts the time of the day, and its tiles lead on', async ({
    app,
    page,
    operator,
  }) => {
    const now = '2030-03-06T12:00:00+01:00';
    const session = { sesionUUID: 'S', terminateReasonType: 'NOT_TERMINATED' };
    // One session still open since 135 minutes before noon, so since 09:45, reads as 02:15. Moving
    // the clock on by 60 seconds makes it 02:16, which shows that the time is counted on in the
    // page.
    const data = [
      { ...session, sessionStatus: 'OPENED', loginDate: Date.parse(now) - 135 * 60_000 },
    ];
    // The route has to be in place before the app opens, or the first read of the history would
    // get past it.
    await page.route(`**${ACCOUNT}/customer/session/session-history/**`, (route) =>
      route.fulfill({ json: { code: 200, description: 'OK', data } }),
    );
    await startAt(page, operator, now);
    await app.openAs('jan');
    await profileButton(page).click();
    await expect(page.getByTestId('activity-time-text')).toHaveText('02:15');
    await page.clock.fastForward(60_000);
    await expect(page.getByTestId('activity-time-text')).toHaveText('02:16');

    await page.getByTestId('navigation-button-documents').click();
    await expect(page).toHaveURL('/profile/documents');
    // Pressed from a screen above the profile, the button must return to the profile that is
    // already open. A second copy would need two steps back, but one leads home below.
    await profileButton(page).click();
    await expect(page).toHaveURL('/profile');
    await headerBack(page).click();
    await expectHome(page);
  });
});

test.describe('the drawer', () => {
  test("a visitor's press on an account row leads there through sign-in", async ({ app, page }) => {
    await app.open();
    await menuButton(page).click();
    await drawerRow(page, 'withdraw').click();
    await signIn(page, 'jan');
    await expect(page).toHaveURL('/profile/withdraw');

    await menuButton(page).click();
    await expect(drawerRow(page, 'withdraw')).toHaveAttribute('aria-current', 'page');
    // The row's text runs into its counter: the label followed by 2 unread messages.
    await expect(drawerRow(page, 'messages')).toHaveText('Wiadomości2');
    await drawerRow(page, 'live').click();
    await expect(page).toHaveURL('/live');
    // A second match would mean that the press had left another copy of the tab bar in the page.
    await expect(tab(page, 'live')).toHaveCount(1);
  });

  test('its rows follow the flags', async ({ app, page, operator }) => {
    // Two ways of being off are tried: the text "false", which is truthy in JavaScript, and null.
    await operator.control.set({ features: { fantasyEnabled: 'false', betCoreEnabled: null } });
    await app.open();
    await menuButton(page).click();
    // The visible rows come first. Without them, the missing rows below could just mean that the
    // drawer had not been drawn yet.
    for (const id of ['virtual-sports', 'gridora']) await expect(drawerRow(page, id)).toBeVisible();
    for (const id of ['fantasy', 'card-games']) await expect(drawerRow(page, id)).toHaveCount(0);
  });

  test('it closes by its button, the back key, a press beside it, a link and a move', async ({
    app,
    page,
  }) => {
    await app.open();
    // The ways to close are functions, so each runs only after the drawer has been opened for it.
    // Their order matters: the link opens the regulations and the sign-in button then covers them,
    // which is what the step back after the loop relies on.
    for (const close of [
      () => menuButton(page).click(),
      () => page.keyboard.press('Escape'),
      () => page.mouse.click(330, 400),
      () => page.getByRole('link', { name: 'Regulaminy' }).click(),
      () => signInButton(page).click(),
    ]) {
      await menuButton(page).click();
      // The drawer must have slid in completely before it is closed, otherwise a press could hit
      // it halfway.
      await expect(page.getByTestId('drawer')).toBeInViewport({ ratio: 1 });
      await close();
      await expect(page.getByTestId('drawer')).toBeHidden();
    }
    await page.getByTestId('top-bar-back-icon').click();
    await expect(page).toHaveURL('/information/regulations');
  });

  test('a collapsed section stays so after a restart; a damaged flag counts as expanded', async ({
    app,
    page,
  }) => {
    // The stored text is not valid JSON, so reading it must fall back to an open section instead
    // of failing. The social link checked after the reload belongs to that section.
    await app.open('/', { storage: { 'social-section': '{oops' } });
    await menuButton(page).click();
    await page.getByRole('button', { name: 'MENU GŁÓWNE' }).click();
    await expect(drawerRow(page, 'live')).toBeHidden();

    await page.reload();
    await menuButton(page).click();
    await expect(page.getByTestId('footer-social-link-0')).toBeVisible();
    await expect(drawerRow(page, 'live')).toBeHidden();
    await page.getByRole('button', { name: 'MENU GŁÓWNE' }).click();
    await expect(drawerRow(page, 'settings')).toBeVisible();
  });
});

test.describe('the footer', () => {
  test('a short one moves its sponsors into the drawer', async ({ app, page, operator }) => {
    const sponsors = { items: [`${operator.origin}/cdn/assets/footer/club.svg`] };
    await operator.control.set({
      cdn: { 'footer_config.json': { isShortFooter: true, sponsors } },
    });
    await app.open();
    // The whole text is compared, so anything left over from the long footer would fail here.
    await expect(page.getByTestId('footer')).toHaveText(
      'Legalny bukmacher. Tylko dla pełnoletnich.',
    );
    await menuButton(page).click();
    await expect(page.getByTestId('drawer').getByTestId('footer-sponsor-0')).toBeVisible();
  });

  test('one bad element costs only itself, and is reported', async ({ app, page, operator }) => {
    await app.open('/login');
    const footer = page.getByTestId('footer').filter({ visible: true });
    await expect(footer.getByTestId('footer-honour')).toHaveCount(2);

    // The first honour has no label and is the bad one; of the two, only the second may be drawn.
    const honours = [{ icon: '/cup.svg' }, { icon: '/star.svg', label: 'Bukmacher Roku' }];
    await operator.control.set({ cdn: { 'footer_config.json': { honours } } });
    await page.reload();
    // The reported arguments are turned into text so that the marker is found at any depth.
    await expect
      .poll(async () => JSON.stringify(await sdkCalls(page, 'reporter', 'captureException')))
      .toContain('[listOf]');
    await expect(footer.getByTestId('footer-rights-legals')).toBeVisible();
    await expect(footer.getByTestId('footer-honour')).toHaveCount(1);
  });
});
