/*
 * Lists the messages of one status and group as cards that open the message. Two queries feed it:
 * the types, from which the group is chosen, and the messages themselves. Their states are merged
 * into one, so the empty list shows either skeletons, a failure with a retry, or a notice that
 * there are no messages. Reaching the end asks for the next page.
 */
import { memo } from 'react';
import { ActivityIndicator } from 'react-native';
import type { z } from 'zod';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PROFILE_ROUTES } from '@/app/routes';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { Box, TouchableView } from '@/kit/ui';
import type { MessageResponse } from '@/session/messages';
import { NoMessage } from '@/ui/icons';
import { useRefreshQueryControl } from '@/ui/scroll';
import { Skeletons } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';
import { MessageHeading } from './MessageHeading';
import { type MessagesStatus, useMessagesData } from './useMessagesData';
import { useMessagesTypes } from './useMessagesTypes';

/**
 * The same as the h-19 of card and skeleton, 19 × 4 = 76. Change them together, or the list's
 * estimate of 76 + 12 = 88 for a row no longer fits.
 */
const CARD_HEIGHT = 76;
const GAP = 12;

interface MessagesListProps {
  status: MessagesStatus;
  /** Not chosen before the groups are known. */
  group: number | undefined;
}

export function MessagesList({ status, group }: MessagesListProps) {
  const types = useMessagesTypes();
  const list = useMessagesData(status, group);
  // Retries the query that is in the way: without the types no group can be chosen, so they go
  // first. Pulling down and the retry button share it.
  const refetch = () => (types.isLoadingError ? types.refetch() : list.refetch());
  const refreshControl = useRefreshQueryControl(refetch);
  const hasFailed = types.isLoadingError || list.isLoadingError;
  // A failure ends the loading. Without that check, failed types would leave the group undefined
  // and the skeletons up for good. While loading, the list gets no rows, so that the skeletons can
  // show.
  const isLoading = !hasFailed && (group === undefined || list.isLoading);

  return (
    <VirtualList
      {...KEYBOARD_SCROLLABLE}
      data={isLoading ? [] : list.messages}
      keyExtractor={({ taskId }) => String(taskId)}
      renderItem={({ item }) => <MessageCard {...item} />}
      estimatedItemHeight={CARD_HEIGHT + GAP}
      onEndReached={list.fetchMore}
      refreshControl={refreshControl}
      ListEmptyComponent={
        isLoading ? (
          <Skeletons number={4} className="gap-3 p-0" skeletonClassName="h-19 rounded-md" />
        ) : hasFailed ? (
          <MessagesFailed onRetry={refetch} />
        ) : (
          <NoMessages status={status} />
        )
      }
      ListFooterComponent={
        // As high without its spinner: after a failed page, a new length would ask again and again.
        <Box className={list.hasNextPage ? 'h-16 justify-center' : 'h-4'}>
          {list.isFetchingNextPage && <ActivityIndicator color="white" />}
        </Box>
      }
      contentContainerStyle={{ paddingHorizontal: 16 }}
    />
  );
}

/**
 * The message is spread into props, so memo compares it field by field, and a refetched message
 * with equal fields does not render its card again.
 */
const MessageCard = memo(function MessageCard(message: z.output<typeof MessageResponse>) {
  const router = useUnifiedRouter();
  // The gap is padding on the wrapper and so part of the measured row, as the estimate expects.
  return (
    <TouchableView
      role="link"
      wrapperStyle={{ paddingBottom: GAP }}
      className="min-h-19 gap-3 rounded-md bg-base-600 p-3"
      onPress={() => router(PROFILE_ROUTES.MESSAGES.navigate(message.taskId))}
      testID={`message-${message.taskId}-action`}
    >
      <MessageHeading {...message} isCard />
    </TouchableView>
  );
});

function MessagesFailed({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useRazoruzuTranslation();
  return (
    <LoadingFailed
      title={t('vm_common:account.messages.loadingFailed')}
      icon={<NoMessage width={67} height={66} />}
      onRetry={onRetry}
      className="py-8"
    />
  );
}

function NoMessages({ status }: { status: MessagesStatus }) {
  const { t } = useRazoruzuTranslation();
  // Only "read" has the archive's texts; any other status takes the active ones.
  const texts = `vm_common:account.messages.historyTypes.empty.${status === 'read' ? 'archive' : 'active'}`;
  return (
    <NoResultsView
      icon={<NoMessage width={67} height={66} />}
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      containerStyle={{ paddingVertical: 24 }}
      testID="messages-list-empty"
    />
  );
}
