import { useState } from 'react';
import { useToday } from '@/kit/clock';
import { useFocusEffect } from '@/kit/focus';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { clearMyBetItems, setNeedsRefetch } from '../model/store';
import type { TabStatus } from '../model/vocabulary';
import { type DateRange, getRange, isNarrowed } from './dateRange';

interface ChosenDates {
  dates: Partial<DateRange>;
  /** Whether they narrowed the list when they were chosen. */
  isFilter: boolean;
}

const NONE: ChosenDates = { dates: {}, isFilter: false };

const choose = (dates: Partial<DateRange>): ChosenDates => ({
  dates,
  isFilter: isNarrowed(dates, Date.now()),
});

/** Which bets the screen lists. Every visit and every tab starts with the last month. */
export function useMyBetsFilter(firstTab: TabStatus = MY_BET_TAB_STATUS.OPEN) {
  const [tab, setTab] = useState(firstTab);
  const [{ dates, isFilter }, setChosen] = useState(NONE);
  const today = useToday();
  const clearDates = () => setChosen(NONE);

  useFocusEffect(() => setChosen(NONE), []);

  return {
    tab,
    /** The ends that were chosen. The others move on with the clock. */
    dates,
    /** What the list is narrowed to, if it is. */
    narrowedTo:
      tab === MY_BET_TAB_STATUS.COMPLETED && isFilter ? getRange(dates, today) : undefined,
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
      setChosen(choose({ ...dates, ...picked }));
    },
  };
}
