import { useEffect } from 'react';
import { useMinute } from '@/kit/clock';
import { useQuestion } from '@/kit/socket';
import { WebSocketMessages } from '@/offer/messages';
import { useNotificationsWebSocket } from '@/offer/notifications-socket';
import { generateUUID4 } from '@/platform/uuid';
import { FILTER_TIME_IDS, NODE_ID } from '@/vocabulary';
import { useESportFlag } from '../eSportGroup';
import { useSportHierarchyStore } from '../store';
import type { SportHierarchySource } from '../tree/node';
import { SportHierarchyQuestions } from './schemas';

interface Props {
  /** In the server's form: the group of e-sports exists only in the app. */
  path?: string;
  source?: SportHierarchySource;
}

/** Keeps the children of a path current while its screen has focus. */
export function SportHierarchySubscriptionProvider({
  path = NODE_ID.ALL_SPORTS,
  source = 'prematch',
}: Props) {
  // Nodes are grouped as they arrive, and the flags may come later than they.
  const grouping = useESportFlag();
  useQuestion(
    () => {
      if (!path || path.startsWith(NODE_ID.E_SPORT)) return undefined;
      const id = generateUUID4();
      const type = SportHierarchyQuestions[source];
      return {
        key: id,
        text: WebSocketMessages.subscribeSportHierarchy(type, path, id),
        withdrawal: WebSocketMessages.unsubscribeFrom(type, id),
        unsubscribe: true,
      };
    },
    // oxlint-disable-next-line react/exhaustive-deps -- a new grouping needs the nodes again
    [path, source, grouping],
    useNotificationsWebSocket(),
  );
  useFilterOfNow(source);
  return null;
}

/** What begins today, or within the hour, changes as time goes by. */
function useFilterOfNow(source: SportHierarchySource) {
  const minute = useMinute();
  useEffect(() => {
    const { changeFilters, ...trees } = useSportHierarchyStore.getState();
    const { filter } = trees[source];
    if (filter !== FILTER_TIME_IDS.ALL) changeFilters(filter, source);
  }, [source, minute]);
}
