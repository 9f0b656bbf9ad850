import { ErrorsCode, InfoCodes } from '../messages/codes';
import { WalletType } from '../vocabulary';

interface Funds {
  canUseBonus: boolean;
  isFreebetBalance: boolean | undefined;
}

/** What a toggle does to the slip and its messages. */
export interface WalletChange {
  wallet?: WalletType;
  withdraw?: readonly string[];
  say?: string;
  /** What follows, once it is known whether the customer has a running free bet. */
  afterLookup?: { found: WalletChange; missing: WalletChange };
}

export const CHOOSE_BONUS: WalletChange = { wallet: WalletType.BONUS, say: InfoCodes.BONUS };

/**
 * The chosen wallet can no longer pay. The customer has pressed nothing, so a message must say it.
 */
export const BACK_TO_MONEY: WalletChange = {
  wallet: WalletType.REAL_MONEY,
  say: InfoCodes.OWN_MONEY,
};

/**
 * Whether the chosen wallet can no longer pay: a saved choice can outlive the money behind it. Only
 * the server's word ends it, so what is undefined, because nobody knows yet, does not.
 */
export function isWalletSpent(
  wallet: WalletType,
  funds: Funds | undefined,
  freebetId: number | null | undefined,
) {
  if (wallet === WalletType.BONUS) return funds?.canUseBonus === false;
  if (wallet !== WalletType.FREE_BET) return false;
  return funds?.isFreebetBalance === false || freebetId === null;
}

/** Without real money the bonus pays, unless a free bet does or the bet takes real money only. */
export const isBonusDue = (wallet: WalletType, isMoneyOnly: boolean, funds: Funds) =>
  funds.canUseBonus && !isMoneyOnly && wallet !== WalletType.FREE_BET;

/** Never leads to real money: whoever may use the bonus has too little of it. */
export function pressBonus(wallet: WalletType, funds: Funds): WalletChange {
  if (!funds.canUseBonus) return { say: InfoCodes.BONUS_BALANCE_TOO_HIGH };
  if (wallet !== WalletType.BONUS) {
    return { ...CHOOSE_BONUS, withdraw: [ErrorsCode.FREEBET_NOT_AVAILABLE] };
  }
  if (!funds.isFreebetBalance) return { say: InfoCodes.BONUS_DEPOSIT };
  return {
    afterLookup: {
      found: { wallet: WalletType.FREE_BET, withdraw: [InfoCodes.BONUS] },
      missing: { wallet: WalletType.BONUS },
    },
  };
}

export function pressFreebet(wallet: WalletType, funds: Funds): WalletChange {
  if (wallet === WalletType.FREE_BET) {
    return { wallet: funds.canUseBonus ? WalletType.BONUS : WalletType.REAL_MONEY };
  }
  return {
    withdraw: [InfoCodes.BONUS_BALANCE_TOO_HIGH, ErrorsCode.FREEBET_NOT_AVAILABLE],
    afterLookup: {
      found: { wallet: WalletType.FREE_BET },
      missing: { say: ErrorsCode.FREEBET_NOT_AVAILABLE },
    },
  };
}
