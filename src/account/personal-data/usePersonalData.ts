import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { CustomerId } from '@/app/auth';
import { fetchDefinitions, OTHER_TYPES } from '@/session/documents';

const PersonalDataResponse = CustomerId.extend({
  login: z.string(),
  name: z.string(),
  surname: z.string(),
  pesel: z.string().optional(),
  birthDate: z.number(),
  /** As the server writes it. */
  formattedBirthDate: z.string(),
  nationality: z.string(),
  email: z.string(),
  phoneNumber: z.string(),
  postCode: z.string(),
  city: z.string(),
  country: z.string(),
  /** Street and number. */
  address: z.string().optional(),
  bankAccount: z.string().optional(),
});

export function usePersonalData() {
  return useUserQuery({
    queryKey: ['personalData'],
    isToldOnScreen: true,
    queryFn: () => askAccount('/customer/account/personal-data', PersonalDataResponse),
  });
}

/** Where the customer's money comes from, as they have declared it; empty if they have not. */
export function useIncomeSource() {
  return useUserQuery({
    queryKey: ['personalDataIncomeSource'],
    isToldOnScreen: true,
    queryFn: async () => {
      const sources = (await fetchDefinitions([OTHER_TYPES.SOF]))[OTHER_TYPES.SOF];
      return sources?.find(({ isAccepted }) => isAccepted)?.name ?? '';
    },
  });
}
