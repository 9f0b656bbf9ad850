/*
 * Shows an event before its start as a scoreboard, a row of tabs with the chat button, and two
 * panes below. The active tab comes from `useEventDetailsTab` and decides which pane is visible,
 * while the event's facts and its id decide which tabs are disabled and what the statistics are
 * asked for. A pane that has been shown stays mounted, so changing tabs hides content and does not
 * rebuild it.
 */
import { type ReactNode, useState } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { Footer, ScrollViewWithFooter } from '@/footer';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { useEventFacts } from '@/offer/store';
import { EVENT_DETAILS_TAB_TYPE, type EventID } from '@/vocabulary';
import { UnderlinedTabsWithBetBuilder } from '../bet-builder/UnderlinedTabsWithBetBuilder';
import { EventMarkets } from '../list/EventMarkets';
import { Statistics, useAreStatisticsDisabled } from '../widgets';
import { ChatEventButton } from './ChatEventButton';
import { isTabDisabled, preMatchEventDetailsTabs } from './detailsTabs';
import { Scoreboard } from './Scoreboard';
import { useEventDetailsTab } from './useEventDetailsTab';
import { useOpenMarketsNumber } from './useOpenMarketsNumber';

interface Props extends Pick<ScrollViewProps, 'refreshControl'> {
  eventId: EventID;
  sportId: string;
  hasScoreboard: boolean;
}

/** Scoreboard, tabs, and under them the markets or the statistics. */
export function PrematchEventView({ eventId, sportId, hasScoreboard, refreshControl }: Props) {
  const event = useEventFacts(eventId);
  // The statistics are addressed by parts of the event's id, and an id without a match part gives
  // ''.
  const { eventType, matchId = '', seasonId } = event.getCutOutEventId();
  const { activeTab, handleTabChange } = useEventDetailsTab(eventId);
  const openMarketsNumber = useOpenMarketsNumber();
  const isSportWithoutStatistics = useAreStatisticsDisabled(sportId);
  // The markets and the bet builder share the first pane, so a change between those two tabs keeps
  // the same `EventMarkets` mounted.
  const showsStatistics = activeTab === EVENT_DETAILS_TAB_TYPE.STATISTICS;
  // Copies, because the shared list is read-only. Without a bet builder, markets and statistics
  // still make two tabs, so the strip stays visible even when statistics are disabled.
  const tabs = preMatchEventDetailsTabs.map((tab) => ({
    ...tab,
    disabled: isTabDisabled(tab.id, { isSportWithoutStatistics, eventType }),
  }));

  return (
    <>
      {hasScoreboard && <Scoreboard event={event} />}
      <Box className="flex-row">
        <UnderlinedTabsWithBetBuilder
          sportId={sportId}
          isOutright={event.isOutright}
          tabs={tabs}
          activeTab={activeTab}
          onChange={handleTabChange}
          style={styles.tabs}
        />
        <ChatEventButton eventId={eventId} />
      </Box>
      <Pane isShown={!showsStatistics}>
        <EventMarkets
          eventId={eventId}
          sportId={sportId}
          initOpenMarketsNumber={openMarketsNumber}
          showFilters={!event.isOutright}
          refreshControl={refreshControl}
          contentContainerStyle={styles.list}
          ListFooterComponent={<Footer />}
          ListFooterComponentStyle={styles.footer}
        />
      </Pane>
      <Pane isShown={showsStatistics}>
        <ScrollViewWithFooter {...KEYBOARD_SCROLLABLE} refreshControl={refreshControl}>
          <Statistics matchId={matchId} seasonId={seasonId} sportId={sportId} />
        </ScrollViewWithFooter>
      </Pane>
    </>
  );
}

/**
 * Mounted when first shown, since a web view is costly and most customers never open it. From then
 * on it is only hidden, so that it keeps its place, its open markets or its page.
 */
function Pane({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  // True from the start for the pane that is visible at the mount. With the markets first, the
  // statistics pane begins as an empty box.
  const [wasShown, setShown] = useState(isShown);
  // Setting state while rendering makes React render this component again at once, before its
  // children, so no empty pane is painted. The `!wasShown` check ends the loop: the second pass
  // finds true and sets nothing.
  if (isShown && !wasShown) setShown(true);
  // Hiding means zero height with the overflow cut off. Returning null here would unmount the
  // children and lose what they hold.
  return <Box className={isShown ? 'flex-1' : 'h-0 overflow-hidden'}>{wasShown && children}</Box>;
}

/**
 * `flexGrow` lets a short list fill the height, and the footer's automatic top margin then pushes
 * it to the bottom. Under a long list the footer simply follows the last market.
 */
const styles = StyleSheet.create({
  tabs: { flex: 1 },
  list: { flexGrow: 1 },
  footer: { marginTop: 'auto', paddingTop: 16 },
});
