import { type ReactNode, useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import {
  PaymentForm,
  type PaymentValues,
  type SelectedProvider,
  usePaymentForm,
  usePaymentProviders,
} from '@/account';
import { useMoneyRequest } from '@/app/money';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { useFocusEffect, useIsFocused } from '@/kit/focus';
import { topModalKeySelector, useModalsStore } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, PressShield } from '@/kit/ui';
import { PaymentStatusView } from './PaymentStatusView';
import { dismissPayment, type PaymentView } from './paymentView';
import { showStatusSheet } from './showStatusSheet';

interface Props {
  view: PaymentView;
  actionComponent: ReactNode;
  additionalActionComponent?: ReactNode;
  children: ReactNode;
}

/**
 * The form of a payment, and how the payment stands: on a narrow window in a sheet, on a wide one
 * above the form.
 */
export function PaymentFrame({ view, ...form }: Props) {
  const minAmount = useMinAmount();
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const request = useMoneyRequest(view.key);
  const look = view.getLook(request);
  const isInFront = useModalsStore((state) => !topModalKeySelector(state));
  const isFocused = useIsFocused();

  // What the customer comes back to.
  useFocusEffect(() => showStatusSheet(view), [view, isNarrow]);
  // The panel has no close control: it goes with the screen.
  useEffect(() => (isNarrow ? undefined : () => dismissPayment(view)), [isNarrow, view]);

  // What the form shows must stay what was sent.
  const isLocked = request.status === 'running' && !look;
  useEffect(() => {
    if (isLocked) Keyboard.dismiss();
  }, [isLocked]);

  return (
    <Box
      className={cn('w-full max-w-[514px] flex-1 self-center', isLocked && 'pointer-events-none')}
    >
      {!isNarrow && look && (
        <Box className="p-4 pb-0">
          <PaymentStatusView look={look} onGoOn={() => router(DASHBOARD_ROUTES.POPULAR.navigate)} />
        </Box>
      )}
      <PaymentForm withFixedBottom minAmount={minAmount} {...form} />
      {/* The button that led here, or closed what lay above, stood where this form has its own. */}
      <PressShield isShown={isFocused && isInFront} />
    </Box>
  );
}

/** That of the chosen provider. Nothing until one is chosen. */
function useMinAmount() {
  const { control } = usePaymentForm<
    PaymentValues & { selectedProvider: SelectedProvider | null }
  >();
  const provider = useWatch({ control, name: 'selectedProvider' });
  const { isLoadingError } = usePaymentProviders();
  return provider || isLoadingError ? (provider?.limits?.minAmount ?? 0) : undefined;
}
