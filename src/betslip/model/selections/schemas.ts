import { z } from 'zod';
import { getLanguage } from '@/app/i18n';
import { listOf, optionalFields } from '@/kit/data';
import { replaceVsWithDash } from '@/offer/names';
import { EventID, MarketID, prepareRefIdFromIds, SelectionID } from '@/vocabulary';
import { betSlipStatuses } from '../vocabulary';

const BetSlipPrice = z
  .number()
  .nullish()
  .transform((price) => price ?? 0);

const BetSlipEventName = z
  .object(
    optionalFields({ name: z.string(), localizedName: z.object({ pl: z.string().optional() }) }),
  )
  .nullish()
  .transform((names) => {
    const name = (getLanguage() === 'pl' && names?.localizedName?.pl) || names?.name;
    return replaceVsWithDash(name) ?? '';
  });

const eventMembers = {
  eventId: EventID,
  /** The price of the event's part of the bet: for a bet builder that of all its legs together. */
  totalPrice: BetSlipPrice,
  sportId: z.string(),
  competitionId: z.string(),
  eventName: BetSlipEventName,
  fantasy: z.boolean(),
  outright: z
    .boolean()
    .nullish()
    .transform((isOutright) => isOutright ?? false),
  ...optionalFields({
    competitionNodeId: z.string(),
    sportNodeId: z.string(),
    categoryNodeId: z.string(),
    date: z.union([z.string(), z.number()]).pipe(z.coerce.date()),
  }),
};

/** A status that is new to the app says only that the selection is no longer simply open. */
const SelectionStatus = z.enum(betSlipStatuses).catch(betSlipStatuses.SUSPENDED);

const selectionMembers = {
  price: BetSlipPrice,
  marketTypeId: z.string(),
  marketName: z.string(),
  selectionName: z.string(),
  selectionStatus: SelectionStatus,
};

const selectionIds = { marketId: MarketID, selectionId: SelectionID };

export const PricedSelection = z.object({
  ...eventMembers,
  ...selectionMembers,
  type: z.enum(['default', 'builder']),
  refId: z.string(),
  eventName: z.string(),
});
export type PricedSelection = z.infer<typeof PricedSelection>;

/**
 * A selection that the server has priced, as the slip keeps and saves it. Bankers are the customer's
 * choice, whatever the server echoes.
 */
export const BetSlipSelection = PricedSelection.extend({ banker: z.boolean().default(false) });
export type BetSlipSelection = z.infer<typeof BetSlipSelection>;

const PlainEntry = z.object({
  type: z.literal('default'),
  ...eventMembers,
  ...selectionMembers,
  ...selectionIds,
});

const BuilderEntry = z.object({
  type: z.literal('builder'),
  ...eventMembers,
  selections: z.array(z.object({ ...selectionMembers, ...selectionIds })),
});

/** One record for each plain selection, then one for each leg of the bet builders. */
export const BetSlipSelections = z
  .array(z.discriminatedUnion('type', [PlainEntry, BuilderEntry]))
  .transform((entries): PricedSelection[] => [
    ...entries.filter((entry) => entry.type === 'default').map(withRefId),
    ...entries
      .filter((entry) => entry.type === 'builder')
      .flatMap(({ selections, ...event }) =>
        selections.map((leg) => withRefId({ ...leg, ...event })),
      ),
  ]);

export const BetSlipSelectionUpdate = z
  .object({
    eventId: EventID,
    ...selectionIds,
    price: BetSlipPrice,
    totalPrice: BetSlipPrice,
    selectionStatus: SelectionStatus,
  })
  .transform(withRefId);
export type BetSlipSelectionUpdate = z.infer<typeof BetSlipSelectionUpdate>;

/** The prices of the margin-zero partners. */
export const BetSlipAdditionalMarginSelections = listOf(
  z.object({ eventId: EventID, price: BetSlipPrice }),
)
  .nullish()
  .transform((selections) => selections ?? []);

function withRefId<T extends { eventId: string; marketId: string; selectionId: string }>({
  marketId,
  selectionId,
  ...rest
}: T) {
  return { ...rest, refId: prepareRefIdFromIds(rest.eventId, marketId, selectionId) };
}
