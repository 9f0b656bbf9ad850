import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { DataPreview, DataPreviewContainer } from '@/ui/data-preview';
import { PasswordChange } from '../password/PasswordChange';

/** Whose account this is. */
export function ProfileData() {
  const { t } = useRazoruzuTranslation();
  const profile = useAuthStoreWithEq(userProfileSelector);

  return (
    <DataPreviewContainer testID="my-account-container">
      <DataPreview
        header={t('vm_common:account.myAccount.nameAndSurnameLabel')}
        value={profile.fullName}
        testID="fullname"
      />
      <DataPreview
        header={t('vm_common:account.myAccount.playerId')}
        value={profile.customerId?.toString()}
        testID="playerId"
      />
      <DataPreview
        header={t('vm_common:account.myAccount.loginLabel')}
        value={profile.login}
        testID="login"
      />
      <DataPreview
        header={t('vm_common:account.myAccount.emailLabel')}
        value={profile.email}
        testID="email"
      />
      <DataPreview
        header={t('vm_common:account.myAccount.phoneNumberLabel')}
        value={profile.mobileNumber}
        testID="phone"
      />
      <PasswordChange />
    </DataPreviewContainer>
  );
}
