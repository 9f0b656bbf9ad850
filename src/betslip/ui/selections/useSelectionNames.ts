import type { BetSlipSelection } from '@/betslip/model';
import { useNamesInLanguage } from '@/offer/market-types';
import { decodeRefId } from '@/vocabulary';

/** What the slip calls a selection and its market. */
export function useSelectionNames(selection: BetSlipSelection | null | undefined) {
  const namesOf = useNamesInLanguage();
  return selection && namesOf({ ...selection, ...decodeRefId(selection.refId) });
}
