/*
 * Holds the rules for the identity step in two variants over one shared base, and shapes the
 * accepted values for sending. The PESEL variant derives the birth date from the number; the other
 * takes it in three typed parts. Both put the date through isAtLeast with the same minimum age,
 * and toIdentity brings both to the same dateOfBirth text.
 */
import { z } from 'zod';
import { DocumentSchema } from '@/identity-documents';
import { mustBeFree, POSTAL_CODE, UNIQUES, WHITE_SPACES_2 } from '@/session/validation';
import type { SentValues } from '../form/sentValues';
import {
  extractDateFromPesel,
  isAtLeast,
  isBirthDateValid,
  isPeselValid,
  transformThreeFieldDate,
} from './birthDate';

/**
 * Feeds both the checks and the minAge inside the messages, so the age told to the customer is the
 * age enforced.
 */
const MINIMUM_AGE = 18;
const PESEL_LENGTH = 11;

/**
 * Strict, so an unknown key is an error, in the extended schemas too. The empty prefault turns a
 * missing text into a "required" message instead of a type error.
 */
const BaseSchema = z.strictObject({
  document: DocumentSchema,
  city: z
    .string()
    .min(1, 'vm_common:registrationForm.residenceCity.errors.required')
    .max(100, 'vm_common:registrationForm.residenceCity.errors.maxLength|maxLength:100')
    .regex(WHITE_SPACES_2, 'vm_common:registrationForm.residenceCity.errors.noWhitepaceOnly')
    .prefault(''),
  postalCode: z
    .string()
    .min(1, 'vm_common:registrationForm.residencePostCode.errors.required')
    .regex(POSTAL_CODE, 'vm_common:registrationForm.residencePostCode.errors.invalidStructure')
    .prefault(''),
  address: z
    .string()
    .min(1, 'vm_common:registrationForm.residenceStreet.errors.required')
    .min(3, 'vm_common:registrationForm.residenceStreet.errors.minLength|minLength:3')
    .max(100, 'vm_common:registrationForm.residenceStreet.errors.maxLength|maxLength:100')
    .regex(WHITE_SPACES_2, 'vm_common:registrationForm.residenceStreet.errors.noWhitepaceOnly')
    .prefault(''),
});

/** For Poles, whose number says when they were born. */
export const VerificationMethodPeselSchema = BaseSchema.extend({
  personalIdentificationNumber: z
    .string()
    .min(1, 'vm_common:registrationForm.pesel.errors.required')
    .length(
      PESEL_LENGTH,
      `vm_common:registrationForm.pesel.errors.equalLength|equalLength:${PESEL_LENGTH}`,
    )
    .refine(isPeselValid, 'vm_common:registrationForm.pesel.errors.invalid')
    .refine((pesel) => {
      // A number whose date can't be read fails here as well, as there is no birthday to count
      // from.
      const born = extractDateFromPesel(pesel);
      return born !== undefined && isAtLeast(MINIMUM_AGE, born, new Date());
    }, `vm_common:registrationForm.pesel.errors.tooYoung|minAge:${MINIMUM_AGE}`)
    .superRefine(
      mustBeFree(UNIQUES.PERSONAL_IDENTIFICATION_NUMBER, {
        taken: 'vm_common:registrationForm.pesel.errors.peselTaken',
      }),
    )
    .prefault(''),
});

/**
 * One message serves all three parts, each reported on its own field.
 */
const datePart = z
  .string()
  .min(1, 'vm_common:registrationForm.dateOfBirth.errors.required')
  .prefault('');

/** For everyone else. What is wrong with the date as a whole is said of its year. */
export const VerificationMethodBirthDateSchema = BaseSchema.extend({
  dateOfBirth: z
    .object({ year: datePart, month: datePart, day: datePart })
    .superRefine((date, context) => {
      // The path is relative to dateOfBirth, so the issue lands on dateOfBirth.year.
      const complain = (message: string) =>
        context.addIssue({ code: 'custom', path: ['year'], message });
      // Taken once, so both checks below judge by the same moment even around midnight.
      const now = new Date();
      // The age is looked at only for a valid date, so one date never gets both messages.
      if (!isBirthDateValid(date, now))
        complain('vm_common:registrationForm.dateOfBirth.errors.validDateOfBirth');
      else if (!isAtLeast(MINIMUM_AGE, date, now))
        complain(`vm_common:registrationForm.dateOfBirth.errors.tooYoung|minAge:${MINIMUM_AGE}`);
    }),
});

type PeselValues = z.infer<typeof VerificationMethodPeselSchema>;
type BirthDateValues = z.infer<typeof VerificationMethodBirthDateSchema>;
/**
 * Which of the two it is shows by the presence of dateOfBirth; toIdentity relies on that.
 */
export type VerificationMethodValues = PeselValues | BirthDateValues;

/** What the registration says of the person. The document has been sent before. */
export function toIdentity({ city, postalCode, address, ...born }: VerificationMethodValues) {
  // The document remains in born, from which only named fields are copied, so it is not sent
  // again.
  const residence = { city, postalCode, address };
  if ('dateOfBirth' in born)
    return {
      ...residence,
      dateOfBirth: transformThreeFieldDate(born.dateOfBirth),
    } satisfies SentValues<BirthDateValues, 'document'>;

  const { personalIdentificationNumber } = born;
  // The date is sent beside the number it comes from: 95032101241 gives 1995-03-21. A number that
  // can't be read would leave dateOfBirth undefined.
  const date = extractDateFromPesel(personalIdentificationNumber);
  return {
    ...residence,
    personalIdentificationNumber,
    dateOfBirth: date && transformThreeFieldDate(date),
  } satisfies SentValues<PeselValues, 'document'>;
}
