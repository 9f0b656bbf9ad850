/*
 * Turns a placed bet into the records sent to the app: the full slip, the changing part of it, and
 * the version behind a shared link. `wholeSlipOf` gathers everything, with `standingOf` supplying
 * the part that can change, and the two outer functions cut it down or reshape it. Amounts are
 * written with two decimals before `forms.numerics` gets them, and `forms.lean` is told which
 * members may be absent. Legs, picks and labels refer to each other by `refId`, so the ids must
 * match across the lists.
 */
import type { Forms } from '../frame/forms';
import { sumOf } from '../frame/numbers';
import type { OfferEvent } from '../offer/event';
import { nameIn } from '../offer/markets/market';
import { MARGIN_ZERO_TYPE } from '../offer/markets/marketType';
import { idsOf } from '../offer/picks';
import { fixtureOf } from '../offer/wire/fixture';
import { fullMatchInfoOf } from '../offer/wire/matchInfo';
import { inEachLanguage } from '../offer/words';
import { activeBoostersOf } from '../slip/bonuses';
import { systemBets } from '../slip/systems';
import { type Bet, type BetPick, type Leg, picksOf, statusOfLeg } from './bet';
import { cashoutOfferOf, settledPriceOf, sumsOfBet } from './money';

/** A bet as the my-bets socket sends it in SET. What says nothing of it may be absent. */
export function betSlipOf(placed: Bet, forms: Forms) {
  // The inner bet is taken out because the slip and the bet are made lean separately, with
  // different members.
  const { bet, ...slip } = wholeSlipOf(placed, forms);
  const { cashoutStatus } = bet.cashoutOffer;
  // A member is offered for omission only when it is empty of meaning: no active booster, a bet
  // that is not a system, or no possible cashout.
  return {
    ...forms.lean(slip, slip.bonusDetails.activeBoosterType.length > 0 ? [] : ['bonusDetails']),
    bet: forms.lean(bet, [
      ...(placed.type === 'system' ? [] : (['combinationTypes'] as const)),
      ...(cashoutStatus === 'NOT_POSSIBLE'
        ? (['cashoutOffer', 'autoCashoutConfigured'] as const)
        : []),
    ]),
  };
}

function wholeSlipOf(bet: Bet, forms: Forms) {
  const { entityId, settlement, manualSettlement, bet: standing } = standingOf(bet, forms);
  const selections = selectionsOf(bet, forms);
  // Events are listed once even if several legs are on them. The `Set` compares objects, so legs
  // must share the same event object for that.
  return {
    entityId,
    placeTime: new Date(bet.placedMs).toISOString(),
    validationNumber: `V${entityId}`,
    walletType: bet.walletType,
    currency: 'PLN',
    settlement,
    manualSettlement,
    bonusDetails: { activeBoosterType: activeBoostersOf(sumsOfBet(bet).bonuses) },
    selections,
    localizedLabels: labelsOf(bet, forms),
    events: [...new Set(bet.legs.map(({ event }) => event))].map((event) => {
      // Computed once and used twice, for the start time and fantasy flag as well as in full.
      const fixture = fixtureOf(event);
      const { startTime, isFantasy: fantasy } = fixture;
      return { eventId: event.id, startTime, fantasy, fixture, matchInfo: fullMatchInfoOf(event) };
    }),
    bet: {
      id: bet.betId,
      betType: betTypeOf(bet),
      selectionCount: selections.length,
      combinationTypes: combinationsOf(bet),
      ...forms.numerics({ maxCombinationPrice: bet.total.price.toFixed(2) }, [
        'maxCombinationPrice',
      ]),
      ...standing,
    },
  };
}

