import { z } from 'zod';
import { isValidIBAN } from '@/kit/iban';

/** The account is always Polish, so the customer does not type it. */
export const COUNTRY_CODE = 'PL';

export const KycBankAccountSchema = z.object({
  value: z
    .string()
    .min(1, 'vm_common:account.accountStatus.list.bankAccount.errors.required')
    .refine(isIBANValid, 'vm_common:account.accountStatus.list.bankAccount.errors.invalid'),
});

function isIBANValid(number: string): boolean {
  const compact = number.replaceAll(' ', '');
  return isValidIBAN(compact.startsWith(COUNTRY_CODE) ? compact : COUNTRY_CODE + compact);
}
