import { nameCountry } from '@/app/countries';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { formatAccountNumber } from '@/kit/iban';
import { DataPreview, DataPreviewContainer, DataPreviewRow } from '@/ui/data-preview';
import { LoadingFailed } from '@/ui/status';
import { ContactSupportButton } from '../ContactSupportButton';
import { useIncomeSource, usePersonalData } from './usePersonalData';

const NOT_GIVEN = '-';

/** What the operator knows of the customer. To change it, they write to the support. */
export function UserDataScreen() {
  return (
    <DataPreviewContainer className="grow" testID="my-account-container">
      <PersonalData />
      <IncomeSource />
      <ContactSupportButton titleKey="vm_common:account.userData.contactSupportButtonLabel" />
    </DataPreviewContainer>
  );
}

function PersonalData() {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const { data, isLoadingError, refetch } = usePersonalData();
  if (isLoadingError)
    return (
      <LoadingFailed
        title={t('vm_common:account.userData.loadingFailed')}
        onRetry={refetch}
        className="py-4"
      />
    );

  return (
    <>
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.nameAndSurnameLabel'),
            value: data?.name && data.surname && `${data.name} ${data.surname}`,
            testID: 'personalDataFullname',
          },
          {
            header: t('vm_common:account.userData.cityLabel'),
            value: data?.city,
            testID: 'personalDataCity',
          },
        ]}
      />
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.citizenshipCountryLabel'),
            value: data && nameCountry(data.country, language),
            testID: 'personalDataNationality',
          },
          {
            header: t('vm_common:account.userData.postCodeLabel'),
            value: data?.postCode,
            testID: 'personalDataPostCode',
          },
        ]}
      />
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.personalNumberLabel'),
            value: data?.pesel,
            testID: 'personalDataPesel',
            sensitiveData: true,
          },
          {
            header: t('vm_common:account.userData.streetAndNumberLabel'),
            value: data && (data.address || NOT_GIVEN),
            testID: 'personalDataAddress',
          },
        ]}
      />
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.birthDateLabel'),
            value: data?.formattedBirthDate,
            testID: 'personalDataBirthDate',
            sensitiveData: true,
          },
          {
            header: t('vm_common:account.userData.bankAccountLabel'),
            value: data && formatAccountNumber(data.bankAccount || NOT_GIVEN),
            testID: 'personalDataBankAccount',
          },
        ]}
      />
    </>
  );
}

function IncomeSource() {
  const { t } = useRazoruzuTranslation();
  const { data: source, isLoadingError, refetch } = useIncomeSource();
  if (isLoadingError)
    return (
      <LoadingFailed
        title={t('vm_common:registrationForm.incomeSource.loadingFailed')}
        onRetry={refetch}
        className="py-4"
      />
    );

  return (
    <DataPreview
      header={t('vm_common:account.userData.sourceOfIncomeLabel')}
      value={source === '' ? NOT_GIVEN : source}
      testID="personalDataSourceOfIncome"
    />
  );
}
