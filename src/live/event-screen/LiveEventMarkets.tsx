/*
 * Lays out what stands below a live event's header. The panel choice is state of this component,
 * checked against the current tabs on each render, and the resulting panel goes both to the tabs,
 * as the active one, and to the header of the market list, where it is drawn. A change of event
 * scrolls to the top but does not reset that choice.
 */
import { useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { ScrollViewWithFooter } from '@/footer';
import { useDidMountEffect } from '@/kit/hooks';
import {
  EventMarkets,
  liveEventDetailsTabs,
  UnderlinedTabsWithBetBuilder,
  useEventDetailsTab,
  useOpenMarketsNumber,
} from '@/markets';
import type { EventID } from '@/vocabulary';
import { LiveEventPanel } from './panels/LiveEventPanel';
import { LiveEventTabs, useLiveTabs } from './panels/LiveEventTabs';
import type { PanelId } from './panels/liveTabs';

interface Props extends Pick<ScrollViewProps, 'refreshControl'> {
  eventId: EventID;
  sportId: string;
  isOutright: boolean;
  /**
   * Takes away the panels' tabs and with them any open panel; the markets are still drawn.
   */
  isVirtual: boolean;
}

/** One scrolling column: the panels' tabs, the open panel, the markets. */
export function LiveEventMarkets(props: Props) {
  const { eventId, sportId, isOutright, isVirtual, refreshControl } = props;
  const tabs = useLiveTabs(eventId, sportId);
  const [chosen, setChosen] = useState<PanelId>();
  // The choice outlives a change of event, but a panel without a tab to press could not be closed.
  const canShow = !isVirtual && tabs.some(({ id, isDisabled }) => id === chosen && !isDisabled);
  // Derived on each render instead of clearing the state: when the chosen tab is disabled or
  // missing the panel closes, and it opens again by itself once the tab can be pressed.
  const panel = canShow ? chosen : undefined;
  const { activeTab, handleTabChange } = useEventDetailsTab(eventId);
  const openMarketsNumber = useOpenMarketsNumber();
  const scrollRef = useRef<ScrollView>(null);

  // Another event, and a return to the screen, start at the top.
  useDidMountEffect(() => scrollRef.current?.scrollTo({ y: 0, animated: false }), [eventId]);

  // This outer view does the scrolling, since EventMarkets has scrollEnabled off. The refresh
  // control and the ref for the jump to the top therefore belong here.
  return (
    <ScrollViewWithFooter
      testID="liveEventMarkets"
      scrollRef={scrollRef}
      refreshControl={refreshControl}
      contentContainerClassName="pb-4"
    >
      {!isVirtual && (
        <LiveEventTabs eventId={eventId} tabs={tabs} activeTab={panel} setActiveTab={setChosen} />
      )}
      <EventMarkets
        eventId={eventId}
        sportId={sportId}
        isVirtual={isVirtual}
        initOpenMarketsNumber={openMarketsNumber}
        showFilters={!isOutright}
        scrollEnabled={false}
        ListHeaderComponent={
          <>
            {panel && <LiveEventPanel panel={panel} eventId={eventId} />}
            <UnderlinedTabsWithBetBuilder
              sportId={sportId}
              isOutright={isOutright}
              tabs={liveEventDetailsTabs}
              activeTab={activeTab}
              onChange={handleTabChange}
            />
          </>
        }
      />
    </ScrollViewWithFooter>
  );
}
