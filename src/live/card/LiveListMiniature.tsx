import { View } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { betSlipIsEventActiveSelector, useBetSlipStore } from '@/betslip/model';
import {
  BadgesLine,
  BetBuilderIcon,
  EventBaseAction,
  EventBaseCompetitors,
  EventBaseFavouriteStar,
  EventBaseMarginIcon,
  EventBaseMarketsNumber,
  EventBaseName,
  LiveBadge,
  LiveLineLayout,
  ScoreBlock,
} from '@/event-items';
import { createThemedStyles } from '@/ui/theme';
import { type EventID, LIVE_EVENT_ITEM_MIN_HEIGHT } from '@/vocabulary';
import { EventIdProvider, useCardEvent, useEventId } from '../event-place/cardEvent';
import {
  eventPlaceBadgesSelector,
  eventPlaceCompetitorsSelector,
  eventPlaceEventNameSelector,
  eventPlaceFavouriteDataSelector,
  eventPlaceLiveStatusSelector,
  eventPlaceScoreSelector,
} from '../event-place/selectors';
import { useCardsMarket } from '../list/markets-header/EventBaseMarketsHeaderProvider';
import { FavouriteSwipe } from './FavouriteSwipe';
import { LiveListMiniatureSelections } from './LiveListMiniatureSelections';
import { useOpenEvent } from './useOpenEvent';

/** The card of a live event. It knows only the id: each piece reads the value that it shows. */
export function LiveListMiniature({ eventId }: { eventId: EventID }) {
  const styles = useStyles();
  return (
    <EventIdProvider eventId={eventId}>
      {/* Otherwise a browser lays out and paints all mounted cards for each new price. */}
      <View className="web:[contain:strict] web:[content-visibility:auto]" style={styles.card}>
        <Card />
      </View>
    </EventIdProvider>
  );
}

function Card() {
  const id = useEventId();
  const ids = useCardEvent(eventPlaceFavouriteDataSelector);
  const openEvent = useOpenEvent();

  return (
    <FavouriteSwipe id={id} {...ids} needsIds>
      <EventBaseAction variant="liveEvent" testID={`event_live_${id}`} onPress={openEvent}>
        <LiveLineLayout
          status={
            <>
              <EventBaseFavouriteStar id={id} {...ids} needsIds />
              <LiveListMiniatureStatus />
            </>
          }
          badges={<LiveListMiniatureBadges onOpenEvent={openEvent} />}
          names={<LiveListMiniatureNameOrCompetitors />}
          score={<LiveListMiniatureScore />}
          odds={<LiveListMiniatureSelections onOpenEvent={openEvent} />}
        />
      </EventBaseAction>
    </FavouriteSwipe>
  );
}

function LiveListMiniatureStatus() {
  const text = useCardEvent(eventPlaceLiveStatusSelector(useLanguage()));
  return text ? <LiveBadge text={text} /> : null;
}

function LiveListMiniatureBadges({ onOpenEvent }: { onOpenEvent: () => void }) {
  const eventId = useEventId();
  const { sportId, isOutright, marketsNumber, isMarginZero } =
    useCardEvent(eventPlaceBadgesSelector);
  const isOnSlip = useBetSlipStore(betSlipIsEventActiveSelector(eventId));

  return (
    <BadgesLine>
      <EventBaseMarketsNumber badge={marketsNumber} eventId={eventId} isActive={isOnSlip} />
      <BetBuilderIcon
        testID={`bet-builder-on-list-icon-${eventId}`}
        eventId={eventId}
        sportId={sportId}
        isOutright={isOutright}
        onPress={onOpenEvent}
      />
      {isMarginZero && <EventBaseMarginIcon testID={`margin-zero-icon-container-${eventId}`} />}
    </BadgesLine>
  );
}

function LiveListMiniatureNameOrCompetitors() {
  const eventId = useEventId();
  const name = useCardEvent(eventPlaceEventNameSelector);
  const sides = useCardEvent(eventPlaceCompetitorsSelector);

  // The card has a fixed height, with room for two lines. An event with more competitors shows its
  // own name.
  if (sides.competitors.length === 0 || sides.competitors.length > 2) {
    return name ? <EventBaseName testID={`eventName.${eventId}`} name={name} /> : null;
  }
  return (
    <EventBaseCompetitors
      {...sides}
      testIDFactory={(_, index) => `competitor.${eventId}.${index}`}
    />
  );
}

function LiveListMiniatureScore() {
  const score = useCardEvent(eventPlaceScoreSelector(useCardsMarket().scoreRoom));
  return <ScoreBlock eventId={useEventId()} score={score} />;
}

const useStyles = createThemedStyles(({ boxScale }) => ({
  card: { height: LIVE_EVENT_ITEM_MIN_HEIGHT * boxScale },
}));
