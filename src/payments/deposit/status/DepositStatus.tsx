import { useEffect } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { StatusPanel } from '../../status/StatusPanel';
import { startTerms, useDepositForm } from '../form/depositForm';
import { dismissDeposit, leaveProvider, useDepositStore } from '../process/depositStore';
import { lookOfDeposit } from './depositLooks';
import { showDepositStatus } from './showDepositStatus';

/** Tells how the deposit stands: on a narrow window in a sheet, on a wide one above the form. */
export function DepositStatus() {
  const { getValues, reset } = useDepositForm();
  const deposit = useDepositStore((state) => state.deposit);
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const isPaid = deposit.step === 'followed' && deposit.status === 'SUCCESS';

  // What the customer comes back to. Whoever left the provider's page without an end starts afresh.
  useFocusEffect(() => {
    leaveProvider();
    showDepositStatus();
  }, [isNarrow]);

  useEffect(() => {
    if (!isPaid) return;
    const { selectedProvider } = getValues();
    reset(
      {
        amount: '',
        selectedProvider,
        additionalData: startTerms(selectedProvider?.paymentProvider),
        voucherCode: '',
      },
      { keepDefaultValues: true },
    );
  }, [isPaid, getValues, reset]);

  // The panel has no close control: it goes with the screen.
  useEffect(() => (isNarrow ? undefined : dismissDeposit), [isNarrow]);

  if (isNarrow || deposit.step !== 'followed') return null;
  return <StatusPanel look={lookOfDeposit(deposit)} />;
}
