import { AccountVerificationTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import { useLimitsData } from '@/limit-rules';
import { useKycData, useKycRefresh } from '../record/useKycData';
import { KycHeader } from './KycHeader';
import { KycItems } from './KycItems';
import { kycIsExpandedSelector, useKycStore } from './kycStore';

/** How far the identity check has come, and the way to each step that is left. */
export function KycPanel() {
  const record = useKycData();
  const { isFetched: areLimitsKnown, isLimitsSet } = useLimitsData();
  const isExpanded = useKycStore(kycIsExpandedSelector);
  const isActive = record.accountStatus === true;
  useKycRefresh(isActive);

  // The screen below must not jump when the panel comes. After a failure it stays away: a verified
  // customer would be told to finish the check.
  if (record.accountStatus === undefined || !areLimitsKnown) return <Box className="h-20" />;
  return (
    <Box className="overflow-hidden rounded-b-lg" testID={AccountVerificationTestProps.container}>
      <KycHeader isActive={isActive} />
      {isExpanded && !isActive && <KycItems record={record} isLimitsSet={isLimitsSet} />}
    </Box>
  );
}
