import {
  CommonActions,
  StackActions,
  type StaticScreenProps,
  useNavigation,
} from '@react-navigation/core';
import { useUnifiedRouter } from '@/app/router';
import { Box } from '@/kit/ui';
import { EventGate, useEventScreen } from '@/markets';
import { useSubscribeMatchInfo } from '@/offer/legacy-socket';
import { LiveEventHeader, LiveEventStrip } from './header/LiveEventHeader';
import { LiveEventMarkets } from './LiveEventMarkets';
import { useLeaveWhenOver } from './useLeaveWhenOver';

/** A match in play, in whichever tab it was opened. */
export function LiveEventScreen({ route }: StaticScreenProps<{ liveEventId: string } | undefined>) {
  const navigation = useNavigation();
  const router = useUnifiedRouter();
  const { eventId, main, status, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.liveEventId,
  );
  useSubscribeMatchInfo(main?.nodeId);
  const visit = { isKnown: main !== null, isClosed: status === 'closed' };
  useLeaveWhenOver(eventId, visit, () => {
    // After a link the screen is alone in its stack. The tab must not keep it as its only page.
    const { routes = [], routeNames: [list] = [] } = navigation.getState() ?? {};
    if (routes.length === 1 && list) navigation.dispatch(StackActions.replace(list));
    router({ back: true });
  });

  return (
    <Box testID="liveEventScreen" className="flex-1 bg-background">
      <EventGate
        status={status}
        refreshControl={RefreshControl}
        header={<LiveEventStrip goBack={goBack} isModal={isModal} />}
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
      </EventGate>
    </Box>
  );
}
