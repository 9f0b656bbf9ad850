export { openSurvey } from './openSurvey';
export { SurveyCSATButton } from './SurveyCSATButton';
export { SURVEYS } from './surveys';
