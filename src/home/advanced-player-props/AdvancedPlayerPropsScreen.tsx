/*
 * Decodes and checks the two route parameters, then shows the player's header above a scrolling
 * list of markets. The page subscribes to the event's details, and the header waits for the event
 * in the store while the list is mounted at once. The list's scroll position drives the shirt in
 * the header through shared animated styles. The screen closes itself when the parameters are
 * invalid, or when the line-up is known and lacks the player.
 */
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
import { safeDecodeURIComponent } from '@/kit/data';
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

type Props = StaticScreenProps<{ eventId?: string; playerId?: string } | undefined>;

interface PageProps {
  eventId: EventID;
  playerId: PlayerID;
  onClose: () => void;
}

/**
 * The scroll handler stays with the list; the header gets only the styles that the handler moves.
 */
type ShirtMotion = Omit<ReturnType<typeof useAnimatedScroll>, 'scrollHandler'>;

/** One player's markets in one event, on a sheet over the home page. */
export function AdvancedPlayerPropsScreen({ route }: Props) {
  const eventId = safeDecodeURIComponent(route.params?.eventId);
  const playerId = safeDecodeURIComponent(route.params?.playerId);
  // Both checks run on the decoded values, so an encoded id passes and a broken or missing one
  // makes the screen leave.
  const isValid = EventID.safeParse(eventId).success && isPlayerIdValue(playerId);
  const goBack = useBackNavigation();
  // Called before the return, for valid and invalid parameters alike. With invalid ones the page
  // is not mounted, so the check on the line-up cannot ask to leave as well.
  useLeaveOnce(!isValid);

  return isValid && <PlayerPage eventId={eventId} playerId={playerId} onClose={goBack} />;
}

function PlayerPage({ eventId, playerId, onClose }: PageProps) {
  // Sits outside the part that waits for the event, so the subscription does not depend on the
  // event being in the store already.
  useEventDetailsSubscription({ eventId, playerId });
  const { scrollHandler, ...shirtMotion } = useAnimatedScroll(SHIRT_CONTAINER_HEIGHT);

  return (
    <Box testID="advanced-player-props" className="flex-1 bg-background">
      <WithEvent eventId={eventId} blank={<PlayerHeader onClose={onClose} />}>
        <Portrait eventId={eventId} playerId={playerId} onClose={onClose} {...shirtMotion} />
      </WithEvent>
      <ScrollView
        {...KEYBOARD_SCROLLABLE}
        testID="advanced-player-props-content"
        // Android's sheet takes every downward drag, unless it finds such a view when it opens.
        // So this one does not wait for the event.
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={scrollHandler}
        contentContainerClassName="pt-2 pb-15"
      >
        <AdvancedPlayerPropsMarkets eventId={eventId} playerId={playerId} onClose={onClose} />
      </ScrollView>
    </Box>
  );
}

/** The only component that renders at each price: its children read what they need. */
function WithEvent(props: { eventId: EventID; blank: ReactNode; children: ReactNode }) {
  const { eventId, blank, children } = props;
  // Compares by identity: each new item object renders this component again, an unchanged one does
  // not.
  const item = useAppSelector((state) => eventItemSelector(state, eventId), Object.is);
  // The children were created by the page, so they are the same elements when only the item
  // changes, and React passes over those that read nothing changed from the provider. Moving their
  // creation in here would render them at every price.
  return item ? <EventDataProvider event={item}>{children}</EventDataProvider> : blank;
}

function Portrait(props: PageProps & ShirtMotion) {
  const { eventId, playerId, onClose, animatedContainerStyle, animatedScaleStyle } = props;
  const view = useEventDataStoreWithEq(eventDataAdvancedPlayerPropsSelector(playerId));
  const arePlayersKnown = useEventDataStore(eventDataPlayersResolvedSelector);
  // A player who is not found means nothing while the line-up is still unknown. Without the first
  // condition the sheet would close during loading.
  useLeaveOnce(arePlayersKnown && !view.isPlayerFound);

  return (
    <PlayerHeader name={view.playerDisplayName} onClose={onClose}>
      {!!view.playerCompetitorId && (
        <AnimatedScroll containerStyle={animatedContainerStyle} scaleStyle={animatedScaleStyle}>
          <PlayerShirt competitorId={view.playerCompetitorId} />
        </AnimatedScroll>
      )}
      <MatchInfo {...view} eventId={eventId} />
    </PlayerHeader>
  );
}

/** A second going back would close the screen underneath too. */
function useLeaveOnce(mustLeave: boolean) {
  const navigation = useNavigation();
  // A ref, since noting that the screen has left must not cause a render, and must outlast the
  // renders that follow.
  const hasLeft = useRef(false);
  useFocusEffect(() => {
    // When there is nowhere to go back to, the flag stays unset, so a later run of the effect can
    // still leave.
    if (!mustLeave || hasLeft.current || !navigation.canGoBack()) return;
    // Set before going back, so that a run caused by the navigation itself finds it already true.
    hasLeft.current = true;
    navigation.goBack();
  }, [mustLeave, navigation]);
}
