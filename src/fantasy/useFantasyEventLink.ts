import { useLanguage } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import type { EventID } from '@/vocabulary';
import { CATEGORIES, type Category } from './categories';
import { fantasyEventNameSelector } from './feed/selectors';
import { useFantasyStore } from './feed/store';

/** The name of a match-up of the list or the grid, and the way to its page. */
export function useFantasyEventLink(eventId: EventID, category: Category) {
  const router = useUnifiedRouter();
  const name = useFantasyStore(fantasyEventNameSelector(eventId, useLanguage()));
  return { name, open: () => router(CATEGORIES[category].eventRoute.navigate(name, eventId)) };
}
