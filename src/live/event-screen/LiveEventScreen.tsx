import {
  CommonActions,
  StackActions,
  type StaticScreenProps,
  useNavigation,
} from '@react-navigation/core';
import { ScrollView } from 'react-native';
import { useUnifiedRouter } from '@/app/router';
import { Box } from '@/kit/ui';
import { ClosedEventView, useEventScreen } from '@/markets';
import { useSubscribeMatchInfo } from '@/offer/legacy-socket';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { LiveEventHeader, LiveEventStrip } from './header/LiveEventHeader';
import { LiveEventMarkets } from './LiveEventMarkets';
import { useLeaveWhenOver } from './useLeaveWhenOver';

/** A match in play, in whichever tab it was opened. */
export function LiveEventScreen({ route }: StaticScreenProps<{ liveEventId: string } | undefined>) {
  const navigation = useNavigation();
  const router = useUnifiedRouter();
  const { eventId, main, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.liveEventId,
  );
  useSubscribeMatchInfo(main?.nodeId);
  useLeaveWhenOver(eventId, main, () => {
    // After a link the screen is alone in its stack. The tab must not keep it as its only page.
    const { routes = [], routeNames: [list] = [] } = navigation.getState() ?? {};
    if (routes.length === 1 && list) navigation.dispatch(StackActions.replace(list));
    router({ back: true });
  });

  const strip = <LiveEventStrip goBack={goBack} isModal={isModal} />;

  return (
    <Box testID="liveEventScreen" className="flex-1 bg-background">
      <SkeletonWrapper
        isLoading={!main}
        isEmptyData={main?.isClose}
        layoutSkeleton={
          <>
            {strip}
            <Skeletons number={4} className="p-2" skeletonClassName="h-32" />
          </>
        }
        fallback={
          <>
            {strip}
            <ScrollView refreshControl={RefreshControl} contentContainerClassName="grow">
              <ClosedEventView />
            </ScrollView>
          </>
        }
      >
        {main && (
          <Box key={uniqueKey} className="flex-1">
            <LiveEventHeader
              eventId={eventId}
              sportId={main.sportId}
              competitionId={main.competitionId ?? ''}
              competitionIcon={main.competitionIcon ?? ''}
              isOutright={main.isOutright}
              goBack={goBack}
              isModal={isModal}
              onEventChange={(id) =>
                navigation.dispatch(CommonActions.setParams({ liveEventId: id }))
              }
            />
            <LiveEventMarkets
              eventId={eventId}
              sportId={main.sportId}
              isOutright={main.isOutright}
              isVirtual={main.isVirtual}
              refreshControl={RefreshControl}
            />
          </Box>
        )}
      </SkeletonWrapper>
    </Box>
  );
}
