/*
 * Lists the customer's identity from the stored profile as labelled rows, followed by the password
 * change.
 */
import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { DataPreview, DataPreviewContainer } from '@/ui/data-preview';
import { PasswordChange } from '../password/PasswordChange';

export function ProfileData() {
  const { t } = useRazoruzuTranslation();
  const profile = useAuthStoreWithEq(userProfileSelector);

  // The first item is both the test id and the React key, so it must differ from row to row. A
  // missing value is passed on as undefined and its row stays; the optional call keeps a missing
  // customerId from throwing.
  const rows: [testID: string, label: string, value?: string][] = [
    ['fullname', 'vm_common:account.myAccount.nameAndSurnameLabel', profile.fullName],
    ['playerId', 'vm_common:account.myAccount.playerId', profile.customerId?.toString()],
    ['login', 'vm_common:account.myAccount.loginLabel', profile.login],
    ['email', 'vm_common:account.myAccount.emailLabel', profile.email],
    ['phone', 'vm_common:account.myAccount.phoneNumberLabel', profile.mobileNumber],
  ];

  return (
    <DataPreviewContainer testID="my-account-container">
      {rows.map(([testID, label, value]) => (
        <DataPreview key={testID} header={t(label)} value={value} testID={testID} />
      ))}
      <PasswordChange />
    </DataPreviewContainer>
  );
}
