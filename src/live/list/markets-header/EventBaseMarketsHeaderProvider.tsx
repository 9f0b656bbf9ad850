import { deepEqual } from 'fast-equals';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { createRequiredContext } from '@/kit/hooks';
import { useTheme } from '@/ui/theme';
import type { MarketChoice } from '../../event-place/selectors';
import type { BaseMarketType } from './baseMarketTypes';
import { type Choice, resolveChoice, widthsOf } from './choice';

interface Header extends ReturnType<typeof resolveChoice> {
  marketNames: string[];
  setActiveMarket: (marketName: string) => void;
  setActiveTotal: (total: string) => void;
}

type CardsMarket = MarketChoice & ReturnType<typeof widthsOf>;

const NAME = 'EventBaseMarketsHeaderProvider';

const [HeaderContext, useEventBaseMarketsHeader] = createRequiredContext<Header>(NAME);
const [CardsContext, useCardsMarket] = createRequiredContext<CardsMarket>(NAME);

export { useCardsMarket, useEventBaseMarketsHeader };

interface Props {
  baseMarketTypes: readonly BaseMarketType[];
  children: ReactNode;
}

/** Holds the market and the line that all cards of one list show. */
export function EventBaseMarketsHeaderProvider({ baseMarketTypes, children }: Props) {
  const [choice, setChoice] = useState<Choice>({});
  const resolved = resolveChoice(baseMarketTypes, choice);
  const { market, total, selectionNames } = resolved;

  // A default counts as chosen: the buttons must not turn into another market's when one arrives.
  if (market?.marketName !== choice.marketName || total !== choice.total) {
    setChoice({ marketName: market?.marketName, total });
  }

  const { width } = useWindowDimensions();
  const wanted = {
    marketTypeIds: market?.marketTypeIds,
    selectionIdsByType: market?.selectionIdsByType,
    activeTotal: total,
    ...widthsOf(width, {
      buttonsCount: selectionNames.length,
      isTotal: Boolean(total),
      boxScale: useTheme().theme.boxScale,
    }),
  };
  // The markets are gathered anew when a match comes or goes, which is no reason to render cards again.
  const [forCards, setForCards] = useState(wanted);
  if (!deepEqual(wanted, forCards)) setForCards(wanted);

  const header: Header = {
    ...resolved,
    marketNames: baseMarketTypes.map(({ marketName }) => marketName),
    setActiveMarket: (marketName) => setChoice((before) => ({ ...before, marketName })),
    setActiveTotal: (line) => setChoice((before) => ({ ...before, total: line })),
  };

  return (
    <HeaderContext value={header}>
      <CardsContext value={forCards}>{children}</CardsContext>
    </HeaderContext>
  );
}
