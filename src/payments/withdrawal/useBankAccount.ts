import { z } from 'zod';
import { refreshKycData, useKycData } from '@/account';
import { askAccount, useUserQuery } from '@/app/account';
import { optionalFields } from '@/kit/data';

/** It goes back with the withdrawal, and tells where the money goes: by its id and number. */
const BankAccountSchema = z.object({
  accountId: z.number().optional(),
  accountNumber: z.string().optional(),
  ...optionalFields({
    accountType: z.number(),
    bankId: z.number(),
    bankName: z.string(),
    accountOwnerName: z.string(),
  }),
});
export type BankAccount = z.infer<typeof BankAccountSchema>;

/** Money goes only to an account that is "ready". */
type PayoutAccount =
  | { state: 'loading' | 'failed' | 'missing' | 'being-checked' | 'unconfirmed' }
  | { state: 'ready'; bank: BankAccount };

/** Where the customer's money goes. The platform tells of the account once it is confirmed. */
export function useBankAccount(): PayoutAccount & { refetch: () => Promise<unknown> } {
  const kyc = useKycData();
  const {
    data: bank,
    isFetching,
    refetch,
  } = useUserQuery({
    queryKey: ['bank-account'],
    queryFn: ({ signal }) =>
      askAccount('/payment/user/bank/details', BankAccountSchema, { signal }),
    enabled: kyc.bankAccountNumberVerified === true,
    failureToast: 'once-loaded',
  });

  function getAccount(): PayoutAccount {
    if (kyc.isLoadingError) return { state: 'failed' };
    // Without an answer nobody knows whether there is an account: no reason to ask for another.
    if (kyc.bankAccountNumberAdded === undefined) return { state: 'loading' };
    if (kyc.bankAccountPending) return { state: 'being-checked' };
    if (!kyc.bankAccountNumberAdded) return { state: 'missing' };
    if (!kyc.bankAccountNumberVerified) return { state: 'unconfirmed' };
    if (bank?.accountNumber) return { state: 'ready', bank };
    return { state: isFetching ? 'loading' : 'failed' };
  }
  return { ...getAccount(), refetch: () => (kyc.isLoadingError ? refreshKycData() : refetch()) };
}
