import type { StaticScreenProps } from '@react-navigation/core';
import { useState } from 'react';
import { Box, PressShield } from '@/kit/ui';
import { decodeEventId, KickOffMemory, PrematchEventScreen, useBackNavigation } from '@/markets';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { LiveEventScreen } from './LiveEventScreen';

type Params = {
  eventId: string;
  /** Set once the customer goes on to another match from the live screen. */
  liveEventId?: string;
};

/** An event that was opened as one to come. From its kick-off the live screen takes over. */
export function EventScreen({ route }: StaticScreenProps<Params | undefined>) {
  const { eventId, liveEventId = eventId } = route.params ?? {};
  const isLive = useAppSelector(
    (offer) => eventItemSelector(offer, decodeEventId(eventId))?.event.fixture?.isLive,
  );
  // An event leaves the offer at the final whistle: that must not bring the first screen back.
  const [begunId, setBegunId] = useState<string>();
  if (isLive && begunId !== eventId) setBegunId(eventId);

  const hasBegun = begunId !== undefined && begunId === eventId;
  // The back key's listener for both screens.
  useBackNavigation();

  return (
    <KickOffMemory key={eventId} hasBegun={hasBegun}>
      {hasBegun && liveEventId ? (
        <Box className="flex-1">
          <LiveEventScreen route={{ params: { liveEventId } }} />
          {/* Another price has come under the finger. */}
          <PressShield />
        </Box>
      ) : (
        <PrematchEventScreen route={route} />
      )}
    </KickOffMemory>
  );
}
