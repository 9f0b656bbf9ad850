import { CURRENCY } from '@/app/format';
import { formatStakeNumber } from '@/vocabulary';
import type { BetSlipSelection } from '../selections/schemas';
import {
  betSlipEventIdsSelector,
  betSlipIsBuilderSelector,
  betSlipRefIdsByEventIdSelector,
  betSlipSelectionsSelector,
  groupByEvent,
} from '../selections/selectors';
import { betSlipAcceptedOddsSelector } from '../slip/settings';
import type { BetSlipState } from '../slip/state';
import {
  betSlipCalculateBetType,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipIsSystemSelector,
} from '../slip/tabs';
import { ticketCountOf } from '../stake/multiwin';
import { betSlipCalculateCombinationTypesSelector } from '../system/selectors';
import { betSlipIsFreeBetSelector, effectiveWallet } from '../wallet/selectors';
import { betSlipIsPlaceBetLockedSelector } from './placeLock';

export type PlaceBody = Exclude<ReturnType<typeof betSlipPrepareForPlaceSelector>, false>;

/**
 * The bet as it is sent, or false while the slip is locked or its free bet unknown. It repeats the
 * prices that the customer saw, so that the server can refuse it when they have moved.
 */
export function betSlipPrepareForPlaceSelector(
  state: BetSlipState,
  { locale, freebetId }: { locale: string; freebetId: string | null },
) {
  if (betSlipIsPlaceBetLockedSelector(state)) return false;
  const isFreeBet = betSlipIsFreeBetSelector(state);
  if (isFreeBet && freebetId === null) return false;
  const selections = betSlipSelectionsSelector(state);
  const hasBuilder = betSlipIsBuilderSelector(state);

  return {
    currency: CURRENCY.PLN,
    walletType: effectiveWallet(state),
    bet: {
      type: betSlipCalculateBetType(state),
      ...(betSlipIsSystemSelector(state)
        ? { combinationTypes: betSlipCalculateCombinationTypesSelector(state) }
        : { unitStake: formatStakeNumber(state.betSlipStake) }),
      ...(hasBuilder && { totalPrice: state.betSlipTotal.maxTotalPrice }),
    },
    selections: [
      ...selections.filter(({ type }) => type === 'default').map(plainSelection),
      ...groupByEvent(selections.filter(({ type }) => type === 'builder')).map(betBuilder),
    ],
    ...(hasBuilder && {
      interrelated: betSlipEventIdsSelector(state)
        .map((eventId) => betSlipRefIdsByEventIdSelector(eventId)(state))
        .filter((refIds) => refIds.length > 1),
    }),
    ...(betSlipIsMultiwinTabSelectedSelector(state) && {
      multiwin: true,
      ticketCount: ticketCountOf(state),
    }),
    localization: { locale },
    acceptedOddsChange: betSlipAcceptedOddsSelector(state),
    ...(isFreeBet && { extras: { freebetId } }),
  };
}

const plainSelection = (selection: BetSlipSelection) => ({
  price: String(selection.price),
  refid: selection.refId,
  betbuilder: false,
  type: selection.type,
  banker: selection.banker,
  outright: selection.outright,
  sportId: selection.sportId,
  competitionId: selection.competitionId,
  marketTypeId: selection.marketTypeId,
});

function betBuilder(legs: [BetSlipSelection, ...BetSlipSelection[]]) {
  const [{ type, sportId, competitionId, eventId, totalPrice }] = legs;
  return {
    type,
    sportId,
    competitionId,
    eventId,
    price: String(totalPrice),
    selections: legs.map(({ refId, outright, marketTypeId }) => ({
      refid: refId,
      betbuilder: true,
      outright,
      marketTypeId,
    })),
  };
}
