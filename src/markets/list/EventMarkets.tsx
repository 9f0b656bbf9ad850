import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/kit/ui';
import { EventProvider } from '@/offer/event';
import { useEventsDataStore } from '@/offer/events-data';
import { useEventFacts } from '@/offer/store';
import type { EventID } from '@/vocabulary';
import { BetBuilderMarketsList } from '../bet-builder/BetBuilderMarketsList';
import { useOwnBetBuilderMode } from '../bet-builder/useOwnBetBuilderMode';
import { EventMarketsFilters } from '../filters/EventMarketsFilters';
import { useFilterTabs } from '../filters/useFilterTabs';
import { eventDataSelector } from '../lines/eventSelectors';
import { VirtualSportsIframeStream } from '../widgets';
import { MarketsList, type MarketsListProps } from './MarketsList';

interface FilteredMarketsProps extends Omit<MarketsListProps, 'activeFilter'> {
  sportId?: string;
  showFilters?: boolean;
}

export interface EventMarketsProps extends FilteredMarketsProps {
  eventId: EventID;
  /** Puts the virtual-sports stream on top: for a screen that does not show it itself. */
  isVirtual?: boolean;
  /** Locks all prices, for a screen that knows the end of the betting before the feed says so. */
  isClosed?: boolean;
  /** Stands above the filter tabs. */
  ListHeaderComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** All markets of one event, once it is known. The screen around it asks for the event's details. */
export function EventMarkets({
  eventId,
  isVirtual,
  isClosed,
  ListHeaderComponent,
  containerStyle,
  ...markets
}: EventMarketsProps) {
  const data = useEventsDataStore(eventDataSelector(eventId));
  const isBetBuilder = useOwnBetBuilderMode(eventId);

  if (!data) return null;
  return (
    <EventProvider
      eventId={eventId}
      isOutright={data.fixture?.isOutright ?? false}
      isClosed={isClosed}
    >
      <Box className="shrink grow" style={containerStyle}>
        {isVirtual && <EventStream eventId={eventId} />}
        {ListHeaderComponent}
        {/* Another event or mode starts on all markets, without a search. */}
        <FilteredMarkets
          key={`${eventId}-${isBetBuilder}`}
          {...markets}
          isBetBuilder={isBetBuilder}
        />
      </Box>
    </EventProvider>
  );
}

function EventStream({ eventId }: { eventId: EventID }) {
  const { competitionId, competitionPath } = useEventFacts(eventId);
  return (
    <VirtualSportsIframeStream
      eventId={eventId}
      competitionId={competitionId}
      competitionPath={competitionPath ?? undefined}
    />
  );
}

function FilteredMarkets({
  sportId = '',
  showFilters = true,
  isBetBuilder,
  ...list
}: FilteredMarketsProps & { isBetBuilder: boolean }) {
  const filters = useFilterTabs(sportId);
  const List = isBetBuilder ? BetBuilderMarketsList : MarketsList;

  return (
    <>
      {showFilters ? <EventMarketsFilters {...filters} /> : <Box className="h-2" />}
      <List {...list} activeFilter={filters.activeTab} />
    </>
  );
}
