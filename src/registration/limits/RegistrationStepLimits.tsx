/*
 * Draws one number field for each limit the platform returns, prefilled with suggested values. The
 * limits are asked for with the token from the income step's response; once they arrive, a layout
 * effect resets the form to the suggestions, unless the customer has changed something. Typed text
 * passes through toTypedText and capLimit before it is kept. A button brings the suggestions back.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { get, useFormState, useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import {
  FIELDS_INPUT_NAME,
  LimitInputAddon,
  limitTextKey,
  suggestLimits,
  toTypedText,
  useLimitsData,
  type LimitItem,
  type LimitsFormValues,
} from '@/limit-rules';
import { AuthFieldsContainer } from '@/session';
import { Button } from '@/ui/button';
import { FormNumberField } from '@/ui/form';
import { SkeletonLoader } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { useRegistrationForm, useTextFields } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { capLimit } from './capLimit';

export function RegistrationStepLimits() {
  const { t } = useRazoruzuTranslation();
  const {
    control,
    reset,
    formState: { isDirty },
  } = useRegistrationForm<LimitsFormValues>();
  // Watches the whole form, so the addon beside each field follows what is being typed.
  const values = useWatch({ control });
  // The token is undefined until the income step has an answer stored.
  const { income_source: registered } = useRegistrationSteps().stepsData;
  const { data: limits, isLoading, refetch } = useLimitsData(registered?.responseData?.token);
  // An effect event reads the latest isDirty without making it a dependency. Otherwise the effect
  // would also run when the form turns clean or dirty, not just when limits change.
  const suggest = useEffectEvent(() => {
    // An empty list has nothing to suggest, and a dirty form holds the customer's own figures,
    // which a reset would wipe out.
    if (limits.length > 0 && !isDirty) reset(suggestLimits(limits));
  });
  // In a layout effect: later, the values would change before the customer's eyes.
  useLayoutEffect(() => suggest(), [limits]);
  // The field names depend on the loaded limits, so the list is empty until they come.
  const bind = useTextFields<LimitsFormValues>(
    limits.map(({ type }) => FIELDS_INPUT_NAME[type.name]),
  );

  // Three states exclude each other: skeletons while loading, a retry when loading ended with no
  // limits, and otherwise the fields. With a maximum of 5000, typing 50001 leaves 5000 in the
  // field, and 007 becomes 7.
  return (
    <RegistrationSection
      title="vm_common:account.limits.limitsLabel"
      label="vm_common:account.limits.limitsValue"
      testID="registration-limits"
    >
      <AuthFieldsContainer>
        {!isLoading && limits.length === 0 && (
          <LoadingFailed
            title={t('vm_common:account.limits.loadingFailed')}
            onRetry={refetch}
            className="py-4"
          />
        )}
        {isLoading
          ? [1, 2, 3, 4].map((field) => <LimitSkeleton key={field} />)
          : limits.map((limit) => (
              <FormNumberField
                keepsZeros
                {...bind(FIELDS_INPUT_NAME[limit.type.name])}
                key={limit.type.code}
                label={limitTextKey(limit, 'label')}
                addonAfter={
                  <LimitInputAddon
                    isTimeUnit={limit.extended.isTimeUnit}
                    value={get(values, FIELDS_INPUT_NAME[limit.type.name])}
                  />
                }
                autoComplete="off"
                keyboardType="numeric"
                onChangeWithFormat={(text) =>
                  capLimit(toTypedText(limit, text), limit.details.maxValue)
                }
                textContentType="none"
                testID={`${registrationTestProps.limit}-${limit.type.name}`}
              />
            ))}
      </AuthFieldsContainer>
      <RegistrationActionResetToDefaultValues limits={limits} />
    </RegistrationSection>
  );
}

function LimitSkeleton() {
  return (
    <Box className="gap-1 pb-[26px]">
      <SkeletonLoader height={20} />
      <SkeletonLoader height={46} />
    </Box>
  );
}

/**
 * Resetting makes the suggestions the form's new defaults, so isDirty turns false and the button
 * disables itself until the next change. It is also disabled during submission, so the values
 * can't change under a request.
 */
function RegistrationActionResetToDefaultValues({ limits }: { limits: LimitItem[] }) {
  const { t } = useRazoruzuTranslation();
  const { control, reset } = useRegistrationForm();
  const { isDirty, isSubmitting } = useFormState({ control });

  return (
    <Button
      size="big"
      variant="outlineWhite"
      title={t('vm_common:registrationForm.resetBtn')}
      disabled={!isDirty || isSubmitting}
      onPress={() => reset(suggestLimits(limits))}
    />
  );
}
