import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { expect as briefly, LAG_MS } from './fixture';
import { openAs } from './openApp';
import { expectSignedIn, expectSignedOut, submitLogin } from './sessionSteps';
import { signInButton } from './shellSteps';

/** The longest of the app's own time-outs is far longer: here an answer is lost, not awaited. */
export const PATIENCE_MS = 20_000;
export const expect = briefly.configure({ timeout: PATIENCE_MS });

/** On a slow line, beside other flows. */
const LAUNCH_MS = 60_000;
/** Until the screen shows what the operator knows. */
export const SETTLE_MS = 500 + LAG_MS;

export const JAN = 101;
export const KAROL = 107;
const LOGINS: Record<number, string> = { [JAN]: 'jan', [KAROL]: 'karol' };

const FOLDED = { width: 360, height: 780 };
/** More than a tablet's width: here the app has another layout. */
const UNFOLDED = { width: 840, height: 780 };

export type MoneyPhone = ReturnType<typeof createMoneyPhone>;

/** The phone on which the customer moves money, and what else can happen to it. */
export function createMoneyPhone(page: Page, operator: Operator) {
  const { control } = operator;
  page.setDefaultTimeout(PATIENCE_MS);
  page.setDefaultNavigationTimeout(LAUNCH_MS);

  /** A launch of its own for each press: what an earlier one has said must not count for this one. */
  async function restart(path: string, storage: Record<string, string | null> = {}) {
    await page.setViewportSize(FOLDED);
    await openAs(page, operator, LOGINS[KAROL]!, path, { storage });
    await expect(page.getByTestId('funds-button')).toBeVisible();
    // What became of the last payment is told again until it has been seen.
    await page.waitForTimeout(SETTLE_MS);
    await closeSheets();
    await closeMessages();
  }

  /** An earlier payment's would be taken for those of the next. */
  async function closeMessages() {
    const close = page.getByRole('button', { name: 'Zamknij powiadomienie' });
    await expect(async () => {
      if (await close.first().isVisible()) await close.first().tap({ timeout: SETTLE_MS });
      expect(await close.count()).toBe(0);
    }).toPass({ timeout: PATIENCE_MS });
  }

  async function closeSheets() {
    const sheets = page.getByRole('dialog');
    await expect(async () => {
      if ((await sheets.count()) > 0) await page.keyboard.press('Escape');
      expect(await sheets.count()).toBe(0);
    }).toPass({ timeout: PATIENCE_MS });
  }

  let address = '/';
  /** Who has been asked for a passkey, and is not asked again. */
  const declined = new Set<number>();

  /** The phone ends the app. A reload would let it go on until its first file has come. */
  async function end() {
    const { href, pathname } = new URL(page.url());
    // As a link it is the way back from the provider's page, where the customer has not been.
    address = pathname.startsWith('/profile/deposit') ? '/' : href;
    await page.goto('about:blank');
  }
  const begin = () => page.goto(address);

  return {
    restart,
    closeSheets,
    end,
    begin,
    money: async () => (await control.balance({ id: KAROL })).MAIN_CUSTOMER_ACCOUNT_BALANCE,
    unfold: () => page.setViewportSize(UNFOLDED),
    /** Folds the phone or unfolds it. */
    turn: () =>
      page.setViewportSize(page.viewportSize()!.width === FOLDED.width ? UNFOLDED : FOLDED),

    isSignedOut: () => signInButton(page).isVisible(),
    waitUntilSignedOut: () => expectSignedOut(page),
    /** Whoever has been signed out hears of their money once they are back. */
    async signIn(id = KAROL) {
      await signInButton(page).tap();
      await submitLogin(page, LOGINS[id]!);
      const passkey = page.getByRole('button', { name: 'Nie teraz' });
      if (!declined.has(id)) await passkey.tap();
      declined.add(id);
      await expectSignedIn(page, LOGINS[id]!);
    },

    /** What the customer can read now. What a sheet covers does not count. */
    // A page that is being left says nothing.
    read: () => page.evaluate(readFront).catch(() => ''),
  };
}

/**
 * Runs in the page. What is spoken to a screen reader stands outside the root, and may be the end of an
 * earlier payment. The form of a target shows the card that would follow, which is no word yet.
 */
function readFront() {
  const textOf = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].map((one) => one.innerText).join('\n');
  const sheets = textOf('#root [role=dialog]').replaceAll('Autocashout przy', '');
  return sheets ? `${textOf('#root [data-testid=toast-item]')}\n${sheets}` : textOf('#root');
}
