/*
 * Holds the rules of the account step and turns the accepted form into the request that creates
 * the account. Names and login are tidied first and checked afterwards. Messages are translation
 * keys, some followed by a bar and a value for the text, as in "minLength:3". That password and
 * login must differ is written once and serves both the live checklist and the schema.
 */
import { z } from 'zod';
import {
  REGULATION_TYPES,
  RegulationsAcceptedSchema,
  regulationsToSign,
  toDecision,
  type Regulation,
} from '@/session/documents';
import {
  ALPHANUMERIC_1,
  EmailSchema,
  mustBeFree,
  NO_WHITE_SPACES,
  NUMBERS,
  offerToSignIn,
  passwordReactiveErrors,
  PasswordSchema,
  POLISH_CHARS_1,
  POLISH_CHARS_2,
  SPECIAL_CHARS_1,
  SPECIAL_CHARS_2,
  STRUCTURE_1,
  STRUCTURE_2,
  STRUCTURE_3,
  STRUCTURE_4,
  STRUCTURE_5,
  STRUCTURE_6,
  UNIQUES,
} from '@/session/validation';
import type { LiveRule } from '@/ui/form';
import type { SentValues } from '../form/sentValues';

/**
 * Stands in only for an undefined nationality; an empty string would be kept.
 */
export const polandNationality = 'PL';

/**
 * Takes the password first and the login second. The comparison is exact, so a difference in case
 * is enough. An empty password fails, or the checklist would show the rule as met before anything
 * is typed.
 */
const unlikeLogin: LiveRule = {
  validator: (password, login) => password !== '' && password !== login,
  message: 'vm_common:registrationForm.password.errors.notTheSameAsUsername',
};

/** The checklist under the password, which is compared with the login. */
export const accountPasswordRules: LiveRule[] = [...passwordReactiveErrors, unlikeLogin];

/**
 * A name must match letters and must match neither forbidden nor any of misplaced. The patterns
 * are shared by all checks, so none may carry the g flag: test() would then go on from where the
 * last match ended.
 */
const NAME_PATTERNS = {
  firstName: {
    letters: POLISH_CHARS_1,
    forbidden: SPECIAL_CHARS_1,
    misplaced: [STRUCTURE_1, STRUCTURE_2, STRUCTURE_3],
  },
  lastName: {
    letters: POLISH_CHARS_2,
    forbidden: SPECIAL_CHARS_2,
    misplaced: [STRUCTURE_4, STRUCTURE_5, STRUCTURE_6],
  },
};

/**
 * The order matters twice. Tidying comes before the lengths, so ' Anna  Maria ' is measured as
 * 'Anna Maria', 10 characters. And the checks do not stop at the first failure, so the more
 * telling message has to come earlier: '' breaks both minimums and must say "required" first.
 * prefault sends a missing name through the same checks as ''.
 */
function nameSchema(field: keyof typeof NAME_PATTERNS) {
  const { letters, forbidden, misplaced } = NAME_PATTERNS[field];
  const errors = `vm_common:registrationForm.${field}.errors.`;
  // Pasted names come with accents typed apart, no-break spaces and two blanks.
  return z
    .string()
    .normalize()
    .overwrite((name) => name.replace(/\s+/g, ' '))
    .trim()
    .min(1, `${errors}required`)
    .min(3, `${errors}minLength|minLength:3`)
    .max(45, `${errors}maxLength|maxLength:45`)
    .refine((name) => !NUMBERS.test(name), `${errors}noNumbers`)
    .refine((name) => !forbidden.test(name), `${errors}noSpecialChars`)
    .refine((name) => !misplaced.some((place) => place.test(name)), `${errors}invalidStructure`)
    .regex(letters, `${errors}onlyPolishChars`)
    .prefault('');
}

/**
 * The length of 3 to 24 is counted after trimming, so blanks around the login do no harm while one
 * inside it is refused. The question whether it is free makes parsing asynchronous.
 */
const LoginNameSchema = z
  .string()
  .trim()
  .min(1, 'vm_common:registrationForm.username.errors.required')
  .min(3, 'vm_common:registrationForm.username.errors.minLength|minLength:3')
  .max(24, 'vm_common:registrationForm.username.errors.maxLength|maxLength:24')
  .regex(NO_WHITE_SPACES, 'vm_common:registrationForm.username.errors.noWhiteSpaces')
  .regex(ALPHANUMERIC_1, 'vm_common:registrationForm.username.errors.onlyAlphanumeric')
  .superRefine(
    mustBeFree(UNIQUES.LOGIN_NAME, {
      taken: 'vm_common:registrationForm.username.errors.usernameTaken',
      // Runs as part of validation, in addition to the message under the field.
      onTaken: () =>
        offerToSignIn('vm_common:registrationForm.username.errors.usernameTakenSnackbar'),
    }),
  )
  .prefault('');

/**
 * The last rule sees the parsed values, so the password is compared with the trimmed login. Its
 * path puts the message under the password.
 */
export const AccountSchema = z
  .strictObject({
    firstName: nameSchema('firstName'),
    lastName: nameSchema('lastName'),
    gender: z.enum(['MALE', 'FEMALE'], 'vm_common:registrationForm.gender.errors.required'),
    loginName: LoginNameSchema,
    password: PasswordSchema,
    email: EmailSchema,
    nationality: z.string().default(polandNationality),
    regulations: RegulationsAcceptedSchema,
  })
  .refine(({ loginName, password }) => unlikeLogin.validator(password, loginName), {
    path: ['password'],
    message: unlikeLogin.message,
  });

export type AccountValues = z.infer<typeof AccountSchema>;

/** What the box names, and so what must have loaded before anybody can agree to it. */
export const DOCUMENTS_TO_ACCEPT = [
  REGULATION_TYPES.REGULATIONS_TERMS_AND_CONDITIONS,
  REGULATION_TYPES.REGULATIONS_RESPONSIBLE_GAMBLING,
  REGULATION_TYPES.REGULATIONS_PRIVACY_POLICY,
];

/** The request that creates the account. The one ticked box counts as a yes to every document. */
export function toAccountRequest(form: AccountValues, documents: Record<string, Regulation>) {
  // Consents are made from the documents at hand at this moment, so these must have loaded before;
  // each gets the same answer. The field regulations itself is not sent.
  return {
    firstName: form.firstName,
    lastName: form.lastName,
    gender: form.gender,
    loginName: form.loginName,
    password: form.password,
    email: form.email,
    nationality: form.nationality,
    consents: regulationsToSign(documents).map((doc) => toDecision(doc, form.regulations)),
  } satisfies SentValues<AccountValues, 'regulations'>;
}
