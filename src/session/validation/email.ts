import { z } from 'zod';
import { offerToSignIn } from './offerToSignIn';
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
    if (!isFree) offerToSignIn('vm_common:registrationForm.email.errors.emailTakenSnackbar');
    return isFree;
  }, 'vm_common:registrationForm.email.errors.emailTaken')
  // Not `default`, which would let a missing address pass unchecked.
  .prefault('');
