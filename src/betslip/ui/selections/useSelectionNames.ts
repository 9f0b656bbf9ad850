import type { PricedSelection } from '@/betslip/model';
import { useNamesInLanguage } from '@/offer/market-types';
import { decodeRefId } from '@/vocabulary';

/** Gives what the slip calls a selection and its market. */
export function useSelectionNames() {
  const namesOf = useNamesInLanguage();
  return (selection: PricedSelection) => namesOf({ ...selection, ...decodeRefId(selection.refId) });
}

/** What a sentence calls a pick: "Iskra Dolina - Grom Wola (Remis)". */
export const pickInSentence = (match = '', pick = '') => (match ? `${match} (${pick})` : pick);
