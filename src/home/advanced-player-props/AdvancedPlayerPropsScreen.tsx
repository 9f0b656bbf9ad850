import { type StaticScreenProps, useNavigation } from '@react-navigation/core';
import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import {
  eventDataAdvancedPlayerPropsSelector,
  eventDataPlayersResolvedSelector,
  EventDataProvider,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '@/event-items';
import { useFocusEffect } from '@/kit/focus';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { AnimatedScroll, useAnimatedScroll } from '@/kit/motion';
import { Box } from '@/kit/ui';
import { AdvancedPlayerPropsMarkets, useBackNavigation } from '@/markets';
import { useEventDetailsSubscription } from '@/offer/notifications-socket';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { EventID, isPlayerIdValue, type PlayerID } from '@/vocabulary';
import { MatchInfo } from './MatchInfo';
import { PlayerHeader, PlayerShirt, SHIRT_CONTAINER_HEIGHT } from './PlayerHeader';
import { safeDecodeURIComponent } from './rules';

type Props = StaticScreenProps<{ eventId?: string; playerId?: string } | undefined>;

interface Subject {
  eventId: EventID;
  playerId: PlayerID;
}

/** One player's markets in one event, on a sheet over the home page. */
export function AdvancedPlayerPropsScreen({ route }: Props) {
  const eventId = safeDecodeURIComponent(route.params?.eventId);
  const playerId = safeDecodeURIComponent(route.params?.playerId);
  const isValid = EventID.safeParse(eventId).success && isPlayerIdValue(playerId);
  const goBack = useBackNavigation();
  useLeaveOnce(!isValid);

  if (!isValid) return null;
  return (
    <Box testID="advanced-player-props" className="flex-1 bg-background">
      <WithEvent eventId={eventId} playerId={playerId} blank={<PlayerHeader onClose={goBack} />}>
        <PlayerPage eventId={eventId} playerId={playerId} onClose={goBack} />
      </WithEvent>
    </Box>
  );
}

/** The only component that is drawn again at each price: its children read what they need. */
function WithEvent(props: Subject & { blank: ReactNode; children: ReactNode }) {
  const { eventId, playerId, blank, children } = props;
  useEventDetailsSubscription({ eventId, playerId });
  const item = useAppSelector((state) => eventItemSelector(state, eventId), Object.is);
  return item ? <EventDataProvider event={item}>{children}</EventDataProvider> : blank;
}

function PlayerPage({ eventId, playerId, onClose }: Subject & { onClose: () => void }) {
  const view = useEventDataStoreWithEq(eventDataAdvancedPlayerPropsSelector(playerId));
  const arePlayersKnown = useEventDataStore(eventDataPlayersResolvedSelector);
  const { animatedContainerStyle, animatedScaleStyle, scrollHandler } =
    useAnimatedScroll(SHIRT_CONTAINER_HEIGHT);
  useLeaveOnce(arePlayersKnown && !view.isPlayerFound);

  return (
    <>
      <PlayerHeader name={view.playerDisplayName} onClose={onClose}>
        {!!view.playerCompetitorId && (
          <AnimatedScroll containerStyle={animatedContainerStyle} scaleStyle={animatedScaleStyle}>
            <PlayerShirt competitorId={view.playerCompetitorId} />
          </AnimatedScroll>
        )}
        <MatchInfo {...view} eventId={eventId} />
      </PlayerHeader>
      <ScrollView
        {...KEYBOARD_SCROLLABLE}
        testID="advanced-player-props-content"
        // Android's sheet takes every downward drag from a view that does not ask for it.
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={scrollHandler}
        contentContainerClassName="pt-2 pb-15"
      >
        <AdvancedPlayerPropsMarkets eventId={eventId} playerId={playerId} />
      </ScrollView>
    </>
  );
}

/** A second going back would close the screen underneath too. */
function useLeaveOnce(mustLeave: boolean) {
  const navigation = useNavigation();
  const hasLeft = useRef(false);
  useFocusEffect(() => {
    if (!mustLeave || hasLeft.current || !navigation.canGoBack()) return;
    hasLeft.current = true;
    navigation.goBack();
  }, [mustLeave, navigation]);
}
