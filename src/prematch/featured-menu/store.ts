import { getLanguage } from '@/app/i18n';
import { isRecord, parseOrReport } from '@/kit/data';
import { createFedList } from '@/kit/fed-list';
import { entryOf, type FeaturedEntry, MenuActivation, ValidActivation } from './entry';

/** The entries, in the order of their first activation. Only a deactivation takes one away. */
export const useFeaturedSportsMenuStore = createFedList<FeaturedEntry>();

export function featuredMenuActivate(message: unknown) {
  if (!MenuActivation.safeParse(message).success) return;
  const activation = parseOrReport(ValidActivation, message, 'NewWebNotificationsWebSocket');
  if (!activation) return;

  const entry = entryOf(activation, getLanguage());
  const { ids, items, setItems, activate, update } = useFeaturedSportsMenuStore.getState();
  // This feed never sends a full list: its first entry begins one.
  if (!ids) setItems([entry]);
  else if (items.has(entry.id)) update(entry.id, () => entry);
  else activate(entry);
}

export function featuredMenuDeactivate(message: unknown) {
  if (isRecord(message) && typeof message.id === 'string') {
    useFeaturedSportsMenuStore.getState().deactivate(message.id);
  }
}
