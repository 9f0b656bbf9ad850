import { useCallback } from 'react';
import { z } from 'zod';
import { getPlatformCode, mayPass, UserApiClient, useUserMutation } from '@/app/account';

/** What the link of the e-mail carries. */
export const VerifyEmailSchema = z.object({
  customerId: z.string().regex(/^\d+$/).transform(Number),
  activationCode: z.string().min(1),
});

type Request = z.infer<typeof VerifyEmailSchema>;

/** Whether the address is confirmed. "unknown": no answer has come. */
export type Verdict = 'confirmed' | 'refused' | 'unknown';

export function useVerifyEmail() {
  const { mutateAsync } = useUserMutation({
    mutationKey: ['verify-email'],
    // The screen tells it.
    failureToast: 'with-reason',
    throwError: true,
    mutationFn: (request: Request) => UserApiClient.post('/register/email-verification', request),
  });
  return useCallback(
    (request: Request): Promise<Verdict> =>
      mutateAsync(request).then(
        () => 'confirmed',
        // Whatever code the platform itself gives is its last word on the link, a 500 too.
        (error) => (mayPass(error) && !getPlatformCode(error) ? 'unknown' : 'refused'),
      ),
    [mutateAsync],
  );
}
