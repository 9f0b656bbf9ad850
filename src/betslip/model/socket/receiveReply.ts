import { z } from 'zod';
import { translate } from '@/app/i18n';
import { getMoneyRequest } from '@/app/money';
import { parseOrReport } from '@/kit/data';
import { showToast } from '@/kit/toasts';
import { useBetBuilderStore } from '../bet-builder/store';
import { BetBuilderOfTheDayList, BetBuilderOfTheDayResponses } from '../builder-of-the-day/schemas';
import { setBetBuildersOfTheDay } from '../builder-of-the-day/store';
import {
  Calculation,
  calculationResponses,
  CalculationUpdate,
  MarginSelectionsUpdate,
} from '../calculation/schemas';
import { BET_REQUEST } from '../placing/sentBets';
import { betSlipIsEmptySelector } from '../selections/selectors';
import { useBetSlipStore } from '../slip/store';

export const SOCKET_NAME = 'BetSlipWebSocket';

const betSlipResponses = { ...calculationResponses, ...BetBuilderOfTheDayResponses };

const BetSlipBaseTypeEntity = z.object({ type: z.enum(betSlipResponses) });

const BetSlipWebSocketResponses = z.discriminatedUnion('type', [
  Calculation,
  CalculationUpdate,
  MarginSelectionsUpdate,
  BetBuilderOfTheDayList,
]);

/** Hands a message of the slip's socket to its stores. One that is malformed changes nothing. */
export function receiveReply(message: unknown) {
  if (!BetSlipBaseTypeEntity.safeParse(message).success) return;
  const reply = parseOrReport(BetSlipWebSocketResponses, message, SOCKET_NAME);
  if (!reply) return;

  const slip = useBetSlipStore.getState();
  switch (reply.type) {
    case betSlipResponses.CALCULATE:
      slip.setSelections(reply);
      if (!betSlipIsEmptySelector(slip)) tellIfEmptied();
      useBetBuilderStore.getState().setCalculatedMarkets(reply.availableSelections);
      slip.updateLinkedSelectionPrices(reply.additionalMarginSelections);
      break;
    case betSlipResponses.CALCULATE_UPDATE:
      slip.updateSelections(reply);
      slip.updateLinkedSelectionPrices(reply.additionalMarginSelections);
      break;
    case betSlipResponses.MARGIN_SELECTIONS_UPDATE:
      slip.updateLinkedSelectionPrices(reply.selections);
      break;
    case betSlipResponses.SET:
    case betSlipResponses.UPDATE:
      setBetBuildersOfTheDay(reply);
  }
}

/**
 * An open slip lists what the server has removed. An emptied slip closes, so a toast says it,
 * unless the bet was placed.
 */
function tellIfEmptied() {
  const { status } = getMoneyRequest(BET_REQUEST);
  if (status === 'running' || status === 'done') return;
  if (betSlipIsEmptySelector(useBetSlipStore.getState())) {
    showToast.warning(translate('sb_betSlip:away.emptied'));
  }
}
