import { z } from 'zod';
import { refreshKycData, useKycData } from '@/account';
import { askAccount, useUserQuery } from '@/app/account';

const BankAccountSchema = z.object({
  accountId: z.number().optional(),
  accountNumber: z.string().optional(),
  accountType: z.number().optional(),
  bankId: z.number().optional(),
  bankName: z.string().optional(),
  accountOwnerName: z.string().optional(),
});
export type BankAccount = z.infer<typeof BankAccountSchema>;

/** Where the customer's money goes. The platform tells of the account once it is verified. */
export function useBankAccount() {
  const kyc = useKycData();
  const { bankAccountNumberAdded, bankAccountNumberVerified = false } = kyc;
  const {
    data: bank,
    isFetching,
    isLoadingError,
    refetch,
  } = useUserQuery({
    queryKey: ['bank-account'],
    queryFn: ({ signal }) =>
      askAccount('/payment/user/bank/details', BankAccountSchema, { signal }),
    enabled: bankAccountNumberVerified,
    isToldOnScreen: true,
  });
  // Without an answer nobody knows whether there is an account: no reason to ask for another.
  const isUnknown = bankAccountNumberAdded === undefined;
  return {
    isLoading: isUnknown || isFetching,
    isLoadingError: kyc.isLoadingError || isLoadingError,
    refetch: () => (kyc.isLoadingError ? refreshKycData() : refetch()),
    isAdded: bankAccountNumberAdded,
    bank,
  };
}
