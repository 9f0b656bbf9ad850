import type { Locator, Page } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import { expect, KAROL, type MoneyPhone } from './moneyPhone';
import { follow } from './openApp';
import { ACCOUNT } from './sessionSteps';
import { inFront } from './shellSteps';
import { firstPick, match, savedSlip } from './slipOffer';
import { openSlip, PLACE_PATH, placeButton, setStake, slipBanner, slipSheet } from './slipSteps';
import { typeInto } from './typing';

/** What the screen says has become of a press. */
export type Word = 'done' | 'refused' | 'unknown';

/** A customer with the finger over a button that moves money. */
export interface Press {
  button: Locator;
  /** The change that the screen promises, in PLN. It is read as the finger comes down. */
  promised: number | (() => Promise<number>);
  /** What changes. Without it, the customer's money. */
  measure?: () => Promise<number>;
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
const MATCHES = [1001, 1002, 1003, 1004, 1005, 1006];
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

  async function bet(random: Random): Promise<Press> {
    const stake = random.pick([2, 3.5, 10]);
    const { refId } = await firstPick(operator, match(random.pick(MATCHES)));
    await restart('/', savedSlip([refId]).storage);
    await openSlip(page);
    await setStake(page, amountText(stake));
    await expect(placeButton(page)).toBeEnabled();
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
    // Until it can have been read, a press does nothing.
    await page.waitForTimeout(2000);
    await expect(press.button).toBeEnabled();
    return press;
  }

  async function cashOut(random: Random): Promise<Press> {
    const { id: marketId, selectionId } = await firstPick(operator, match(random.pick(MATCHES)));
    const [id] = await control.addBet({ id: KAROL, selections: [{ marketId, selectionId }] });
    await restart('/my-bets');
    await page
      .getByTestId(/^cashoutButton-active-/)
      .first()
      .tap();
    const button = page.getByTestId('cashoutConfirmButton');
    // The offer moves while the customer thinks.
    if (random.chance(0.3)) await control.market({ id: marketId, selectionId, price: 3 });
    await expect(button).toBeEnabled();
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
      bet: id,
      isFollowed: true,
    };
  }

  async function setTarget(random: Random): Promise<Press> {
    const amount = random.pick([9, 12.5, 15]);
    const { id: marketId, selectionId } = await firstPick(operator, match(1001));
    await control.market({ id: marketId, selectionId, price: 2.1 });
    const [id] = await control.addBet({ id: KAROL, selections: [{ marketId, selectionId }] });
    await restart('/my-bets');
    await page.getByTestId('auto-cashout-button').first().tap();
    await typeInto(page.getByTestId('amount-input'), amountText(amount));
    const button = page.getByTestId('auto-cashout-action-button');
    await expect(button).toBeEnabled();
    return {
      button,
      promised: amount,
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
    await typeInto(inFront(page, 'money-input'), amountText(amount));
    const button = page.getByTestId(`${kind}-button`);
    await expect(button).toBeEnabled();
    const pay = page.locator('iframe').contentFrame().getByRole('button', { name: 'Zapłać' });
    return {
      button,
      promised: isDeposit ? amount : -amount,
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
    await typeInto(page.getByTestId('deposit-blik-input-input'), '123456');
    await page.getByRole('checkbox').click();
    await expect(press.button).toBeEnabled();
    return { ...press, onward: confirmInBank, mayBeSilent: false };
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

const amountText = (amount: number) => String(amount).replace('.', ',');

/** "Cashout 1 016,72 PLN" is 1016.72. */
export function amountIn(text: string | null) {
  const [amount = ''] = /[\d\s]+,\d\d/.exec(text ?? '') ?? [];
  return Number(amount.replace(/\s/g, '').replace(',', '.'));
}
