import { useCallback } from 'react';
import { z } from 'zod';
import { UserApiClient, useUserMutation } from '@/app/account';
import { isRefusal } from '@/app/money';

/** What the link of the e-mail carries. */
export const VerifyEmailSchema = z.object({
  customerId: z.string().regex(/^\d+$/).transform(Number),
  activationCode: z.string().min(1),
});

type Request = z.infer<typeof VerifyEmailSchema>;

/** Whether the address is confirmed. "unknown": no answer has come, or none about the link. */
export type Verdict = 'confirmed' | 'refused' | 'unknown';

export function useVerifyEmail() {
  const { mutateAsync } = useUserMutation({
    mutationKey: ['verify-email'],
    // The screen tells it.
    errorCodes: () => ({ default: () => undefined }),
    throwError: true,
    mutationFn: (request: Request) => UserApiClient.post('/register/email-verification', request),
  });
  return useCallback(
    (request: Request): Promise<Verdict> =>
      mutateAsync(request).then(
        () => 'confirmed',
        (error) => (isRefusal(error) ? 'refused' : 'unknown'),
      ),
    [mutateAsync],
  );
}
