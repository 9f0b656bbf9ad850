import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import { KAROL, type MoneyPhone } from './moneyPhone';
import type { Press } from './moneyPresses';
import { firstPick, match } from './slipOffer';

/** How the button is pressed, and what happens at that moment. */
export const GESTURES = [
  'tap',
  'double tap',
  'double tap on a busy phone',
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
const SETTLE_MS = 500;

export function createMoneyGestures(
  page: Page,
  { control }: Pick<Operator, 'control'>,
  phone: MoneyPhone,
) {
  /**
   * Presses the button. `onward` is what follows at once, and ends with what other phones have moved.
   */
  async function press({ button, promised, bet, onward }: Press, gesture: Gesture, random: Random) {
    if (gesture === 'tap without sockets') {
      await control.sockets({ action: 'refuse' });
      await control.sockets({ action: 'drop' });
    }
    if (gesture === 'tap while the balance hears nothing')
      await control.sockets({ action: 'die', path: BALANCE_PATH });
    if (gesture === 'tap as all lines die') await control.sockets({ action: 'die' });
    if (gesture === 'tap on the unfolded phone') await phone.unfold();
    // Whatever has just appeared takes no press.
    await page.waitForTimeout(SETTLE_MS);
    const { x, y, width, height } = (await button.boundingBox())!;
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    // From 400 ms on a second tap would be another wish. A busy machine adds to the pause.
    const pause = () => page.waitForTimeout(random.between(50, 200));
    const seen = typeof promised === 'number' ? promised : await promised();

    // Without prices the slip locks its button.
    const isPossible = await button.isEnabled();
    await tap();
    if (gesture === 'double tap on a busy phone') {
      await pause();
      await tapWhileBusy(x + width / 2, y + height / 2);
    }
    return { promised: seen, isPossible, onward: goOn() };

    async function goOn() {
      await pause();
      if (gesture === 'double tap') await tap();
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

  /** The finger is quick, and the page handles it only when it has time again. */
  async function tapWhileBusy(x: number, y: number) {
    const browser = await page.context().newCDPSession(page);
    const isBusy = page.evaluate((ms) => {
      const end = performance.now() + ms;
      while (performance.now() < end);
    }, BUSY_MS);
    await Promise.all([
      isBusy,
      browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] }),
      browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
    ]);
    await browser.detach();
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