/** The members that change during a bet's life: what UPDATE carries. */
export function standingOf(bet: Bet, forms: Forms) {
  const { entityId, isManual, payment, autoCashoutTarget: targetAmount } = bet;
  // A manual settlement hides the real outcome here, and `manualSettlement` below carries it
  // instead.
  const status = isManual ? 'MANUAL_SETTLED' : bet.status;
  // Stays `undefined` while the bet is open.
  const paid = payment?.amount.toFixed(2);
  // Builder legs get an entry beside their picks. Plain legs don't, since their id is that of
  // their one pick and would appear twice.
  const states = [
    ...buildersOf(bet).map((leg) => ({ refId: leg.id, status: statusOfLeg(leg) })),
    ...picksOf(bet).map((pick) => ({ refId: pick.id, status: pick.status })),
  ];
  // Counts legs, not picks, so an open builder of three picks adds 1.
  const openCount = sumOf(bet.legs, (leg) => Number(statusOfLeg(leg) === 'OPEN'));
  return {
    entityId,
    settlement: { status },
    manualSettlement: isManual
      ? forms.numerics({ status: bet.status, settlementAmount: paid }, ['settlementAmount'])
      : undefined,
    bet: {
      betStatus: status,
      total: totalOf(bet, forms),
      settlement: { selectionState: states, statistics: { betLegs: { openCount } } },
      state: { betLegs: states.map((state) => ({ betLegId: state.refId, status: state.status })) },
      cashoutOffer: cashoutOfferRecord(bet, forms),
      cashout:
        status === 'TOTALLY_CASHED_OUT'
          ? { cashout: { cashoutAmount: amountRecord(paid, forms) } }
          : undefined,
      autoCashoutConfigured: targetAmount
        ? {
            autoCashoutConfigStatus: 'CONFIGURED',
            config: forms.numerics({ targetAmount }, ['targetAmount']),
          }
        : { autoCashoutConfigStatus: 'NOT_CONFIGURED' },
    },
  };
}

function cashoutOfferRecord(bet: Bet, forms: Forms) {
  const { status: cashoutStatus, amount } = cashoutOfferOf(bet);
  // Tests for `undefined`, so an amount of 0 would still be sent as an offer.
  if (amount === undefined) return { cashoutStatus };
  const offer = {
    cashoutAmount: amountRecord(amount.toFixed(2), forms),
    cashoutStake: bet.total.stake.toFixed(2),
    remainingStake: '0.00',
  };
  return { cashoutStatus, offer };
}

/**
 * Also called without an amount, when a bet has no payment.
 */
function amountRecord(returnAmountAfterTax: string | undefined, forms: Forms) {
  return forms.numerics({ returnAmountAfterTax }, ['returnAmountAfterTax']);
}

/** The same bet behind a shared link: no offer, no match facts, and a form of its own. */
export function sharedBetOf(placed: Bet, forms: Forms) {
  // `currency` is named just to keep it out of the rest, and `events` and `settlement` are taken
  // out to be rebuilt in a smaller or different shape.
  const { bet, events, settlement, currency: _currency, ...slip } = wholeSlipOf(placed, forms);
  const { id, betType, betStatus, maxCombinationPrice, total } = bet;
  return {
    ...forms.lean(slip, ['bonusDetails']),
    settlement: { ...settlement, betLegState: bet.settlement.selectionState },
    events: events.map(({ eventId, startTime, fantasy, fixture: { isOutright } }) => ({
      eventId,
      startTime,
      isOutright,
      fantasy,
    })),
    bets: [
      {
        id,
        betType,
        betStatus,
        maxCombinationPrice,
        combinationTypes: bet.combinationTypes.map(({ type, typeInfo }) => ({
          type,
          betUnitCount: typeInfo.combinations,
          folds: typeInfo.folds,
        })),
        total,
        cashoutReturn: bet.cashout?.cashout.cashoutAmount ?? { returnAmountAfterTax: '0.00' },
      },
    ],
  };
}

/**
 * A string pattern replaces the first dash only, so a type with two dashes would keep the second.
 */
export function betTypeOf({ type }: Bet) {
  return type.toUpperCase().replace('-', '_');
}

