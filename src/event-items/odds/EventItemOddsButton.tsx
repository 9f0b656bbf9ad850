import { StyleSheet } from 'react-native';
import { formatOdds } from '@/app/format';
import { useSelection } from '@/betslip/model';
import { useEvent } from '@/offer/event';
import { OddsButton } from '@/ui/odds-button';
import type { SelectionID } from '@/vocabulary';
import { unifiedEventDataOddsButtonStateSelector, useEventDataStoreWithEq } from '../row-data';

export const { equalShare } = StyleSheet.create({ equalShare: { flex: 1 } });

/** One selection of the row's market. A change of its price renders this and nothing else. */
export function EventItemOddsButton({ selectionId }: { selectionId: SelectionID }) {
  const { isPopular } = useEvent();
  const { refId, linkedRefId, isMarginZero, name, odds, ...state } = useEventDataStoreWithEq(
    unifiedEventDataOddsButtonStateSelector(selectionId),
  );
  // A card's button says itself what it is for. In a list its place says so, and no price waits for
  // the dictionary there.
  const isLocked = state.isLocked || Boolean(isPopular && !name);
  const slip = useSelection(refId, false, linkedRefId, isMarginZero);

  return (
    <OddsButton
      // The price of another line is no move of this one: it must not get an arrow.
      key={refId}
      testID={`selection.${selectionId}`}
      odds={odds}
      isLocked={isLocked}
      active={slip.isSelectionActive}
      additionalText={isPopular ? name : undefined}
      aria-label={
        !isPopular && !isLocked && name && odds ? `${name} ${formatOdds(odds)}` : undefined
      }
      onPress={slip.toggleSelection}
      buttonStyle={equalShare}
    />
  );
}
