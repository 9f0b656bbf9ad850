/*
 * Defines the tabs of an event's screen, live and before the start, and the rule for disabling
 * one. The second list extends the first, so a tab added for live events appears before the start
 * too.
 */
import { createElement } from 'react';
import { BetBuilderWithoutBg } from '@/ui/icons';
import type { TabRecord } from '@/ui/tabs';
import { EVENT_DETAILS_TAB_TYPE as TAB, EVENT_ID_TYPE } from '@/vocabulary';

export const liveEventDetailsTabs: readonly TabRecord[] = [
  {
    id: TAB.BETBUILDER,
    title: 'sb_base:betbuilderOnTab',
    // `width` follows the spread, so it overrides any width in `look`.
    icon: (look) => createElement(BetBuilderWithoutBg, { ...look, width: 14 }),
    withTitleColor: true,
  },
  { id: TAB.OFFER, title: 'sb_sports:markets' },
];

export const preMatchEventDetailsTabs: readonly TabRecord[] = [
  ...liveEventDetailsTabs,
  { id: TAB.STATISTICS, title: 'sb_sports:statistics' },
];

interface StatisticsFacts {
  /** The sport is among those that the operator has switched statistics off for. */
  isSportWithoutStatistics: boolean;
  /** The kind in the event's id. */
  eventType?: string;
}

/**
 * Either fact is enough to disable statistics; for other tabs the result is false whatever the
 * facts say.
 */
export function isTabDisabled(tabId: string, facts: StatisticsFacts): boolean {
  return (
    tabId === TAB.STATISTICS &&
    (facts.isSportWithoutStatistics || facts.eventType === EVENT_ID_TYPE.SIMPLE_TOURNAMENT)
  );
}
