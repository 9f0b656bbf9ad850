import { useLiveChatStore } from '@/app/liveChat';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { getSportHierarchyDetailsData } from '@/hierarchy';
import type { QuickLinkAction } from './quickLinksConfig';

export function useQuickLinkAction(action: QuickLinkAction) {
  const router = useUnifiedRouter();

  return function actionHandler() {
    if (action.destination === 'screen') return router(action.target);
    if (action.destination === 'support-page') return useLiveChatStore.getState().openLiveChat();

    // Looked up at the press, so that the tiles do not render again when the sports' names come.
    const details = [...(getSportHierarchyDetailsData() ?? [])];
    const sportNodeId = details.find(([, { sportId }]) => sportId === action.sportId)?.[0];
    if (sportNodeId) router(DASHBOARD_ROUTES.SPORTS.navigate({ sportNodeId }));
  };
}
