import type { Page } from '@playwright/test';
import { type MoneyPhone, PATIENCE_MS } from './moneyPhone';
import type { Press, Word } from './moneyPresses';

const LOOK_MS = 50;
/** A restarted app that has moved no money, and says nothing for so long, has nothing to say. */
const SILENCE_MS = 4000;
/** Then the customer looks where the app tells by itself. */
const REOPEN_MS = 1500;
/** What was told for a second has been read. A busy machine looks late, so both keep away from it. */
const UNREAD_MS = 800;
const READ_MS = 1600;

export type MoneyEars = ReturnType<typeof createMoneyEars>;

/** Listens for what the app says about one press, wherever the customer is. */
export function createMoneyEars(
  page: Page,
  phone: MoneyPhone,
  { words, reopen }: Press,
  hasMoved: () => Promise<boolean>,
) {
  const heard = new Set<Word>();
  const recent = new Set<Word>();
  let lastSilence = Date.now();
  let firstWord = Infinity;

  async function listen() {
    const start = Date.now();
    const text = await phone.read();
    for (const word of Object.keys(words) as Word[]) if (words[word].test(text)) recent.add(word);
    for (const word of recent) heard.add(word);
    if (recent.size === 0) lastSilence = start;
    else firstWord = Math.min(firstWord, Date.now());
  }

  return {
    /** All that was said. */
    heard,
    /** What was said since the last `forget`. */
    recent,
    listen,
    hasMoved,

    /** From now on only what is said anew counts as `recent`. */
    forget() {
      recent.clear();
      firstWord = Infinity;
      lastSilence = Date.now();
    },

    /** Until something is said. The customer's patience begins when `busy` has ended. */
    async hear(busy: Promise<unknown> = Promise.resolve(), isBack = false) {
      // A restart alone may take longer than the patience.
      let start = Infinity;
      const begin = () => (start = Date.now());
      busy.then(begin, begin);
      let shouldLook = isBack;
      let hasLooked = false;

      for (;;) {
        await listen();
        const waited = Date.now() - start;
        if (recent.size > 0 || waited > PATIENCE_MS) return;
        if (hasLooked && waited > SILENCE_MS && !(await hasMoved())) return;
        if (waited > 0 && (await phone.isSignedOut())) {
          await phone.signIn();
          shouldLook = true;
        } else if (shouldLook && !hasLooked && waited > REOPEN_MS) {
          await reopen?.().catch(() => undefined);
          hasLooked = true;
          begin();
        }
        await page.waitForTimeout(LOOK_MS);
      }
    },

    /** Waits until the customer has certainly read it. */
    waitUntilRead: () => page.waitForTimeout(Math.max(firstWord + READ_MS - Date.now(), 0)),
    /** Whether nobody can have read it by now. */
    isUnread: () => Date.now() - lastSilence < UNREAD_MS,
  };
}
