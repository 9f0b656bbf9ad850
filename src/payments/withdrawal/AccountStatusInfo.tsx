import { useKycData } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { InfoCircle } from '@/ui/icons';
import { SkeletonWrapper } from '@/ui/skeleton';

export function AccountStatusInfo() {
  const { t } = useRazoruzuTranslation();
  const { isLoading, accountStatus: isActive = false } = useKycData();

  return (
    <SkeletonWrapper holdUntilSettled isLoading={isLoading} isEmptyData={!isActive} height={72}>
      <Box className="flex-row items-center gap-3 rounded-sm bg-card p-4">
        <InfoCircle width={24} height={24} />
        <Text className="shrink text-md leading-5 text-card-foreground">
          {t('vm_common:account.balance.withdraw.infoMessage.verifiedUser')}
        </Text>
      </Box>
    </SkeletonWrapper>
  );
}
