import { z } from 'zod';
import { mustBeFree, NOT_NUMBERS, UNIQUES } from '@/session/validation';

const NATIONAL_LENGTH = 9;

export const VERIFICATION_CODE_LENGTH = 4;

/** Polish, without the country code that the field shows before it. */
export const PhoneNumberSchema = z.strictObject({
  mobile: z
    .string()
    .min(1, 'vm_common:registrationForm.phoneNumber.errors.required')
    .regex(
      /^\d{9}$/,
      `vm_common:registrationForm.phoneNumber.errors.equalLength|equalLength:${NATIONAL_LENGTH}`,
    )
    .superRefine(
      mustBeFree(UNIQUES.MOBILE_NUMBER, {
        taken: 'vm_common:registrationForm.phoneNumber.errors.phoneNumberTaken',
      }),
    )
    .prefault(''),
});
export type PhoneNumberValues = z.infer<typeof PhoneNumberSchema>;

export const VerificationCodeSchema = z.strictObject({
  verificationCode: z
    .string()
    .min(1, 'vm_common:registrationForm.phoneVerificationCode.errors.required')
    .length(
      VERIFICATION_CODE_LENGTH,
      `vm_common:registrationForm.phoneVerificationCode.errors.minLength|minLength:${VERIFICATION_CODE_LENGTH}`,
    )
    .prefault(''),
});
export type VerificationCodeValues = z.infer<typeof VerificationCodeSchema>;

/**
 * Some customers, and autofill, give the country code too. Typed key by key it is known for one only
 * once a whole number stands behind it, so until then there is room for both.
 */
export function toNationalNumber(text: string): string {
  const digits = text.replace(NOT_NUMBERS, '');
  const [countryCode = ''] = /^(?:00)?48/.exec(digits) ?? [];
  const kept = digits.slice(0, countryCode.length + NATIONAL_LENGTH);
  return kept.length === countryCode.length + NATIONAL_LENGTH
    ? kept.slice(countryCode.length)
    : kept;
}

/** "+48 600 700 800", in one piece. */
export const formatPhoneNumber = (mobile: string) =>
  `+48\u00a0${mobile.replace(/\d{3}(?=\d)/g, '$&\u00a0')}`;
