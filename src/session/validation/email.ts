import { z } from 'zod';
import { AUTH_ROUTES } from '@/app/routes';
import { showToast } from '@/kit/toasts';
import { EMAIL, NO_WHITE_SPACES } from './patterns';
import { isFieldUnique, UNIQUES } from './uniqueness';

const isEmailFree = isFieldUnique(UNIQUES.EMAIL);

export const ZodBaseEmail = z
  .string()
  .min(1, 'vm_common:registrationForm.email.errors.required')
  .regex(EMAIL, 'vm_common:registrationForm.email.errors.invalidStructure');

/** The address of a new account: also not yet registered. */
export const EmailSchema = ZodBaseEmail.regex(
  NO_WHITE_SPACES,
  'vm_common:registrationForm.email.errors.noWhitepaceOnly',
)
  .refine(async (email) => {
    const isFree = await isEmailFree(email);
    if (!isFree) offerToSignIn();
    return isFree;
  }, 'vm_common:registrationForm.email.errors.emailTaken')
  // Not `default`, which would let a missing address pass unchecked.
  .prefault('');

function offerToSignIn(): void {
  showToast.error('vm_common:registrationForm.email.errors.emailTakenSnackbar', {
    links: {
      0: {
        text: 'vm_common:registrationForm.snackbarFieldTaken.login',
        href: AUTH_ROUTES.LOGIN.path,
        hideOnPress: true,
      },
      1: {
        text: 'vm_common:registrationForm.snackbarFieldTaken.recoverYourPassword',
        href: AUTH_ROUTES.FORGOT_PASSWORD.path,
        hideOnPress: true,
      },
    },
  });
}
