import type { Page } from '@playwright/test';
import type { Operator } from '../operator';

export const PASSWORD = 'Haslo1!a';

/** jan has left his waiting free bet for later. Null for this key lets it pop up again. */
const ANSWERED_OFFERS = {
  'tx-offer-acceptance': JSON.stringify({ state: { acceptedOffers: { 101: [125] } }, version: 0 }),
};

export interface OpenOptions {
  language?: 'pl' | 'en';
  /** What the device's storage holds at the first launch; null leaves a key empty. */
  storage?: Record<string, string | null>;
}

/** Opens the app, and waits for the splash to leave: nobody can press or type anything before. */
export async function open(page: Page, path?: string, options?: OpenOptions) {
  await launch(page, path, options);
  // On a busy machine the start alone can take as long as a flow waits for what it expects next.
  await page.waitForFunction(
    () =>
      document.getElementById('root')?.childElementCount &&
      !document.querySelector('[data-testid="boot-splash"]'),
  );
}

export async function launch(
  page: Page,
  path = '/',
  { language = 'pl', storage }: OpenOptions = {},
) {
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

export async function follow(page: Page, path: string) {
  // The navigation hears of a new address only once it is mounted, and then marks the history.
  await page.waitForFunction(() => history.state?.id);
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
}

/** Opens the app with a session that this customer already holds. */
export async function openAs(
  page: Page,
  operator: Pick<Operator, 'origin'>,
  login: string,
  path?: string,
  options?: OpenOptions,
) {
  const tx_auth = await startSession(operator, login);
  await open(page, path, { ...options, storage: { tx_auth, ...options?.storage } });
}

async function startSession(operator: Pick<Operator, 'origin'>, login: string) {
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

/** Sets the operator's clock and the customer's, before the launch. */
export async function startAt(page: Page, { control }: Operator, time: string) {
  await control.reset({ seed: 1, running: false, now: time });
  await page.clock.install({ time });
}