function totalOf(bet: Bet, forms: Forms) {
  // The card of a won or void bet shows the maximum return, so that becomes what was paid.
  const isPaid = !bet.isManual && (bet.status === 'WIN' || bet.status === 'VOID');
  const { bets, bonuses } = sumsOfBet(bet);
  // A lost, open, cashed-out or manually settled bet keeps the sums of its placing. The others are
  // computed anew from the settled prices.
  const { total } = isPaid ? sumsOfBet(bet, settledPriceOf) : bet;
  const multiplier = bonuses?.booster.bonusPercentage;
  // The minimum is the smallest return of a single bet: returns of 12, 20 and 30 give 12.00. The
  // search starts from the total, which is also the result if there are no bets. Without a booster
  // the percentage is the number 0, not a text.
  const record = {
    totalStake: total.stake.toFixed(2),
    maxPotentialReturnAfterTax: total.paidOut.toFixed(2),
    minPotentialReturnAfterTax: bets
      .reduce((least, { paidOut }) => Math.min(least, paidOut), total.paidOut)
      .toFixed(2),
    bonusPercentage: multiplier ? multiplier.toFixed(2) : 0,
    maxPotentialBonusAfterTax: total.bonusPaidOut.toFixed(2),
  };
  // Every member is numeric. The cast is needed because `Object.keys` is typed as plain strings.
  return forms.numerics(record, Object.keys(record) as (keyof typeof record)[]);
}

function combinationsOf({ combinationTypes, legs }: Bet) {
  // A bet without types of its own is one combination of all its legs: three legs give 3/3. For
  // 2/3, `parseInt` stops at the slash and yields 2 folds, and three legs without a banker make 3
  // combinations.
  return (combinationTypes ?? [`${legs.length}/${legs.length}`]).map((type) => ({
    type,
    typeInfo: { combinations: systemBets(type, legs).length, folds: parseInt(type, 10) },
  }));
}

/** The older bet builder lists its picks one by one, without a leg around them. */
function buildersOf(bet: Bet) {
  return bet.type === 'builder' ? [] : bet.legs.filter((leg) => leg.isBuilder);
}

function selectionsOf(bet: Bet, forms: Forms) {
  const builders = buildersOf(bet);
  // `flatMap` puts a plain leg's selection straight into the list, while a builder leg becomes one
  // entry with its picks nested inside. The nested entry has the leg's price, as its picks are
  // priced together.
  return bet.legs.flatMap((leg): object[] => {
    const selections = leg.picks.map((pick) => selectionOf(pick, leg, forms));
    if (!builders.includes(leg)) return selections;
    const { id: refid, event, price } = leg;
    const facts = { eventId: event.id, sportId: event.sport.id, price: price.toFixed(2) };
    return [{ refid, ...facts, banker: false, marginZero: false, selections }];
  });
}

function selectionOf(pick: BetPick, { isBanker }: Leg, forms: Forms) {
  // A margin-zero pick also names the event's first market, or nothing if the event has no markets
  // left.
  const marginZero = pick.market.type.id === MARGIN_ZERO_TYPE;
  const record = {
    refid: pick.id,
    ...idsOf(pick),
    sportId: pick.event.sport.id,
    price: pick.price.toFixed(2),
    banker: isBanker,
    marginZero,
    marginZeroMarketId: marginZero ? pick.event.markets[0]?.id : undefined,
  };
  // The two flags may be left out only when they are false, so a true one is not lost.
  return forms.lean(forms.numerics(record, ['price']), [
    ...(isBanker ? [] : (['banker'] as const)),
    ...(marginZero ? [] : (['marginZero'] as const)),
  ]);
}

/** In Polish always, in English maybe. */
function labelsOf(bet: Bet, forms: Forms) {
  // Uses the same ids as the states in `standingOf`. Builder legs have event labels alone, as they
  // stand for no single market.
  const labels = [
    ...buildersOf(bet).map(({ id, event }) => ({ refId: id, eventLabels: eventLabelsOf(event) })),
    ...picksOf(bet).map(({ id, event, market, selection }) => ({
      refId: id,
      eventLabels: eventLabelsOf(event),
      marketLabels: nameIn(event, market),
      selectionLabels: nameIn(event, market, selection),
    })),
  ];
  // `refId` is set aside first, so that only the texts are made lean, each on its own.
  return labels.map(({ refId, ...texts }) => ({
    refId,
    ...Object.fromEntries(
      Object.entries(texts).map(([name, text]) => [name, forms.lean(text, ['en'])]),
    ),
  }));
}

/** A bet names its events with a dash, where the feeds write "vs.". */
function eventLabelsOf({ name }: OfferEvent) {
  // "A vs. B" becomes "A - B". A name without that separator stays as it is.
  return inEachLanguage((language) => name[language].replace(' vs. ', ' - '));
}
