import { useId, useState } from 'react';
import { z } from 'zod';
import { mayPass, UserApiClient, useUserQuery } from '@/app/account';
import { AuthLoginData, type UnfinishedSignUp, useUnfinishedSignUp } from '@/app/auth';
import { optionalFields } from '@/kit/data';
import { useFocusEffect } from '@/kit/focus';
import { REGISTRATION_TYPES } from './stepsData';
import type { FinishedStep } from './wizard';

/** Most of it says nothing yet. The nationality decides what the later steps ask for. */
const PartialRegistrationSchema = z.object({
  nationality: z.string().nullable(),
  ...optionalFields({
    email: z.string(),
    firstName: z.string(),
    lastName: z.string(),
    mobile: z.string(),
    ...AuthLoginData.shape,
  }),
});

/** Where an unfinished sign-up goes on, with the account step as if it had just been done. */
export interface ResumedSignUp {
  step: number;
  finished: FinishedStep;
}

export function resumeSignUp(answer: unknown, signUp: UnfinishedSignUp): ResumedSignUp {
  const { nationality, firstName, lastName, email, mobile, customerId, token } =
    PartialRegistrationSchema.parse(answer);
  return {
    step: REGISTRATION_TYPES.indexOf(mobile ? 'verification_methods' : 'phone_number'),
    finished: {
      type: 'account',
      formData: {
        nationality: nationality ?? undefined,
        firstName,
        lastName,
        email,
      },
      responseData: { customerId: customerId ?? signUp.customerId, token: token ?? signUp.token },
    },
  };
}

/** Asks once for each screen that is opened: a later answer would drop what has been typed since. */
export function useResumedSignUp() {
  const { signUp: offered } = useUnfinishedSignUp();
  const [signUp, setSignUp] = useState(offered);
  // The screen in view takes it away: a registration that is opened over this one begins anew, since
  // it may be somebody else's.
  useFocusEffect(() => {
    if (!offered) return;
    setSignUp(offered);
    useUnfinishedSignUp.setState({ signUp: undefined });
  }, [offered]);

  const screen = useId();
  const { data, isPending, isLoadingError, refetch } = useUserQuery({
    queryKey: ['registration-partial', signUp?.token, screen],
    queryFn: async () => signUp && fetchSignUp(signUp),
    enabled: Boolean(signUp),
    staleTime: Infinity,
    failureToast: 'once-loaded',
    gcTime: 0,
  });
  const isRefused = data === 'refused';
  return {
    resumed: isRefused ? undefined : data,
    isResuming: Boolean(signUp) && isPending,
    hasFailed: isLoadingError,
    /** It is finished by now, or its token is too old. Only another sign-in can tell. */
    isRefused,
    refetch,
  };
}

async function fetchSignUp(signUp: UnfinishedSignUp): Promise<ResumedSignUp | 'refused'> {
  const { customerId, token } = signUp;
  try {
    const { data } = await UserApiClient.get(`/register/get/${customerId}`, { params: { token } });
    return resumeSignUp(data, signUp);
  } catch (error) {
    if (mayPass(error)) throw error;
    return 'refused';
  }
}
