import { StackActions, useNavigation, useRoute } from '@react-navigation/core';
import { ScrollView } from 'react-native';
import { PROFILE_ROUTES } from '@/app/routes';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { Skeleton, SkeletonWrapper } from '@/ui/skeleton';
import { ExternalHTML } from './ExternalHTML';
import { MessageHeading } from './MessageHeading';
import { useMessageData } from './useMessageData';

// In its place: the way back from there would lead here, and again to the inbox.
const SHOW_INBOX = StackActions.popTo(PROFILE_ROUTES.MESSAGES.id);

/** One message. If there is none of this id, the customer is back in the inbox. */
export function MessageScreen() {
  const { taskId } = useRoute().params as { taskId: string };
  const navigation = useNavigation();
  const { data: message, isFetching } = useMessageData(taskId);

  return (
    <ScrollView {...KEYBOARD_SCROLLABLE} contentContainerStyle={{ padding: 16 }}>
      <SkeletonWrapper
        holdUntilSettled
        isLoading={isFetching}
        isEmptyData={!message}
        layoutSkeleton={<Skeleton className="h-100 rounded-md" />}
        fallback={() => navigation.dispatch(SHOW_INBOX)}
      >
        {message && (
          <Box className="gap-3 rounded-md bg-base-600 p-3">
            <MessageHeading {...message} />
            {!!message.message && (
              <ExternalHTML html={message.message} title={message.subject ?? ''} />
            )}
          </Box>
        )}
      </SkeletonWrapper>
    </ScrollView>
  );
}
