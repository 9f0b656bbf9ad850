import type { SelectionRecord } from '../records/eventItem';

type Priced = Pick<SelectionRecord, 'price' | 'segments'>;

/** The favourite first; selections without a readable price last. */
export function sortSelectionsByPrice<S extends Priced>(selections: readonly S[]): S[] {
  return [...selections].sort((a, b) => priceOf(a) - priceOf(b));
}

function priceOf({ segments, price }: Priced) {
  return Number(segments?.DEFAULT?.price) || Number(price) || Number.MAX_VALUE;
}
