import { startTransition, useEffect, useState } from 'react';
import { MountWhenNear } from '@/kit/lists';
import type { EventID } from '@/vocabulary';
import { CARD_GAP, CARD_HEIGHTS } from './cardSizes';
import { PopularEvent } from './PopularEvent';

const CARDS_PER_STEP = 2;

/**
 * Grows by a few cards whenever its end comes near, so that no moment pays for a long list. The
 * room of the cards still to come is kept free.
 */
export function PopularEventsBottomList({ eventIds }: { eventIds: readonly EventID[] }) {
  const [count, setCount] = useState(0);
  const missing = eventIds.length - count;

  return (
    <>
      {eventIds.slice(0, count).map((id, place) => (
        <PopularEvent key={id} eventId={id} place={place} />
      ))}
      {missing > 0 && (
        <MountWhenNear key={count} minHeight={missing * (CARD_HEIGHTS.small + CARD_GAP)}>
          <Grow to={count + CARDS_PER_STEP} setCount={setCount} />
        </MountWhenNear>
      )}
    </>
  );
}

function Grow({ to, setCount }: { to: number; setCount: (count: number) => void }) {
  useEffect(() => startTransition(() => setCount(to)), [to, setCount]);
  return null;
}
