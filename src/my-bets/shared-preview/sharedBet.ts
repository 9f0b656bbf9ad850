import { z } from 'zod';
import { MyBetSlip } from '../model/schemas';

export type SharedBetOutcome = { type: 'SUCCESS'; slip: MyBetSlip } | { type: 'NO_DATA' | 'ERROR' };

const Members = z.record(z.string(), z.unknown());
const list = z.array(Members).catch([]);

/** Only what is reshaped here; the members themselves pass the bet's own schema afterwards. */
const Reply = z.looseObject({
  entityId: z.union([z.string().min(1), z.number()]),
  bets: z.tuple([z.looseObject({ combinationTypes: list })], z.unknown()),
  events: list,
  selections: list,
  settlement: Members.catch({}),
});

/** An unknown bet is answered with an empty body, not with a status. */
export function readSharedBet(body: unknown): SharedBetOutcome {
  if (!body || (typeof body === 'object' && Object.keys(body).length === 0)) {
    return { type: 'NO_DATA' };
  }
  const { data: reply } = Reply.safeParse(body);
  return reply ? { type: 'SUCCESS', slip: combineSharedMyBetData(reply) } : { type: 'ERROR' };
}

/** The gateway tells a bet in a form of its own; the card reads that of the socket. */
function combineSharedMyBetData(reply: z.output<typeof Reply>) {
  const [bet] = reply.bets;
  return MyBetSlip.parse({
    ...reply,
    events: reply.events.map((event) => {
      const leg = reply.selections.find(({ eventId }) => eventId === event.eventId);
      const fixture = { ...event, path: { sportId: leg?.sportId } };
      return { eventId: event.eventId, fantasy: event.fantasy, fixture };
    }),
    bet: {
      ...bet,
      cashout: { cashout: { cashoutAmount: bet.cashoutReturn } },
      combinationTypes: bet.combinationTypes.map(({ type, betUnitCount, folds }) => ({
        type,
        typeInfo: { combinations: betUnitCount, folds },
      })),
      settlement: { selectionState: reply.settlement.betLegState },
    },
  });
}
