import { useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { clearMyBetItems, setNeedsRefetch } from '../model/store';
import type { TabStatus } from '../model/vocabulary';
import { type DateRange, getRange, isNarrowed } from './dateRange';

interface ChosenDates {
  dates: Partial<DateRange>;
  /** When they were chosen. */
  at: number;
}

const NONE: ChosenDates = { dates: {}, at: 0 };

/** Which bets the screen lists. Every visit and every tab starts with the last month. */
export function useMyBetsFilter(firstTab: TabStatus = MY_BET_TAB_STATUS.OPEN) {
  const [tab, setTab] = useState(firstTab);
  const [{ dates, at }, setChosen] = useState(NONE);
  const clearDates = () => setChosen(NONE);

  useFocusEffect(() => setChosen(NONE), []);

  return {
    tab,
    /** The ends that were chosen. The others move on with the clock. */
    dates,
    /** What the list is narrowed to, if it is. */
    narrowedTo:
      tab === MY_BET_TAB_STATUS.COMPLETED && isNarrowed(dates, at)
        ? getRange(dates, at)
        : undefined,
    clearDates,

    chooseTab(chosen: TabStatus) {
      if (chosen === tab) return;
      // At once: the old tab's bets would make the new one look empty for a frame.
      clearMyBetItems();
      setTab(chosen);
      clearDates();
    },

    chooseDates(picked: Partial<DateRange>) {
      // The same dates again change no filter, so the question has to be repeated by hand.
      setNeedsRefetch(true);
      setChosen({ dates: { ...dates, ...picked }, at: Date.now() });
    },
  };
}
