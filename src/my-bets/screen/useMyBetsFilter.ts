import { useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { clearMyBetItems, setNeedsRefetch } from '../model/store';
import type { TabStatus } from '../model/vocabulary';
import { type DateFilter, type DateRange, isNarrowed, resetDates } from './dateRange';

const resetNow = (before?: DateFilter) => resetDates(before, Date.now());

/** Which bets the screen lists. Every visit and every tab starts with the last month. */
export function useMyBetsFilter(firstTab: TabStatus = MY_BET_TAB_STATUS.OPEN) {
  const [tab, setTab] = useState(firstTab);
  const [dates, setDates] = useState(resetNow);
  const clearDates = () => setDates(resetNow);

  useFocusEffect(() => setDates(resetNow), []);

  return {
    tab,
    range: dates.range,
    isNarrowed: tab === MY_BET_TAB_STATUS.COMPLETED && isNarrowed(dates),
    clearDates,

    chooseTab(chosen: TabStatus) {
      if (chosen === tab) return;
      // At once: the old tab's bets would make the new one look empty for a frame.
      clearMyBetItems();
      setTab(chosen);
      clearDates();
    },

    chooseDates(range: DateRange) {
      // The same dates ask no new question by themselves.
      if (range.from === dates.range.from && range.to === dates.range.to) setNeedsRefetch(true);
      else setDates((before) => ({ ...before, range }));
    },
  };
}
