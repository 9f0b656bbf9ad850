/*
 * Shows the bank account that will receive the money or, if there is none to use, the reason and
 * the next step. Everything hangs on the `state` from `useBankAccount`: a ready account is shown
 * with its number, a missing or unconfirmed one with a button that opens the matching modal. An
 * account being checked has a badge and a reason but no button.
 */
import {
  BankAccountCopy,
  KycBankAccountModal,
  KycBankAccountVerificationModal,
  KycStatus,
} from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { formatAccountNumber } from '@/kit/iban';
import { useOwnModals } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box, Button, Text } from '@/kit/ui';
import { SkeletonWrapper } from '@/ui/skeleton';
import { useBankAccount } from './useBankAccount';

/** Why there can be no withdrawal yet. */
const REASONS = {
  missing: 'vm_common:account.balance.withdraw.infoMessage.noAccount',
  'being-checked': 'vm_common:account.balance.withdraw.infoMessage.accountInCheck',
  unconfirmed: 'vm_common:account.balance.withdraw.infoMessage.unconfirmedAccount',
};

/** The account to which the money goes, or what is left to do before it can go anywhere. */
export function WithdrawalBankAccount() {
  const { t } = useRazoruzuTranslation();
  const openOwnModal = useOwnModals();
  const account = useBankAccount();
  // `account.bank` is read only under the check for 'ready', so a new branch that needs the number
  // has to keep that check.
  const { state } = account;
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);

  // `REASONS` has no entry for 'loading', 'ready' or 'failed', so `state in REASONS` also makes
  // the cast below it valid. With 'missing', for example, the customer gets the heading, the
  // reason and the button to add an account. With 'failed' only the heading would be left, which
  // is why `WithdrawalDetails` shows its own message instead of this component then.
  return (
    <SkeletonWrapper
      holdUntilSettled
      isLoading={state === 'loading'}
      height={69}
      wrapperStyle={{ minWidth: 250 }}
    >
      <Box className="gap-2" testID="bank-account-container">
        <Box className="flex-row items-center justify-between">
          <Text as="h2" className={isNarrow ? 'font-bold' : 'text-2xl font-semibold'}>
            {t('vm_common:account.balance.withdraw.withdrawMethod.bankAccountLabel')}
          </Text>
          {state === 'being-checked' && <KycStatus type="progress" />}
        </Box>
        {state === 'ready' && (
          <BankAccountCopy
            bankAccount={account.bank.accountNumber}
            testID="withdrawal-bank-account-copy"
          >
            <Text className="shrink">{formatAccountNumber(account.bank.accountNumber ?? '')}</Text>
          </BankAccountCopy>
        )}
        {state in REASONS && (
          <Text className="text-md leading-5 text-card-foreground">
            {t(REASONS[state as keyof typeof REASONS])}
          </Text>
        )}
        {state === 'missing' && (
          <Button
            size="big"
            variant="outline"
            onPress={() => openOwnModal('kyc-verification-bankAccount', <KycBankAccountModal />)}
            testID="withdrawal-add-bank-account"
          >
            {t('vm_common:account.balance.withdraw.withdrawMethod.AddAccountNumber')}
          </Button>
        )}
        {state === 'unconfirmed' && (
          <Button
            size="big"
            variant="outline"
            onPress={() =>
              openOwnModal(
                'kyc-verification-bankAccountVerification',
                <KycBankAccountVerificationModal />,
              )
            }
            testID="withdrawal-confirm-bank-account"
          >
            {t('vm_common:account.accountStatus.list.bankAccountVerification.action')}
          </Button>
        )}
      </Box>
    </SkeletonWrapper>
  );
}
