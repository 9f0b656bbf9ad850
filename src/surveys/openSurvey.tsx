/*
 * Decides whether a survey may be shown and leads the customer through its modals. `openSurvey`
 * checks the session and the flags, then either asks the opening question or marks the survey as
 * done and shows its page. Where a closing question is configured, closing the page puts that
 * question in its place, and accepting it goes through `openSurvey` and its checks again. The
 * stores are read directly, so no component is needed to start a survey.
 */
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import {
  FEATURES,
  type FeaturesState,
  featureTextSelector,
  isAllFeaturesActiveSelector,
  useFeaturesStore,
} from '@/app/flags';
import { translate } from '@/app/i18n';
import { openModal, removeModal } from '@/kit/modals';
import { WebView, WebViewSpinner } from '@/ui/web-view';
import { useSurveyStore } from './store';
import { SURVEYS_CONFIG, type SurveyName, type SurveyQuestion } from './surveys';

/**
 * The three keys differ so that a survey can be removed without touching a confirmation that is
 * also in the list.
 */
const SURVEY_MODAL_KEY = 'survey';
const SURVEY_OPEN_CONFIRMATION_MODAL_KEY = 'survey-open-confirmation';
const SURVEY_CLOSE_CONFIRMATION_MODAL_KEY = 'survey-close-confirmation';

/** A survey whose page has no address is not offered either. */
export function isSurveyOnSelector(survey: SurveyName) {
  const { featureKey, urlFeatureKey } = SURVEYS_CONFIG[survey];
  // The switch for all surveys and the survey's own must both be on. The selectors are built once,
  // outside the returned function.
  const isSwitchedOn = isAllFeaturesActiveSelector([FEATURES.GLOBAL_SURVEYS_ENABLED, featureKey]);
  const selectUrl = featureTextSelector(urlFeatureKey);
  return (flags: FeaturesState) => isSwitchedOn(flags) && Boolean(selectUrl(flags));
}

/** Offers a survey to a customer while it is on; otherwise nothing happens. */
export function openSurvey(survey: SurveyName): void {
  const isSignedIn = isSignedInSelector(useAuthStore.getState());
  if (!isSignedIn || !isSurveyOnSelector(survey)(useFeaturesStore.getState())) return;

  const { question } = SURVEYS_CONFIG[survey];
  if (question) {
    // This path returns before `complete`, so a survey with an opening question is not marked as
    // done and asks again next time.
    ask(SURVEY_OPEN_CONFIRMATION_MODAL_KEY, question, () => openSurveyModal(survey));
    return;
  }
  // Opening it counts: nobody tells the app whether it has been answered.
  useSurveyStore.getState().complete(survey);
  openSurveyModal(survey);
}

function ask(
  modalKey: string,
  { title, text, accept, reject }: SurveyQuestion,
  onAccept: () => void,
) {
  // The second button has no handler, so rejecting starts nothing from here.
  openModal(modalKey, {
    header: translate(title),
    content: translate(text),
    actionButtons: [
      { children: translate(accept), size: 'big', onPress: onAccept },
      { children: translate(reject), size: 'big', variant: 'outline' },
    ],
  });
}

function openSurveyModal(survey: SurveyName) {
  const { title, closeQuestion } = SURVEYS_CONFIG[survey];

  function closeAndAsk(question: SurveyQuestion) {
    // Removed first, so that the question takes the survey's place instead of lying on top of it.
    removeModal(SURVEY_MODAL_KEY);
    ask(SURVEY_CLOSE_CONFIRMATION_MODAL_KEY, question, () => openSurvey(survey));
  }

  // Without a closing question `onClose` is undefined, and closing the survey has no further
  // effect here.
  openModal(SURVEY_MODAL_KEY, {
    header: translate(title),
    content: <SurveyPage survey={survey} />,
    // The page scrolls itself, which keeps a field above the keyboard.
    contentScrollEnabled: false,
    contentClassName: 'flex-1 p-0',
    snapPoint: '100%',
    onClose: closeQuestion && (() => closeAndAsk(closeQuestion)),
  });
}

function SurveyPage({ survey }: { survey: SurveyName }) {
  const { title, urlFeatureKey } = SURVEYS_CONFIG[survey];
  const url = useFeaturesStore(featureTextSelector(urlFeatureKey));
  // The flags can change while the modal is open; if the address goes, the page goes with it.
  if (!url) return null;
  return <WebView loading={<WebViewSpinner />} src={url} title={translate(title)} />;
}
