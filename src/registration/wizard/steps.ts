import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import type { z } from 'zod';
import { X_ODDS_SESSION } from '@/app/account';
import { AuthLoginData } from '@/app/auth';
import { documentRequest } from '@/identity-documents';
import { isRecord } from '@/kit/data';
import {
  areLimitsLoaded,
  LimitsFormSchema,
  LimitsFormSchemaWithEffects,
  LimitsAnswer,
} from '@/limit-rules';
import {
  CONSENTS_KEYS,
  ConsentsSchema,
  RESEARCH_CONSENTS_KEYS,
  ResearchConsentsSchema,
  toConsents,
} from '@/session/consents';
import {
  areRegulationsLoaded,
  REGULATION_TYPES,
  type Regulation,
  reloadRegulations,
} from '@/session/documents';
import {
  AccountSchema,
  DOCUMENTS_TO_ACCEPT,
  polandNationality,
  toAccountRequest,
} from '../account/accountSchema';
import {
  toIdentity,
  VerificationMethodBirthDateSchema,
  VerificationMethodPeselSchema,
} from '../identity/identitySchemas';
import { IncomeSourceSchema, toIncomeDeclaration } from '../income/incomeSchema';
import { areIncomeSourcesLoaded } from '../income/useIncomeSources';
import { PhoneNumberSchema, VerificationCodeSchema } from '../phone/phoneSchemas';
import type { RegistrationStepData, StepsData, StepType } from './stepsData';

type Documents = Record<string, Regulation>;

/** Where the sign-up comes from: the phone, and the affiliate who is owed it. */
interface SignUpOrigin {
  browser: string;
  channel: string;
  device: string;
  bTagText?: string;
}

export interface RegistrationStep<Type extends StepType> {
  getSchema(stepsData: StepsData): z.ZodObject;
  /** What the page shows for the customer to agree to or choose from, and may have failed to load. */
  content?: {
    isLoaded: (stepsData: StepsData) => boolean;
    /** Asks again for content of which a part has loaded. What is missing whole is asked for anyway. */
    reload?: () => Promise<void>;
    /** The field whose error says that the content has loaded only now. */
    field?: string;
  };
  /** Of the documents that `getEffects` needs. An empty list stands for all that have a file. */
  containers?: readonly string[];
  getEffects?(
    formData: RegistrationStepData<Type>['formData'],
    documents: Documents,
  ): RegistrationStepData<Type>['formDataWithEffects'];
  /** A step without one is sent along with a later step. */
  getRequest?(
    step: RegistrationStepData<Type>,
    stepsData: StepsData,
    origin: SignUpOrigin,
  ): AxiosRequestConfig;
  getResponseData?(answer: AxiosResponse<unknown>): RegistrationStepData<Type>['responseData'];
  allowStepBack?: boolean;
}

export const REGISTRATION_STEPS: { readonly [Type in StepType]: RegistrationStep<Type> } = {
  account: {
    getSchema: () => AccountSchema,
    content: {
      isLoaded: () => areRegulationsLoaded(DOCUMENTS_TO_ACCEPT),
      reload: reloadRegulations,
      field: 'regulations',
    },
    containers: [],
    getEffects: toAccountRequest,
    getRequest: (step) => ({ method: 'post', url: '/register', data: step.formDataWithEffects }),
    getResponseData: ({ data }) => AuthLoginData.parse(data),
  },

  phone_number: {
    getSchema: () => PhoneNumberSchema,
    getRequest: ({ formData }) => codeRequest(formData.mobile),
  },

  confirmation_code: {
    getSchema: () => VerificationCodeSchema,
    getRequest: ({ formData }, stepsData) => ({
      method: 'post',
      url: '/register/verify-code',
      data: {
        customerId: newCustomerOf(stepsData).customerId,
        ...stepsData.phone_number?.formData,
        ...formData,
      },
    }),
    allowStepBack: true,
  },

  verification_methods: {
    getSchema: (stepsData) =>
      isRegistrationPoland(stepsData)
        ? VerificationMethodPeselSchema
        : VerificationMethodBirthDateSchema,
    getEffects: toIdentity,
    getRequest({ formData }, stepsData) {
      const { customerId, token } = newCustomerOf(stepsData);
      const document = { ...formData.document, documentFiles: [] };
      return documentRequest(document, { customerId, headers: { [X_ODDS_SESSION]: token } });
    },
  },

  consents: {
    getSchema: () => ConsentsSchema,
    containers: CONSENTS_KEYS,
    getEffects: toConsents,
  },

  research_consents: {
    getSchema: () => ResearchConsentsSchema,
    containers: RESEARCH_CONSENTS_KEYS,
    getEffects: toConsents,
    allowStepBack: true,
  },

  income_source: {
    getSchema: () => IncomeSourceSchema,
    content: { isLoaded: areIncomeSourcesLoaded },
    containers: [REGULATION_TYPES.PEP],
    getEffects: toIncomeDeclaration,
    getRequest: ({ formDataWithEffects: income }, stepsData, { bTagText, ...device }) => ({
      method: 'put',
      url: '/register',
      data: {
        promoCode: income?.promoCode,
        country: stepsData.account?.formData.nationality,
        consents: [
          ...(income?.consents ?? []),
          ...(stepsData.consents?.formDataWithEffects?.consents ?? []),
          ...(stepsData.research_consents?.formDataWithEffects?.consents ?? []),
        ],
        ...newCustomerOf(stepsData),
        ...stepsData.phone_number?.formData,
        ...stepsData.verification_methods?.formDataWithEffects,
        ...(bTagText && { bTagText }),
        ...device,
      },
    }),
    // The session of the new customer, whom the welcome sheet signs in with this record.
    getResponseData: ({ data, headers }) => ({
      ...(isRecord(data) && data),
      token: headers[X_ODDS_SESSION],
    }),
    allowStepBack: true,
  },

  limits: {
    getSchema: () => LimitsFormSchema,
    content: {
      isLoaded: ({ income_source }) => areLimitsLoaded(income_source?.responseData?.token),
    },
    getEffects: (formData) => LimitsFormSchemaWithEffects.parse(formData),
    getRequest: ({ formDataWithEffects }, { income_source }) => ({
      method: 'put',
      url: '/customer/limits',
      data: formDataWithEffects,
      headers: { [X_ODDS_SESSION]: income_source?.responseData?.token },
    }),
    getResponseData: ({ data }) => LimitsAnswer.parse(data).data,
  },
};

/** Sends the text message with the code, the first time and again. */
export function codeRequest(mobile?: string): AxiosRequestConfig {
  return { method: 'post', url: '/register/send-verification-code', data: { mobile } };
}

export function isRegistrationPoland({ account }: StepsData): boolean {
  return account?.formData.nationality === polandNationality;
}

function newCustomerOf({ account }: StepsData) {
  if (!account?.responseData) throw new Error('No account has been opened');
  return account.responseData;
}
