/*
 * Draws one match-up as a pressable card. The outer component takes the item from the fantasy
 * store and puts it into two providers, and the parts of the card read sides, time and odds from
 * there instead of getting them as props. The card's name and target come from the link hook,
 * which looks the event up by its id. Whether the event has odds to choose from decides if the
 * sides are named around the "Vs" sign or by the odds buttons.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CDN_FANTASY_URL } from '@/app/endpoints';
import { fantasyTestProps } from '@/app/testIds';
import {
  BaseEventWrapper,
  eventDataCompetitorAwaySelector,
  eventDataCompetitorHomeSelector,
  eventDataCompetitorsHomeAwayIdsSelector,
  EventDataProvider,
  EventItemBetNowOrSelections,
  unifiedEventDataIsBetNowSelector,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '@/event-items';
import { TouchableView } from '@/kit/ui';
import { EventProvider } from '@/offer/event';
import { Vs } from '@/ui/icons';
import { LegacyImage } from '@/ui/images';
import { createThemedStyles } from '@/ui/theme';
import type { EventID } from '@/vocabulary';
import { CATEGORIES, type Category } from '../categories';
import { fantasyItemSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';
import { CompetitorLogo, Jersey } from '../pictures';
import { useFantasyEventLink } from '../useFantasyEventLink';
import { FantasyListEventTimeWithMN } from './FantasyListEventTimeWithMN';

/**
 * The list reckons with this height plus the gap, 126 + 8 = 134 for a row, and its skeletons use
 * the height too. The card's style takes the same constant, so change it here only.
 */
export const CARD_HEIGHT = 126;
/**
 * Lies below each card as the margin of its frame, the last one included.
 */
export const CARD_GAP = 8;

/** Feeds one card from the fantasy store. */
export const FantasyListItem = memo(function FantasyListItem({ eventId }: { eventId: EventID }) {
  // The item can be missing for an id, and then the row renders nothing.
  const item = useFantasyStore(fantasyItemSelector(eventId));
  if (!item) return null;

  // Both providers have to enclose the card, since the selectors used inside it take no event id.
  return (
    <EventProvider eventId={eventId} isPopular>
      <EventDataProvider event={{ id: eventId, event: item.event }} category={item.category}>
        <Card eventId={eventId} category={item.category} />
      </EventDataProvider>
    </EventProvider>
  );
});

function Card({ eventId, category }: { eventId: EventID; category: Category }) {
  const { name, open } = useFantasyEventLink(eventId, category);
  // True for a card that shows the bet-now button in place of selections. It adds the side names
  // and gives the button a dark ground.
  const isBetNow = useEventDataStore(unifiedEventDataIsBetNowSelector);

  // The order of the children is the order of drawing. The background, the pictures of the sides
  // and the strip are positioned absolutely and come first, so they lie behind the rest and take
  // no space. The pill, the middle row and the odds share the height that is left.
  return (
    <BaseEventWrapper style={styles.frame}>
      <TouchableView
        role="link"
        aria-label={name}
        testID={`${fantasyTestProps.fantasyListEventAction}_${category}`}
        onPress={open}
        style={styles.card}
      >
        <LegacyImage
          src={`${CDN_FANTASY_URL}/ListEventBg.png`}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Sides arePlayers={CATEGORIES[category].sides === 'players'} />
        <View style={styles.strip} />
        <View style={styles.pill}>
          <FantasyListEventTimeWithMN eventId={eventId} />
        </View>
        <View style={styles.versus}>
          {isBetNow && <SideName selector={eventDataCompetitorHomeSelector} />}
          <Vs />
          {isBetNow && <SideName selector={eventDataCompetitorAwaySelector} />}
        </View>
        <View style={isBetNow && styles.betNow}>
          <EventItemBetNowOrSelections />
        </View>
      </TouchableView>
    </BaseEventWrapper>
  );
}

/** For a card without odds, whose buttons would name the sides. */
function SideName({ selector }: { selector: typeof eventDataCompetitorHomeSelector }) {
  const styles = useNameStyles();
  // Home and away use the same component and differ only in the selector. If a side is missing,
  // its box stays empty but still takes its share of the row, which keeps the "Vs" sign in the
  // middle.
  const side = useEventDataStoreWithEq(selector);
  return (
    <View style={styles.box}>
      <Text numberOfLines={1} style={styles.name}>
        {side?.name}
      </Text>
    </View>
  );
}

/**
 * The line height grows with the letters: 18 at a scale of 1, 27 at 1.5. A fixed value would cut
 * off enlarged text.
 */
const useNameStyles = createThemedStyles(({ fonts, colors, letterScale }) => ({
  box: { flex: 1, alignItems: 'center' },
  name: {
    ...fonts.bodySmall,
    paddingHorizontal: 6,
    borderRadius: 4,
    lineHeight: 18 * letterScale,
    color: colors.white,
    backgroundColor: '#000C',
  },
}));

/** In the middle of the first and of the last third, behind the pill and the odds. */
function Sides({ arePlayers }: { arePlayers: boolean }) {
  // Home has to stay first in the array below, because index 0 decides which jersey is mirrored.
  const ids = useEventDataStoreWithEq(eventDataCompetitorsHomeAwayIdsSelector);

  // Two boxes of a third each, pushed to the edges, leave the middle third free. The index is the
  // key because an id may be missing.
  return (
    <View style={styles.sides}>
      {[ids.homeCompetitorId, ids.awayCompetitorId].map((id, index) => (
        <View key={index} style={styles.third}>
          {arePlayers ? (
            <Jersey competitorId={id} width={100} isMirrored={index === 0} />
          ) : (
            <CompetitorLogo
              competitorId={id}
              width={80}
              testID={`${fantasyTestProps.fantasyTeamIcon}_${id}`}
              style={styles.logo}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * These styles do not depend on the theme, unlike those of the names. With a padding of 8 above
 * and below, 126 - 16 = 110 remains for the three rows in the flow. The pictures start at 10% of
 * the height, which is 12.6.
 */
const styles = StyleSheet.create({
  frame: { marginBottom: CARD_GAP },
  card: { height: CARD_HEIGHT, padding: 8, justifyContent: 'space-between' },
  sides: {
    position: 'absolute',
    top: '10%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  third: { width: '33.33%', alignItems: 'center' },
  logo: { marginTop: 10 },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 5,
    backgroundColor: '#0008',
  },
  pill: { height: 20, alignItems: 'center' },
  versus: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The button is only an outline, and would be hard to read on the pictures.
  betNow: { alignSelf: 'center', borderRadius: 4, backgroundColor: '#000C' },
});
