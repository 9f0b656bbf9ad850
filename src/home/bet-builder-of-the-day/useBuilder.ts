import { type BetBuilderOfTheDayItem, useBetBuilderOfTheDayStoreWithEq } from '@/betslip/model';
import { writeMatch } from '@/offer/names';

export type Builder = Omit<BetBuilderOfTheDayItem, 'totalPrice'>;

/** All of a builder but its price, which only the button reads. Nothing once it has gone. */
export function useBuilder(itemId: string): Builder | undefined {
  return useBetBuilderOfTheDayStoreWithEq((state) => {
    const item = state.items.get(itemId);
    if (!item) return undefined;
    const { totalPrice: _, ...builder } = item;
    return builder;
  });
}

export const getEventName = ({ competitor1, competitor2 }: Builder) =>
  writeMatch(competitor1, competitor2);
