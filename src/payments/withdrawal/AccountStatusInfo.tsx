/*
 * Tells the customer by what the KYC data says whether the account is ready, still being checked
 * or unfinished. Until `accountStatus` is known a skeleton stands in. The first two cases share
 * one neutral box, while the last is a warning with a link to where the missing part can be added.
 */
import { useKycData } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { PROFILE_ROUTES, USER_ROUTES } from '@/app/routes';
import { Box, Text } from '@/kit/ui';
import { InfoCircle } from '@/ui/icons';
import { SkeletonWrapper } from '@/ui/skeleton';
import { TextLink } from '@/ui/text';
import { Toast } from '@/ui/toast';

const TEXTS = 'vm_common:account.balance.withdraw.infoMessage.';
const LINKS = `${TEXTS}unverifiedUser.links.`;
const TO_PROFILE = { text: `${LINKS}goToAccountSetup`, href: USER_ROUTES.PROFILE.path };
const TO_DOCUMENTS = { text: `${LINKS}addOtherSide`, href: PROFILE_ROUTES.DOCUMENTS.path };

/** Whether the customer's own account with us is ready for withdrawals. */
export function AccountStatusInfo() {
  const { t } = useRazoruzuTranslation();
  // An undefined `accountStatus` means no answer yet, which is not the same as false. With false
  // and `allSent` true the key ends in 'userInCheck'; with both false the warning appears, and
  // `documentSideMissing` decides whether its link leads to the documents or the profile.
  const { accountStatus: isActive, documentSideMissing: isSideMissing, allSent } = useKycData();

  return (
    // Also while a failed request is repeated: until there is an answer, nothing may say that the
    // check is unfinished.
    <SkeletonWrapper holdUntilSettled isLoading={isActive === undefined} height={72}>
      {isActive || allSent ? (
        <Box className="flex-row items-center gap-3 rounded-sm bg-card p-4">
          <InfoCircle width={24} height={24} />
          <Text className="shrink text-md leading-5 text-card-foreground">
            {t(`${TEXTS}${isActive ? 'verifiedUser' : 'userInCheck'}`)}
          </Text>
        </Box>
      ) : (
        <Toast
          type="warning"
          message={
            <TextLink
              text={`${TEXTS}unverifiedUser.snackbar`}
              links={{ 0: isSideMissing ? TO_DOCUMENTS : TO_PROFILE }}
              testID="custom-toast"
            />
          }
        />
      )}
    </SkeletonWrapper>
  );
}
