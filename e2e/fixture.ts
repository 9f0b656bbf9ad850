import { test as base, expect, type Page } from '@playwright/test';
import { type Operator, startOperator } from '../operator';
import { findAccessibilityFaults } from './accessibility';

export const PASSWORD = 'Haslo1!a';

/** jan has left his waiting free bet for later. Null for this key lets it pop up again. */
const ANSWERED_OFFERS = {
  'tx-offer-acceptance': JSON.stringify({ state: { acceptedOffers: { 101: [125] } }, version: 0 }),
};

interface OpenOptions {
  language?: 'pl' | 'en';
  /** What the device's storage holds at the first launch; null leaves a key empty. */
  storage?: Record<string, string | null>;
}

export interface App {
  open(path?: string, options?: OpenOptions): Promise<void>;
  /** Opens the app with a session that this customer already holds. */
  openAs(login: string, path?: string, options?: OpenOptions): Promise<void>;
  /** Follows a link inside the running app, which spares a launch. */
  follow(path: string): Promise<void>;
  /** Fails on what the accessibility scan finds now. Every flow ends with it by itself. */
  scan(): Promise<void>;
}

/**
 * Each flow has an operator with the first seed and a clock that stands still. It fails when the
 * page throws, when the operator got something in another form than agreed, or when its last
 * screen does not pass the accessibility scan.
 */
export const test = base.extend<{ operator: Operator; app: App }, { workerOperator: Operator }>({
  workerOperator: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads what a fixture needs from here
    async ({}, provide) => {
      // BUNDLER is the origin of a running `npm start` bundler, for flows without a build.
      const app = process.env.BUNDLER ? { proxy: process.env.BUNDLER } : { serve: 'dist/web' };
      const operator = await startOperator({ port: 0, ...app });
      await provide(operator);
      await operator.close();
    },
    { scope: 'worker' },
  ],

  async operator({ workerOperator: operator }, provide) {
    await operator.control.reset({ seed: 1, running: false });
    await provide(operator);
    expect(await operator.control.complaints()).toEqual([]);
  },

  baseURL: ({ operator }, provide) => provide(operator.origin),

  async app({ page, operator }, provide, testInfo) {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));

    const scan = async () => expect(await findAccessibilityFaults(page)).toEqual([]);

    await provide({
      open: (path, options) => open(page, path, options),
      async openAs(login, path, options) {
        const tx_auth = await startSession(operator, login);
        await open(page, path, { ...options, storage: { tx_auth, ...options?.storage } });
      },
      follow: (path) => follow(page, path),
      scan,
    });
    expect(errors).toEqual([]);
    if (testInfo.status === 'passed') await scan();
  },
});

export { expect };

/** Sets the operator's clock and the customer's, before the launch. */
export async function startAt(page: Page, { control }: Operator, time: string) {
  await control.reset({ seed: 1, running: false, now: time });
  await page.clock.install({ time });
}

async function open(page: Page, path = '/', { language = 'pl', storage }: OpenOptions = {}) {
  const items = {
    lang: language,
    APP_TRACKING_PERMISSION: 'true',
    ...ANSWERED_OFFERS,
    ...storage,
  };
  // Only once for each call: a reload is a restart, and finds what the app itself has stored.
  await page.addInitScript(
    ([entries, mark]) => {
      if (window !== window.top || sessionStorage.getItem(mark)) return;
      sessionStorage.setItem(mark, 'filled');
      for (const [key, value] of entries) if (value !== null) localStorage.setItem(key, value);
    },
    [Object.entries<string | null>(items), crypto.randomUUID()] as const,
  );
  await page.goto(path);
}

async function follow(page: Page, path: string) {
  // The navigation hears of a new address only once it is mounted, and then marks the history.
  await page.waitForFunction(() => history.state?.id);
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
}

async function startSession(operator: Operator, login: string) {
  const answer = await fetch(`${operator.origin}/rest/kelvaro/customer/session/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-DEVICE-ID': crypto.randomUUID() },
    body: JSON.stringify({
      login,
      password: PASSWORD,
      browser: 'undefined',
      channel: 'androidApp',
      device: 'phone',
    }),
  });
  const { data: user } = await answer.json();
  const token = answer.headers.get('x-odds-session');
  return JSON.stringify({ state: { token, status: 'signIn', user }, version: 0 });
}
