/*
 * Shows the match widgets and virtual streams under one OfferProvider. Only the untracked match is
 * subscribed to here; the football widgets get nothing but their event id. The virtual streams are
 * shown once with an event id and once with a competition path alone.
 */
import {
  LiveEventH2H,
  LiveEventStatistics,
  LiveEventTournamentPreview,
  LiveEventTrackerPitch,
  LiveEventVideoStreaming,
  VirtualSportsIframeStream,
} from '@/markets/widgets';
import { useEventsDetails, useSubscribeMatchInfoByIds } from '@/offer/legacy-socket';
import { OfferProvider } from '@/offer/provider';
import { Page } from '../Page';
import { Shelf } from './Shelf';

const FOOTBALL = 'of#op:match:2001';
const UNTRACKED = 'BROD#op:match:3001';
/**
 * Kept at module level so that both hooks get the same array at every render.
 */
const FED_IDS = [UNTRACKED];

/** The web pages that event screens show. */
export function WidgetsPage() {
  return (
    <OfferProvider notificationHandlers={[]}>
      <Page>
        <UntrackedMatch />
        <Shelf id="widgets">
          <LiveEventTrackerPitch eventId={FOOTBALL} matchKey={FOOTBALL} />
          <LiveEventStatistics eventId={FOOTBALL} />
          <LiveEventH2H eventId={FOOTBALL} />
          <LiveEventTournamentPreview eventId={FOOTBALL} />
          <LiveEventVideoStreaming eventId={UNTRACKED} />
        </Shelf>
        <Shelf id="virtual-streams">
          <VirtualSportsIframeStream competitionPath="virtual-dogs" eventId="vd#op:match:7001" />
          <VirtualSportsIframeStream competitionPath="virtual-tennis/atp_legends_1990s" />
        </Shelf>
      </Page>
    </OfferProvider>
  );
}

/**
 * A component of its own because its hooks have to run below the OfferProvider, which WidgetsPage
 * itself renders.
 */
function UntrackedMatch() {
  useEventsDetails(FED_IDS);
  useSubscribeMatchInfoByIds(FED_IDS);
  return (
    <Shelf id="untracked-match">
      <LiveEventTrackerPitch eventId={UNTRACKED} matchKey={UNTRACKED} />
    </Shelf>
  );
}
