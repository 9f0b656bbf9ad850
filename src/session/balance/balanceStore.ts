import { createStore, createWithEqFunction } from '@/kit/state';
import { BalanceType, type CustomerBalances } from './schemas';

interface Balances {
  /** Until the session's first message with balances. */
  isLoading: boolean;
  /** A message has named the free-bet balance: 0 then means that it is spent. */
  isFreebetKnown: boolean;
  /** In PLN. */
  balances: Record<BalanceType, number>;
}

interface BalanceState extends Balances {
  /** A balance that is not given keeps its value. */
  setBalances: (changed: CustomerBalances) => void;
  resetStore: () => void;
}

/** The bonus may be staked only once real money no longer covers the smallest bet. */
export const SMALLEST_STAKE_PLN = 2;

const initialState: Balances = {
  isLoading: true,
  isFreebetKnown: false,
  balances: { [BalanceType.MAIN]: 0, [BalanceType.BONUS]: 0, [BalanceType.FREE_BET]: 0 },
};

export const useBalanceStore = createStore<BalanceState>((set) => ({
  ...initialState,
  setBalances: (changed) =>
    set(({ balances, isFreebetKnown }) => {
      const amountOf = (type: BalanceType) => changed[type]?.amount ?? balances[type];
      return {
        isLoading: false,
        isFreebetKnown: isFreebetKnown || changed[BalanceType.FREE_BET] !== undefined,
        balances: {
          [BalanceType.MAIN]: amountOf(BalanceType.MAIN),
          [BalanceType.BONUS]: amountOf(BalanceType.BONUS),
          [BalanceType.FREE_BET]: amountOf(BalanceType.FREE_BET),
        },
      };
    }),
  resetStore: () => set(initialState),
}));

export const useBalanceStoreWithEq = createWithEqFunction(useBalanceStore);

export const isBalancesLoadingSelector = (state: Balances) => state.isLoading;

export const balanceSelector = (type: BalanceType) => (state: Balances) => state.balances[type];

export const balancesSelector = ({ balances }: Balances) => ({
  balance: balances[BalanceType.MAIN],
  bonusBalance: balances[BalanceType.BONUS],
  freebetBalance: balances[BalanceType.FREE_BET],
});

export function balanceCheckBalanceSelector(state: Balances) {
  const { balance, bonusBalance, freebetBalance } = balancesSelector(state);
  return {
    isMainBalance: balance > 0,
    isBonusBalance: bonusBalance > 0,
    isFreebetBalance: state.isFreebetKnown ? freebetBalance > 0 : undefined,
    canUseBonus: balance < SMALLEST_STAKE_PLN && bonusBalance > 0,
  };
}
