/*
 * Draws the steps of the identity check as a list and derives from `record` which are done,
 * pending or locked. `KycItem` hides the action and the hint of a verified step, so the conditions
 * here deal only with steps that are left. Once a step turns verified, its action unmounts and
 * closes the modal that it opened. The limits come from a source of their own, with loading and
 * failure states, and therefore have their own component.
 */
import { useUnifiedRouter } from '@/app/router';
import { SETTINGS_ROUTES } from '@/app/routes';
import { AccountVerificationTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import type { useLimitsData } from '@/limit-rules';
import { KycBankAccountModal } from '../bank-account/KycBankAccountModal';
import { KycBankAccountVerificationModal } from '../bank-account/KycBankAccountVerificationModal';
import { DocumentUploadModal } from '../documents/upload/DocumentUploadModal';
import type { KycRecord } from '../record/kycRecord';
import { KycAction, KycItem, KycModalAction } from './KycItem';

/**
 * Taken from the hook's return type, so a change there shows up here as a type error instead of
 * drifting apart.
 */
type Limits = Pick<
  ReturnType<typeof useLimitsData>,
  'isLimitsSet' | 'isLoading' | 'isLoadingError' | 'refetch'
>;

interface KycItemsProps {
  /**
   * Partial, because fields may be absent. An absent flag counts as not done: with `{}` every step
   * but the limits is open and the transfer is locked.
   */
  record: Partial<KycRecord>;
  limits: Limits;
}

export function KycItems({ record, limits }: KycItemsProps) {
  // True for a pending number as well, since only `bankAccountNumberAdded` unlocks the transfer.
  // With `bankAccountPending` alone set, the account step offers 'changeAction', and the transfer
  // stays locked with the 'pendingAction' hint.
  const isAccountMissing = !record.bankAccountNumberAdded;
  const accountAction = record.bankAccountPending ? 'changeAction' : 'action';
  // Used only while the account is missing; it tells a number still to be checked from one never
  // given.
  const missingAccountKey = record.bankAccountPending ? 'pendingAction' : 'disabledAction';

  return (
    <Box as="ul" className="bg-card px-4">
      <KycItem
        titleKey="vm_common:account.accountStatus.list.email.title"
        isVerified={record.emailVerified}
        hintKey="vm_common:account.accountStatus.list.email.hint"
      />
      <LimitsItem {...limits} />
      <KycItem
        titleKey="vm_common:account.accountStatus.list.bankAccount.title"
        isVerified={record.bankAccountNumberAdded}
        isPending={record.bankAccountPending}
      >
        <KycModalAction
          name="bankAccount"
          modal={<KycBankAccountModal />}
          titleKey={`vm_common:account.accountStatus.list.bankAccount.${accountAction}`}
          testID={AccountVerificationTestProps.bankNumberButton}
        />
      </KycItem>
      <KycItem
        titleKey="vm_common:account.accountStatus.list.bankAccountVerification.title"
        isVerified={record.bankAccountNumberVerified}
        hintKey={
          isAccountMissing
            ? `vm_common:account.accountStatus.list.bankAccountVerification.${missingAccountKey}`
            : undefined
        }
      >
        <KycModalAction
          name="bankAccountVerification"
          modal={<KycBankAccountVerificationModal />}
          titleKey="vm_common:account.accountStatus.list.bankAccountVerification.action"
          isLocked={isAccountMissing}
          testID={AccountVerificationTestProps.bankNumberVerificationButton}
        />
      </KycItem>
      <KycItem
        titleKey="vm_common:account.accountStatus.list.document.title"
        isVerified={record.documentVerified}
        isPending={record.documentPending}
        hintKey={
          record.documentSideMissing
            ? 'vm_common:account.accountStatus.list.document.otherSideHint'
            : undefined
        }
      >
        <KycModalAction
          name="document"
          modal={<DocumentUploadModal />}
          titleKey={`vm_common:account.accountStatus.list.document.${
            record.documentSideMissing ? 'otherSideAction' : 'action'
          }`}
          testID={AccountVerificationTestProps.documentsButton}
        />
      </KycItem>
    </Box>
  );
}

/** Limits that could not be read may well be set. */
function LimitsItem({ isLimitsSet, isLoading, isLoadingError, refetch }: Limits) {
  // Stands before the early return because hooks may not be skipped between renders.
  const router = useUnifiedRouter();
  const testID = AccountVerificationTestProps.limitsButton;
  // Tested first, so a failed read never offers to set limits. Title and action both change, and
  // no `isVerified` is passed, which leaves the tick grey.
  if (isLoadingError) {
    return (
      <KycItem titleKey="vm_common:account.limits.loadingFailed">
        <KycAction titleKey="sb_base:tryAgain" onPress={() => void refetch()} testID={testID} />
      </KycItem>
    );
  }
  // While loading, the title stands without an action, as it is not known yet whether there is
  // anything to set.
  return (
    <KycItem titleKey="vm_common:account.accountStatus.list.limits.title" isVerified={isLimitsSet}>
      {!isLoading && (
        <KycAction
          titleKey="vm_common:account.accountStatus.list.limits.action"
          onPress={() => router(SETTINGS_ROUTES.LIMITS.navigate)}
          testID={testID}
        />
      )}
    </KycItem>
  );
}
