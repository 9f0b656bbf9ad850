import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { isPressableAtOnce } from './pressable';

declare global {
  var screenLock: WakeLockSentinel | undefined;
}

const VERSION = '/api/mobile/version';
const PACKAGE = '/download/kelvaro.apk';

const layer = (page: Page) => page.getByTestId(/^(boot-splash|no-connection$|update$)/);
const installedSizes = (page: Page) =>
  page.evaluate(() =>
    (globalThis.sdkCalls ?? []).filter(({ sdk }) => sdk === 'installer').map(({ args }) => args[0]),
  );

/** Keeps these requests waiting until the function that it gives is called. */
async function holdBack(page: Page, url: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(url, (route) => released.then(() => route.continue()));
  return release;
}

test('prices are drawn behind the splash while the version is being checked', async ({
  app,
  page,
}) => {
  const release = await holdBack(page, `**${VERSION}/**`);
  await app.launch();
  await expect(page.getByTestId('home-page').getByText('2.10').first()).toBeAttached();
  await expect(layer(page)).toBeVisible();
  release();
  await expect(layer(page)).toBeHidden();
});

test.describe('with motion', () => {
  test.use({ reducedMotion: 'no-preference' });

  test('the animation plays and opens on the app', async ({ app, page }) => {
    await app.launch();
    await expect(page.getByTestId('launch-animation').locator('svg')).toBeAttached();
    await expect(layer(page)).toBeHidden();
  });

  test('an app that is not ready when the animation ends says that it waits', async ({
    app,
    page,
  }) => {
    const release = await holdBack(page, '**/features');
    await app.launch();
    await expect(layer(page).getByRole('progressbar')).toBeVisible();
    release();
    await expect(layer(page)).toBeHidden();
  });

  test('a player that never finishes does not keep the splash', async ({ app, page }) => {
    await page.route('**/lottie_light*', (route) => route.abort());
    await app.launch();
    await expect(page.getByTestId('launch-animation')).toBeAttached();
    await expect(layer(page)).toBeHidden();
  });
});

test('a failing check holds the splash until a later one passes', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ version: { updateStatus: 'latest' } });
  await app.launch();
  await expect(page.getByTestId('boot-splash-held')).toBeVisible();
  await app.scan();
  await operator.control.set({ version: { updateStatus: 'LATEST' } });
  await expect(layer(page)).toBeHidden();
});

test('a start without a network says so, and goes on when it is back', async ({
  app,
  page,
  context,
}) => {
  // The app itself has to come over the network first, which an installed one does not.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { value: false, configurable: true }),
  );
  await page.route(/\/(api|online-api)\//, (route) => route.abort());
  await app.launch();
  await expect(page.getByText('Brak dostępu do internetu')).toBeVisible();
  await app.scan();

  await page.unrouteAll();
  await page.evaluate(() => {
    Reflect.deleteProperty(navigator, 'onLine');
    dispatchEvent(new Event('online'));
  });
  await expect(layer(page)).toBeHidden();

  await context.setOffline(true);
  await expect(page.getByTestId('NoConnectionIconView')).toBeVisible();
});

test('the flag for maintenance closes the app until it is taken back', async ({
  app,
  page,
  context,
  operator,
}) => {
  await operator.control.set({ features: { mobileMaintenanceMode: 'true' } });
  await app.launch();
  await expect(page.getByText('Prace serwisowe w trakcie')).toBeVisible();
  await expect(page.getByTestId('home-page')).toHaveCount(0);

  await operator.control.set({ features: { mobileMaintenanceMode: 'false' } });
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByTestId('home-page')).toBeVisible();
});

test('the question about an update takes no press that was meant for what the splash has shown', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ update: 'OPTIONAL' });
  const release = await holdBack(page, `**${VERSION}/**`);
  await app.launch();
  const isPressable = page.evaluate(isPressableAtOnce, { shown: 'updateNow' });
  release();
  expect(await isPressable).toBe(false);
  await page.getByTestId('updateLater').tap();
  await expect(layer(page)).toBeHidden();
});

test('an optional update can be put off, by its button or the back key, also when it fails', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ update: 'OPTIONAL' });
  await app.launch();
  await expect(page.getByTestId('updateLater')).toBeVisible();
  await app.scan();
  await page.keyboard.press('Escape');
  await expect(layer(page)).toBeHidden();

  // Nobody has said where the package is.
  await operator.control.set({ version: { updateStatus: 'OPTIONAL' } });
  await page.reload();
  await page.getByTestId('updateNow').tap();
  await expect(page.getByRole('button', { name: 'Spróbuj ponownie' })).toBeVisible();
  await app.scan();
  await page.getByTestId('updateLater').tap();
  await expect(layer(page)).toBeHidden();
});

test('a required update leads to the installer, which gets no error page', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ update: 'REQUIRED' });
  await operator.control.fail({ path: PACKAGE, status: 404 });
  await app.launch();
  await expect(page.getByTestId('updateNow')).toBeVisible();
  await expect(page.getByTestId('updateLater')).toBeHidden();
  await page.keyboard.press('Escape');

  await page.getByTestId('updateNow').tap();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).tap();
  await expect(page.getByText('Co nowego w wersji 1.1')).toBeVisible();
  await expect(page.getByTestId('proceedToKelvaro')).toBeVisible();
  expect(await installedSizes(page)).toEqual([4_000_000]);
  await app.scan();

  await page.getByTestId('proceedToKelvaro').tap();
  await expect(layer(page)).toBeHidden();
});

test('a download stops when the offline notice takes its place', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({
    version: { updateStatus: 'REQUIRED', downloadUrl: operator.origin + PACKAGE },
  });
  await page.route(`**${PACKAGE}`, () => {});
  await page.addInitScript(() => {
    const takeLock = navigator.wakeLock.request.bind(navigator.wakeLock);
    navigator.wakeLock.request = async (type) => (globalThis.screenLock = await takeLock(type));
  });
  await app.launch();
  await page.getByTestId('updateNow').tap();
  const bar = page.getByRole('progressbar', { name: 'Pobieranie aktualizacji' });
  await expect(bar.locator('div')).toBeInViewport({ ratio: 0.1 });
  await expect(page.getByText('Nowa wersja aplikacji Kelvaro już dostępna!')).toBeVisible();

  const setOnline = (value: boolean) =>
    page.evaluate((isOnline) => {
      Object.defineProperty(navigator, 'onLine', { value: isOnline, configurable: true });
      dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
    }, value);
  const mayGoDark = () => page.evaluate(() => globalThis.screenLock?.released);
  await expect.poll(mayGoDark).toBe(false);
  const stopped = page.waitForEvent('requestfailed', (request) => request.url().endsWith(PACKAGE));
  await setOnline(false);
  await stopped;
  expect(await mayGoDark()).toBe(true);
  await setOnline(true);
  await expect(page.getByTestId('updateNow')).toBeVisible();
  expect(await installedSizes(page)).toEqual([]);
});
