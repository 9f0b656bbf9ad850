/*
 * Remembers for each customer the days on which they opened the gift, and persists them. Readers
 * go through a selector made for one customer.
 */
import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';

interface CalendarState {
  /** By customer: the days on which they have opened the gift, as date keys. */
  openedDays: Record<string, readonly string[]>;
  openDay: (customerId: number, dateKey: string) => void;
}

/**
 * One shared array, so that a customer without days gets the same reference each time and
 * subscribers see no change.
 */
const NONE: readonly string[] = [];

export const useCalendarStore = createPersistedStore<CalendarState>(
  {
    name: 'tx-calendar',
    mayBeOld: true,
    schema: z.object({ openedDays: z.record(z.string(), z.array(z.string())) }),
    pick: ({ openedDays }) => ({ openedDays }),
  },
  (set, get) => ({
    openedDays: {},
    openDay(customerId, dateKey) {
      const opened = openedDayKeysSelector(customerId)(get());
      // A day opened twice is stored once, and the state is not replaced.
      if (opened.includes(dateKey)) return;
      set({ openedDays: { ...get().openedDays, [customerId]: [...opened, dateKey] } });
    },
  }),
);

export const openedDayKeysSelector =
  (customerId: number | undefined) =>
  ({ openedDays }: Pick<CalendarState, 'openedDays'>) =>
    openedDays[String(customerId)] ?? NONE;
