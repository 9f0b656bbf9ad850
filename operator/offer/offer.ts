import { createSignal } from '../frame/signal';
import type { OfferEvent } from './event';
import { listedMarkets, type Market } from './markets/market';

export type Offer = ReturnType<typeof createOffer>;

export type Change =
  | { type: 'prices-moved' | 'states-changed'; event: OfferEvent; markets: Market[] }
  | {
      type: 'joined' | 'kicked-off' | 'match-progressed' | 'ended' | 'left' | 'feed-changed';
      event: OfferEvent;
    };

/** The one feed that all odds come from. */
export const FEED = { providerId: 'p1', subProviderId: 'a' };

/** The events on offer. Whoever changes one calls `tell`, and every subscriber hears of it. */
export function createOffer() {
  const events = new Map<string, OfferEvent>();
  const latestByPlan = new Map<number, OfferEvent>();
  const changes = createSignal<Change>();
  let isFeedUp = true;

  function tell(change: Change) {
    change.event.version++;
    changes.emit(change);
  }

  return {
    onChange: changes.listen,
    tell,
    event: (id: string) => events.get(id),
    events: () => [...events.values()],
    eventOfPlan: (number: number) => latestByPlan.get(number),
    add(event: OfferEvent) {
      event.isFeedUp = isFeedUp;
      events.set(event.id, event);
      if (event.plan.kind !== 'virtual') latestByPlan.set(event.plan.number, event);
      changes.emit({ type: 'joined', event });
    },
    remove(event: OfferEvent) {
      events.delete(event.id);
      tell({ type: 'left', event });
    },
    setFeedUp(isUp: boolean) {
      if (isUp === isFeedUp) return;
      isFeedUp = isUp;
      // All at once, or a slip of two events would be priced with half a feed.
      for (const event of events.values()) event.isFeedUp = isUp;
      for (const event of events.values()) tell({ type: 'feed-changed', event });
    },
  };
}

/** Whether events may have joined or left some list. */
export function movesEvent({ type }: Change) {
  return type === 'joined' || type === 'kicked-off' || type === 'left';
}

export function changesMatch({ type }: Change) {
  return type === 'kicked-off' || type === 'match-progressed' || type === 'ended';
}

export function changesMarketCount(change: Change) {
  return (
    change.type === 'states-changed' && change.markets.some(({ state }) => state === 'RESULTED')
  );
}

/** Whether prices or statuses changed in the markets that a subscriber sees. */
export function changesMarkets(change: Change, seen = listedMarkets) {
  if (!('markets' in change)) return change.type === 'feed-changed';
  const changed = new Set(change.markets.map(({ id }) => id));
  return seen(change.event).some(({ id }) => changed.has(id));
}
