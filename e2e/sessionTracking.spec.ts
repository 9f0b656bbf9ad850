/*
 * Checks what the app passes on to outside SDKs, using the calls recorded in the page instead of
 * real services. sdkCalls reads the recorded arguments, and playSdk runs a callback that the app
 * has handed over, as a tapped notification would. The record lives in the page's globals, so a
 * reload starts it afresh. A poll on one call therefore comes before single reads of the others,
 * above all before those that expect nothing.
 */
import { expect, test } from './fixture';
import { expectSignedOut, playSdk, sdkCalls, stored } from './sessionSteps';

const FIRST_LAUNCH = { storage: { APP_TRACKING_PERMISSION: null } };
const MAINTENANCE = {
  id: 1,
  maintenanceModeType: 'TOTAL_MAINTENANCE_MODE',
  endDate: '2031-03-04T12:00:00Z',
  active: true,
};
/**
 * The flags must hold these before the app opens. The same values are expected back as arguments
 * when the SDKs start.
 */
const SDK_IDS = { oneSignalAppId: 'push-1', clarityMobileId: 'recording-1', gtmId: 'GTM-1' };

// The loop registers two separate tests. "as const" keeps each pair a tuple, so that isAllowed is
// typed as a boolean and not as a string or boolean.
for (const [button, isAllowed] of [
  ['Pozwól', true],
  ['Odrzuć', false],
] as const) {
  test(`the tracking question comes once, and every SDK follows "${button}"`, async ({
    app,
    page,
  }) => {
    await app.open('/login', FIRST_LAUNCH);
    await expect(page.getByTestId('login-username-input')).toBeAttached();
    // Escape must not count as an answer: the button pressed next is still there.
    await page.keyboard.press('Escape');
    await page.getByRole('alertdialog').getByRole('button', { name: button }).click();

    await expect.poll(() => sdkCalls(page, 'crm', 'setPromotionDelegate')).toHaveLength(1);
    // Runs the function that the app handed over and compares what it returns with the customer's
    // choice.
    expect(await playSdk(page, 'setPromotionDelegate')).toBe(isAllowed);
    expect(await sdkCalls(page, 'alert', 'ask')).toHaveLength(1);
    // Refusal affects the advertising part only; analytics storage is granted in both cases.
    expect(await sdkCalls(page, 'analytics', 'setConsent')).toMatchObject([
      [{ analytics_storage: true, ad_storage: isAllowed }],
    ]);
    // True becomes one call, false becomes none.
    expect(await sdkCalls(page, 'socialAnalytics', 'startTracking')).toHaveLength(
      Number(isAllowed),
    );

    await page.reload();
    // The record is new after the reload, so one call is expected again, and the empty list below
    // covers this launch alone.
    await expect.poll(() => sdkCalls(page, 'crm', 'setPromotionDelegate')).toHaveLength(1);
    expect(await sdkCalls(page, 'alert', 'ask')).toEqual([]);
  });
}

test('without keys the SDKs follow the session, and those that need an id stay off', async ({
  app,
  page,
}) => {
  await app.openAs('jan', '/profile?btag=partner-7');
  await expect(page.getByTestId('messages-badge')).toBeVisible();
  expect(await stored(page, 'btag')).toBe('partner-7');
  await page.getByTestId('logout-button').click();
  await expectSignedOut(page);

  const jan = { email: 'jan@example.com' };
  // Each inner list holds the arguments of one call: first the customer, then null at sign-out.
  // Waiting for the second lets the reads below see the whole session.
  await expect
    .poll(() => sdkCalls(page, 'reporter', 'setUser'))
    .toEqual([[{ id: '101', ...jan }], [null]]);
  expect(await sdkCalls(page, 'analytics', 'setUserId')).toEqual([['101'], [null]]);
  expect(await sdkCalls(page, 'crm', 'signIn')).toMatchObject([[{ memberId: '101', ...jan }]]);
  expect(await sdkCalls(page, 'analytics', 'logEvent')).toEqual([
    ['soliticsLogin', { memberId: '101' }],
    ['soliticsLogout', {}],
  ]);
  expect(await sdkCalls(page, 'push', 'initialize')).toEqual([]);
  expect(await sdkCalls(page, 'sessionRecording', 'initialize')).toEqual([]);
  expect(await sdkCalls(page, 'tagManager', 'start')).toEqual([]);
});

test('with ids in the flags, recording follows the screen and a tapped notification opens its link', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ features: SDK_IDS });
  await app.open('/');
  // playSdk can only run a listener that has been handed over already.
  await expect.poll(() => sdkCalls(page, 'push', 'addClickListener')).not.toEqual([]);
  await playSdk(page, 'addClickListener', { notification: { launchUrl: '/login' } });

  await expect(page.getByTestId('login-username-input')).toBeVisible();
  await expect
    .poll(() => sdkCalls(page, 'sessionRecording', 'setScreenName'))
    .toContainEqual(['login']);
  expect(await sdkCalls(page, 'sessionRecording', 'initialize')).toEqual([['recording-1']]);
  expect(await sdkCalls(page, 'sessionRecording', 'setUserId')).toEqual([['visitor']]);
  expect(await sdkCalls(page, 'tagManager', 'start')).toEqual([['GTM-1']]);
  expect(await sdkCalls(page, 'push', 'getPermission')).toEqual([]);
});

test('the push question hands on to the documents, also after maintenance, and is asked once', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.set({ features: SDK_IDS });
  await app.openAs('tomasz');
  await expect.poll(() => sdkCalls(page, 'push', 'login')).toEqual([['108']]);
  await expect(page.getByTestId('accept-button')).toBeVisible();

  await operator.control.set({ maintenance: [MAINTENANCE] });
  await expect(page.getByTestId('accept-button')).toHaveCount(0);
  await operator.control.set({ maintenance: [] });
  await expect(page.getByTestId('accept-button')).toBeVisible();
  // Nothing was reloaded, so this count spans the time before, during and after the maintenance.
  expect(await sdkCalls(page, 'push', 'getPermission')).toHaveLength(1);
});
