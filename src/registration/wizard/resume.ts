import { useRoute } from '@react-navigation/core';
import { z } from 'zod';
import { UserApiClient, useUserQuery } from '@/app/account';
import { AuthLoginData } from '@/app/auth';
import { REGISTRATION_TYPES } from './stepsData';
import type { FinishedStep } from './wizard';

const text = z.string().nullable();

/** Every member must be there; most say nothing yet. */
const PartialRegistrationSchema = z.object({
  loginName: text,
  email: text,
  firstName: text,
  lastName: text,
  status: text,
  gender: text,
  nationality: text,
  mobile: text,
  personalIdentificationNumber: text,
  dateOfBirth: text,
  address: text,
  postalCode: text,
  city: text,
  countryCode: text,
  mobileVerified: z.boolean().nullable(),
  ...AuthLoginData.partial().shape,
});

type Link = z.infer<typeof AuthLoginData>;

/** Where an unfinished sign-up goes on, with the account step as if it had just been done. */
export interface ResumedSignUp {
  step: number;
  finished: FinishedStep;
}

/** The link of a new sign-up, or a broken one, resumes nothing. */
export function readResumeLink(params: unknown): Link | undefined {
  const link = AuthLoginData.safeParse(params).data;
  return link?.customerId && link.token ? link : undefined;
}

export function resumeSignUp(answer: unknown, link: Link): ResumedSignUp {
  const { nationality, firstName, lastName, email, mobile, customerId, token } =
    PartialRegistrationSchema.parse(answer);
  return {
    step: REGISTRATION_TYPES.indexOf(mobile ? 'verification_methods' : 'phone_number'),
    finished: {
      type: 'account',
      formData: {
        nationality: nationality ?? undefined,
        firstName: firstName ?? undefined,
        lastName: lastName ?? undefined,
        email: email ?? undefined,
      },
      responseData: { customerId: customerId ?? link.customerId, token: token ?? link.token },
    },
  };
}

/** Asks once for each screen that is opened: a later answer would drop what has been typed since. */
export function useResumedSignUp() {
  const link = readResumeLink(useRoute().params);
  const { data, isPending, isLoadingError, refetch } = useUserQuery({
    queryKey: ['registration-partial', link?.token],
    queryFn: async () => link && resumeSignUp(await fetchSignUp(link), link),
    enabled: Boolean(link),
    staleTime: Infinity,
    isToldOnScreen: true,
    gcTime: 0,
  });
  return {
    resumed: data,
    isResuming: Boolean(link) && isPending,
    hasFailed: isLoadingError,
    refetch,
  };
}

async function fetchSignUp({ customerId, token }: Link): Promise<unknown> {
  return (await UserApiClient.get(`/register/get/${customerId}`, { params: { token } })).data;
}
