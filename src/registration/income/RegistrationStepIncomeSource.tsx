/*
 * Draws the income step in three sections: promo code, source of funds and political exposure. The
 * values live in the registration form, reached through bind for the text field and through
 * control for the select and the radio group. The sources come from useIncomeSources, and the PEP
 * regulation is requested here because toIncomeDeclaration throws without it.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { REGULATION_TYPES, useRegulations } from '@/session/documents';
import { FormRadioGroup, FormSelect, FormTextField } from '@/ui/form';
import { LoadingFailed } from '@/ui/status';
import { useRegistrationForm, useTextFields } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import type { IncomeSourceValues } from './incomeSchema';
import { RegistrationPepTerms } from './RegistrationPepTerms';
import { useIncomeSources } from './useIncomeSources';

export function RegistrationStepIncomeSource() {
  const { control } = useRegistrationForm<IncomeSourceValues>();
  // The names follow the order of the sections, though only promoCode is drawn through bind.
  const bind = useTextFields<IncomeSourceValues>(['promoCode', 'incomeSource', 'pep']);
  const { t } = useRazoruzuTranslation();
  // isLoadingError concerns the first load alone. If a later refetch fails, the names already
  // loaded stay and the select remains usable.
  const { data: incomeSources, isLoading, isLoadingError, refetch } = useIncomeSources();
  // Loaded ahead: the declaration is sent with it.
  useRegulations({ containers: [REGULATION_TYPES.PEP] });

  // The select gets names keyed by id, so incomeSource holds an id as text, such as "12", which
  // toIncomeDeclaration turns into the number 12. After a failed load a retry takes its place,
  // since there would be nothing to choose. The keys of the radio options must match the enum of
  // pep in IncomeSourceSchema: the declaration counts as accepted only for EXPOSED.
  return (
    <>
      <RegistrationSection title="vm_common:registrationForm.tabs.income.sections.promoCode.title">
        <FormTextField
          {...bind('promoCode')}
          placeholder="vm_common:registrationForm.referalCode.placeholder"
          autoComplete="off"
          autoCorrect={false}
          textContentType="none"
          testID={registrationTestProps.promoCode}
        />
      </RegistrationSection>

      <RegistrationSection title="vm_common:registrationForm.tabs.income.sections.income.title">
        {isLoadingError ? (
          <LoadingFailed
            title={t('vm_common:registrationForm.incomeSource.loadingFailed')}
            onRetry={refetch}
            className="py-4"
          />
        ) : (
          <FormSelect
            control={control}
            name="incomeSource"
            items={incomeSources}
            header="vm_common:registrationForm.tabs.income.sections.income.title"
            placeholderText="vm_common:registrationForm.incomeSource.searchPlaceholder"
            loading={isLoading}
            testID={registrationTestProps.incomeSource}
          />
        )}
      </RegistrationSection>

      <RegistrationSection
        title="vm_common:registrationForm.declarationPEP.title"
        label="vm_common:registrationForm.declarationPEP.subtitle"
        addonRight={<RegistrationPepTerms />}
      >
        <FormRadioGroup
          withoutErrors
          control={control}
          name="pep"
          options={{
            NOT_EXPOSED: {
              label: 'vm_common:registrationForm.declarationPEP.options.politicallyNotExposed',
              testID: registrationTestProps.politicallyNotExposed,
            },
            EXPOSED: {
              label: 'vm_common:registrationForm.declarationPEP.options.politicallyExposed',
              testID: registrationTestProps.politicallyExposed,
            },
          }}
          testID={registrationTestProps.declarationPEP}
        />
      </RegistrationSection>
    </>
  );
}
