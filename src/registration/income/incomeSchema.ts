import { z } from 'zod';
import { OTHER_TYPES, REGULATION_TYPES, toDecision, type Regulation } from '@/session/documents';
import type { SentValues } from '../form/sentValues';

/**
 * Where money can come from. The step itself lists the sources that the platform names.
 * @public
 */
export const REGISTRATION_INCOME_SOURCE = {
  EMPLOYMENT_CONTRACT: 'employmentContract',
  CIVIL_LAW_CONTRACTS: 'civilLawContracts',
  RETIREMENT_OR_DISABILITY: 'retirementOrDisability',
  INHERITANCE: 'inheritance',
  DONATION: 'donation',
  SAVINGS: 'savings',
  CAPITAL_INCOMES: 'capitalIncomes',
  WINNINGS: 'winningsFromGamblingOrContests',
  OWN_BUSINESS: 'ownBusiness',
  RENTAL_OR_LEASE: 'rentalOrLease',
  SALE_OF_PROPERTY: 'saleOfProperty',
} as const;

export const IncomeSourceSchema = z.strictObject({
  promoCode: z.string().default(''),
  /** The id of the chosen source, as the select keeps it. */
  incomeSource: z.string().min(1, 'vm_common:registrationForm.incomeSource.errors.required'),
  /** A politically exposed person. */
  pep: z.enum(['EXPOSED', 'NOT_EXPOSED']).default('NOT_EXPOSED'),
});
export type IncomeSourceValues = z.infer<typeof IncomeSourceSchema>;

/** Source of funds and political exposure travel as consents. */
export function toIncomeDeclaration(
  { promoCode, incomeSource, pep }: IncomeSourceValues,
  documents: Record<string, Regulation>,
) {
  const pepDocument = documents[REGULATION_TYPES.PEP];
  if (!pepDocument) throw new Error('The declaration of political exposure has no definition');
  return {
    promoCode,
    consents: [
      { container: OTHER_TYPES.SOF, definitionId: Number(incomeSource), accepted: true },
      toDecision(pepDocument, pep === 'EXPOSED'),
    ],
  } satisfies SentValues<IncomeSourceValues, 'incomeSource' | 'pep'>;
}
