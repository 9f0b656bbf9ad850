import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import type { Waiting } from './inOneGo';
import { expect, KAROL, type MoneyPhone, PATIENCE_MS } from './moneyPhone';
import { follow } from './openApp';
import { ACCOUNT } from './sessionSteps';
import { inFront } from './shellSteps';
import { firstPick, match, savedSlip } from './slipOffer';
import {
  openSlip,
  PLACE_PATH,
  placeButton,
  setStake,
  slipBanner,
  slipSheet,
  stakeField,
} from './slipSteps';
import { tapOn } from './tapOn';
import { typeAnew, typeInto } from './typing';

/** What the screen says has become of a press. */
export type Word = 'done' | 'refused' | 'unknown';

/** A customer with the finger over a button that moves money. */
export interface Press {
  button: Locator;
  /** The change that the screen promises, in PLN. It is read as the finger comes down. */
  promised: number | (() => Promise<number>);
  /** What changes. Without it, the customer's money. */
  measure?: () => Promise<number>;
  /**
   * Makes the customer want something else first, and the screen show that. Returns what they do to put
   * it right, for a busy phone to hand over together with the press.
   */
  rethink: () => Promise<Waiting[]>;
  /** The request that moves it. */
  path: string;
  words: Record<Word, RegExp>;
  /** The open bet that it is about. */
  bet?: string;
  /** What the customer does elsewhere before the money moves. */
  onward?: () => Promise<unknown>;
  /** Where the app tells after a restart what became of it, if it does not do so by itself. */
  reopen?: () => Promise<unknown>;
  /** Whether the app invites to do the same once more, without a warning. */
  isOfferedAgain?: () => Promise<boolean>;
  /** Its success stands on the bet, where it can be read at any time. */
  isOnBet?: boolean;
  /** The customer may have gone without paying, which needs no word. */
  mayBeSilent?: boolean;
  /** To whoever was away, the app says nothing of a doubt until it has found out. That can take a minute. */
  isFollowed?: boolean;
}

/** The platform is asked whether a payment may start, and then to start it. */
const PAYMENT_PATHS = ['initialize', 'process'].map((call) => `${ACCOUNT}/payment/payment/${call}`);
const CASHOUT_PATH = '/online-api/v2/cashout';
const TARGET_PATH = '/online-api/auto-cashout';
const BETS_SOCKET = '/online-api/v2/my-bets';
const MATCHES = [1002, 1003, 1004, 1005, 1006];
/** Its odds stay as they are: others could reach the target of an earlier step. */
const TARGET_MATCH = 1001;
const PRICE = 3;
const BLIK_CODE = '123456';
/** The bank's app comes to the front, and back. */
const BANK_MS = 750;

/** Not the line that tells of an ended session alone, which says nothing of the money. */
const NOT_DONE = /To się nie udało|Kupon nie został przyjęty/;
/** Elsewhere than on its form a payment must be named: this alone could be about anything. */
const PAYMENT_FAILED = /(?=[^]*(Wpłata|Wypłata))[^]*Coś poszło nie tak/;
const either = (...patterns: RegExp[]) =>
  new RegExp(patterns.map(({ source }) => source).join('|'));

