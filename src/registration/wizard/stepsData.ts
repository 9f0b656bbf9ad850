// The steps of a sign-up, and what each leaves behind for the later ones.

export const REGISTRATION_TYPES = {
  ACCOUNT: 'account',
  PHONE_NUMBER: 'phone_number',
  VERIFICATION_CODE: 'confirmation_code',
  VERIFICATION_METHODS: 'verification_methods',
  CONSENTS: 'consents',
  RESEARCH: 'research_consents',
  INCOME: 'income_source',
  LIMITS: 'limits',
} as const;

export type StepType = (typeof REGISTRATION_TYPES)[keyof typeof REGISTRATION_TYPES];

/** In the order in which a customer meets them. */
export const STEP_TYPES: readonly StepType[] = Object.values(REGISTRATION_TYPES);

export interface RegistrationStepData<Values = object, Output = unknown> {
  /** As typed: it fills the form again when the customer comes back. */
  formData: Values;
  /** What the form's schema makes of it for the account platform. */
  formDataWithEffects?: Output;
  /** What is kept of the platform's answer. */
  responseData: object;
}

export interface StepsData extends Partial<Record<StepType, RegistrationStepData>> {
  account?: RegistrationStepData<{ firstName?: string; nationality?: string }>;
}
