import { CURRENCY } from '@/app/format';
import { decodeRefId, formatStakeNumber } from '@/vocabulary';
import {
  betSlipIsBuilderSelector,
  betSlipIsSelectionBuilderSelector,
  betSlipRefIdsSelector,
  betSlipSelectionSelector,
} from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import {
  betSlipCalculateBetType,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipIsSystemSelector,
} from '../slip/tabs';
import { ticketCountOf } from '../stake/multiwin';
import { betSlipCalculateCombinationTypesSelector } from '../system/selectors';
import { effectiveWallet } from '../wallet/selectors';
import { betSlipCalculateQuestion } from './schemas';

/**
 * The question that asks the server to price the slip, or false for an empty slip. It is a text so
 * that a change of the slip that the server need not know of gives an equal one and sends nothing.
 *
 * When the event on screen is a bet builder, the question also asks what can still join it.
 */
export const betSlipCalculateSelector =
  (shownEventId?: string) =>
  (state: BetSlipState): string | false => {
    const refIds = betSlipRefIdsSelector(state);
    if (refIds.length === 0) return false;
    const partners = Object.values(state.betSlipLinkedSelections).filter(({ refId }) => refId);

    return JSON.stringify({
      subscriptionId: state.betSlipSubId,
      type: betSlipCalculateQuestion,
      bet: {
        type: betSlipCalculateBetType(state),
        ...(betSlipIsSystemSelector(state) && {
          combinationTypes: betSlipCalculateCombinationTypesSelector(state).map(({ type }) => type),
        }),
        availableSelectionsEventId: state.betSlipBuilders.find((id) => id === shownEventId),
        selections: refIds.map((refId) => askedSelection(state, refId)),
      },
      ...(betSlipIsMultiwinTabSelectedSelector(state) && {
        isMultiwin: true,
        ticketCount: ticketCountOf(state),
      }),
      ...(partners.length > 0 && {
        additionalMarginSelections: partners.map(({ refId }) => decodeRefId(refId)),
      }),
      walletType: effectiveWallet(state),
      currency: CURRENCY.PLN,
      stake: formatStakeNumber(state.betSlipStake),
    });
  };

const askedSelection = (state: BetSlipState, refId: string) => ({
  ...decodeRefId(refId),
  ...(betSlipIsSystemSelector(state) && {
    banker: betSlipSelectionSelector(refId)(state)?.banker ?? false,
  }),
  ...(betSlipIsBuilderSelector(state) && {
    betbuilder: betSlipIsSelectionBuilderSelector(refId)(state),
  }),
});