/** Each way to move money, up to the press. Nothing where the customer has too little. */
export function createMoneyPresses(
  page: Page,
  operator: Operator,
  { restart, closeSheets, money }: MoneyPhone,
): Record<string, (random: Random) => Promise<Press | undefined>> {
  const { control } = operator;

  /** The home win of a match, whose price can move under the customer's finger. */
  async function pickAny(random: Random) {
    const { id, selectionId, refId } = await firstPick(operator, match(random.pick(MATCHES)));
    const move = (price: number) => control.market({ id, selectionId, price, state: 'OPEN' });
    await move(PRICE);
    return {
      refId,
      selections: [{ marketId: id, selectionId }],
      move,
      /** The market is suspended, and comes back at worse terms. */
      async tapThroughGoal(button: Locator, price: number) {
        await control.market({ id, state: 'SUSPENDED' });
        await expect(button).toBeDisabled();
        await tapInVain(button, () => move(price));
      },
    };
  }

  /** An impatient finger taps on while the button is grey. That must not move any money. */
  async function tapInVain(button: Locator, happen?: () => Promise<unknown>) {
    const before = await money();
    await tapOn(button, happen);
    expect(await money(), 'after a finger that tapped on').toBe(before);
    await expect(button).toBeEnabled();
  }

  async function bet(random: Random): Promise<Press> {
    const stake = random.pick([2, 3.5, 10]);
    const pick = await pickAny(random);
    await restart('/', savedSlip([pick.refId]).storage);
    await openSlip(page);
    await setStake(page, amountText(stake));
    await expect(placeButton(page)).toBeEnabled();
    if (random.chance(0.3)) await pick.tapThroughGoal(placeButton(page), PRICE / 2);
    return {
      button: placeButton(page),
      promised: -stake,
      rethink: () => mistype(random, stakeField(page), amountText(stake)),
      path: PLACE_PATH,
      words: {
        done: /Kupon przyjęty/,
        unknown: /(mógł zostać przyjęty|Nie wiemy, czy kupon)/,
        refused: either(/Nie możemy przyjąć/, NOT_DONE),
      },
      reopen: async () => (await slipSheet(page).isVisible()) || openSlip(page),
      async isOfferedAgain() {
        if (!(await slipSheet(page).isVisible()) && !(await slipBanner(page).isVisible()))
          return false;
        if (!(await slipSheet(page).isVisible())) await openSlip(page);
        await expect(placeButton(page).or(page.getByTestId('couponCreated'))).toBeVisible();
        const isWarned = await page.getByText(/mógł zostać przyjęty/).isVisible();
        return !isWarned && (await placeButton(page).isVisible());
      },
    };
  }

  /** The first answer was lost, so the customer bets once more. */
  async function betAgain(random: Random): Promise<Press> {
    const press = await bet(random);
    await page.route(`**${PLACE_PATH}`, (route) => route.abort(), { times: 1 });
    await press.button.tap();
    await expect(page.getByText(press.words.unknown)).toBeVisible();
    await tapInVain(press.button);
    return press;
  }

  async function cashOut(random: Random): Promise<Press> {
    const pick = await pickAny(random);
    const [id] = await control.addBet({ id: KAROL, selections: pick.selections });
    await restart('/my-bets');
    await page
      .getByTestId(/^cashoutButton-active-/)
      .first()
      .tap();
    const button = page.getByTestId('cashoutConfirmButton');
    await expect(button).toBeEnabled();
    if (random.chance(0.3)) await pick.tapThroughGoal(button, PRICE * 2);
    return {
      button,
      promised: async () => amountIn(await button.textContent()),
      /** Accepts any change first, and then none, just as the offer falls. */
      async rethink() {
        const acceptance = page.getByTestId('acceptCashoutChangesSwitch');
        if (!(await acceptance.isChecked())) await acceptance.tap();
        await control.sockets({ action: 'lag', ms: PATIENCE_MS, path: BETS_SOCKET });
        await pick.move(PRICE * 3);
        return [{ press: acceptance }];
      },
      path: CASHOUT_PATH,
      words: {
        done: /Cashout zrealizowany/,
        unknown: /cashout mógł się udać/,
        // With a bet's number it speaks of an earlier one.
        refused: either(/(?<!V\d+\s+)Nie zrealizowaliśmy cashoutu/, NOT_DONE),
      },
      bet: id,
      isFollowed: true,
    };
  }

  async function setTarget(random: Random): Promise<Press> {
    const amount = random.pick([9, 12.5, 15]);
    const { id: marketId, selectionId } = await firstPick(operator, match(TARGET_MATCH));
    await control.market({ id: marketId, selectionId, price: 2.1 });
    const [id] = await control.addBet({ id: KAROL, selections: [{ marketId, selectionId }] });
    await restart('/my-bets');
    await page.getByTestId('auto-cashout-button').first().tap();
    const field = page.getByTestId('amount-input');
    await typeInto(field, amountText(amount));
    const button = page.getByTestId('auto-cashout-action-button');
    await expect(button).toBeEnabled();
    return {
      button,
      promised: amount,
      rethink: () => mistype(random, field, amountText(amount)),
      measure: async () =>
        (await control.bets()).find(({ entityId }) => entityId === id)?.autoCashoutTarget ?? 0,
      path: TARGET_PATH,
      words: {
        // On the bet, or in a message to whoever does not see that.
        done: either(
          new RegExp(`Autocashout przy ${amount.toFixed(2).replace('.', ',')}`),
          /Zapisaliśmy nową kwotę autocashoutu/,
        ),
        unknown: /Sprawdź na kuponie, czy zmiana autocashoutu/,
        refused: either(/Nie zapisaliśmy zmiany/, NOT_DONE),
      },
      isOnBet: true,
    };
  }

  async function payment(random: Random, kind: 'deposit' | 'withdraw'): Promise<Press | undefined> {
    const amount = random.pick([20, 33.5, 50]);
    const isDeposit = kind === 'deposit';
    if (!isDeposit && (await money()) < amount) return undefined;
    // By the app's own way: the address alone would be the way back from the provider's page.
    await restart('/');
    await follow(page, `/profile/${kind}`);
    const field = inFront(page, 'money-input');
    await typeInto(field, amountText(amount));
    const button = page.getByTestId(`${kind}-button`);
    await expect(button).toBeEnabled();
    const pay = page.locator('iframe').contentFrame().getByRole('button', { name: 'Zapłać' });
    return {
      button,
      promised: isDeposit ? amount : -amount,
      rethink: () => mistype(random, field, amountText(amount)),
      path: random.pick(PAYMENT_PATHS),
      words: {
        done: /(Wpłata przyjęta|Wypłata zlecona)/,
        unknown: /(Nie dostaliśmy potwierdzenia|Brak potwierdzenia)/,
        refused: either(/(Wpłata|Wypłata) odrzucona/, PAYMENT_FAILED, NOT_DONE),
      },
      onward: isDeposit ? () => pay.tap({ timeout: 5000 }) : undefined,
      mayBeSilent: isDeposit,
    };
  }

  async function depositByBlik(random: Random): Promise<Press> {
    const press = (await payment(random, 'deposit'))!;
    const amount = await inFront(page, 'money-input').inputValue();
    await page.getByTestId('payment-method-more-options-button').tap();
    await page.getByRole('radio', { name: 'BLIK' }).last().click();
    await closeSheets();
    await typeInto(inFront(page, 'money-input'), amount);
    const field = page.getByTestId('deposit-blik-input-input');
    await typeInto(field, BLIK_CODE);
    await page.getByRole('checkbox').click();
    await expect(press.button).toBeEnabled();
    return {
      ...press,
      rethink: () => mistype(random, field, BLIK_CODE),
      onward: confirmInBank,
      mayBeSilent: false,
    };
  }

  /** The customer has the bank's app open, and confirms the payment once it comes. */
  async function confirmInBank() {
    for (let look = 0; look < 5; look++) {
      await control.clock({ advance: 4 });
      await page.waitForTimeout(BANK_MS);
    }
  }

  return {
    bet,
    'bet after a lost one': betAgain,
    'cash-out': cashOut,
    target: setTarget,
    deposit: (random) => payment(random, 'deposit'),
    withdrawal: (random) => payment(random, 'withdraw'),
    'deposit by BLIK': depositByBlik,
  };
}

/** The last key is a wrong one, and is put right with the press, or as the field is left for it. */
async function mistype(random: Random, field: Locator, text: string): Promise<Waiting[]> {
  const start = text.slice(0, -1);
  await typeAnew(field, `${start}4`);
  const keys = [start, text].map((typed) => ({ field, text: typed }));
  return random.chance(0.5) ? keys : [...keys, { leave: field }];
}

const amountText = (amount: number) => String(amount).replace('.', ',');

/** "Cashout 1 016,72 PLN" is 1016.72. */
export function amountIn(text: string | null) {
  const [amount = ''] = /[\d\s]+,\d\d/.exec(text ?? '') ?? [];
  return Number(amount.replace(/\s/g, '').replace(',', '.'));
}
