import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard, type ScrollView } from 'react-native';
import {
  PaymentForm,
  type PaymentValues,
  type SelectedProvider,
  usePaymentForm,
  usePaymentProviders,
} from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getMoneyRequest, takeBackRefusals, useMoneyRequest } from '@/app/money';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { useFocusEffect, useIsFocused } from '@/kit/focus';
import { ScrollArea } from '@/kit/lists';
import { topModalKeySelector, useModalsStore } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, PressShield } from '@/kit/ui';
import { DataPreviewContainer } from '@/ui/data-preview';
import { PaymentStatusView } from './PaymentStatusView';
import { dismissPayment, type PaymentView } from './paymentView';
import { enterPanel, isInSheet, showStatus } from './showStatus';

interface Props {
  view: PaymentView;
  /** A translation key, for the card that holds the form on a wide window. */
  title: string;
  actionComponent: ReactNode;
  /** Below the amount: how to pay. */
  children?: ReactNode;
  /** Below that or, on a wide window, in a card of its own beside the form. */
  aside?: ReactNode;
}

/**
 * The form of a payment, and how the payment stands: on a narrow window in a sheet, on a wide one
 * above the form.
 */
export function PaymentFrame({ view, title, actionComponent, children, aside }: Props) {
  const { t } = useRazoruzuTranslation();
  const minAmount = useMinAmount();
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const request = useMoneyRequest(view.key);
  const look = view.getLook(request);
  const panel = isNarrow ? undefined : look;
  const scrollView = useRef<ScrollView>(null);
  const isInFront = useModalsStore((state) => !topModalKeySelector(state));
  const isFocused = useIsFocused();

  // A customer who comes back to this screen, or folds the phone, sees how the payment stands. What an
  // earlier run of the app has left is told by `resumePayments`, which first asks about it.
  useFocusEffect(() => {
    if (!isNarrow) return enterPanel(view);
    const { status, tell } = getMoneyRequest(view.key);
    if (status !== 'unknown' || tell) showStatus(view);
    return undefined;
  }, [view, isNarrow]);
  useFocusEffect(() => () => takeBackRefusals((key) => key === view.key), [view]);
  // The button that was pressed stands far below it.
  useEffect(() => {
    if (panel) scrollView.current?.scrollTo({ y: 0 });
  }, [panel]);
  // The panel has no close control: what it shows goes with the screen.
  const leave = useEffectEvent(() => {
    if (!isNarrow && !isInSheet(view)) dismissPayment(view);
  });
  useEffect(() => () => leave(), []);

  const { isSubmitting } = usePaymentForm().formState;
  // The field would keep the focus, and more digits would be added to the next proposed amount.
  useEffect(() => {
    if (isSubmitting) Keyboard.dismiss();
  }, [isSubmitting]);

  const form = { minAmount, actionComponent };
  return (
    <Box
      className={cn(
        'w-full flex-1 self-center',
        aside && !isNarrow ? 'max-w-[1044px]' : 'max-w-[514px]',
      )}
    >
      {isNarrow ? (
        <PaymentForm withFixedBottom {...form}>
          {children}
          {aside}
        </PaymentForm>
      ) : (
        <ScrollArea ref={scrollView} className="flex-1" contentContainerClassName="gap-4 p-4">
          {panel && (
            <PaymentStatusView
              look={panel}
              onGoOn={() => router(DASHBOARD_ROUTES.POPULAR.navigate)}
            />
          )}
          <Box className="flex-row items-start gap-4">
            <DataPreviewContainer title={t(title)} className="flex-1">
              <PaymentForm {...form}>{children}</PaymentForm>
            </DataPreviewContainer>
            {aside && <DataPreviewContainer className="flex-1">{aside}</DataPreviewContainer>}
          </Box>
        </ScrollArea>
      )}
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
