import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { useMarketTypes } from '@/offer/market-types';
import type { GroupStrategyProps } from '../strategies/strategyProps';
import { GroupedMarketsCard } from './GroupedMarketsCard';
import { GroupedMarketsMarketsList } from './tabBodies';
import { useAvailableTabs } from './useAvailableTabs';

/** A tab for each member type, under a title that names them all. */
export function ThreeWayGroupedRenderingStrategy({ members, isOpen }: GroupStrategyProps) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  const tabs = useAvailableTabs(
    members.map((id) => ({
      id,
      marketTypeId: id,
      title: getMarketTypeById(id)?.lc[language] ?? id,
    })),
  );

  return (
    <GroupedMarketsCard
      testID="three-way-grouped-rendering-strategy"
      title={tabs.map(({ title }) => title).join(` ${t('sb_base:orSeparator')} `)}
      marketTypeIds={members}
      tabs={tabs}
      isOpen={isOpen}
      Body={GroupedMarketsMarketsList}
    />
  );
}
