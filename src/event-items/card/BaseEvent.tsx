/*
 * Draws an event as a card with a header and one of four rows, chosen by whether the event is live
 * and whether the view is narrow. Each choice is a different component, so an event that goes
 * live, or a resize across the breakpoint, mounts a new row and drops the old one's local state.
 */
import type { ViewStyle } from 'react-native';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { unifiedEventDataIsLiveSelector, useEventDataStore } from '../row-data';
import { EventItem } from '../rows/EventItem';
import { LiveEventItem } from '../rows/LiveEventItem';
import { BaseEventHeader } from './BaseEventHeader';
import { BaseEventWrapper } from './BaseEventWrapper';

/** An event as a card: where it is played, above its row. */
export function BaseEvent({ style }: { style?: ViewStyle }) {
  return (
    <BaseEventWrapper style={style}>
      <BaseEventHeader />
      <BaseEventPicker />
    </BaseEventWrapper>
  );
}

function BaseEventPicker() {
  const isNarrow = useResponsiveView(BreakpointsQuery.upToXl);
  const isLive = useEventDataStore(unifiedEventDataIsLiveSelector);
  if (isLive) return isNarrow ? <LiveEventItem.Mobile /> : <LiveEventItem.Default />;
  return isNarrow ? <EventItem.Mobile /> : <EventItem.Desktop />;
}
