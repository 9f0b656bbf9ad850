/*
 * Turns the id of the open tab into the widget that draws it. Most widgets take the event id as it
 * is; the pitch and the stream go through small wrappers that add a prop or choose a player.
 */
import type { ComponentType } from 'react';
import { useIsFocused } from '@/kit/focus';
import {
  LiveEventH2H,
  LiveEventStatistics,
  LiveEventTournamentPreview,
  LiveEventTrackerPitch,
  LiveEventVideoStreaming,
} from '@/markets/widgets';
import { eventResultsSportRadarStreamActiveSelector, useEventResultsStore } from '@/offer/results';
import type { EventID } from '@/vocabulary';
import { LiveStream } from '../stream/LiveStream';
import type { PanelId } from './liveTabs';

interface PanelProps {
  eventId: EventID;
}

/**
 * The Record type makes the compiler ask for an entry when a panel id is added.
 */
const PANELS: Record<PanelId, ComponentType<PanelProps>> = {
  pitchTracker: TrackerPanel,
  stream: StreamPanel,
  statistics: LiveEventStatistics,
  h2h: LiveEventH2H,
  preview: LiveEventTournamentPreview,
};

export function LiveEventPanel({ panel, eventId }: PanelProps & { panel: PanelId }) {
  const Panel = PANELS[panel];
  return <Panel eventId={eventId} />;
}

function TrackerPanel({ eventId }: PanelProps) {
  return <LiveEventTrackerPitch eventId={eventId} matchKey={eventId} />;
}

function StreamPanel({ eventId }: PanelProps) {
  // Both hooks run at each render, before the early return can matter, so their order is stable.
  // Coming back into focus mounts the player anew.
  const isFromProvider = useEventResultsStore(eventResultsSportRadarStreamActiveSelector(eventId));
  // A covered web view would play on, with its sound and on the customer's data plan.
  if (!useIsFocused()) return null;
  const Player = isFromProvider ? LiveEventVideoStreaming : LiveStream;
  return <Player eventId={eventId} />;
}
