import { z } from 'zod';
import { offerToSignIn } from './offerToSignIn';
import { EMAIL, NO_WHITE_SPACES } from './patterns';
import { mustBeFree, UNIQUES } from './uniqueness';

// Keyboards put a space behind an address that they suggest.
export const ZodBaseEmail = z
  .string()
  .trim()
  .min(1, 'vm_common:registrationForm.email.errors.required')
  .regex(EMAIL, 'vm_common:registrationForm.email.errors.invalidStructure');

/** The address of a new account: also not yet registered. */
export const EmailSchema = ZodBaseEmail.regex(
  NO_WHITE_SPACES,
  'vm_common:registrationForm.email.errors.noWhitepaceOnly',
)
  .superRefine(
    mustBeFree(UNIQUES.EMAIL, {
      taken: 'vm_common:registrationForm.email.errors.emailTaken',
      onTaken: () => offerToSignIn('vm_common:registrationForm.email.errors.emailTakenSnackbar'),
    }),
  )
  // Not `default`, which would let a missing address pass unchecked.
  .prefault('');
