/*
 * Binds each kind of live event page to its entry in WIDGETS, so callers pass an event and need
 * not know paths or scripts. Loading, height and failure are left to WidgetPanel.
 */
import { LiveEventHeaderItem } from '@/event-items';
import type { EventID } from '@/vocabulary';
import { WidgetPanel } from './WidgetPanel';
import { WIDGETS } from './widgets';

interface PanelProps {
  eventId: EventID;
}

/** Gives way to the event's score card when its page cannot show the match. */
export function LiveEventTrackerPitch({ eventId, matchKey }: PanelProps & { matchKey: string }) {
  // The score card is mounted only after the page has failed, since WidgetPanel returns it in
  // place of the page.
  return (
    <WidgetPanel
      widget={WIDGETS.pitchTracker}
      eventId={eventId}
      fallback={<LiveEventHeaderItem readonly eventId={eventId} matchKey={matchKey} />}
    />
  );
}

/**
 * No fallback here or in the panels below: after a failure the page stays and can be asked for
 * again.
 */
export function LiveEventStatistics({ eventId }: PanelProps) {
  return <WidgetPanel widget={WIDGETS.statistics} eventId={eventId} />;
}

export function LiveEventH2H({ eventId }: PanelProps) {
  return <WidgetPanel widget={WIDGETS.h2h} eventId={eventId} />;
}

export function LiveEventTournamentPreview({ eventId }: PanelProps) {
  return <WidgetPanel widget={WIDGETS.preview} eventId={eventId} />;
}

export function LiveEventVideoStreaming({ eventId }: PanelProps) {
  return <WidgetPanel widget={WIDGETS.stream} eventId={eventId} />;
}
