/*
 * Supplies the filter that holds back calendar gifts, built from the flags, the customer's opened
 * days and the current minute. Opening a day writes to the same store, so the filter is then
 * renewed.
 */
import { useCallback } from 'react';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { featureSelector, FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useMinute } from '@/kit/clock';
import type { OfferItemBase } from '@/session/balance';
import { openedDayKeysSelector, useCalendarStore } from './calendarStore';
import { filterOutHiddenCalendarOffers } from './christmasOffers';

/** Every list of waiting offers goes through this filter: the calendar keeps its gifts a surprise. */
export function useCalendarOfferVisibility() {
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));
  const fragment = useFeaturesStore(featureSelector(FEATURES.CALENDAR_OFFER_NAME));
  const customerId = useAuthStore(customerIdSelector);
  const openedDays = useCalendarStore(openedDayKeysSelector(customerId));
  const minute = useMinute();

  // The function changes only with its dependencies, so lists can memoize on it. With the calendar
  // off they get their own array back, not a copy.
  const filterVisibleOffers = useCallback(
    <Offer extends OfferItemBase>(offers: readonly Offer[]): readonly Offer[] =>
      isOn
        ? filterOutHiddenCalendarOffers(offers, { fragment, openedDays, now: new Date(minute) })
        : offers,
    [isOn, fragment, openedDays, minute],
  );
  return { filterVisibleOffers };
}
