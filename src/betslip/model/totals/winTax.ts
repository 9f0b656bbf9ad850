import { getCurrencyFormat } from '@/app/format';

/** Taken from every stake. */
export const BASE_TAX_PERCENT = 12;

/** What the slip and the placed bet both say about a return and the tax on it. */
export function describeWinTax(potentialReturn: number, tax: number) {
  return {
    /** The tax as a whole percentage of the return. */
    potentialWinTax: potentialReturn === 0 ? 0 : Math.round((tax / potentialReturn) * 100),
    maxPotentialReturn: getCurrencyFormat(potentialReturn),
    maxPotentialReturnTax: getCurrencyFormat(tax),
    hasPotentialReturnTax: tax !== 0,
  };
}
