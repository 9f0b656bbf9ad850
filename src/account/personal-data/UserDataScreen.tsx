/*
 * Shows the customer's personal data in rows of two, then their source of income, then a button to
 * contact support. The two parts come from separate queries, so each can fail alone: without the
 * personal data one failure notice replaces both parts, while a failed income source costs only
 * its own field. Both notices share one retry. A value that has not come yet stays undefined down
 * to the field, which keeps it apart from one that is known to be empty.
 */
import { nameCountry } from '@/app/countries';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { formatAccountNumber } from '@/kit/iban';
import { DataPreview, DataPreviewContainer, DataPreviewRow } from '@/ui/data-preview';
import { LoadingFailed } from '@/ui/status';
import { ContactSupportButton } from '../ContactSupportButton';
import { useIncomeSource, usePersonalData } from './usePersonalData';

/**
 * Stands for a value that the answer lacks or leaves empty, not for one still loading.
 */
const NOT_GIVEN = '-';

/** What the operator knows of the customer. To change it, they write to the support. */
export function UserDataScreen() {
  const { t } = useRazoruzuTranslation();
  const personalData = usePersonalData();
  const incomeSource = useIncomeSource();
  // Asks again only for what failed to load, so a part that is already shown is left alone. If
  // both failed, the single notice for the personal data retries both at once.
  const retry = () => {
    for (const query of [personalData, incomeSource])
      if (query.isLoadingError) void query.refetch();
  };

  return (
    <DataPreviewContainer className="grow" testID="my-account-container">
      {personalData.isLoadingError ? (
        <LoadingFailed
          title={t('vm_common:account.userData.loadingFailed')}
          onRetry={retry}
          className="py-4"
        />
      ) : (
        <>
          <PersonalData data={personalData.data} />
          <IncomeSource
            source={incomeSource.data}
            hasFailed={incomeSource.isLoadingError}
            onRetry={retry}
          />
        </>
      )}
      <ContactSupportButton titleKey="vm_common:account.userData.contactSupportButtonLabel" />
    </DataPreviewContainer>
  );
}

/**
 * `data` is undefined until the answer comes, and each `data &&` passes that on instead of a dash.
 * The fallbacks use `||`, so an empty string becomes a dash as well as a missing field. The name
 * is trimmed first: with only the surname Nowak, ' Nowak' becomes 'Nowak', and with neither part
 * the lone space becomes '' and then '-'. The personal number and the birth date are marked
 * sensitive only if there is a value, so a dash is not.
 */
function PersonalData({ data }: { data: ReturnType<typeof usePersonalData>['data'] }) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  return (
    <>
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.nameAndSurnameLabel'),
            value: data && (`${data.name ?? ''} ${data.surname ?? ''}`.trim() || NOT_GIVEN),
            testID: 'personalDataFullname',
          },
          {
            header: t('vm_common:account.userData.cityLabel'),
            value: data && (data.city || NOT_GIVEN),
            testID: 'personalDataCity',
          },
        ]}
      />
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.citizenshipCountryLabel'),
            value: data && (data.country ? nameCountry(data.country, language) : NOT_GIVEN),
            testID: 'personalDataNationality',
          },
          {
            header: t('vm_common:account.userData.postCodeLabel'),
            value: data && (data.postCode || NOT_GIVEN),
            testID: 'personalDataPostCode',
          },
        ]}
      />
      <DataPreviewRow
        columns={[
          {
            header: t('vm_common:account.userData.personalNumberLabel'),
            value: data && (data.pesel || NOT_GIVEN),
            testID: 'personalDataPesel',
            sensitiveData: Boolean(data?.pesel),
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
            value: data && (data.formattedBirthDate || NOT_GIVEN),
            testID: 'personalDataBirthDate',
            sensitiveData: Boolean(data?.formattedBirthDate),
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

/**
 * An undefined source means that no answer has come; only the empty string means that there is
 * none.
 */
interface IncomeSourceProps {
  /** Empty if none has been declared. */
  source: string | undefined;
  /**
   * Needed beside `source`, which is undefined after a failed first load just as it is during
   * loading.
   */
  hasFailed: boolean;
  onRetry: () => void;
}

function IncomeSource({ source, hasFailed, onRetry }: IncomeSourceProps) {
  const { t } = useRazoruzuTranslation();
  if (hasFailed)
    return (
      <LoadingFailed
        title={t('vm_common:registrationForm.incomeSource.loadingFailed')}
        onRetry={onRetry}
        className="py-4"
      />
    );
  // Compared with '' exactly: a plain `||` would show the dash during loading too, as if the
  // customer had declared nothing.
  return (
    <DataPreview
      header={t('vm_common:account.userData.sourceOfIncomeLabel')}
      value={source === '' ? NOT_GIVEN : source}
      testID="personalDataSourceOfIncome"
    />
  );
}
