// The steps of a sign-up, and what each leaves behind for the later ones.
import type { z } from 'zod';
import type { AuthLoginData } from '@/app/auth';
import type { LimitItem, LimitRequest, LimitsFormValues } from '@/limit-rules';
import type { ConsentAnswers, toConsents } from '@/session/consents';
import type { AccountValues, toAccountRequest } from '../account/accountSchema';
import type { toIdentity, VerificationMethodValues } from '../identity/identitySchemas';
import type { IncomeSourceValues, toIncomeDeclaration } from '../income/incomeSchema';
import type { PhoneNumberValues, VerificationCodeValues } from '../phone/phoneSchemas';

/** In the order in which a customer meets them. */
export const REGISTRATION_TYPES = [
  'account',
  'phone_number',
  'confirmation_code',
  'verification_methods',
  'consents',
  'research_consents',
  'income_source',
  'limits',
] as const;

export type StepType = (typeof REGISTRATION_TYPES)[number];

interface Contents<Values, Sent = undefined, Answer = undefined> {
  formData: Values;
  formDataWithEffects: Sent;
  responseData: Answer;
}

interface StepContents {
  /** A resumed sign-up knows only some of the values. */
  account: Contents<
    Partial<AccountValues>,
    ReturnType<typeof toAccountRequest>,
    z.infer<typeof AuthLoginData>
  >;
  phone_number: Contents<PhoneNumberValues>;
  confirmation_code: Contents<VerificationCodeValues>;
  verification_methods: Contents<VerificationMethodValues, ReturnType<typeof toIdentity>>;
  consents: Contents<ConsentAnswers, ReturnType<typeof toConsents>>;
  research_consents: Contents<ConsentAnswers, ReturnType<typeof toConsents>>;
  /** Its answer signs the new customer in. */
  income_source: Contents<
    IncomeSourceValues,
    ReturnType<typeof toIncomeDeclaration>,
    { token?: string }
  >;
  /** Its answer says of each limit whether it was taken. */
  limits: Contents<LimitsFormValues, LimitRequest[], LimitItem[]>;
}

export interface RegistrationStepData<Type extends StepType> {
  /** As typed: it fills the form again when the customer comes back. */
  formData: StepContents[Type]['formData'];
  /** What the account platform gets of it, now or with a later step. */
  formDataWithEffects?: StepContents[Type]['formDataWithEffects'];
  /** What is kept of the platform's answer. */
  responseData?: StepContents[Type]['responseData'];
}

export type StepsData = { readonly [Type in StepType]?: RegistrationStepData<Type> };
