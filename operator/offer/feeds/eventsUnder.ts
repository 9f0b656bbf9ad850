import { liesUnder } from '../catalogue/competitions';
import { isLive, type OfferEvent } from '../event';
import type { Offer } from '../offer';

export type ListFilter = { paths: string[]; live?: boolean; round?: string };

/** Fantasy events have a feed of their own, and virtual ones are only found by their own path. */
export function belongsTo(event: OfferEvent, { paths, live, round }: ListFilter) {
  const { kind, competition } = event.plan;
  return (
    kind !== 'fantasy' &&
    (live === undefined || live === isLive(event)) &&
    (round === undefined || round === event.plan.round?.id) &&
    paths.some(
      (path) =>
        liesUnder(competition, path) && (kind !== 'virtual' || path.startsWith(event.sport.nodeId)),
    )
  );
}

/** The earliest first. */
export function eventsUnder(offer: Offer, filter: ListFilter, size?: number) {
  return offer
    .events()
    .filter((event) => belongsTo(event, filter))
    .sort((a, b) => a.startMs - b.startMs)
    .slice(0, size);
}
