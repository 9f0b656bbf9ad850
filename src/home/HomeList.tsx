import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';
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
  return (
    <VirtualList
      testID="home-page"
      data={useLowerEventIds()}
      keyExtractor={String}
      renderItem={renderCard}
      ListHeaderComponent={PopularEvents}
      refreshControl={refreshControl}
      // The header alone fills the first screen.
      initialNumToRender={0}
      maxToRenderPerBatch={CARDS_PER_BATCH}
      windowSize={3}
      contentContainerClassName="pb-2"
    />
  );
}

function renderCard({ item, index }: { item: EventID; index: number }) {
  return <PopularEvent eventId={item} place={index} />;
}
