import type { ReactElement } from 'react';
import { DATE_FORMATS, type DateInput, useDateFormats } from '@/app/format';
import { openModal, useModalKey } from '@/kit/modals';

/** Legs and button read the store themselves, so the prices move while the details are open. */
export function openDetails(
  key: string,
  { title, legs, button }: { title: string; legs: ReactElement; button: ReactElement },
) {
  return openModal(key, { header: title, content: legs, actionButtons: button });
}

/** Legs and button render both on a card and in its details. */
export function useIsInDetails() {
  return useModalKey() !== undefined;
}

export function useStartText() {
  const { getFormattedDate } = useDateFormats();
  return (start: DateInput) => getFormattedDate(start, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM);
}
