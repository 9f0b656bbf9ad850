import type { Page, Request } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import { inOneGo, type Waiting } from './inOneGo';
import { KAROL, type MoneyPhone, SETTLE_MS } from './moneyPhone';
import type { Press } from './moneyPresses';
import { firstPick, match } from './slipOffer';

/** How the button is pressed, and what happens at that moment. */
export const GESTURES = [
  'tap',
  'double tap',
  'double tap on a busy phone',
  'double tap in one go',
  'put right and tap in one go',
  'tap and back',
  'tap and restart',
  'tap before the session ends',
  'tap without sockets',
  'tap while the balance hears nothing',
  'tap as all lines die',
  'tap and unfold',
  'tap on the unfolded phone',
  'tap while another phone bets',
  'tap while another phone cashes out',
] as const;
export type Gesture = (typeof GESTURES)[number];

const BALANCE_PATH = '/kelvaro/websocket/customerBalance';
/** No other amount of a walk, nor the sum of two. */
const OTHER_STAKE = 7;
const BUSY_MS = 3000;
const QUICK_MS = 1000;
const LOST_TAP_MS = 5000;

export function createMoneyGestures(
  page: Page,
  { control }: Pick<Operator, 'control'>,
  phone: MoneyPhone,
) {
  /**
   * Presses the button. `onward` is what follows at once, and ends with what other phones have moved.
   */
  async function press(
    { button, promised, rethink, path, bet, onward }: Press,
    gesture: Gesture,
    random: Random,
  ) {
    if (gesture === 'tap without sockets') {
      await control.sockets({ action: 'refuse' });
      await control.sockets({ action: 'drop' });
    }
    if (gesture === 'tap while the balance hears nothing')
      await control.sockets({ action: 'die', path: BALANCE_PATH });
    if (gesture === 'tap as all lines die') await control.sockets({ action: 'die' });
    if (gesture === 'tap on the unfolded phone') await phone.unfold();
    const waiting: Waiting[] = gesture === 'double tap in one go' ? [{ press: button }] : [];
    if (gesture === 'put right and tap in one go') waiting.push(...(await rethink()));
    // Whatever has just appeared takes no press, and the offer may just have moved.
    await page.waitForTimeout(SETTLE_MS);
    await button.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await button.boundingBox())!;
    const finger = [x + width / 2, y + height / 2] as const;
    const tap = () => page.touchscreen.tap(...finger);
    // From 400 ms on a second tap would be another wish. A busy machine adds to the pause.
    const pause = () => page.waitForTimeout(random.between(50, 200));
    const seen = typeof promised === 'number' ? promised : await promised();

    // Without prices the slip locks its button.
    const isPossible = await button.isEnabled();
    const answer = gesture === 'double tap on a busy phone' && waitForAnswer(path);
    if (waiting.length > 0) await inOneGo(page, ...waiting, { press: button });
    else await tap();
    if (answer) {
      await answer;
      await pause();
      await page.evaluate(pressLate, [...finger, BUSY_MS] as const);
    }
    return { promised: seen, isPossible, onward: goOn() };

    async function goOn() {
      await pause();
      // A page that is left at this moment never answers.
      if (gesture === 'double tap') await Promise.race([tap(), page.waitForTimeout(LOST_TAP_MS)]);
      if (gesture === 'tap and back') await page.keyboard.press('Escape');
      if (gesture === 'tap and restart') {
        await phone.end();
        await phone.begin();
      }
      if (gesture === 'tap before the session ends')
        await control.session({ id: KAROL, end: random.pick(['socket', 'code']) });
      if (gesture === 'tap and unfold') await phone.unfold();
      const elsewhere = await moveElsewhere(gesture, bet);
      await onward?.().catch(() => {});
      return elsewhere;
    }
  }

  /** A quick answer comes between the halves of a double tap. Nobody waits for a slow one. */
  function waitForAnswer(path: string) {
    const options = {
      predicate: (request: Request) => request.url().endsWith(path),
      timeout: QUICK_MS,
    };
    const ends = [
      page.waitForEvent('requestfinished', options),
      page.waitForEvent('requestfailed', options),
    ];
    return Promise.any(ends).catch(() => {});
  }

  /** The same customer on another phone. Returns what that has moved. */
  async function moveElsewhere(gesture: Gesture, bet?: string) {
    const isCashout = gesture === 'tap while another phone cashes out';
    if (!isCashout && gesture !== 'tap while another phone bets') return 0;
    const { id: marketId, selectionId } = await firstPick({ control }, match(1001));
    const addBet = (isPaid: boolean) =>
      control.addBet({
        id: KAROL,
        selections: [{ marketId, selectionId }],
        stake: OTHER_STAKE,
        isPaid,
      });
    if (!isCashout) {
      await addBet(true);
      return -OTHER_STAKE;
    }
    const entityId = bet ?? (await addBet(false))[0]!;
    try {
      await control.bet({ entityId, status: 'TOTALLY_CASHED_OUT' });
    } catch {
      // This phone was faster.
      return 0;
    }
    const paid = (await control.bets()).find((one) => one.entityId === entityId)?.paid;
    return paid ?? 0;
  }

  return { press };
}

/** Runs in the page. A busy phone handles a press behind the timers that have become due meanwhile. */
async function pressLate([x, y, busyMs]: readonly [number, number, number]) {
  const end = performance.now() + busyMs;
  while (performance.now() < end);
  await new Promise((resolve) => setTimeout(resolve, 20));
  const touched = document.elementFromPoint(x, y);
  if (touched instanceof HTMLElement) touched.click();
}
