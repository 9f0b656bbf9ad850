import { z } from 'zod';
import { useAuthStore } from '@/app/auth';
import { passwordReactiveErrors, PasswordSchema } from '@/session/validation';
import type { LiveRule } from '@/ui/form';

const newnessRules: LiveRule[] = [
  {
    validator: (next, old) => next !== old,
    message: 'vm_common:newPasswordForm.password.errors.notTheSameAsOldPassword',
  },
  {
    validator: (next) => next.toLowerCase() !== getLogin().toLowerCase(),
    message: 'vm_common:registrationForm.password.errors.notTheSameAsUsername',
  },
];

/** The checklist under the new password, which is compared with the old one. */
export const passwordChangeReactiveErrors: LiveRule[] = [
  ...passwordReactiveErrors,
  ...newnessRules,
];

/** Whether the old password is right, only the server can say. */
export const PasswordChangeSchema = z
  .strictObject({ newValue: PasswordSchema, oldValue: z.string().trim() })
  .superRefine(({ newValue, oldValue }, context) => {
    const broken = newnessRules.find(({ validator }) => !validator(newValue, oldValue));
    if (broken) context.addIssue({ code: 'custom', path: ['newValue'], message: broken.message });
  });

export type PasswordChangeValues = z.infer<typeof PasswordChangeSchema>;

function getLogin() {
  return useAuthStore.getState().user?.login ?? '';
}
