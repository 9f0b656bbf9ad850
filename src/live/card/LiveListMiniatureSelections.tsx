import { StyleSheet, View } from 'react-native';
import { formatOdds } from '@/app/format';
import { useLanguage } from '@/app/i18n';
import { useSelection } from '@/betslip/model';
import { EventBaseBetNow, ODDS_HEIGHT, selectionNameOf } from '@/event-items';
import { Event } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { OddsButton } from '@/ui/odds-button';
import { SkeletonLoader } from '@/ui/skeleton';
import { type MarketID, prepareRefIdFromIds, type SelectionID } from '@/vocabulary';
import { useCardEvent, useEventId } from '../event-place/cardEvent';
import {
  eventPlaceActiveSelectionsSelector,
  eventPlaceCompetitorsSelector,
  eventPlaceIsBetNowSelector,
  eventPlaceSelectionSelector,
} from '../event-place/selectors';
import { useCardsMarket } from '../list/markets-header/EventBaseMarketsHeaderProvider';

/** The odds of the market that the bar above the list names. */
export function LiveListMiniatureSelections({ onOpenEvent }: { onOpenEvent: () => void }) {
  const choice = useCardsMarket();
  const isBetNow = useCardEvent(eventPlaceIsBetNowSelector(choice));
  const market = useCardEvent(eventPlaceActiveSelectionsSelector(choice));
  const type = useMarketTypes().getMarketTypeById(market?.marketTypeId ?? '');
  const event = useNamedEvent();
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
              usualName={selectionNameOf({ id }, market, event, type)}
            />
          ))
        : [0, 1, 2].map((place) => (
            <SkeletonLoader key={place} height={ODDS_HEIGHT} wrapperStyle={styles.equalShare} />
          ))}
    </View>
  );
}

/** The card's event, as far as its buttons are named after it. */
function useNamedEvent() {
  const language = useLanguage();
  const id = useEventId();
  const { competitors } = useCardEvent(eventPlaceCompetitorsSelector);
  const sides = competitors.map((side) => ({ ...side, name: { name: side.name } }));
  return Event.withoutMarkets(id, { competitors: sides }, language);
}

interface SelectionProps {
  marketId: MarketID;
  selectionId: SelectionID;
  /** For a screen reader, where the feed has no name. */
  usualName: string;
}

function LiveListMiniatureSelection({ marketId, selectionId, usualName }: SelectionProps) {
  const { name, odds, isLocked } = useCardEvent(eventPlaceSelectionSelector(marketId, selectionId));
  const slip = useSelection(prepareRefIdFromIds(useEventId(), marketId, selectionId));

  return (
    <OddsButton
      testID={`selection.${marketId}.${selectionId}`}
      odds={odds}
      isLocked={isLocked}
      active={slip.isSelectionActive}
      aria-label={!isLocked && odds ? `${name || usualName} ${formatOdds(odds)}`.trim() : undefined}
      onPress={slip.toggleSelection}
      buttonStyle={styles.equalShare}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexShrink: 1, gap: 4, height: ODDS_HEIGHT },
  equalShare: { flex: 1 },
});
