/*
 * Turns a calculation question into the records that are sent back. The slip is calculated against
 * the offer, and the members that the full reply and the update share are built once; each then
 * adds its selections in its own shape. Nothing is kept between calls, so a change in the offer
 * shows only after calling again.
 */
import { timeText } from '../frame/clock';
import type { Forms } from '../frame/forms';
import { round2 } from '../frame/numbers';
import { isLive } from '../offer/event';
import { statusOf } from '../offer/markets/market';
import type { Offer } from '../offer/offer';
import { findPick, idsOf, namesOf, type OfferPick } from '../offer/picks';
import { nodeIdsOf } from '../offer/wire/fixture';
import { nameRecord } from '../offer/words';
import { availableSelections } from './builder';
import { calculate, type Calculation, type Entry } from './calculate';
import type { CalculationQuestion } from './calculationQuestion';
import { MAX_TICKETS } from './limits';
import { errorRecords } from './slipErrors';
import { allTickets, splitOffer, type Sums, sumsOf } from './sums';

const PARTNERS = 'additionalMarginSelections';
/** They may be absent where they say nothing. */
const OPTIONAL = [
  'bonusDetails',
  'bonuses',
  'multiwin',
  'multiwinTotal',
  'ticketCount',
  PARTNERS,
] as const;
const BONUS_NUMBERS = [
  'bonusPercentage',
  'bonusNextPercentage',
  'bonusQualifiedSelections',
] as const;

/** The three replies to a question, as the offer stands now. */
export function calculationReplies(offer: Offer, asked: CalculationQuestion, forms: Forms) {
  const { subscriptionId, bet } = asked;
  // The form admits only digits with two decimals, so "10.00" becomes 10 and NaN cannot arise.
  const calculation = calculate(offer, { ...bet, stake: Number(asked.stake) });
  const { entries, errors, total, bonuses } = calculation;
  // Picks that the offer does not have are dropped without an error.
  const partners = (asked.additionalMarginSelections ?? [])
    .flatMap((ids) => findPick(offer, ids) ?? [])
    .map((pick) => ({ ...idsOf(pick), price: pick.selection.price }));
  const members = {
    subscriptionId,
    errors: errorRecords(errors, forms),
    total: forms.numerics({ totalPrice: total.price, ...totalRecord(total, forms) }, [
      'totalPrice',
    ]),
    bonusDetails: null,
    bonuses: bonuses && {
      booster: forms.numerics(bonuses.booster, BONUS_NUMBERS),
      taxFree: forms.numerics(bonuses.taxFree, BONUS_NUMBERS),
    },
    ...ticketMembers(asked, calculation, forms),
    additionalMarginSelections: partners,
  };
  // An empty list is truthy, so the partners need their own test to be named here. The other
  // members are named when they are null, or 0 in the case of `ticketCount`.
  const common = forms.lean(
    members,
    OPTIONAL.filter((name) => !members[name] || (partners.length === 0 && name === PARTNERS)),
  );
  // Without an `availableSelectionsEventId` no entry matches, and `availableSelections` is
  // undefined in the full reply.
  const builder = entries.find(({ event }) => event.id === bet.availableSelectionsEventId);

  return {
    // Built only on demand, as listing the available selections goes through all markets of the
    // event, which an update does not need.
    full: () => ({
      type: 'R_CALCULATE',
      ...common,
      selections: entries.map((entry) => entryRecord(entry, forms)),
      availableSelections: builder && [availableSelections(builder.event, builder.picks)],
    }),
    update: { type: 'R_CALCULATE_UPDATE', ...common, selections: entries.flatMap(updateRecords) },
    margin: { type: 'R_MARGIN_SELECTIONS_UPDATE', subscriptionId, selections: partners },
  };
}

function ticketMembers(
  { bet, ticketCount }: CalculationQuestion,
  { total, entries, bonuses }: Calculation,
  forms: Forms,
) {
  // The count can be null, 0, negative, a fraction or above the maximum. The reply then has no
  // ticket sums, but still repeats the count as it was asked.
  const isCount =
    ticketCount && Number.isInteger(ticketCount) && ticketCount > 0 && ticketCount <= MAX_TICKETS;
  const tickets = isCount ? allTickets(total, ticketCount) : undefined;
  const prices = entries.map(({ price }) => price);
  // The same money on a single bet: two tickets of 50 are set against one bet of 100. Without a
  // usable count, the plain total takes that place.
  const asOneBet = tickets ? sumsOf(tickets.stake, prices, bonuses) : total;
  return {
    multiwin: bet.type === 'system' ? null : splitOffer(asOneBet),
    multiwinTotal: tickets ? totalRecord(tickets, forms) : null,
    ticketCount: ticketCount ?? null,
  };
}

/** A sum that is absent counts as 0. */
function totalRecord({ stake, gross, tax, paidOut, bonusPaidOut }: Sums, forms: Forms) {
  // `paidOut` includes the bonus, so it is taken off for the amount without bonus: 2500 paid out
  // with a bonus of 300 gives 2200.
  const record = {
    totalStake: stake,
    totalAmountWithoutBonus: round2(paidOut - bonusPaidOut),
    potentialReturn: gross,
    potentialReturnTax: tax,
    potentialReturnAfterTax: paidOut,
    potentialBonusAfterTax: bonusPaidOut,
  };
  const names = Object.keys(record) as (keyof typeof record)[];
  return forms.lean(
    forms.numerics(record, names),
    names.filter((name) => record[name] === 0),
  );
}

function entryRecord({ event, picks, isBuilder, isBanker, price }: Entry, forms: Forms) {
  const legs = picks.map(legRecord);
  // A builder nests its legs under `selections`, even when it has just one. A plain entry has a
  // single pick, whose members are spread into the record itself.
  const record = {
    type: isBuilder ? 'builder' : 'default',
    eventId: event.id,
    totalPrice: price,
    sportId: event.sport.id,
    competitionId: event.plan.competition.id,
    ...nodeIdsOf(event),
    eventName: nameRecord(event.name),
    fantasy: event.plan.kind === 'fantasy',
    date: timeText(event.startMs),
    live: isLive(event),
    banker: isBanker,
    outright: event.plan.kind === 'outright',
    ...(isBuilder ? { selections: legs } : legs[0]),
  };
  // `banker` and `outright` are named only when false, so a true value is kept. The node ids are
  // named in every case.
  return forms.lean(record, [
    'competitionNodeId',
    'categoryNodeId',
    'sportNodeId',
    ...(record.banker ? [] : (['banker'] as const)),
    ...(record.outright ? [] : (['outright'] as const)),
  ]);
}

function legRecord(pick: OfferPick) {
  const { event, market, selection } = pick;
  return {
    price: selection.price,
    marketId: market.id,
    marketTypeId: market.type.id,
    selectionId: selection.id,
    ...namesOf(pick),
    selectionStatus: statusOf(event, market, selection),
  };
}

/**
 * Gives one flat record for each leg, unlike the nested full reply. The legs of a builder each
 * repeat its whole price as `totalPrice`.
 */
function updateRecords({ picks, price: totalPrice }: Entry) {
  return picks.map((pick) => ({
    ...idsOf(pick),
    price: pick.selection.price,
    totalPrice,
    selectionStatus: statusOf(pick.event, pick.market, pick.selection),
  }));
}
