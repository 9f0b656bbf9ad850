import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { FormRadioGroup } from '@/ui/form';
import { AccountActionButton } from '../confirmation/AccountActionButton';
import { SELF_EXCLUSION_DURATION, useAccountForm } from '../confirmation/accountForm';
import { AccountSettingsPanel, AccountSettingsPeriod } from '../confirmation/AccountSettingsPanel';
import { BreakEnd } from './BreakEnd';
import { breakRequest } from './breakRequest';

const TEXTS = 'vm_common:account.selfExclusion.';

const SelfExclusionRadioOptions = {
  THREE_MONTHS: {
    label: `${TEXTS}selfExclusionPeriodRadio.THREE_MONTHS`,
    testID: 'self-exclusion-duration-radio-three-months',
  },
  SIX_MONTHS: {
    label: `${TEXTS}selfExclusionPeriodRadio.SIX_MONTHS`,
    testID: 'self-exclusion-duration-radio-six-months',
  },
};

export function SelfExclusionScreen() {
  const { t } = useRazoruzuTranslation();
  const form = useAccountForm();
  const months = useWatch({ control: form.control, name: 'months' });
  const end = {
    label: t(`${TEXTS}exclusionTime`),
    length: SELF_EXCLUSION_DURATION[months],
    unit: 'month',
  } as const;

  return (
    <AccountSettingsPanel
      label={`${TEXTS}selfExclusionLabel`}
      description={`${TEXTS}selfExclusionValue`}
      warning={`${TEXTS}warning`}
      testID="self-exclusion-main"
    >
      <AccountSettingsPeriod label={t(`${TEXTS}period`)} />
      <FormRadioGroup
        withoutErrors
        control={form.control}
        name="months"
        options={SelfExclusionRadioOptions}
        testID="self-exclusion-duration-radio"
      />
      <BreakEnd {...end} testID="self-exclusion-available-date" />
      <AccountActionButton
        form={form}
        mutationKey="accountSettingsSelfExclusion"
        toRequest={(values) =>
          breakRequest({ value: SELF_EXCLUSION_DURATION[months], timeUnit: 'MONTHS' }, values)
        }
        title={t(`${TEXTS}saveChangesButtonLabel`, {
          duration: t(SelfExclusionRadioOptions[months].label),
        })}
        dialogTitle={t(`${TEXTS}dialog.title`)}
        dialogText={t(`${TEXTS}dialog.content`)}
        dialogDetails={<BreakEnd {...end} />}
      />
    </AccountSettingsPanel>
  );
}
