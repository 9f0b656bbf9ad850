/*
 * Shows the state of the withdrawal from its store in a panel, on wide windows only.
 */
import { useEffect } from 'react';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { StatusPanel } from '../status/StatusPanel';
import { WITHDRAWAL_LOOKS } from './withdrawalLooks';
import { dismissWithdrawal, useWithdrawalStore } from './withdrawalStore';

/** On a narrow window a sheet says it, wherever the customer is. */
export function WithdrawalStatus() {
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const status = useWithdrawalStore((withdrawal) => withdrawal.status);

  // The effect returns `dismissWithdrawal` as its cleanup, so it runs on unmount, also on a narrow
  // window where nothing was rendered.
  useEffect(() => dismissWithdrawal, []);

  if (isNarrow || !status) return null;
  return <StatusPanel look={WITHDRAWAL_LOOKS[status]} />;
}
