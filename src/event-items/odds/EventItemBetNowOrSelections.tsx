import { StyleSheet, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import { Button } from '@/ui/button';
import {
  unifiedEventDataIsBetNowSelector,
  unifiedEventDataSortedSelectionsIdsSelector,
  useEventDataStore,
  useEventRouter,
} from '../row-data';
import { EventItemSelections } from './EventItemSelections';
import { EventItemSelectionsWrapper } from './EventItemSelectionsWrapper';

/** The labels in a list's header stand over the buttons because both have this width. */
export const ODDS_WIDTH = 184;
/** The least in a line whose buttons also name their selections. */
export const NAMED_ODDS_WIDTH = 322;
export const ODDS_HEIGHT = 40;

/** A live line also holds the score, so its buttons take no more than a price and its arrow need. */
const liveWidthOf = (buttonsCount: number) => Math.min(ODDS_WIDTH, buttonsCount * 56 - 4);

/** The width of what a live row has at its right end: its odds, or the "bet now" button. */
export const useLiveOddsWidth = () =>
  useEventDataStore((row) =>
    unifiedEventDataIsBetNowSelector(row)
      ? ODDS_WIDTH
      : liveWidthOf(unifiedEventDataSortedSelectionsIdsSelector(row).length),
  );

/** The row's odds, or the way to the event's screen when it has none to show. */
export function EventItemBetNowOrSelections({ live = false }: { live?: boolean }) {
  const { eventId, isPopular } = useEvent();
  const isBetNow = useEventDataStore(unifiedEventDataIsBetNowSelector);
  const liveWidth = useLiveOddsWidth();
  if (isBetNow) return <EventItemBetNow />;

  return (
    <View
      testID={`${live ? 'liveSelectionContainer' : 'eventSelectionContainer'}.${eventId}`}
      style={
        live
          ? [styles.liveButtons, { width: isPopular ? NAMED_ODDS_WIDTH : liveWidth }]
          : styles.buttons
      }
    >
      <EventItemSelectionsWrapper>
        <EventItemSelections />
      </EventItemSelectionsWrapper>
    </View>
  );
}

function EventItemBetNow() {
  return <EventBaseBetNow onPress={useEventRouter()} />;
}

export function EventBaseBetNow({
  width = ODDS_WIDTH,
  onPress,
}: {
  width?: number;
  onPress: () => void;
}) {
  const { t } = useRazoruzuTranslation();
  return (
    <Button
      testID="betNowButton"
      variant="outlineWhite"
      title={t('sb_sports:betNow')}
      onPress={onPress}
      buttonStyle={[styles.betNow, { width }]}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, minWidth: ODDS_WIDTH, height: ODDS_HEIGHT },
  liveButtons: { flexDirection: 'row', gap: 4, flexShrink: 1, height: ODDS_HEIGHT },
  betNow: { alignSelf: 'flex-end', flexShrink: 1, height: ODDS_HEIGHT },
});
