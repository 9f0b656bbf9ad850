import { useLiveChatStore } from '@/app/liveChat';
import { useUnifiedRouter } from '@/app/router';
import { allSportsTarget, DASHBOARD_ROUTES } from '@/app/routes';
import { getSportHierarchyDetailsData } from '@/hierarchy';
import type { QuickLinkAction } from './quickLinksConfig';

export function useQuickLinkAction(action: QuickLinkAction) {
  const router = useUnifiedRouter();

  return function actionHandler() {
    if (action.destination === 'screen') return router(action.target);
    if (action.destination === 'support-page') return useLiveChatStore.getState().openLiveChat();

    // Looked up at the press, so that the tiles do not render again when the sports' names come.
    const details = getSportHierarchyDetailsData();
    // On a slow line a press may come before the names. From the list of all sports it is one more.
    if (!details) return router(allSportsTarget());
    const sportNodeId = [...details].find(([, { sportId }]) => sportId === action.sportId)?.[0];
    if (sportNodeId) router(DASHBOARD_ROUTES.SPORTS.navigate({ sportNodeId }));
  };
}
