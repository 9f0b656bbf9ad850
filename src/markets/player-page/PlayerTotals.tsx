/*
 * Shows a player's totals as one card whose tabs switch between two sets of rows. Both sets are
 * derived from the lines on each render, so prices that come or go move the rows without any state
 * to update; the chosen tab is the one thing kept.
 */
import { useState } from 'react';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import type { MarketType } from '@/offer/market-types';
import { CardTabs } from '../group/CardTabs';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getCommonName, type Line } from '../lines/line';
import type { SelectionIds } from '../lines/selectors';
import { useLineNames } from '../lines/useNaming';
import { SelectionRow } from '../selections/SelectionRow';
import { rowsOfSide, type Side, TOTALS_TABS } from './totalsSides';

const STRIP = { paddingHorizontal: 12 };

interface Props {
  marketType: MarketType;
  lines: readonly Line[];
  title?: string;
  isOpen?: boolean;
}

/** A type's totals in one card, with a tab for the unders and one for the overs. */
export function PlayerTotals({ marketType, lines, title, isOpen }: Props) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  // Stays undefined until a tab is pressed, so the default below can still follow the lines.
  const [chosen, setChosen] = useState<Side>();
  const rows = {
    under: rowsOfSide(lines, 'under', marketType),
    over: rowsOfSide(lines, 'over', marketType),
  };
  // Lines whose selections show no side give no card at all.
  if (rows.under.length + rows.over.length === 0) return null;
  // A pressed tab wins even when it has no rows. Without a press, a card with unders alone starts
  // on them.
  const side = chosen ?? (rows.over.length > 0 ? 'over' : 'under');

  return (
    <MarketTypeGroup
      marketType={marketType}
      title={title ?? getCommonName(lines, language)}
      isOpen={isOpen}
    >
      <CardTabs
        tabs={TOTALS_TABS.map((id) => ({ id, title: t(`sb_base:${id}`) }))}
        activeTabId={side}
        onTabPress={setChosen}
        contentContainerStyle={STRIP}
      />
      {rows[side].map((row) => (
        <TotalRow key={`${row.marketId}.${row.selectionId}`} {...row} />
      ))}
    </MarketTypeGroup>
  );
}

/**
 * A component of its own, because the names come from a hook that must run once for each row.
 */
function TotalRow(ids: SelectionIds) {
  const { selectionNameOf } = useLineNames(ids.marketId);
  return <SelectionRow {...ids} name={selectionNameOf(ids.selectionId)} />;
}
