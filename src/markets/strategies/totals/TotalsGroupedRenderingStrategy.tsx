/*
 * Shows totals in a card with underlined tabs, one for each value of the specifier that the market
 * type groups by. The card takes its title from the type's properties or from the lines' common
 * name. Inside it, the lines are filtered, sorted and grouped, and the group of the chosen tab
 * goes to the same rows that ungrouped totals use.
 */
import { View } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import { useEventFacts } from '@/offer/store';
import { UnderlinedTabs } from '@/ui/tabs';
import { MarketTypeGroup } from '../../group/MarketTypeGroup';
import type { Line } from '../../lines/line';
import { useMarketLines } from '../../lines/useMarketLines';
import { useCardState } from '../../list/cardMemory';
import type { StrategyProps } from '../strategyProps';
import { TotalsRenderingStrategyRows } from './TotalsRenderingStrategy';
import { groupMarkets, totalsGroupedTitle, totalsOf } from './totalsTable';

/**
 * Removes the tab bar's own background and border, so that it blends into the card.
 */
const ON_CARD = { backgroundColor: 'transparent', borderBottomWidth: 0, minHeight: 40 };

/** Totals with a tab for each half, set or whatever else the type groups them by. */
export function TotalsGroupedRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const language = useLanguage();
  const lines = useMarketLines(marketType._id);
  const title = totalsGroupedTitle(marketType, lines, language);
  if (lines.length === 0) return null;
  return (
    <MarketTypeGroup marketType={marketType} title={title} isOpen={isOpen}>
      <TotalsTabs marketType={marketType} lines={lines} />
    </MarketTypeGroup>
  );
}

function TotalsTabs({ marketType, lines }: { marketType: MarketType; lines: readonly Line[] }) {
  const event = useEventFacts(useEvent().eventId);
  const [chosenId, setChosenId] = useCardState('tab', '');
  // A tab's id is made of the event and the group's position, so a remembered choice refers to a
  // position. The first line of each group names its tab.
  const tabs = groupMarkets(totalsOf(lines), marketType.properties.groupBy).map((group, index) => ({
    id: `${event.id}_${index}`,
    title: event.getMarketName(group[0], marketType),
    index,
    group,
  }));
  const chosen = tabs.find(({ id }) => id === chosenId) ?? tabs[0];
  // The card's own check counts lines before `totalsOf` drops those without exactly two
  // selections, so there may be no tabs even when lines exist.
  if (!chosen) return null;

  return (
    <>
      <UnderlinedTabs
        scrollEnabled
        tabs={tabs}
        activeTab={chosen.id}
        // At once: the prices under a tab must never be those of another.
        onWillChange={setChosenId}
        contentContainerStyles={ON_CARD}
      />
      <View testID={`totalsGroupedRendering-tab${chosen.index}`}>
        <TotalsRenderingStrategyRows lines={chosen.group} />
      </View>
    </>
  );
}
