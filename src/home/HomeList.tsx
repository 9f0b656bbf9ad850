import { type ReactElement, useDeferredValue } from 'react';
import type { RefreshControlProps } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import { Footer } from '@/footer';
import { fedListStatusSelector } from '@/kit/fed-list';
import { VirtualList } from '@/kit/lists';
import { usePopularEventsStore } from '@/offer/popular';
import type { EventID } from '@/vocabulary';
import { HomeHeader } from './HomeHeader';
import { CARD_GAP, useCardHeights } from './popular-events/cardSizes';
import { PopularEvent } from './popular-events/PopularEvent';
import { useLowerEventIds } from './popular-events/usePopularIds';

/** A card is costly to mount: one at a time, so that no moment pays for two. */
const CARDS_PER_BATCH = 1;

/** Later cards are mounted outside the window, where a fade costs frames and nobody sees it. */
const FADING_ROWS = 3;

/** The whole page is one list: its rows are the lower popular cards, all above them is its header. */
export function HomeList({
  refreshControl,
}: {
  refreshControl: ReactElement<RefreshControlProps>;
}) {
  const eventIds = useLowerEventIds();
  const { small } = useCardHeights();

  return (
    <VirtualList
      testID="home-page"
      data={eventIds}
      keyExtractor={String}
      renderItem={renderCard}
      ListHeaderComponent={HomeHeader}
      ListFooterComponent={<LateFooter />}
      ListFooterComponentStyle={{ marginTop: 'auto', paddingTop: 8 }}
      estimatedItemHeight={small + CARD_GAP}
      contentContainerClassName="grow"
      refreshControl={refreshControl}
      // The header alone fills the first screen.
      initialNumToRender={0}
      maxToRenderPerBatch={CARDS_PER_BATCH}
      windowSize={3}
    />
  );
}

/** It lies below the first screen: the first prices do not wait for it. */
function LateFooter() {
  const isAwaited = usePopularEventsStore((state) => fedListStatusSelector(state) === 'loading');
  return !useDeferredValue(isAwaited, true) && <Footer />;
}

function renderCard({ item, index }: { item: EventID; index: number }) {
  return (
    <LayoutAnimationConfig skipEntering={index >= FADING_ROWS}>
      <PopularEvent eventId={item} place={index} />
    </LayoutAnimationConfig>
  );
}
