import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import type { MoneyEars } from './moneyEars';
import type { Gesture } from './moneyGestures';
import { expect, JAN, KAROL, type MoneyPhone } from './moneyPhone';
import type { Press, Word } from './moneyPresses';

/** What happens once the customer has been told. */
const SEQUELS = [
  'nothing',
  'a restart at once',
  'a restart once it was read',
  'the session ends at once',
  'the session ends once it was read',
  'somebody else signs in at once',
  'the phone is folded or unfolded',
] as const;
type Sequel = (typeof SEQUELS)[number];

/** Their line or their session has ended already. */
const COMPLETE: Gesture[] = [
  'tap and restart',
  'tap before the session ends',
  'tap without sockets',
  'tap while the balance hears nothing',
  'tap as all lines die',
];

const LAST_WORD_MS = 1000;
/** What stood there must have had the time to go. */
const LAYOUT_MS = 1000;
const REPETITION_MS = 2000;

export const pickSequel = (random: Random, gesture: Gesture): Sequel =>
  COMPLETE.includes(gesture) ? 'nothing' : random.pick(SEQUELS);

export function createMoneySequels(
  page: Page,
  { control }: Pick<Operator, 'control'>,
  phone: MoneyPhone,
) {
  async function endSession(id = KAROL) {
    await control.session({ id, end: 'socket' });
    await phone.waitUntilSignedOut();
  }

  async function follow(sequel: Sequel, press: Press, ears: MoneyEars) {
    const isTold = ears.recent.size > 0;
    if (sequel === 'nothing' || !isTold) {
      // A doubt can be cleared a moment later.
      await page.waitForTimeout(LAST_WORD_MS);
      return ears.listen();
    }
    if (sequel === 'the phone is folded or unfolded') {
      await phone.turn();
      await page.waitForTimeout(LAYOUT_MS);
      ears.forget();
      await ears.hear();
      return expect(ears.recent.size, 'still told after the window has changed').toBeGreaterThan(0);
    }

    const isLate = sequel.endsWith('read');
    const isRestart = sequel.startsWith('a restart');
    if (isLate) await ears.waitUntilRead();
    const told = [...ears.recent];
    if (isRestart) await phone.end();
    else await endSession();
    const isNews = ears.isUnread();
    ears.forget();
    if (sequel === 'somebody else signs in at once') await visit(ears);
    if (isRestart) await phone.begin();
    else await phone.signIn();

    if (isNews) await expectRepeated(press, told, isRestart, ears);
    else if (isLate) await expectSilence(press, told, ears);
    if (ears.heard.has('done') && press.isOfferedAgain)
      expect(await press.isOfferedAgain(), 'offered again').toBe(false);
  }

  /** Another customer on the same phone learns nothing. */
  async function visit(ears: MoneyEars) {
    await phone.signIn(JAN);
    await listenOn(ears);
    expect([...ears.recent], 'told to somebody else').toEqual([]);
    await endSession(JAN);
  }

  /** Nobody can have read it, so it is told again. A no leaves nothing that a restart could forget. */
  async function expectRepeated(press: Press, told: Word[], isRestart: boolean, ears: MoneyEars) {
    if (isRestart && (press.isOnBet || told.includes('refused'))) return;
    await ears.hear(undefined, true);
    // The app finds out about a doubt by itself, and may take a minute to say that nothing was done.
    if (told.includes('unknown') && !(await ears.hasMoved())) return;
    expect(ears.recent.size, 'told again, since nobody has read it').toBeGreaterThan(0);
  }

  /** A doubt stays until it has been cleared. */
  async function expectSilence(press: Press, told: Word[], ears: MoneyEars) {
    await listenOn(ears);
    const isLasting = (word: Word) => word === 'unknown' || (word === 'done' && press.isOnBet);
    const repeated = told.filter((word) => ears.recent.has(word) && !isLasting(word));
    expect(repeated, 'told again, although it was read').toEqual([]);
  }

  async function listenOn(ears: MoneyEars) {
    const end = Date.now() + REPETITION_MS;
    while (Date.now() < end) {
      await ears.listen();
      await page.waitForTimeout(100);
    }
  }

  return { follow };
}
