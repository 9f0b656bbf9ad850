import { useLanguage } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import { useMarketSearchText } from '../filters/searchStore';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName } from '../lines/line';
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
  const { marketType, isOpen, isOutrightList, marketNameOverride, isMarginZero } = props;
  const { isOutright } = useEvent();
  const searchText = useMarketSearchText();
  const lines = useMarketLines(marketType._id, { isOutrightList, searchText });

  const language = useLanguage();

  return lines.map((line) => (
    <MarketTypeGroup
      key={line.id}
      marketType={marketType}
      marketId={line.id}
      title={marketNameOverride ?? getMarketName(line, language)}
      isOpen={isOpen}
      isMarginZero={isMarginZero}
    >
      <LineRows marketId={line.id} byPrice={isOutright} isMarginZero={isMarginZero} />
    </MarketTypeGroup>
  ));
}

/** The same in its own frame. Its buttons tell the slip which regular selection they stand for. */
export function MarginZeroRenderingStrategy({ marketType, isOpen, isOutrightList }: StrategyProps) {
  return <NewDefaultRenderingStrategy {...{ marketType, isOpen, isOutrightList }} isMarginZero />;
}
