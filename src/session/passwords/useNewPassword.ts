/*
 * Defines what the reset link and the form must hold, and posts both together as one body to set
 * the new password.
 */
import { z } from 'zod';
import { UserApiClient, useUserMutation } from '@/app/account';
import { CustomerId } from '@/app/auth';
import { PasswordSchema } from '../validation';

/** What the link in the e-mail carries. */
export const NewPasswordParams = CustomerId.extend({ verificationCode: z.string().min(1) });
export type NewPasswordParams = z.infer<typeof NewPasswordParams>;

export const NewPasswordSchema = z.strictObject({ password: PasswordSchema });

export function useNewPassword(link: NewPasswordParams) {
  return useUserMutation({
    mutationKey: ['newPassword'],
    // Status 423 means an expired link for this request, unlike in useForgotPassword, hence a text
    // of its own.
    errorCodes: () => ({ 423: 'vm_common:newPasswordForm.error.expired' }),
    mutationFn: ({ password }: z.infer<typeof NewPasswordSchema>) =>
      UserApiClient.post('/customer/account/reset-password-verify', { password, ...link }),
  });
}
