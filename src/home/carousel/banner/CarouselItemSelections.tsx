/*
 * Finds the bound market of an event in the offer and draws a button for each of its selections,
 * or a spinner while the market is not there. Name and lock are worked out here, and each button
 * then connects itself to the slip by its ref id. Presses pass through the pager's guard before
 * they toggle anything.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSelection } from '@/betslip/model';
import { Selection, selectionNameOf } from '@/event-items';
import { Box } from '@/kit/ui';
import { useMarketTypes } from '@/offer/market-types';
import type { SelectionRecord } from '@/offer/records';
import { eventItemSelector, useAppSelector, useEventFacts } from '@/offer/store';
import { OddsButton } from '@/ui/odds-button';
import { Colors } from '@/ui/theme';
import { prepareRefIdFromIds, type RefID } from '@/vocabulary';
import { type BoundMarket, marketOf } from '../rules';

export interface PressGuard {
  /** Drops a press that meets the banner on the move. */
  whenAtRest: (act: () => void) => void;
}

/** The odds of a bound banner. The event's other markets render nothing here when they change. */
export function CarouselItemSelections({
  eventId,
  marketType,
  whenAtRest,
}: BoundMarket & PressGuard) {
  // Compared by identity, the market causes a new render only when the selector returns another
  // record.
  const market = useAppSelector(
    (offer) => marketOf(eventItemSelector(offer, eventId), marketType),
    Object.is,
  );
  // The event and the market type are needed only to name the selections.
  const event = useEventFacts(eventId);
  const type = useMarketTypes().getMarketTypeById(marketType);

  return (
    <Box pointerEvents="box-none" className="h-text-8 w-full flex-row justify-center gap-2">
      {!market && <ActivityIndicator aria-hidden color={Colors.brandYellow} />}
      {market?.selections.map((selection) => {
        // Made of event, market and selection, it is both the React key and the id under which the
        // slip knows the selection.
        const refId = prepareRefIdFromIds(eventId, market.id, selection.id);
        // Without a name of its own it waits for the dictionary's.
        const name = selectionNameOf(selection, market, event, type);
        // The lock is told whether there is a name, as well as the state of the market.
        const isLocked = new Selection(selection).isLocked(market, Boolean(name));
        return (
          <SelectionButton key={refId} {...{ refId, selection, name, isLocked, whenAtRest }} />
        );
      })}
    </Box>
  );
}

interface ButtonProps extends PressGuard {
  refId: RefID;
  selection: SelectionRecord;
  name: string;
  isLocked: boolean;
}

function SelectionButton({ refId, selection, name, isLocked, whenAtRest }: ButtonProps) {
  // Called in a component for each selection, because a hook cannot run inside the loop above.
  const { isSelectionActive, toggleSelection } = useSelection(refId);

  // The dark background is left off only for a picked selection that is open. A picked one that is
  // locked gets it like the unpicked ones.
  return (
    <OddsButton
      testID="carouselOddButton"
      odds={new Selection(selection).odds}
      isLocked={isLocked}
      active={isSelectionActive}
      additionalText={name}
      additionalTextStyle={styles.name}
      buttonStyle={[styles.button, (!isSelectionActive || isLocked) && styles.overPicture]}
      onPress={() => whenAtRest(toggleSelection)}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', paddingHorizontal: 0 },
  overPicture: { backgroundColor: 'rgba(0,0,0,0.8)' },
  name: { fontWeight: '500' },
});
