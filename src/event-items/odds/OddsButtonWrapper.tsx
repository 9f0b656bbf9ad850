import { useSelection } from '@/betslip/model';
import { OddsButton, type OddsButtonProps } from '@/ui/odds-button';
import {
  type EventID,
  type MarketID,
  prepareRefIdFromIds,
  type RefID,
  type SelectionID,
} from '@/vocabulary';
import { OddsBetBuilderButton } from './OddsBetBuilderButton';

interface Props extends Omit<OddsButtonProps, 'active'> {
  eventId: EventID;
  marketId: MarketID;
  selectionId: SelectionID;
  /** A "+" that adds a leg to the event's bet builder, in place of the price. */
  isBetBuilder?: boolean;
  isMarginZero?: boolean;
  linkedRefId?: RefID;
}

/** An odds button that is bound to the slip by ids. The caller's `onPress` runs before the toggle. */
export function OddsButtonWrapper({
  eventId,
  marketId,
  selectionId,
  isBetBuilder = false,
  isMarginZero = false,
  linkedRefId,
  onPress,
  ...button
}: Props) {
  const refId = prepareRefIdFromIds(eventId, marketId, selectionId);
  const slip = useSelection(refId, isBetBuilder, linkedRefId, isMarginZero);

  function press() {
    onPress?.();
    slip.toggleSelection();
  }

  const props = { ...button, active: slip.isSelectionActive, onPress: press };
  return isBetBuilder ? (
    <OddsBetBuilderButton key={refId} {...props} eventId={eventId} />
  ) : (
    <OddsButton key={refId} {...props} />
  );
}
