import { type ReactElement, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { Footer } from '@/footer';
import { VirtualList } from '@/kit/lists';
import type { EventID } from '@/vocabulary';
import { PopularEvent } from './popular-events/PopularEvent';
import { PopularEvents } from './popular-events/PopularEvents';
import { useLowerEventIds } from './popular-events/usePopularIds';

/** A card is costly to mount: few at a time, so that no moment pays for a long list. */
const CARDS_PER_BATCH = 2;

/** The whole page is one list: its rows are the lower popular cards, all above them is its header. */
export function HomeList({
  refreshControl,
}: {
  refreshControl: ReactElement<RefreshControlProps>;
}) {
  const eventIds = useLowerEventIds();
  // Until the last card is mounted the footer stands where the next cards are about to come.
  const [isEndMounted, setEndMounted] = useState(false);
  const isFooterShown = isEndMounted || eventIds.length === 0;

  return (
    <VirtualList
      testID="home-page"
      data={eventIds}
      keyExtractor={String}
      renderItem={renderCard}
      ListHeaderComponent={PopularEvents}
      ListFooterComponent={Footer}
      ListFooterComponentStyle={{
        marginTop: 'auto',
        paddingTop: 8,
        opacity: isFooterShown ? 1 : 0,
      }}
      onEndReached={() => setEndMounted(eventIds.length > 0)}
      contentContainerClassName="grow"
      refreshControl={refreshControl}
      // The header alone fills the first screen.
      initialNumToRender={0}
      maxToRenderPerBatch={CARDS_PER_BATCH}
      windowSize={3}
    />
  );
}

function renderCard({ item, index }: { item: EventID; index: number }) {
  return <PopularEvent eventId={item} place={index} />;
}
