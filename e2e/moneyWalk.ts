import type { Locator, Page, Route } from '@playwright/test';
import type { Operator } from '../operator';
import { createRandom, type Random } from '../operator/frame/random';
import { expect } from './fixture';
import { openAs } from './openApp';
import { ACCOUNT, submitLogin, toasts } from './sessionSteps';
import { inFront, signInButton } from './shellSteps';
import { firstPick, match, savedSlip } from './slipOffer';
import { openSlip, PLACE_PATH, placeButton, setStake, slipSheet } from './slipSteps';
import { typeInto } from './typing';

/** What the screen says has become of a press. */
type Word = 'done' | 'refused' | 'unknown';

interface Press {
  button: Locator;
  /** The change that the screen promises, in PLN. It is read as the finger comes down. */
  promised: number | (() => Promise<number>);
  /** What changes. Without it, the customer's money. */
  measure?: () => Promise<number>;
  /** The request that moves it. */
  path: string;
  words: Record<Word, RegExp>;
  /** What the customer does elsewhere before the money moves. */
  onward?: () => Promise<unknown>;
  /** Where the app tells after a restart what became of it, if it does not do so by itself. */
  reopen?: () => Promise<unknown>;
}

const LOGIN = 'karol';
const KAROL = 107;
const PROCESS_PATH = `${ACCOUNT}/payment/payment/process`;
const CASHOUT_PATH = '/online-api/v2/cashout';
const TARGET_PATH = '/online-api/auto-cashout';
const BALANCE_PATH = '/kelvaro/websocket/customerBalance';
const MATCHES = [1001, 1002, 1003, 1004, 1005, 1006];

/** The longest of the app's own time-outs is far longer: here an answer is lost, not awaited. */
const PATIENCE = { timeout: 20_000 };
/** On a slow line, beside other flows. */
const LAUNCH_MS = 60_000;
const HOTEL_PAGE = '<html><body>Welcome! Please sign in to the network.</body></html>';
const SLOW_MS = 1500;
const LAST_WORD_MS = 1000;
const SETTLE_MS = 500;

/** Not the line that tells of an ended session alone, which says nothing of the money. */
const NOT_DONE = /To się nie udało|Kupon nie został przyjęty/;
const either = (...patterns: RegExp[]) =>
  new RegExp(patterns.map(({ source }) => source).join('|'));

/** What the line or the server does to the request. With `isDone` it is carried out all the same. */
const TROUBLES = {
  none: undefined,
  slow: { delay: SLOW_MS },
  'an ended session': { status: 401 },
  'too many requests': { status: 429 },
  'a refusal': { status: 409 },
  'a broken server': { status: 500 },
  'a broken server that has done it': { status: 500, isDone: true },
  'an empty answer': { status: 204 },
  'an empty answer after it was done': { status: 204, isDone: true },
  'the page of a hotel': { status: 200, body: HOTEL_PAGE },
  'the page of a hotel after it was done': { status: 200, body: HOTEL_PAGE, isDone: true },
  'a lost request': 'request',
  'a lost answer': 'answer',
} as const;

const ENDED_SESSION = 'tap before the session ends';
const GESTURES = [
  'tap',
  'double tap',
  'tap and back',
  'tap and restart',
  'tap without sockets',
  'tap while the balance hears nothing',
  ENDED_SESSION,
];

/**
 * Moves money at random, with trouble on the line. After each press the operator's books, what the
 * screen promised and what it says now must agree. The same seed takes the same way.
 */
