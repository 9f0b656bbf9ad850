import type { ReactNode } from 'react';
import { useEvent } from '@/offer/event';
import { bettableFeedByIdSelector, useAppSelector } from '@/offer/store';
import { OddsButton } from '@/ui/odds-button';
import {
  eventDataHasMarketAndSelectionsEnabledSelector,
  isPopularEventDataSelector,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '../row-data';
import { equalShare } from './EventItemOddsButton';

/** Padlocks in place of the buttons until the feed of the row's prices is known to be up. */
export function EventItemSelectionsWrapper({ children }: { children: ReactNode }) {
  // The popular feed says it in the status of each selection.
  const isPopular = useEventDataStore(isPopularEventDataSelector);
  return isPopular ? children : <WhileFeedIsUp>{children}</WhileFeedIsUp>;
}

function WhileFeedIsUp({ children }: { children: ReactNode }) {
  const { racingSelectionId } = useEvent();
  const { hasMarketAndSelections, selectionsCount, providerId, subProviderId } =
    useEventDataStoreWithEq(eventDataHasMarketAndSelectionsEnabledSelector);
  const isFeedUp = useAppSelector((offer) =>
    bettableFeedByIdSelector(offer, providerId, subProviderId),
  );
  if (!hasMarketAndSelections) return null;
  if (isFeedUp) return children;

  return Array.from({ length: racingSelectionId ? 1 : selectionsCount }, (_, index) => (
    <OddsButton
      key={index}
      testID={`mainSelection.id.${index}`}
      isLocked
      buttonStyle={equalShare}
    />
  ));
}
