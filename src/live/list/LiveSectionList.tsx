/*
 * Renders sections of events as a virtualized list and leaves the drawing of cards and headers to
 * the two functions that the caller passes. The list is told each row's height instead of finding
 * it out: a fixed constant times the theme's boxScale. Whatever renderCard and renderHeader return
 * must therefore keep to those heights, or rows would not sit where the list expects them.
 */
import type { ReactElement } from 'react';
import { FooterWithLayoutTransition } from '@/footer';
import { VirtualSectionList } from '@/kit/lists';
import { useRefreshControlProvider } from '@/ui/scroll';
import { useTheme } from '@/ui/theme';
import { type EventID, LIVE_EVENT_ITEM_MIN_HEIGHT } from '@/vocabulary';
import { EVENT_GROUP_HEADER_HEIGHT } from './EventBaseGroupHeader';

/**
 * Kept outside the component, so that the list receives the same object at every render.
 */
const FADING = { fades: true };

/**
 * The id itself is the key, so an event must not occur twice within a section.
 */
const keyOf = (eventId: EventID) => eventId;

interface Props<Section> {
  sections: readonly Section[];
  renderCard: (eventId: EventID) => ReactElement;
  renderHeader: (section: Section) => ReactElement;
}

/** Live cards under the headers of their competitions. Neither is ever measured. */
export function LiveSectionList<Section extends { key: string; data: readonly EventID[] }>({
  sections,
  renderCard,
  renderHeader,
}: Props<Section>) {
  const { RefreshControl } = useRefreshControlProvider();
  const { boxScale } = useTheme().theme;
  return (
    <VirtualSectionList<EventID, Section>
      testID="live-list"
      sections={sections}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderCard(item)}
      renderSectionHeader={({ section }) => renderHeader(section)}
      itemHeight={LIVE_EVENT_ITEM_MIN_HEIGHT * boxScale}
      sectionHeaderHeight={EVENT_GROUP_HEADER_HEIGHT * boxScale}
      animatedCells={FADING}
      initialNumToRender={10}
      // One at a time, so that touches and prices get their turn between two cards.
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      refreshControl={RefreshControl}
      ListFooterComponent={FooterWithLayoutTransition}
      bounces={false}
      overScrollMode="never"
    />
  );
}
