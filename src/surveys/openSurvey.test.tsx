/*
 * Runs `openSurvey` against the app's stores and reads the outcome from the list of modals,
 * without rendering them. The handlers of the top modal are called directly, in the place of a
 * customer's presses.
 */
import { useAuthStore } from '@/app/auth';
import { useFeaturesStore } from '@/app/flags';
import { clearModals, type ModalConfig, useModalsStore } from '@/kit/modals';
import { openSurvey } from './openSurvey';
import { SURVEYS_CONFIG } from './surveys';

const openKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
/**
 * The cast is needed because a modal's body may also be an element; surveys pass a configuration.
 */
const topModal = () => useModalsStore.getState().modals.at(-1)?.body as ModalConfig;

test('a survey with a closing question asks it each time, and leads back to the survey', () => {
  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  useFeaturesStore.setState({
    features: {
      globalSurveysEnabled: 'true',
      csatSurveyEnabled: 'true',
      csatSurveyUrl: 'https://survey.example',
    },
  });
  // No survey has a closing question of its own, so this one borrows the opening question of
  // `withdraw`.
  SURVEYS_CONFIG.csat.closeQuestion = SURVEYS_CONFIG.withdraw.question;

  openSurvey('csat');
  expect(openKeys()).toEqual(['survey']);
  topModal().onClose?.();
  expect(openKeys()).toEqual(['survey-close-confirmation']);

  const [goOn] = topModal().actionButtons as { onPress: () => void }[];
  goOn?.onPress();
  // The confirmation is still in the list because its handler only opens the survey and removes
  // nothing itself.
  expect(openKeys()).toEqual(['survey-close-confirmation', 'survey']);
  topModal().onClose?.();
  expect(openKeys()).toEqual(['survey-close-confirmation']);
  clearModals();
});

test('a survey without an address is not offered', () => {
  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  useFeaturesStore.setState({
    features: { globalSurveysEnabled: 'true', withdrawalSurveyEnabled: 'true' },
  });
  // The survey is switched on here and lacks only its address, so that alone must stop it, before
  // the opening question is asked.
  openSurvey('withdraw');
  expect(openKeys()).toEqual([]);
});
