/*
 * Checks the rules for paying as plain functions, without a store or a server: which balance is
 * measured against the stake, what the place button offers, and what a press on a wallet toggle
 * leads to. The tables state only what differs from a base case, which is spread in before the
 * row.
 */
import { placeButtonOf } from '../placing/placeButton';
import { isBonusDue, isWalletSpent, pressBonus, pressFreebet } from './choice';
import { isLowBalance } from './lowBalance';

const MONEY = { isBonus: false, isFreeBet: false, isMoneyOnly: false, totalStake: 10 };

// Balances stand in the order money, bonus, free bet. The comparison is strict, so 10 against 10
// is enough. Money of 9.99 still pays by itself, and the 50 of bonus beside it does not help,
// while 1.5 hands over to the bonus.
test.each([
  ['just enough money', {}, [10, 0, 0], false],
  ['too little money beside a bonus', {}, [9.99, 50, 0], true],
  ['less than 2, so the bonus decides', {}, [1.5, 20, 0], false],
  ['less than 2 and a small bonus', {}, [1.5, 5, 0], true],
  ['multiwin, which no bonus pays', { isMoneyOnly: true }, [1.5, 20, 0], true],
  ['the bonus wallet', { isBonus: true }, [50, 5, 0], true],
  ['a free bet that covers it', { isFreeBet: true }, [0, 0, 10], false],
  ['a small free bet', { isFreeBet: true }, [50, 0, 5], true],
  ['a free bet that is used up', { isFreeBet: true }, [50, 0, 0], false],
  ['no calculation yet', { totalStake: 0 }, [0, 0, 0], false],
] as const)('a stake of 10 and %s', (_, bill, [balance, bonusBalance, freebetBalance], isLow) => {
  expect(isLowBalance({ ...MONEY, ...bill }, { balance, bonusBalance, freebetBalance })).toBe(
    isLow,
  );
});

// Rows with two conditions fix which one wins: locked comes before signed out, and a low balance
// before an unread wallet, so the way to a deposit stays open.
test.each([
  [{ isLocked: true, isSignedIn: false }, 'locked', true],
  [{ isSignedIn: false }, 'sign-in', false],
  [{ isWalletUnknown: true }, 'place', true],
  [{ isUnread: true }, 'place', true],
  [{ isUnread: true, isLowBalance: true }, 'deposit', false],
  [{ isLowBalance: true }, 'deposit', false],
  [{ isLowBalance: true, isFreebetTooSmall: true }, 'locked', true],
  [{}, 'place', false],
])('the button with %j', (situation, mode, isDisabled) => {
  const ready = {
    isLocked: false,
    isSignedIn: true,
    isWalletUnknown: false,
    isUnread: false,
    isFreebetTooSmall: false,
    isLowBalance: false,
  };
  expect(placeButtonOf({ ...ready, ...situation })).toEqual({ mode, isDisabled });
});

describe('the toggles', () => {
  // The two differ only in whether the bonus may be used; both have a free bet balance.
  const broke = { canUseBonus: true, isFreebetBalance: true };
  const solvent = { canUseBonus: false, isFreebetBalance: true };

  test('the bonus is for those without money, who move between it and a free bet', () => {
    expect(pressBonus('REAL_MONEY', solvent)).toEqual({ say: 'bonus_balance_too_high_info' });
    // With a free bet chosen, the bonus is taken at once, without a lookup.
    expect(pressBonus('FREE_BET', broke).wallet).toBe('BONUS');
    expect(pressBonus('BONUS', broke).afterLookup).toMatchObject({
      found: { wallet: 'FREE_BET' },
      missing: { wallet: 'BONUS' },
    });
    expect(pressFreebet('FREE_BET', broke).wallet).toBe('BONUS');
    expect(pressFreebet('FREE_BET', solvent).wallet).toBe('REAL_MONEY');
  });

  // Until the lookup answers, the change names no wallet, so the old choice stays.
  test('a free bet is chosen only once its offer has been found', () => {
    const press = pressFreebet('REAL_MONEY', solvent);
    expect(press.wallet).toBeUndefined();
    expect(press.afterLookup?.missing).toEqual({ say: 'freebet_not_available' });
  });

  test('a choice ends with the money behind it; the bonus pushes no free bet aside', () => {
    // The bonus depends on canUseBonus alone, so the missing free bet id plays no part here.
    expect(isWalletSpent('BONUS', solvent, null)).toBe(true);
    // A known id does not save the choice once the balance is reported as gone.
    expect(isWalletSpent('FREE_BET', { ...broke, isFreebetBalance: false }, 123)).toBe(true);
    expect(isBonusDue('REAL_MONEY', false, broke)).toBe(true);
    expect(isBonusDue('FREE_BET', false, broke)).toBe(false);
    expect(isBonusDue('REAL_MONEY', true, broke)).toBe(false);
  });
});
