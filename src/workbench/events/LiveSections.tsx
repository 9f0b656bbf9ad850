/*
 * Shows seven live events as rows, as a side panel and as cards. One pair of subscriptions at the
 * top asks for the details and match info of them all, and the pieces below receive only an event
 * id. It has to be rendered under an OfferProvider, as EventsPage does.
 */
import { useState } from 'react';
import { BaseEvent, LiveEventHeaderItem, LiveEventItem } from '@/event-items';
import { HorizontalList } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { FavouritesLeftPanel } from '@/live';
import { useEventsDetails, useSubscribeMatchInfoByIds } from '@/offer/legacy-socket';
import { Fed, Shelf } from './Shelf';

/** Football, tennis, basketball, volleyball, ice hockey, darts and e-basketball. */
const LIVE_IDS = [
  ...[2001, 2002, 2003, 2004, 2005, 2006].map((number) => `of#op:match:${number}`),
  'BROD#op:match:3001',
];
/**
 * The first two ids, ending in 2001 and 2002. The defaults only keep the type a plain string, as
 * the list is never empty.
 */
const [FOOTBALL = '', TENNIS = ''] = LIVE_IDS;
const STRIP = { gap: 8, paddingHorizontal: 8 };

export function LiveSections() {
  // LIVE_IDS is built once at module level, so both hooks get the same array at every render.
  useEventsDetails(LIVE_IDS);
  useSubscribeMatchInfoByIds(LIVE_IDS);
  const [isExpanded, setExpanded] = useState(false);

  return (
    <>
      <Shelf id="live-rows">
        {LIVE_IDS.map((id) => (
          <Fed key={id} eventId={id}>
            <LiveEventItem.Default />
          </Fed>
        ))}
        <LiveEventItem.DefaultSkeleton />
      </Shelf>

      <Shelf id="favourites-panel">
        <FavouritesLeftPanel
          activeEventId={FOOTBALL}
          isExpanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
        />
      </Shelf>

      <Shelf id="live-cards">
        <HorizontalList
          data={LIVE_IDS}
          contentContainerStyle={STRIP}
          renderItem={({ item }) => <LiveEventHeaderItem eventId={item} matchKey={FOOTBALL} />}
        />
        <Box className="gap-3 p-2">
          <LiveEventHeaderItem eventId={TENNIS} readonly />
          <Fed eventId={FOOTBALL}>
            <BaseEvent />
          </Fed>
        </Box>
      </Shelf>
    </>
  );
}
