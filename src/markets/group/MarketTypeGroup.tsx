import type { ReactNode } from 'react';
import { useLanguage } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import { useAppSelector } from '@/offer/store';
import type { MarketID } from '@/vocabulary';
import { marketNameByMarketGroupSelector } from '../lines/selectors';
import { MarketTooltip } from './MarketTooltip';
import { MarketWrapper } from './MarketWrapper';

interface Props {
  marketType: MarketType;
  /** Without it the card stands for the whole type, and takes the name of its first market. */
  marketId?: MarketID;
  /** Stands in place of the market's name, also when it is empty. */
  marketNameOverride?: string | null;
  isOpen?: boolean;
  isMarginZero?: boolean;
  children: ReactNode;
}

/** The card of one market, or of one type's table. */
export function MarketTypeGroup({ marketType, marketId, marketNameOverride, ...card }: Props) {
  const { eventId } = useEvent();
  const language = useLanguage();
  const marketTypeId = marketType._id;
  const name = useAppSelector((state) =>
    marketNameByMarketGroupSelector(state, eventId, { marketTypeId, marketId }, language),
  );
  const title = marketNameOverride ?? name;

  return (
    <MarketWrapper
      {...card}
      testID={`marketWrapper_${marketId ?? ''}`}
      title={title}
      marketTypeId={marketTypeId}
      tooltip={<MarketTooltip marketName={title} tooltip={marketType.tooltip} />}
    />
  );
}
