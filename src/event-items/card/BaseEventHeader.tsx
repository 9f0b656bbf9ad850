/*
 * Draws the header of an event card in one of two forms, for fantasy events and for all others.
 * Both put their icons and title into `HeaderLine`, which gives them the same frame. The ordinary
 * form looks up names and icons in the sport hierarchy by the paths in the row's data, and leaves
 * the line empty until that has loaded.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useSportHierarchyDetails, writeCompetition } from '@/hierarchy';
import { useEvent } from '@/offer/event';
import { registerParentPath } from '@/vocabulary';
import {
  eventDataIsMarginZeroSelector,
  unifiedEventDataCompetitionPathSelector,
  unifiedEventDataIsFantasySelector,
  unifiedEventDataSportNodeIdSelector,
  useEventDataStore,
} from '../row-data';
import { BaseEventHeaderTitle } from './BaseEventHeaderTitle';
import { CompetitionFlag, SportIcon } from './pictures';
import { useHeaderStyles } from './useHeaderStyles';

/** The card's first line: sport, country and competition. */
export function BaseEventHeader() {
  // Two components and not one with branches, so a fantasy header does not call for the sport
  // hierarchy, nor wait for it.
  const isFantasy = useEventDataStore(unifiedEventDataIsFantasySelector);
  return isFantasy ? <FantasyHeader /> : <CompetitionHeader />;
}

function CompetitionHeader() {
  const styles = useHeaderStyles();
  const { getDetail, isLoading } = useSportHierarchyDetails();
  const sportNodeId = useEventDataStore(unifiedEventDataSportNodeIdSelector) ?? '';
  const path = useEventDataStore(unifiedEventDataCompetitionPathSelector) ?? '';
  const competition = getDetail(path);
  // The level above the competition is found through its path, and both names go into the title.
  const title = writeCompetition(getDetail(registerParentPath(path)).name, competition.name);

  // Empty for a moment. Otherwise the stand-in icons would show first, and then be swapped.
  if (isLoading) return <HeaderLine />;

  const icons = (
    <>
      <SportIcon icon={getDetail(sportNodeId).icon} size={14} testID="base-event-sport-icon" />
      <View style={styles.flagRing}>
        <CompetitionFlag icon={competition.icon} size={14} />
      </View>
    </>
  );
  return (
    <HeaderLine icons={icons}>
      <BaseEventHeaderTitle competitionName={title} />
    </HeaderLine>
  );
}

/**
 * Its icon and title are fixed, so they show at once.
 */
function FantasyHeader() {
  const { t } = useRazoruzuTranslation();
  const styles = useHeaderStyles();
  const { eventId } = useEvent();
  return (
    <HeaderLine icons={<SportIcon icon="fantasy" size={19} testID="base-event-fantasy-icon" />}>
      <Text
        numberOfLines={1}
        testID={`base-event-header-fantasy-name-${eventId}`}
        style={styles.title}
      >
        {t('sb_fantasy:fantasyMatches')}
      </Text>
    </HeaderLine>
  );
}

/**
 * Icons and title are optional, but the frame and the box for icons are drawn regardless. An empty
 * line thus keeps its test ids and its margin zero style while the hierarchy loads.
 */
function HeaderLine({ icons, children }: { icons?: ReactNode; children?: ReactNode }) {
  const styles = useHeaderStyles();
  const { eventId } = useEvent();
  const isMarginZero = useEventDataStore(eventDataIsMarginZeroSelector);
  return (
    <View
      testID={`base-event-header-${eventId}`}
      style={[styles.line, isMarginZero && styles.marginZero]}
    >
      <View testID={`base-event-header-icons-${eventId}`} style={styles.icons}>
        {icons}
      </View>
      {children}
    </View>
  );
}
