/*
 * Frames a leg with the current state of its event: sport icon, banker mark, name, start time or
 * live badge, and score. The event is read from the bet's context by id through `getLegEvent`,
 * while the name comes from the caller, as part of the bet. A press leads to the event only if the
 * surrounding list allows it and the event is still on offer, which is checked against the clock.
 * The caller's own content goes into three places: beside the name, below it, and at the far
 * right.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { LiveBadge, liveBadgeText, SportIcon } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { useClock } from '@/kit/clock';
import { createThemedStyles } from '@/ui/theme';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { useMyBetsProps } from '../../model/MyBetsProps';
import { CardSurface } from '../CardSurface';
import { useCardText } from '../useCardText';
import { getLegEvent } from './rules';
import { useMyBetItemPress } from './useMyBetItemPress';

/**
 * `headerContent` shares the row of the name, `footerContent` spans the height of the leg; a plain
 * leg uses the latter for its odds, a builder the former.
 */
interface Props {
  eventId: string;
  eventName: string;
  isBanker?: boolean;
  /** At the right end of the event's name. */
  headerContent?: ReactNode;
  /** A column at the right end of the whole leg. */
  footerContent?: ReactNode;
  testID: string;
  children: ReactNode;
}

/** A leg's event, as it stands now, around what was picked in it. */
export function MyBetSelectionItemCardFrame(props: Props) {
  const { eventId, eventName, isBanker, headerContent, footerContent, testID, children } = props;
  const { t } = useRazoruzuTranslation();
  const { getFormattedDate } = useDateFormats();
  const styles = useStyles();
  const text = useCardText();
  const { themeColors } = useMyBetItemProps();
  const { shouldNavigateToEvent } = useMyBetsProps();
  const event = useBet((_, events) => getLegEvent(events, eventId));
  // An entry pairs the hierarchy path with its details; only the details are needed here, while
  // the press handler uses the path. An unknown sport leaves the icon undefined.
  const sport = useSportHierarchyDetails().findEntryByProperty('sportId', event.sportId)?.[1];
  const openEvent = useMyBetItemPress();
  // The start itself still counts as open. Live events and outrights have a limit of Infinity and
  // always pass; -Infinity never does, nor does the NaN of a coming match without a start time,
  // since comparisons with NaN are false.
  const isOnOffer = useClock((now) => now.getTime() <= event.opensUntilMs);
  // When this is false the surface gets no `onPress` at all, rather than a handler that does
  // nothing.
  const canOpen = shouldNavigateToEvent && isOnOffer;
  const id = `MyBetSelectionItemCard-${eventId}`;

  // The background is set inline because it comes from the bet item's theme, not from the colours
  // given to the style sheet.
  return (
    <CardSurface
      role="button"
      onPress={canOpen ? () => openEvent(eventId, eventName, event) : undefined}
      style={[styles.leg, { backgroundColor: themeColors.dark400 }]}
      testID={testID}
    >
      <View style={styles.marks}>
        <SportIcon icon={sport?.icon} size={20} testID={`${id}-Icon`} />
        {isBanker && (
          <View style={styles.banker} testID="bankerBadge">
            <Text style={text.onYellow} testID={`${id}-Banker`}>
              {t('sb_betSlip:banker')}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.column}>
        <View style={styles.header}>
          <View style={styles.column}>
            <Text style={text.plain} testID={`${id}-Name`}>
              {eventName}
            </Text>
            <View style={styles.state}>
              {event.isLive ? (
                <LegLiveBadge eventId={eventId} />
              ) : (
                <Text style={text.small} testID={`${id}-Date`}>
                  {getFormattedDate(event.time, DATE_FORMATS.FORMAT_DAY_MONTH_HH_MM)}
                </Text>
              )}
              {event.score && (
                <Text style={text.strong} testID={`${id}-Score`}>
                  {event.score}
                </Text>
              )}
            </View>
          </View>
          {headerContent}
        </View>
        {children}
      </View>
      {footerContent}
    </CardSurface>
  );
}

/** By itself, so that a new minute renders nothing else. */
function LegLiveBadge({ eventId }: { eventId: string }) {
  const language = useLanguage();
  // The selector returns the finished text, not the match info, so the component works with a
  // plain string. An event that is no longer known passes undefined on.
  const text = useBet((_, events) =>
    liveBadgeText(events[eventId]?.matchInfo ?? undefined, language),
  );
  return <LiveBadge text={text} />;
}

/**
 * The banker square is 20 by 20 to match the sport icon above it. `column` serves both the middle
 * of the leg and the name within the header; its `flex: 1` pushes the footer and header content to
 * the right end.
 */
const useStyles = createThemedStyles(({ colors, radius, spacing }) => ({
  leg: { flexDirection: 'row', gap: spacing.sm, padding: spacing.sm, borderRadius: radius.sm },
  marks: { justifyContent: 'space-between', gap: spacing.xs },
  banker: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.brandYellow,
  },
  column: { flex: 1, gap: spacing.xs },
  header: { flexDirection: 'row', gap: spacing.sm },
  state: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
}));
