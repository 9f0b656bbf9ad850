import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';
import { SURVEYS, type SurveyName } from './surveys';

interface Progress {
  /** It has been opened, answered or not. */
  isDone: boolean;
  /** Its banner has been closed. */
  isHidden: boolean;
}

interface SurveyState {
  surveys: Record<SurveyName, Progress>;
  hide: (survey: SurveyName) => void;
  complete: (survey: SurveyName) => void;
  /** @public As on a new device. */
  reset: () => void;
}

const UNTOUCHED: Progress = { isDone: false, isHidden: false };
const ALL_UNTOUCHED = { csat: UNTOUCHED, withdraw: UNTOUCHED };

const SavedProgress = z.object({ isDone: z.boolean(), isHidden: z.boolean() }).default(UNTOUCHED);

/** What this device remembers of the surveys, whoever is signed in. */
export const useSurveyStore = createPersistedStore<SurveyState>(
  {
    name: 'surveys',
    mayBeOld: true,
    // A survey that is newer than the saved state starts untouched.
    schema: z.object({
      surveys: z.object({ [SURVEYS.CSAT]: SavedProgress, [SURVEYS.WITHDRAW]: SavedProgress }),
    }),
    pick: ({ surveys }) => ({ surveys }),
  },
  (set) => {
    const change = (survey: SurveyName, fields: Partial<Progress>) =>
      set(({ surveys }) => ({
        surveys: { ...surveys, [survey]: { ...surveys[survey], ...fields } },
      }));

    return {
      surveys: ALL_UNTOUCHED,
      hide: (survey) => change(survey, { isHidden: true }),
      complete: (survey) => change(survey, { isDone: true }),
      reset: () => set({ surveys: ALL_UNTOUCHED }),
    };
  },
);

export const surveySelector = (survey: SurveyName) => (state: SurveyState) => state.surveys[survey];

/** @public */
export const surveyIsHiddenSelector = (survey: SurveyName) => (state: SurveyState) =>
  surveySelector(survey)(state).isHidden;
