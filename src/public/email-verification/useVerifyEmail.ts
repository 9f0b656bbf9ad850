import { z } from 'zod';
import { UserApiClient, useUserMutation } from '@/app/account';

/** What the link of the e-mail carries. */
export const VerifyEmailSchema = z.object({
  customerId: z.string().regex(/^\d+$/).transform(Number),
  activationCode: z.string().min(1),
});

export function useVerifyEmail() {
  return useUserMutation({
    mutationKey: ['verify-email'],
    mutationFn: (request: z.infer<typeof VerifyEmailSchema>) =>
      UserApiClient.post('/register/email-verification', request),
  });
}
