/*
 * Puts the sign-up together around a provider that knows the steps and is given the unfinished
 * sign-up, if there is one. The form is mounted only when resuming is neither under way, failed
 * nor refused; the header, the progress and the effects stay mounted throughout. Each step type
 * gets a form of its own, while the note whether it has been changed is kept outside, for the
 * guard.
 */
import { StackActions, useNavigation } from '@react-navigation/core';
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AUTH_ROUTES } from '@/app/routes';
import { Box, KeyboardAvoidingView } from '@/kit/ui';
import { AuthContainer } from '@/session';
import { LoadingFailed, StatusView } from '@/ui/status';
import { RegistrationActions } from './controls/RegistrationActions';
import { RegistrationLoader } from './controls/RegistrationLoader';
import { RegistrationSteps } from './controls/RegistrationSteps';
import { RegistrationStepsProgress } from './controls/RegistrationStepsProgress';
import { RegistrationFormProvider } from './form/RegistrationFormProvider';
import { RegistrationBanner } from './frame/RegistrationBanner';
import { RegistrationEffects } from './frame/RegistrationEffects';
import { RegistrationGift } from './frame/RegistrationGift';
import { RegistrationGuard } from './frame/RegistrationGuard';
import { RegistrationHeader } from './frame/RegistrationHeader';
import { RegistrationListView } from './frame/RegistrationListView';
import { RegistrationSuccessMessageModal } from './welcome/RegistrationSuccessMessageModal';
import {
  RegistrationStepsProvider,
  useRegistrationSteps,
} from './wizard/RegistrationStepsProvider';
import { useResumedSignUp } from './wizard/resume';

const HEADER_HEIGHT = 48;

export function RegistrationScreen() {
  const { t } = useRazoruzuTranslation();
  // A failure can be tried again with refetch, a refusal cannot: it only offers signing in. As
  // long as one of the three flags is set there is no CurrentStep, so no form is set up before the
  // outcome is known.
  const { resumed, isResuming, hasFailed, isRefused, refetch } = useResumedSignUp();

  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT}>
      <RegistrationStepsProvider resumed={resumed}>
        <AuthContainer className="flex-1">
          <RegistrationHeader />
          <RegistrationGift />
          <RegistrationStepsProgress />
          {isResuming && <RegistrationLoader />}
          {hasFailed && (
            <LoadingFailed
              title={t('vm_common:registrationForm.resumeFailed')}
              onRetry={refetch}
              className="grow justify-center px-4"
            />
          )}
          {isRefused && <ResumeRefused />}
          {!isResuming && !hasFailed && !isRefused && <CurrentStep />}
          <RegistrationEffects />
          <RegistrationSuccessMessageModal />
        </AuthContainer>
      </RegistrationStepsProvider>
    </KeyboardAvoidingView>
  );
}

function ResumeRefused() {
  const { t } = useRazoruzuTranslation();
  // popTo returns to a login screen that is already in the stack, and otherwise puts one in the
  // place of this screen. A push would leave this screen underneath.
  const navigation = useNavigation();
  return (
    <Box className="grow px-4">
      <StatusView
        type="error"
        title={t('vm_common:registrationForm.resumeRefused.title')}
        subtitle={t('vm_common:registrationForm.resumeRefused.content')}
        btnActionText={t('vm_common:registrationForm.mayBeReady.signIn')}
        // In its place: "back" must not lead to this screen again.
        btnActionClick={() => navigation.dispatch(StackActions.popTo(AUTH_ROUTES.LOGIN.id))}
      />
    </Box>
  );
}

function CurrentStep() {
  // The type serves as the key of the form provider: another type throws the old form away with
  // all its state, while a new render with the same type keeps what has been typed.
  const { type } = useRegistrationSteps();
  // Lives above the keyed provider and so outlasts a change of step: the guard goes on with the
  // last value until the new form calls onDirtyChange.
  const [isDirty, setIsDirty] = useState(false);
  return (
    <>
      <RegistrationGuard isDirty={isDirty} />
      {/* All that is new with each step: form, scroll position, buttons. */}
      <RegistrationFormProvider key={type} onDirtyChange={setIsDirty}>
        <RegistrationListView>
          <RegistrationBanner />
          <RegistrationSteps />
        </RegistrationListView>
        <RegistrationActions />
      </RegistrationFormProvider>
    </>
  );
}
