/*
 * Shows a builder's price on a button that adds all its legs to the slip, under a decorative
 * border. The legs come from useBuilder and the price from a subscription of its own, so a new
 * price renders the inner button and not the card around it.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { TrackingManager } from '@/app/tracking/events';
import { useBetBuilderOfTheDayStore } from '@/betslip/model';
import { Box } from '@/kit/ui';
import { prepareRefIdFromIds } from '@/vocabulary';
import { ReadyBetButton } from '../sections/ReadyBetButton';
import { BetBuilderOfTheDayOddsGradientBorder } from './ornaments';
import { type Builder, getEventName, useBuilder } from './useBuilder';

/**
 * 38 and a margin of 1 above and below make 40, the height at which the border is drawn.
 */
const INSIDE_BORDER = { height: 38, margin: 1, borderWidth: 0, borderRadius: 3 };

export function BetBuilderOfTheDayOddsButton({ itemId }: { itemId: string }) {
  return (
    <Box testID="bbotd-odds-wrapper" className="h-10">
      <PriceButton itemId={itemId} />
      <BetBuilderOfTheDayOddsGradientBorder />
    </Box>
  );
}

function PriceButton({ itemId }: { itemId: string }) {
  const { t } = useRazoruzuTranslation();
  const builder = useBuilder(itemId);
  // Undefined once the builder has gone from the store.
  const odds = useBetBuilderOfTheDayStore((state) => state.items.get(itemId)?.totalPrice);
  if (!builder) return null;

  // Two legs give an array of two ids and a builder. A single leg gives its bare id, with
  // isBuilder false.
  const refIds = builder.selections.map(({ marketId, selectionId }) =>
    prepareRefIdFromIds(builder.eventId, marketId, selectionId),
  );
  // The slip makes no builder of a lone leg, so that one is toggled as a plain selection.
  const loneLeg = refIds.length === 1 ? refIds[0] : undefined;

  return (
    <ReadyBetButton
      testID="bbotd-selection"
      refIds={loneLeg ?? refIds}
      isNamed={builder.selections.every((leg) => leg.selectionName)}
      isBuilder={!loneLeg}
      odds={odds}
      additionalText={t('sb_base:addBetBuilderOfTheDayBet')}
      buttonStyle={INSIDE_BORDER}
      onAdd={() => trackAdd(builder)}
    />
  );
}

/** Reads the price at the press: a handler that held it would render the frame at every price. */
function trackAdd(builder: Builder) {
  TrackingManager.logAddBetBuilderOfTheDay({
    odds: useBetBuilderOfTheDayStore.getState().items.get(builder.id)?.totalPrice,
    bet_name: getEventName(builder),
    order_number: builder.orderNumber,
  });
}
