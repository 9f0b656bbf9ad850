import { POPULAR_ROUTES } from '@/app/routes';
import { formatName } from '@/markets';
import type { Event } from '@/offer/event';
import { decodeSportHierarchyPath } from '@/vocabulary';

/** "Nowak, Jan" as "JAN" over "NOWAK". */
export function formatPlayerName(text: string): string {
  const { firstName, lastName } = formatName(text);
  return [firstName, lastName].filter(Boolean).join('\n').toUpperCase();
}

/** In the home tab's own stack, so that going back returns to the player. */
export function getEventTarget(event: Event) {
  const { id: eventId, name: eventName, isOutright } = event;
  if (event.isLive) return POPULAR_ROUTES.LIVE_EVENT.navigate(eventName, eventId);
  const nodes = decodeSportHierarchyPath(event.competitionPath ?? '');
  return POPULAR_ROUTES.PREMATCH_EVENT.navigate({ ...nodes, eventName, eventId, isOutright });
}