export function createMoneyWalk(page: Page, operator: Operator, seed: number) {
  const { control } = operator;
  page.setDefaultTimeout(PATIENCE.timeout);
  page.setDefaultNavigationTimeout(LAUNCH_MS);
  const steps: string[] = [];

  const money = async () => (await control.balance({ id: KAROL })).MAIN_CUSTOMER_ACCOUNT_BALANCE;

  const operations: Record<string, (random: Random) => Promise<Press | undefined>> = {
    async bet(random) {
      const stake = random.pick([2, 3.5, 10]);
      const { refId } = await firstPick(operator, match(random.pick(MATCHES)));
      await restart('/', savedSlip([refId]).storage);
      await openSlip(page);
      await setStake(page, String(stake).replace('.', ','));
      await expect(placeButton(page)).toBeEnabled(PATIENCE);
      return {
        button: placeButton(page),
        promised: -stake,
        path: PLACE_PATH,
        words: {
          done: /Kupon przyjęty/,
          unknown: /(mógł zostać przyjęty|Nie wiemy, czy kupon)/,
          refused: either(/Nie możemy przyjąć/, NOT_DONE),
        },
        reopen: async () => (await slipSheet(page).isVisible()) || openSlip(page),
      };
    },

    async 'cash-out'(random) {
      const number = random.pick(MATCHES);
      const { id: marketId, selectionId } = await firstPick(operator, match(number));
      await control.addBet({ id: KAROL, selections: [{ marketId, selectionId }] });
      await restart('/my-bets');
      await page
        .getByTestId(/^cashoutButton-active-/)
        .first()
        .tap(PATIENCE);
      const button = page.getByTestId('cashoutConfirmButton');
      // The offer moves while the customer thinks.
      if (random.chance(0.3)) await control.market({ id: marketId, selectionId, price: 3 });
      await expect(button).toBeEnabled(PATIENCE);
      return {
        button,
        promised: async () => amountIn(await button.textContent()),
        path: CASHOUT_PATH,
        words: {
          done: /Cashout zrealizowany/,
          unknown: /cashout mógł się udać/,
          // With a bet's number it speaks of an earlier one.
          refused: either(/(?<!V\d+\s+)Nie zrealizowaliśmy cashoutu/, NOT_DONE),
        },
      };
    },

    async target(random) {
      const amount = random.pick([9, 12.5, 15]);
      const { id: marketId, selectionId } = await firstPick(operator, match(1001));
      await control.market({ id: marketId, selectionId, price: 2.1 });
      const [bet] = await control.addBet({ id: KAROL, selections: [{ marketId, selectionId }] });
      await restart('/my-bets');
      await page.getByTestId('auto-cashout-button').first().tap();
      await typeInto(page.getByTestId('amount-input'), String(amount).replace('.', ','));
      const button = page.getByTestId('auto-cashout-action-button');
      await expect(button).toBeEnabled(PATIENCE);
      return {
        button,
        promised: amount,
        measure: async () =>
          (await control.bets()).find(({ entityId }) => entityId === bet)?.autoCashoutTarget ?? 0,
        path: TARGET_PATH,
        words: {
          done: new RegExp(`Autocashout przy ${amount.toFixed(2).replace('.', ',')}`),
          unknown: /Sprawdź na kuponie, czy zmiana autocashoutu/,
          refused: either(/Nie zapisaliśmy zmiany/, NOT_DONE),
        },
      };
    },

    deposit: (random) => payment(random, 'deposit'),
    withdrawal: (random) => payment(random, 'withdraw'),

    async 'deposit by BLIK'(random) {
      const press = await payment(random, 'deposit');
      const amount = await inFront(page, 'money-input').inputValue();
      await page.getByTestId('payment-method-more-options-button').tap();
      await page.getByRole('radio', { name: 'BLIK' }).last().click();
      await closeSheets();
      await typeInto(inFront(page, 'money-input'), amount);
      await typeInto(page.getByTestId('deposit-blik-input-input'), '123456');
      await page.getByRole('checkbox').click();
      await expect(press!.button).toBeEnabled(PATIENCE);
      return { ...press!, onward: confirmInBank };
    },
  };

  /** The customer has the bank's app open, and confirms the payment once it comes. */
  async function confirmInBank() {
    for (let look = 0; look < 5; look++) {
      await control.clock({ advance: 4 });
      await page.waitForTimeout(SLOW_MS / 2);
    }
  }

  async function payment(random: Random, kind: 'deposit' | 'withdraw'): Promise<Press | undefined> {
    const amount = random.pick([20, 33.5, 50]);
    const isDeposit = kind === 'deposit';
    if (!isDeposit && (await money()) < amount) return undefined;
    await restart(`/profile/${kind}`);
    await typeInto(inFront(page, 'money-input'), String(amount).replace('.', ','));
    const button = page.getByTestId(`${kind}-button`);
    await expect(button).toBeEnabled(PATIENCE);
    const pay = page.locator('iframe').contentFrame().getByRole('button', { name: 'Zapłać' });
    return {
      button,
      promised: isDeposit ? amount : -amount,
      path: PROCESS_PATH,
      words: {
        done: /(Wpłata przyjęta|Wypłata zlecona)/,
        unknown: /(Nie dostaliśmy potwierdzenia|Brak potwierdzenia)/,
        refused: either(/(Wpłata|Wypłata) odrzucona|Coś poszło nie tak/, NOT_DONE),
      },
      onward: isDeposit ? () => pay.tap({ timeout: 5000 }) : undefined,
    };
  }

  /** A launch of its own for each press: what an earlier one has said must not count for this one. */
  async function restart(path: string, storage: Record<string, string | null> = {}) {
    await openAs(page, operator, LOGIN, path, { storage });
    await expect(page.getByTestId('funds-button')).toBeVisible(PATIENCE);
    // What became of the last payment is told again until it has been seen.
    await page.waitForTimeout(SETTLE_MS);
    await closeSheets();
  }

  async function closeSheets() {
    const sheets = page.getByRole('dialog');
    await expect(async () => {
      if ((await sheets.count()) > 0) await page.keyboard.press('Escape');
      expect(await sheets.count()).toBe(0);
    }).toPass(PATIENCE);
  }

  async function step() {
    const random = createRandom(seed, String(steps.length));
    const operation = random.pick(Object.keys(operations));
    const trouble = random.pick(Object.keys(TROUBLES)) as keyof typeof TROUBLES;
    const gesture = random.pick(GESTURES);
    steps.push(`${operation}: ${gesture}, ${trouble}`);

    const press = await operations[operation]!(random);
    if (!press) return;
    const { measure = money } = press;
    const before = await measure();
    await makeTrouble(press.path, trouble);
    const words = new Set<Word>();
    const performing = perform(press, gesture, random, words);
    const [promised] = await Promise.all([performing, hear(press, words, performing)]);
    await endTrouble(press.path);
    steps.push(`  promised ${promised}, heard "${[...words].join(', ')}"`);

    const moved = async () => Math.round(((await measure()) - before) * 100) / 100;
    if (words.has('done')) await expect.poll(moved).toBe(promised);
    // Money never goes without a word, nor after a clear no.
    else if (!words.has('unknown')) expect(await moved()).toBe(0);
    else expect([0, promised]).toContain(await moved());
    expect(words.has('done') && words.has('refused'), 'a yes and a no').toBe(false);
    // A session can end in silence. Its last balance then stays on screen until the app's next call.
    if (gesture === ENDED_SESSION) await restart('/');
    await expectBalance();
  }

  async function makeTrouble(path: string, name: keyof typeof TROUBLES) {
    const trouble = TROUBLES[name];
    // Not the operator's "drop": a browser silently repeats a request whose connection closes.
    if (typeof trouble === 'string') {
      await page.route(`**${path}`, async (route: Route) => {
        if (trouble === 'answer') await route.fetch();
        await route.abort();
      });
    } else if (trouble) {
      // Twice, as on the line: on a busy machine the second half of a double tap may come so late
      // that it counts as another try, which would go through after a clear no. Any success means
      // that a target is saved, so an empty answer never comes without that.
      const isSaved = path === TARGET_PATH && trouble === TROUBLES['an empty answer'];
      await control.fail({ path, ...trouble, ...(isSaved && { isDone: true }), times: 2 });
    }
  }

  async function endTrouble(path: string) {
    await page.unroute(`**${path}`);
    await control.fail({ path, times: 0 });
    await control.sockets({ action: 'accept' });
  }

  /** Returns what was promised. */
  async function perform(press: Press, gesture: string, random: Random, heard: Set<Word>) {
    const { button, onward } = press;
    const { x, y, width, height } = (await button.boundingBox())!;
    // Whatever has just appeared takes no press.
    await page.waitForTimeout(SETTLE_MS);
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    if (gesture === 'tap without sockets') {
      await control.sockets({ action: 'refuse' });
      await control.sockets({ action: 'drop' });
    }
    if (gesture === 'tap while the balance hears nothing')
      await control.sockets({ action: 'die', path: BALANCE_PATH });
    const promised = typeof press.promised === 'number' ? press.promised : await press.promised();
    await tap();
    // From 400 ms on a second tap would be another wish. A busy machine adds to the pause.
    await page.waitForTimeout(random.between(50, 200));
    if (gesture === 'double tap') await tap();
    if (gesture === 'tap and back') await page.keyboard.press('Escape');
    if (gesture === 'tap and restart') {
      // The answer may have been faster.
      await listen(press, heard);
      // A phone ends the app at once. A reload lets it go on until its first file has come.
      const address = page.url();
      await page.goto('about:blank');
      await page.goto(address);
    }
    if (gesture === ENDED_SESSION) {
      await control.session({ id: KAROL, end: random.pick(['socket', 'code']) });
    }
    await onward?.().catch(() => {});
    return promised;
  }

  async function listen({ words }: Press, heard: Set<Word>) {
    // A page that is being left says nothing.
    const text = await page.evaluate(readPage).catch(() => '');
    for (const word of Object.keys(words) as Word[]) if (words[word].test(text)) heard.add(word);
  }

  /** What the app says about it, wherever the customer is, until it has said something for good. */
  async function hear(press: Press, heard: Set<Word>, performing: Promise<unknown>) {
    // A restart alone may take longer than the patience.
    let deadline = Infinity;
    const startWaiting = () => (deadline = Date.now() + PATIENCE.timeout);
    performing.then(startWaiting, startWaiting);
    while (heard.size === 0 && Date.now() < deadline) {
      await listen(press, heard);
      if (deadline < Infinity && (await signInButton(page).isVisible())) await signInAgain();
      await page.waitForTimeout(100);
    }
    // A doubt can be cleared a moment later.
    await page.waitForTimeout(LAST_WORD_MS);
    await listen(press, heard);
    if (heard.size > 0) return;
    await press.reopen?.().catch(() => undefined);
    await listen(press, heard);
  }

  /** Whoever has been signed out hears of their money once they are back. */
  async function signInAgain() {
    await signInButton(page).tap();
    await submitLogin(page, LOGIN);
    const passkey = page.getByRole('button', { name: 'Nie teraz' });
    await passkey.tap({ timeout: 5000 }).catch(() => {});
  }

  async function expectBalance() {
    if (!(await page.getByTestId('funds-button').isVisible())) await restart('/');
    const shown = async () => amountIn(await page.getByTestId('funds-button').textContent());
    await expect.poll(async () => (await shown()) === (await money()), PATIENCE).toBe(true);
  }

  return {
    async take(count: number) {
      try {
        for (let taken = 0; taken < count; taken++) await step();
      } catch (error) {
        const said = await toasts(page).allTextContents();
        const story = [...steps.slice(-12), ...said].join('\n');
        throw new Error(`Money walk ${seed}:\n${story}\n\n${String(error)}`);
      }
    },
  };
}

/** "Cashout 1 016,72 PLN" is 1016.72. */
function amountIn(text: string | null) {
  const [amount = ''] = /[\d\s]+,\d\d/.exec(text ?? '') ?? [];
  return Number(amount.replace(/\s/g, '').replace(',', '.'));
}

/**
 * Runs in the page. What is spoken to a screen reader stands outside the root, and may be the end of an
 * earlier payment. The form of a target shows the card that would follow, which is no word yet.
 */
function readPage() {
  const text = document.getElementById('root')!.innerText;
  return document.querySelector('[role=dialog]') ? text.replaceAll('Autocashout przy', '') : text;
}
