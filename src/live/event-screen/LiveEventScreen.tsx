/*
 * Shows one live match: a full header once its place is known, or a bare strip before that and
 * after closing, with the markets below inside a gate that follows the status. Choosing another
 * match in the header rewrites the route's liveEventId, so the same screen goes on with the new
 * event. When the match is over, the screen takes itself out of the navigation.
 */
import {
  CommonActions,
  StackActions,
  type StaticScreenProps,
  useNavigation,
} from '@react-navigation/core';
import { useUnifiedRouter } from '@/app/router';
import { Box, shieldScreens } from '@/kit/ui';
import { EventGate, useEventScreen } from '@/markets';
import { useSubscribeMatchInfo } from '@/offer/legacy-socket';
import { LiveEventHeader, LiveEventStrip } from './header/LiveEventHeader';
import { LiveEventMarkets } from './LiveEventMarkets';
import { useLeaveWhenOver } from './useLeaveWhenOver';
import { useMatchPlace } from './useMatchPlace';

/** A match in play, in whichever tab it was opened. */
export function LiveEventScreen({ route }: StaticScreenProps<{ liveEventId: string } | undefined>) {
  const navigation = useNavigation();
  const router = useUnifiedRouter();
  const { eventId, main, status, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.liveEventId,
  );
  const placeOfScore = useMatchPlace(eventId);
  // The event's own data comes first; until it is there, the place found by useMatchPlace is
  // enough to draw the header and supply the node id for match info.
  const place = main ?? placeOfScore;
  useSubscribeMatchInfo(place?.nodeId);
  const visit = { isKnown: main !== null, isClosed: status === 'closed' };
  useLeaveWhenOver(eventId, visit, () => {
    shieldScreens();
    // After a link, or a card pressed in another tab, the screen is alone in its stack, which must
    // not keep it as its only page. Going back would bring up another match, with its prices.
    const { routes = [], routeNames: [list] = [] } = navigation.getState() ?? {};
    // Holds the first route's name when it is true. Without a navigator state the defaults give
    // zero routes, so this is false and the screen simply goes back.
    const isAlone = routes.length === 1 && list;
    const staysInTab = isAlone && navigation.canGoBack();
    if (isAlone) navigation.dispatch(StackActions.replace(list));
    // There are three ways out. With two routes in the stack, only this back runs. Alone with a
    // parent navigator that can go back, only the replace runs. Alone without one, the replace
    // runs and then this.
    if (!staysInTab) router({ back: true });
  });

  return (
    <Box testID="liveEventScreen" className="flex-1 bg-background">
      {place && status !== 'closed' ? (
        <LiveEventHeader
          key={uniqueKey}
          eventId={eventId}
          sportId={place.sportId}
          competitionId={place.competitionId ?? ''}
          competitionIcon={place.competitionIcon ?? ''}
          isOutright={place.isOutright}
          goBack={goBack}
          isModal={isModal}
          onEventChange={(id) => navigation.dispatch(CommonActions.setParams({ liveEventId: id }))}
        />
      ) : (
        <LiveEventStrip goBack={goBack} isModal={isModal} />
      )}
      <EventGate eventId={eventId} status={status} refreshControl={RefreshControl}>
        {main && (
          <Box key={uniqueKey} className="flex-1">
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
