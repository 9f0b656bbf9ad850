import { StyleSheet, View } from 'react-native';
import { formatOdds } from '@/app/format';
import { useSelection } from '@/betslip/model';
import { EventBaseBetNow, ODDS_HEIGHT } from '@/event-items';
import { OddsButton } from '@/ui/odds-button';
import { SkeletonLoader } from '@/ui/skeleton';
import { type MarketID, prepareRefIdFromIds, type SelectionID } from '@/vocabulary';
import { useCardEvent, useEventId } from '../event-place/EventPlaceProvider';
import {
  eventPlaceActiveSelectionsSelector,
  eventPlaceIsBetNowSelector,
  eventPlaceSelectionSelector,
} from '../event-place/selectors';
import { useCardsMarket } from '../list/markets-header/EventBaseMarketsHeaderProvider';

/** The odds of the market that the bar above the list names. */
export function LiveListMiniatureSelections({ onOpenEvent }: { onOpenEvent: () => void }) {
  const choice = useCardsMarket();
  const isBetNow = useCardEvent(eventPlaceIsBetNowSelector(choice));
  const market = useCardEvent(eventPlaceActiveSelectionsSelector(choice));
  if (isBetNow) return <EventBaseBetNow width={choice.oddsWidth} onPress={onOpenEvent} />;

  return (
    <View style={[styles.buttons, { width: choice.oddsWidth }]}>
      {market
        ? market.selectionIds.map((id) => (
            // The price of another line is no move of this one: it must not get an arrow.
            <LiveListMiniatureSelection
              key={`${market.marketId}-${id}`}
              marketId={market.marketId}
              selectionId={id}
            />
          ))
        : [0, 1, 2].map((place) => (
            <SkeletonLoader key={place} height={ODDS_HEIGHT} wrapperStyle={styles.equalShare} />
          ))}
    </View>
  );
}

function LiveListMiniatureSelection(props: { marketId: MarketID; selectionId: SelectionID }) {
  const { marketId, selectionId } = props;
  const { name, odds, isLocked } = useCardEvent(eventPlaceSelectionSelector(marketId, selectionId));
  const slip = useSelection(prepareRefIdFromIds(useEventId(), marketId, selectionId));

  return (
    <OddsButton
      testID={`selection.${marketId}.${selectionId}`}
      odds={odds}
      isLocked={isLocked}
      active={slip.isSelectionActive}
      aria-label={!isLocked && name && odds ? `${name} ${formatOdds(odds)}` : undefined}
      onPress={slip.toggleSelection}
      buttonStyle={styles.equalShare}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexShrink: 1, gap: 4, height: ODDS_HEIGHT },
  equalShare: { flex: 1 },
});
