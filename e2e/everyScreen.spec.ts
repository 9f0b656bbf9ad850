import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import { CUSTOMER_LINKS } from '../phone/links';
import { findAccessibilityFaults } from './accessibility';
import { expect, test } from './fixture';
import { follow, openAs } from './openApp';
import { sdkCalls } from './sessionSteps';

/** The last one asks whether it may be left. */
const GAME = '/gridora';
const SCREENS = Object.entries({
  ...CUSTOMER_LINKS,
  '/profile/bonuses': 'Freebet 10',
  [GAME]: undefined,
  '/gridora?': CUSTOMER_LINKS[GAME],
}).flatMap(([path, text]) => (text && !path.startsWith('/workbench') ? [{ path, text }] : []));
const SERVERS = ['/rest', '/online-api', '/cdn'];
const SLOW_MS = 6000;
/** Under this one the screens' own matches take place. */
const FORMS_SEED = Number(process.env.FORMS ?? 1);
const PATIENCE_MS = 60_000;

/** The other containers of documents have one each. */
const CONSENT_LISTS = ['SOF', 'REGULATIONS_SURVEY'];

interface Trouble {
  make?: (page: Page, operator: Operator) => Promise<unknown>;
  /** Pages side by side, where each screen takes its time. */
  parts?: number;
  /** The operator uses every form that the protocol allows. */
  hasMixedForms?: boolean;
  /** Nothing fails, so no screen may offer to ask again. */
  isWithoutFailures?: boolean;
}

const TROUBLES: Record<string, Trouble> = {
  'each list has an odd record': {
    isWithoutFailures: true,
    async make(_, { control }) {
      await control.oddRecord();
      await control.oddRecord({ path: '/rest/kelvaro/customer/consents', lists: CONSENT_LISTS });
    },
  },

  'records come in all the forms that they may have': {
    isWithoutFailures: true,
    hasMixedForms: true,
  },

  'each answer takes six seconds': {
    parts: 6,
    async make(_, { control }) {
      for (const path of SERVERS) await control.fail({ path, delay: SLOW_MS, times: 100_000 });
      await control.sockets({ action: 'lag', ms: SLOW_MS });
    },
  },

  // The app asks again twice by itself, and then it is the customer's turn.
  'the first requests fail': {
    parts: 3,
    async make(page) {
      const asked = new Map<string, number>();
      const count = (url: string) => {
        const { pathname } = new URL(url);
        asked.set(pathname, (asked.get(pathname) ?? 0) + 1);
        return asked.get(pathname)!;
      };
      for (const path of SERVERS) {
        await page.route(`**${path}/**`, (route) =>
          count(route.request().url()) <= 3 ? route.fulfill({ status: 503 }) : route.continue(),
        );
      }
      await page.routeWebSocket(/./, (socket) => {
        if (count(socket.url()) === 1) void socket.close();
        else socket.connectToServer();
      });
    },
  },
};

for (const [name, { make, parts = 1, hasMixedForms, isWithoutFailures }] of Object.entries(
  TROUBLES,
)) {
  test(`every screen ends on its content when ${name}`, async ({ browser, operator }) => {
    test.setTimeout(600_000);
    if (hasMixedForms)
      await operator.control.reset({ seed: FORMS_SEED, running: false, forms: 'mixed' });
    await operator.control.sampleBets({ id: 101 });

    async function visitPart(part: number) {
      const context = await browser.newContext();
      const page = await context.newPage();
      page.on('pageerror', (error) => expect.soft(error.stack).toBeUndefined());
      await make?.(page, operator);
      await openAs(page, operator, 'jan', '/information/faq');
      // Neighbours stay together: an opened message stands elsewhere in the list of messages.
      const size = Math.ceil(SCREENS.length / parts);
      for (const { path, text } of SCREENS.slice(part * size, (part + 1) * size)) {
        await test.step(path, () => visit(page, path, text));
        if (isWithoutFailures) await expect.soft(retryIn(page), path).toHaveCount(0);
      }
      expect(await findAccessibilityFaults(page)).toEqual([]);
      // No record was left out as odd.
      if (hasMixedForms) expect(await sdkCalls(page, 'reporter', 'captureException')).toEqual([]);
      await context.close();
    }
    await Promise.all(Array.from({ length: parts }, (_, part) => visitPart(part)));
  });
}

/**
 * Waits for the content as a customer does, who asks again where the screen offers it. The flow goes
 * on after a fault, to tell of all screens.
 */
async function visit(page: Page, link: string, text: string | RegExp) {
  await follow(page, link);
  const content = inFront(page, page.getByText(text)).first();
  const retry = retryIn(page).first();
  const nothing = inFront(page, page.getByText(/^(Brak|Nie masz|Nie ma|Nie znale|Nic) /));
  const said = new Set<string>();

  const deadline = Date.now() + PATIENCE_MS;
  while (!(await content.isVisible()) && Date.now() < deadline) {
    for (const line of await nothing.allTextContents()) said.add(line);
    if (await retry.isVisible()) await retry.click({ timeout: 1000 }).catch(() => {});
    await page.waitForTimeout(100);
  }
  await expect.soft(content, `${link} shows its content`).toBeVisible({ timeout: 1 });
  const stillSaid = await nothing.allTextContents();
  expect
    .soft(
      [...said].filter((line) => !stillSaid.includes(line)),
      `${link} said that there is nothing`,
    )
    .toEqual([]);
}

/** Screens that are covered stay in the page. */
const inFront = (page: Page, locator: Locator) =>
  locator.and(page.locator('*:not([aria-hidden="true"] *)')).filter({ visible: true });

const retryIn = (page: Page) =>
  inFront(page, page.getByRole('button', { name: 'Spróbuj ponownie' }));
