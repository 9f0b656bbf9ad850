import type { ReactNode } from 'react';
import type { MarketType } from '@/offer/market-types';
import type { MarketID } from '@/vocabulary';
import { MarketTooltip } from './MarketTooltip';
import { MarketWrapper } from './MarketWrapper';

interface Props {
  marketType: MarketType;
  /** Without it the card stands for the whole type. */
  marketId?: MarketID;
  title: string;
  isOpen?: boolean;
  isMarginZero?: boolean;
  children: ReactNode;
}

/** The card of one market, or of one type's table. */
export function MarketTypeGroup({ marketType, marketId = '', title, ...card }: Props) {
  return (
    <MarketWrapper
      {...card}
      testID={`marketWrapper_${marketId}`}
      title={title}
      marketTypeIds={[marketType._id]}
      tooltip={<MarketTooltip marketName={title} tooltip={marketType.tooltip} />}
    />
  );
}
