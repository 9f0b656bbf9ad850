import { BankAccountCopy, KycBankAccountModal, useKycData } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { USER_ROUTES } from '@/app/routes';
import { formatAccountNumber } from '@/kit/iban';
import { openModal } from '@/kit/modals';
import { Box, Button, Text } from '@/kit/ui';
import { SkeletonWrapper } from '@/ui/skeleton';
import { TextLink } from '@/ui/text';
import { Toast } from '@/ui/toast';
import { useBankAccount } from './useBankAccount';

/** The account to which the money goes, or the way to name one. */
export function WithdrawalBankAccount() {
  const { t } = useRazoruzuTranslation();
  const { isLoading, isAdded, bank } = useBankAccount();
  const { accountStatus: isActive } = useKycData();

  if (!isLoading && !isAdded)
    return (
      <Button
        size="big"
        variant="outline"
        onPress={() => openModal('kyc-verification-bankAccount', <KycBankAccountModal />)}
        testID="withdrawal-add-bank-account"
      >
        {t('vm_common:account.balance.withdraw.withdrawMethod.AddAccountNumber')}
      </Button>
    );

  return (
    <SkeletonWrapper
      holdUntilSettled
      isLoading={isLoading}
      height={69}
      wrapperStyle={{ minWidth: 250 }}
    >
      <Box className="gap-2">
        <Text className="font-bold">
          {t('vm_common:account.balance.withdraw.withdrawMethod.bankAccountLabel')}
        </Text>
        <BankAccountCopy bankAccount={bank?.accountNumber} testID="withdrawal-bank-account-copy">
          <Text className="shrink">{formatAccountNumber(bank?.accountNumber ?? '')}</Text>
        </BankAccountCopy>
        {!isActive && (
          <Toast
            type="warning"
            message={
              <TextLink
                text="vm_common:account.balance.withdraw.infoMessage.unverifiedUser.snackbar"
                links={{
                  0: {
                    text: 'vm_common:account.balance.withdraw.infoMessage.unverifiedUser.links.goToAccountSetup',
                    href: USER_ROUTES.PROFILE.path,
                  },
                }}
                testID="custom-toast"
              />
            }
          />
        )}
      </Box>
    </SkeletonWrapper>
  );
}
