import { FEATURES, type FeatureKey } from '@/app/flags';

export const SURVEYS = { CSAT: 'csat', WITHDRAW: 'withdraw' } as const;
export type SurveyName = (typeof SURVEYS)[keyof typeof SURVEYS];

/** `accept` leads to the survey, `reject` only closes the question. */
export interface SurveyQuestion {
  title: string;
  text: string;
  accept: string;
  reject: string;
}

interface Survey {
  featureKey: FeatureKey;
  /** The flag that holds the page's address. */
  urlFeatureKey: FeatureKey;
  title: string;
  /** Asked after something has happened, and again each time: so the customer is asked first. */
  question?: SurveyQuestion;
  /** Asked when the survey is closed, answered or not. None of them has such a question now. */
  closeQuestion?: SurveyQuestion;
}

export const SURVEYS_CONFIG: Record<SurveyName, Survey> = {
  csat: {
    featureKey: FEATURES.CSAT_SURVEY_ENABLED,
    urlFeatureKey: FEATURES.CSAT_SURVEY_URL,
    title: 'vm_common:surveys.csat.title',
  },
  withdraw: {
    featureKey: FEATURES.WITHDRAWAL_SURVEY_ENABLED,
    urlFeatureKey: FEATURES.WITHDRAWAL_SURVEY_URL,
    title: 'vm_common:surveys.withdraw.title',
    question: {
      title: 'vm_common:surveys.withdraw.title',
      text: 'vm_common:surveys.withdraw.openConfirmation.description',
      accept: 'vm_common:surveys.withdraw.openConfirmation.acceptButton',
      reject: 'vm_common:surveys.withdraw.openConfirmation.rejectButton',
    },
  },
};
