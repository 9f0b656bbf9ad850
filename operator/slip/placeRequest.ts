/*
 * Describes the body of a placing request and checks it against itself and against the
 * calculation. `placeSchema` settles the shape; unknown keys are refused because its objects are
 * strict. `slipOf` then checks the rules between members and reduces the request to the `Slip`
 * that gets calculated. `checkRepeatedFacts` comes last, since it compares the request with the
 * entries of that calculation.
 */
import { z } from 'zod';
import { demand } from '../frame/exactForm';
import type { PickIds } from '../offer/picks';
import type { Entry, Slip } from './calculate';
import { amountText, combinationType, currency, walletType } from './forms';
import { BET_TYPES, MAX_TICKETS } from './limits';
import { systemBets } from './systems';

export type PlaceRequest = z.output<typeof placeSchema>;

/**
 * The text has to be the shortest form of its number: "2.1" passes, while "2.10" becomes "2.1" on
 * the way through `Number` and is refused.
 */
const price = z
  .string()
  .refine((text) => String(Number(text)) === text, 'expected a price like "2.1"');
/**
 * The event and the selection hold no dot, but the market in the middle may, as in `18#total=2.5`.
 */
const refid = z.string().regex(/^[^.]+\..+\.[^.]+$/, 'expected event.market.selection');
const competition = { sportId: z.string(), competitionId: z.string() };

const plain = z.strictObject({
  price,
  refid,
  betbuilder: z.literal(false),
  type: z.literal('default'),
  banker: z.boolean(),
  outright: z.boolean(),
  ...competition,
  marketTypeId: z.string(),
});

const leg = z.strictObject({
  refid,
  betbuilder: z.literal(true),
  outright: z.boolean(),
  marketTypeId: z.string(),
});

const builder = z.strictObject({
  type: z.literal('builder'),
  ...competition,
  eventId: z.string(),
  price,
  selections: z.array(leg).min(1),
});

const combination = z.strictObject({
  type: combinationType,
  unitStake: amountText,
  totalStake: amountText,
  combinations: z.int().positive(),
});

export const placeSchema = z.strictObject({
  currency,
  walletType,
  bet: z.strictObject({
    type: z.enum(BET_TYPES),
    combinationTypes: z.array(combination).optional(),
    unitStake: amountText.optional(),
    totalPrice: z.number().optional(),
  }),
  selections: z.array(z.discriminatedUnion('type', [plain, builder])).min(1),
  interrelated: z.array(z.array(refid)).optional(),
  multiwin: z.literal(true).optional(),
  ticketCount: z.int().min(1).max(MAX_TICKETS).optional(),
  localization: z.strictObject({ locale: z.enum(['pl', 'en']) }),
  acceptedOddsChange: z.enum(['NONE', 'ALL', 'HIGHER']),
  extras: z.strictObject({ freebetId: z.string() }).optional(),
});

/** Checks the members that are only there when their case applies, and reads the slip from them. */
export function slipOf(request: PlaceRequest): Slip {
  const { bet, selections, multiwin } = request;
  const isSystem = bet.type === 'system';
  const hasBuilder = selections.some(({ type }) => type === 'builder');
  // A system carries its stake in each combination, other bets carry one in the bet. Both end up
  // in one set, so more than one member means that the combinations disagree.
  const stakes = new Set(
    bet.combinationTypes?.map(({ unitStake }) => unitStake) ?? [bet.unitStake],
  );
  // `in` binds tighter than `===`, so this compares `isSystem` with whether the key is there. The
  // checks below are built the same way.
  demand(
    isSystem === 'combinationTypes' in bet,
    'combinationTypes goes with a system, and only there',
  );
  demand(isSystem !== 'unitStake' in bet, 'unitStake goes with every bet but a system');
  demand(stakes.size <= 1, 'all combinations have the same unitStake');
  demand(hasBuilder === 'totalPrice' in bet, 'totalPrice goes with a builder, and only there');
  demand(
    hasBuilder === 'interrelated' in request,
    'interrelated goes with a builder, and only there',
  );
  // A builder with a single leg has nothing to interrelate and drops out here. Its request still
  // needs the `interrelated` key, with an empty list.
  const related = selections
    .map((one) => (one.type === 'builder' ? one.selections.map((part) => part.refid) : []))
    .filter((refids) => refids.length > 1);
  // Sorting makes the order of the builders irrelevant, but the legs within one list must keep the
  // order they have in the selection.
  const listsOf = (lists: string[][] = []) => lists.map(String).sort().join(' ');
  demand(
    listsOf(request.interrelated) === listsOf(related),
    'interrelated lists the legs of each builder',
  );
  demand(!multiwin === !request.ticketCount, 'multiwin and ticketCount go together');
  demand(
    !multiwin || (request.walletType === 'REAL_MONEY' && !isSystem),
    'tickets are real money and no system',
  );
  demand(!request.extras || request.walletType === 'FREE_BET', 'extras goes with a free bet only');

  // An empty `combinationTypes` leaves no stake to read, so the stake becomes 0. The `banker` flag
  // counts in a system only; elsewhere it is turned to false.
  return {
    type: bet.type,
    stake: Number([...stakes][0] ?? 0),
    combinationTypes: bet.combinationTypes?.map(({ type }) => type),
    selections: selections.flatMap((selection): Slip['selections'] =>
      selection.type === 'default'
        ? [{ ...idsIn(selection.refid), banker: isSystem && selection.banker }]
        : selection.selections.map((one) => ({ ...idsIn(one.refid), betbuilder: true })),
    ),
  };
}

/** What the request repeats of the calculation must be what the calculation said. */
export function checkRepeatedFacts({ bet, selections }: PlaceRequest, entries: Entry[]) {
  // Selections and entries are paired by index from here on, and so are legs and picks, so both
  // sides must have the same length and order.
  demand(selections.length === entries.length, 'an event has one builder');
  entries.forEach(({ event, picks }, index) => {
    const sent = selections[index];
    const legs = sent?.type === 'builder' ? sent.selections : [sent];
    demand(
      sent?.sportId === event.sport.id &&
        sent.competitionId === event.plan.competition.id &&
        legs.every(
          (one, place) =>
            one?.marketTypeId === picks[place]?.market.type.id &&
            one?.outright === (event.plan.kind === 'outright'),
        ),
      `sportId, competitionId, marketTypeId or outright is not that of ${event.id}`,
    );
  });
  for (const { type, unitStake, totalStake, combinations } of bet.combinationTypes ?? []) {
    // Bankers lower the count: 2/3 with one banker among three selections is 2 bets, so at 2.50
    // each the total must read "5.00". The comparison is between texts with two decimals.
    const count = systemBets(type, entries).length;
    const stake = (count * Number(unitStake)).toFixed(2);
    demand(combinations === count && totalStake === stake, `${type} is ${count} bets for ${stake}`);
  }
}

/**
 * Cuts at the first and the last dot, which keeps dots inside the market: `e.e#18#total=2.5.12`
 * gives event `e`, market `e#18#total=2.5` and selection `12`. It relies on the `refid` pattern
 * having been checked.
 */
function idsIn(referenceId: string): PickIds {
  const [first, last] = [referenceId.indexOf('.'), referenceId.lastIndexOf('.')];
  return {
    eventId: referenceId.slice(0, first),
    marketId: referenceId.slice(first + 1, last),
    selectionId: referenceId.slice(last + 1),
  };
}
