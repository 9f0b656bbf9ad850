import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { listOf, optionalFields } from '@/kit/data';
import { OTHER_TYPES } from '@/session/documents';

const PersonalDataResponse = z.object(
  optionalFields({
    name: z.string(),
    surname: z.string(),
    pesel: z.string(),
    /** As the server writes it. */
    formattedBirthDate: z.string(),
    postCode: z.string(),
    city: z.string(),
    country: z.string(),
    /** Street and number. */
    address: z.string(),
    bankAccount: z.string(),
  }),
);

const IncomeSource = z.object({
  definitionName: z.string(),
  ...optionalFields({ isAccepted: z.boolean() }),
});

/** Any source may be the customer's, so an odd one must not cost the others. */
const IncomeSourcesResponse = z.object({ SOF: listOf(IncomeSource).optional() });

export function usePersonalData() {
  return useUserQuery({
    queryKey: ['personalData'],
    failureToast: 'once-loaded',
    queryFn: () => askAccount('/customer/account/personal-data', PersonalDataResponse),
  });
}

/** Where the customer's money comes from, as they have declared it; empty if they have not. */
export function useIncomeSource() {
  return useUserQuery({
    queryKey: ['personalDataIncomeSource'],
    failureToast: 'once-loaded',
    queryFn: async () => {
      const path = `/customer/consents/containers/${OTHER_TYPES.SOF}`;
      const { SOF: sources } = await askAccount(path, IncomeSourcesResponse);
      return sources?.find(({ isAccepted }) => isAccepted)?.definitionName ?? '';
    },
  });
}
