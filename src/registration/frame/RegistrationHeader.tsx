/*
 * Shows the title of the registration together with the step that has been reached. Narrow screens
 * get a screen header with the chat button, wider ones a title in the inner container.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { AuthInnerContainer } from '@/session';
import { LiveChatButton } from '@/support';
import { ScreenHeader, ScreenTitle } from '@/ui/header';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';

export function RegistrationHeader() {
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  const title = t('vm_common:registrationForm.header');

  const { stepNumber, stepsCounter } = useRegistrationSteps();
  // Both numbers count from zero: step 0 with a counter of 4 is shown as step 1 of 5.
  const step = t('vm_common:registrationForm.step', {
    step: stepNumber + 1,
    steps: stepsCounter + 1,
  });

  if (isNarrow) return <ScreenHeader title={title} step={step} component={<LiveChatButton />} />;
  return (
    <AuthInnerContainer>
      <ScreenTitle step={step} className="text-2xl leading-6.5 font-semibold text-white">
        {title}
      </ScreenTitle>
    </AuthInnerContainer>
  );
}
