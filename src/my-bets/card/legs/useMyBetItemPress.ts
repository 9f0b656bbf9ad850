/*
 * Returns a press handler that finds the competition's path in the sport hierarchy, navigates to a
 * live or prematch route and then closes the bet's details.
 */
import { useUnifiedRouter } from '@/app/router';
import { MY_BETS_ROUTES } from '@/app/routes';
import { useSportHierarchyDetails } from '@/hierarchy';
import { removeModal } from '@/kit/modals';
import { decodeSportHierarchyPath } from '@/vocabulary';
import { MY_BET_MODAL_KEYS } from '../../model/betModals';
import type { LegEvent } from './rules';

/** Opens a leg's event on top of the list; an outright opens its competition. */
export function useMyBetItemPress() {
  const router = useUnifiedRouter();
  const { findEntryByProperty } = useSportHierarchyDetails();

  return (eventId: string, eventName: string, { competitionId, isLive, isOutright }: LegEvent) => {
    const [path] = findEntryByProperty('competitionId', competitionId) ?? [];
    // Without a path nothing opens, live events included, and the details stay up.
    if (!path) return;

    // An outright passes no event id, which leaves the competition as the target. Used by the
    // prematch route only.
    const event = isOutright ? { isOutright } : { eventId, eventName };
    router(
      isLive
        ? MY_BETS_ROUTES.LIVE_EVENT.navigate(eventName, eventId)
        : MY_BETS_ROUTES.PREMATCH_EVENT.navigate({ ...decodeSportHierarchyPath(path), ...event }),
    );
    removeModal(MY_BET_MODAL_KEYS.DETAILS);
  };
}
