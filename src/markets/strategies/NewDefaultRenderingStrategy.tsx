import { useEvent } from '@/offer/event';
import { useMarketSearchText } from '../filters/searchStore';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { useMarketLines } from '../lines/useMarketLines';
import { LineRows } from '../selections/LineRows';
import type { StrategyProps } from './strategyProps';

interface Props extends StrategyProps {
  /** The title of every card, in place of its market's name. */
  marketNameOverride?: string;
  isMarginZero?: boolean;
}

/** A card for each line, with a row for each selection. */
export function NewDefaultRenderingStrategy(props: Props) {
  const { marketType, isOpen, marketNameOverride, isMarginZero } = props;
  const { isOutright } = useEvent();
  const searchText = useMarketSearchText();
  const lines = useMarketLines(marketType._id, { isOutright, searchText });

  return lines.map(({ id }) => (
    <MarketTypeGroup
      key={id}
      marketType={marketType}
      marketId={id}
      marketNameOverride={marketNameOverride}
      isOpen={isOpen}
      isMarginZero={isMarginZero}
    >
      <LineRows marketId={id} byPrice={isOutright} isMarginZero={isMarginZero} />
    </MarketTypeGroup>
  ));
}

/** The same in its own frame. Its buttons tell the slip which regular selection they stand for. */
export function MarginZeroRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  return <NewDefaultRenderingStrategy marketType={marketType} isOpen={isOpen} isMarginZero />;
}
