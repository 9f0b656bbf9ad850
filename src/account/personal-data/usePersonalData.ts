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
  const { data } = useUserQuery({
    queryKey: ['personalData'],
    queryFn: () => askAccount('/customer/account/personal-data', PersonalDataResponse),
  });
  return data;
}

/** Where the customer's money comes from, as they have declared it. */
export function useIncomeSource() {
  const { data } = useUserQuery({
    queryKey: ['personalDataIncomeSource'],
    queryFn: () => fetchDefinitions([OTHER_TYPES.SOF]),
  });
  return data?.[OTHER_TYPES.SOF]?.find(({ isAccepted }) => isAccepted)?.name;
}
