import { useRazoruzuTranslation } from '@/app/i18n';
import { AccountVerificationTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import { useRefreshOnVisit } from '@/kit/useRefreshOnVisit';
import { refreshLimits, useLimitsData } from '@/limit-rules';
import { LoadingFailed } from '@/ui/status';
import { refreshKycData, useKycData, useKycRefresh } from '../record/useKycData';
import { KycHeader } from './KycHeader';
import { KycItems } from './KycItems';
import { kycIsExpandedSelector, useKycStore } from './kycStore';

/** How far the identity check has come, and the way to each step that is left. */
export function KycPanel() {
  const { t } = useRazoruzuTranslation();
  const record = useKycData();
  const limits = useLimitsData();
  const isExpanded = useKycStore(kycIsExpandedSelector);
  const isActive = record.accountStatus === true;
  useKycRefresh(isActive);
  useRefreshOnVisit(refreshLimits, !isActive && !limits.isLimitsSet);

  // Not "in progress": a verified customer would be told to finish the check.
  if (record.isLoadingError) {
    return (
      <LoadingFailed
        title={t('vm_common:kpx.profile.kyc.loadingFailed')}
        onRetry={refreshKycData}
        className="rounded-b-lg bg-base-700 p-3"
      />
    );
  }
  // The screen below must not jump when the panel comes.
  if (record.accountStatus === undefined || !limits.isFetched) return <Box className="h-20" />;
  return (
    <Box className="overflow-hidden rounded-b-lg" testID={AccountVerificationTestProps.container}>
      <KycHeader isActive={isActive} />
      {isExpanded && !isActive && <KycItems record={record} limits={limits} />}
    </Box>
  );
}
