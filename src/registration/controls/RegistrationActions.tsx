import { useIsFetching } from '@tanstack/react-query';
import { useFormState } from 'react-hook-form';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { READING_MS } from '@/app/money';
import { Box, PressShield } from '@/kit/ui';
import { LIMITS_DATA_KEY } from '@/limit-rules';
import { Button } from '@/ui/button';
import { useRegistrationForm, useRegistrationSubmit } from '../form/stepForm';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { REGISTRATION_STEPS } from '../wizard/steps';
import { REGISTRATION_TYPES } from '../wizard/stepsData';

/** The way on and the way back. It stands still under the page that scrolls. */
export function RegistrationActions() {
  const isTester = useFeaturesStore(isFeatureActiveSelector(FEATURES.REGISTRATION_STEPS_ENABLED));
  const { isLastStep } = useRegistrationSteps();
  const isFetchingLimits = useIsFetching({ queryKey: [LIMITS_DATA_KEY] }) > 0;
  return (
    <Box className="gap-3 bg-background px-4 py-3">
      {isTester && <RegistrationActionSteps />}
      <Box className="flex-row items-center justify-between gap-3">
        <RegistrationActionStepBack />
        <RegistrationActionSubmit />
      </Box>
      {/* These buttons are new with each step: the second half of a double tap must not send a page
          that nobody has seen. The last one proposes limits, which come a moment after it or later. */}
      <PressShield key={String(isFetchingLimits)} ms={isLastStep ? READING_MS : undefined} />
    </Box>
  );
}

/** For testers: straight to any step. */
function RegistrationActionSteps() {
  const { stepNumber, changeStep } = useRegistrationSteps();
  return (
    <Box className="flex-row items-center justify-between gap-3">
      {REGISTRATION_TYPES.map((type, step) => (
        <Button
          key={type}
          title={String(step)}
          disabled={step === stepNumber}
          onPress={() => changeStep(step)}
        />
      ))}
    </Box>
  );
}

function RegistrationActionStepBack() {
  const { t } = useRazoruzuTranslation();
  const { type, stepNumber, changeStep } = useRegistrationSteps();
  const { control } = useRegistrationForm();
  const { isSubmitting } = useFormState({ control });
  return (
    <Button
      size="big"
      variant="outlineWhite"
      title={t('vm_common:registrationForm.backBtn')}
      // The answer to a step that is being sent would tear the customer away from the page before.
      disabled={!REGISTRATION_STEPS[type].allowStepBack || isSubmitting}
      onPress={() => changeStep(stepNumber - 1)}
      testID="registration-action-step-back"
    />
  );
}

function RegistrationActionSubmit() {
  const { t } = useRazoruzuTranslation();
  const { isLastStep } = useRegistrationSteps();
  const { control } = useRegistrationForm();
  const { isLoading, isValidating, isSubmitting } = useFormState({ control });
  const submit = useRegistrationSubmit();
  return (
    <Button
      size="big"
      title={t(`vm_common:registrationForm.continueBtn.${isLastStep ? 'last' : 'normal'}`)}
      loading={isLoading || isValidating || isSubmitting}
      onPress={submit}
      wrapperStyle={{ flexGrow: 1, minWidth: 102 }}
      testID="registration-action-submit"
    />
  );
}
