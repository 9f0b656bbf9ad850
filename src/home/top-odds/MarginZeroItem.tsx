/*
 * Draws one row of the margin-free odds list from the offer store. While the event is not in the
 * store its place is held by a skeleton; an event without a margin-free market, or a closed one,
 * draws nothing; otherwise the card gets its event and market through the two providers around it.
 */
import { StyleSheet } from 'react-native';
import { BaseEvent, EventDataProvider } from '@/event-items';
import { EventProvider } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import type { EventID } from '@/vocabulary';
import { marginZeroMarketType } from './marginZeroMarketType';

/** An event's card with its odds without margin. An event that has none takes no room. */
export function MarginZeroItem({ eventId }: { eventId: EventID }) {
  const item = useAppSelector((offer) => eventItemSelector(offer, eventId), Object.is);
  const { getMarketTypeById } = useMarketTypes();
  const marketType = item && marginZeroMarketType(item.event, getMarketTypeById);
  // Goes before the market check: without an item marketType is undefined too, and the row would
  // collapse instead of holding its place.
  if (!item) return <SkeletonWrapper isLoading layoutSkeleton={<CardSkeleton />} />;
  if (!marketType) return null;

  return (
    <EventProvider eventId={eventId} isPopular>
      <EventDataProvider event={item} marketType={marketType} isMarginZero>
        <BaseEvent style={styles.card} />
      </EventDataProvider>
    </EventProvider>
  );
}

const CardSkeleton = () => (
  <Skeletons number={1} className="px-2 pt-0 pb-2" skeletonClassName="h-35" />
);

const styles = StyleSheet.create({ card: { marginHorizontal: 8, marginBottom: 8 } });
