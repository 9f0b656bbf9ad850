/*
 * Joins a selection's live data with the state of the event and the bet builder, and hands the
 * result to `OddsButtonWrapper`. The event comes from the nearest provider, so callers pass only
 * the ids, a name and looks.
 */
import { Keyboard } from 'react-native';
import { formatOdds } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  isBetBuilderActiveSelector,
  isBetBuilderSelectionLockedSelector,
  useBetBuilderStore,
} from '@/betslip/model';
import { OddsButtonWrapper } from '@/event-items';
import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import type { OddsButtonProps } from '@/ui/odds-button';
import { prepareRefIdFromIds } from '@/vocabulary';
import { selectionDataById, type SelectionIds } from '../lines/selectors';

interface Props
  extends SelectionIds, Omit<OddsButtonProps, 'odds' | 'active' | 'isLocked' | 'onPress'> {
  /** What the price is for, for a screen reader. Without it the button is locked. */
  name: string;
  isMarginZero?: boolean;
}

// The search's keyboard may be up.
const hideKeyboard = () => Keyboard.dismiss();

export function useIsBetBuilder() {
  return useBetBuilderStore(isBetBuilderActiveSelector(useEvent().eventId));
}

/** The only component of a market that hears its price. Every strategy renders its prices with it. */
export function MarketOddsButton({ marketId, selectionId, name, ...button }: Props) {
  const { t } = useRazoruzuTranslation();
  const { eventId, isClosed } = useEvent();
  const isBetBuilder = useIsBetBuilder();
  // The rest is kept as `selection` so that its own `isLocked` stays apart from the combined one
  // below.
  const { selectionOdds, marketTypeId, linkedMarketId, ...selection } = useAppSelector((state) =>
    selectionDataById(state, eventId, { marketId, selectionId }),
  );
  const isLocked = isClosed || selection.isLocked || !name;
  // Outside bet-builder mode this is false without asking the selector.
  const isRefused = useBetBuilderStore(
    (state) =>
      isBetBuilder &&
      isBetBuilderSelectionLockedSelector(state, eventId, marketId, marketTypeId, selectionId),
  );
  // A refused selection still gets its price here. Refusal occurs only in bet-builder mode, where
  // the label leaves the price out.
  const price = isLocked ? t('sb_base:oddsButton.locked') : formatOdds(selectionOdds);

  // The caller's props are spread first, so none of them can replace the values worked out here.
  return (
    <OddsButtonWrapper
      {...button}
      eventId={eventId}
      marketId={marketId}
      selectionId={selectionId}
      odds={selectionOdds}
      isLocked={isLocked || isRefused}
      isBetBuilder={isBetBuilder}
      linkedRefId={
        linkedMarketId ? prepareRefIdFromIds(eventId, linkedMarketId, selectionId) : undefined
      }
      aria-label={isBetBuilder ? name : `${name}: ${price}`}
      onPress={hideKeyboard}
    />
  );
}
