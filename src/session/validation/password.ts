import { z } from 'zod';
import {
  ALPHANUMERIC_2,
  AT_LEAST_ONE_LOWERCASE,
  AT_LEAST_ONE_NUMBER,
  AT_LEAST_ONE_SPECIAL_CHAR,
  AT_LEAST_ONE_UPPERCASE,
} from './patterns';

const matches = (pattern: RegExp) => (password: string) => pattern.test(password);

/** The checklist under a field for a new password. */
export const passwordReactiveErrors = [
  {
    validator: (password: string) => password.length >= 8,
    message: 'vm_common:registrationForm.password.errors.minLength|minLength:8',
  },
  {
    validator: (password: string) => password !== '' && password.length <= 20,
    message: 'vm_common:registrationForm.password.errors.maxLength|maxLength:20',
  },
  {
    validator: matches(AT_LEAST_ONE_NUMBER),
    message: 'vm_common:registrationForm.password.errors.containNumber',
  },
  {
    validator: matches(AT_LEAST_ONE_UPPERCASE),
    message: 'vm_common:registrationForm.password.errors.containUppercase',
  },
  {
    validator: matches(AT_LEAST_ONE_LOWERCASE),
    message: 'vm_common:registrationForm.password.errors.containLowercase',
  },
  {
    validator: matches(AT_LEAST_ONE_SPECIAL_CHAR),
    message: 'vm_common:registrationForm.password.errors.containSpecialChar',
  },
  {
    validator: matches(ALPHANUMERIC_2),
    message: 'vm_common:registrationForm.password.errors.onlyAlphanumeric',
  },
];

/** Made from the checklist, so that the two cannot disagree. */
export const PasswordSchema = passwordReactiveErrors.reduce(
  (schema, { validator, message }) => schema.refine(validator, message),
  z.string().trim().min(1, 'vm_common:registrationForm.password.errors.required'),
);
