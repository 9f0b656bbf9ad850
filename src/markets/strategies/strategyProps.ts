import type { MarketType } from '@/offer/market-types';
import type { MarketTypeID } from '@/vocabulary';

export interface StrategyProps {
  marketType: MarketType;
  /** Whether its cards start open. */
  isOpen?: boolean;
  /** Leaves out suspended lines. */
  isOutrightList?: boolean;
}

export interface GroupStrategyProps extends StrategyProps {
  members: readonly MarketTypeID[];
}
