import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { round2 } from '../operator/frame/numbers';
import { createRandom } from '../operator/frame/random';
import { createMoneyEars } from './moneyEars';
import { createMoneyGestures, GESTURES } from './moneyGestures';
import { createMoneyPhone, expect } from './moneyPhone';
import { amountIn, createMoneyPresses } from './moneyPresses';
import { createMoneySequels, pickSequel } from './moneySequels';
import { createMoneyTrouble, pickTrouble } from './moneyTrouble';
import { sdkCalls, toasts } from './sessionSteps';

/** Analytics would count these twice. */
const COUNTED = ['place_bet', 'withdrawal', 'deposit_success', 'auto_cashout_enabled'];

/**
 * Moves money at random, with trouble on the line. After each press the operator's books, what the
 * screen promised and what it says now must agree. The same seed takes the same way.
 */
export function createMoneyWalk(page: Page, operator: Operator, seed: number) {
  const phone = createMoneyPhone(page, operator);
  const presses = createMoneyPresses(page, operator, phone);
  const trouble = createMoneyTrouble(page, operator);
  const gestures = createMoneyGestures(page, operator, phone);
  const sequels = createMoneySequels(page, operator, phone);
  let story: string[] = [];

  async function step(number: number) {
    story = [];
    const random = createRandom(seed, String(number));
    const operation = random.pick(Object.keys(presses));
    const onTheLine = pickTrouble(random);
    const gesture = random.pick(GESTURES);
    const sequel = pickSequel(random, gesture);
    story.push(`${operation}: ${gesture}, ${onTheLine}, then ${sequel}`);

    const press = await presses[operation]!(random);
    if (!press) return;
    const { measure = phone.money } = press;
    const before = await measure();
    const moved = async () => round2((await measure()) - before);
    let elsewhere = 0;
    const movedHere = async () => round2((await moved()) - elsewhere);
    const ears = createMoneyEars(page, phone, press, async () => (await movedHere()) !== 0);
    await trouble.begin(onTheLine, press);
    const { promised, isPossible, onward } = await gestures.press(press, gesture, random);
    const noteElsewhere = async () => {
      const amount = await onward;
      if (!press.measure) elsewhere = amount;
    };
    const noted = noteElsewhere();
    try {
      await ears.hear(onward, gesture === 'tap and restart');
      // Who has closed the slip by the back key keeps it, also once its bet is placed.
      const isKept = gesture === 'tap and back';
      await sequels.follow(sequel, isKept ? { ...press, isOfferedAgain: undefined } : press, ears);
    } finally {
      await noted;
      await trouble.end();
    }
    const words = ears.heard;
    story.push(`  promised ${promised}, heard "${[...words].join(', ')}"`);

    // Two phones may cash out the same bet. It is paid once, and both may say so.
    const changes = async () => [await movedHere(), await moved()];
    if (words.has('done')) await expect.poll(changes).toContain(promised);
    // Money never goes without a word, nor after a clear no.
    else if (!words.has('unknown')) expect(await movedHere(), 'moved without a word').toBe(0);
    else expect([0, promised]).toContain(await movedHere());
    expect(words.has('done') && words.has('refused'), 'a yes and a no').toBe(false);
    const wasAway = gesture === 'tap before the session ends';
    const mayBeSilent =
      press.mayBeSilent ||
      !isPossible ||
      gesture === 'tap and restart' ||
      (press.isFollowed && wasAway);
    expect(words.size > 0 || mayBeSilent, 'a word about it').toBe(true);
    await expectCountedOnce();
    // A session can end in silence. Its last balance then stays on screen until the app's next call.
    if (wasAway) await phone.restart('/');
    await expectBalance();
  }

  /** What happened once must not be two in the analytics. */
  async function expectCountedOnce() {
    const events = (await sdkCalls(page, 'analytics', 'logEvent')).map(([name]) => String(name));
    const counted = events.filter((name) => COUNTED.includes(name));
    expect(counted, 'analytics').toEqual([...new Set(counted)]);
  }

  async function expectBalance() {
    if (!(await page.getByTestId('funds-button').isVisible())) await phone.restart('/');
    const shown = async () => amountIn(await page.getByTestId('funds-button').textContent());
    await expect.poll(async () => (await shown()) === (await phone.money())).toBe(true);
  }

  return {
    /** Each step begins with a launch, so the walk goes on after a failure. */
    async take(numbers: number[]) {
      const faults: string[] = [];
      for (const number of numbers) {
        await step(number).catch(async (error) => {
          // The page may be on its way to another one.
          const said = await toasts(page)
            .allTextContents()
            .catch(() => []);
          faults.push([`Step ${number}`, ...story, ...said, error].join('\n'));
        });
      }
      if (faults.length > 0) throw new Error(`Money walk ${seed}:\n${faults.join('\n\n')}`);
    },
  };
}
