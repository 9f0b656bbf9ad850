/*
 * Keeps the chosen status and group, draws a row of tabs for each and passes both choices to the
 * list under them. The group tabs are built from the loaded groups, while the two status tabs are
 * fixed. A choice in either row changes the key of the list, so the list is mounted anew rather
 * than updated.
 */
import { useState } from 'react';
import { Box } from '@/kit/ui';
import { MessagesBadge } from '@/session';
import { BadgeTabs, UnderlinedTabs } from '@/ui/tabs';
import { MessagesList } from './MessagesList';
import type { MessagesStatus } from './useMessagesData';
import { useMessagesTypes } from './useMessagesTypes';

const STATUS_TABS: { id: MessagesStatus; title: string }[] = [
  { id: 'available', title: 'vm_common:account.messages.historyTypes.active' },
  { id: 'read', title: 'vm_common:account.messages.historyTypes.archive' },
];
/**
 * Keyed by the id of a tab, so "read" has no badge.
 */
const STATUS_BADGES = { available: <MessagesBadge /> };

/** Their messages are listed under "all" only. */
const GROUPS_WITHOUT_TAB = ['STANDARD', 'POPUPS'];

/** The inbox. The tabs stay in place, only the list scrolls. */
export function MessagesScreen() {
  const [status, setStatus] = useState<MessagesStatus>('available');
  const [group, setGroup] = useState<number>();
  const { types, isLoadingError } = useMessagesTypes();
  // The filter goes by type, everything after it by id. Tabs want string ids and the list a
  // number: group 0 becomes "0" here and turns back into 0 in onChange.
  const groupTabs = types
    .filter(({ type }) => !GROUPS_WITHOUT_TAB.includes(type))
    .map(({ id, title }) => ({ id: String(id), title }));

  return (
    <Box className="flex-1">
      <UnderlinedTabs
        tabs={STATUS_TABS}
        activeTab={status}
        badges={STATUS_BADGES}
        onChange={(id) => setStatus(id === 'read' ? 'read' : 'available')}
      />
      <BadgeTabs
        scrollEnabled
        variant="outlined"
        size="lg"
        tabs={groupTabs}
        activeTabId={group === undefined ? undefined : String(group)}
        isLoading={types.length === 0 && !isLoadingError}
        onChange={(id) => setGroup(Number(id))}
        style={{ paddingHorizontal: 16, paddingVertical: 16 }}
      />
      <MessagesList key={`${status}-${group}`} status={status} group={group} />
    </Box>
  );
}
