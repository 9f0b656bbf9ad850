/*
 * Shows the main, bonus and freebet balances above one amount form with a withdraw and a deposit
 * button. The form's provider wraps the card, so the buttons, which are handed to the form as its
 * action component, can read the amount typed there. A press passes that amount and the chosen
 * route to onRedirect, and the caller does the navigation.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { PROFILE_ROUTES, type RouteEntry } from '@/app/routes';
import { paymentTestProps } from '@/app/testIds';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { BalanceType } from '@/session/balance';
import { Button } from '@/ui/button';
import { DataPreviewContainer } from '@/ui/data-preview';
import { Freebet } from '@/ui/icons';
import { readAmount } from '../amount-form/amount';
import { PaymentForm } from '../amount-form/PaymentForm';
import { PaymentFormProvider, usePaymentForm } from '../amount-form/PaymentFormProvider';
import { useLeastAmount } from '../amount-form/paymentProviders';
import { BalanceWithCurrency } from './BalanceWithCurrency';

/**
 * Two buttons take 40% each and grow over what is left, so they fill a row with room for the gap.
 * A third would make 120% and wrap.
 */
const HALF_OF_ROW = { flexGrow: 1, flexBasis: '40%' } as const;

interface RedirectProps {
  /**
   * The amount is 0 when none could be read from the form.
   */
  onRedirect: (route: RouteEntry, amount: number) => void;
}

/** What the customer has, and the amount to pay in or out. */
export function Balance({ onRedirect }: RedirectProps) {
  // Asked for above the provider that is rendered below, so this limit cannot come from what is
  // typed in the form.
  const minAmount = useLeastAmount();
  return (
    <PaymentFormProvider>
      <DataPreviewContainer testID="balance-container">
        <Labelled label="vm_common:account.balance.name" testID="account-balance-preview">
          <BalanceWithCurrency
            balanceType={BalanceType.MAIN}
            className="text-5xl leading-10 font-bold"
            skeletonClassName="h-10 w-50"
            testID="main-balance"
          />
        </Labelled>
        <Box className="flex-row justify-between gap-4">
          <Labelled
            label="vm_common:account.balance.bonusBalance"
            testID="account-bonus-balance-preview"
          >
            <BalanceWithCurrency balanceType={BalanceType.BONUS} testID="bonus-balance" />
          </Labelled>
          <Labelled
            label="vm_common:account.balance.freebetBalance"
            className="items-end"
            testID="account-freebet-balance-preview"
          >
            <Box className="max-w-full flex-row items-center gap-1">
              <Freebet width={20} height={20} />
              <BalanceWithCurrency balanceType={BalanceType.FREE_BET} testID="freebet-balance" />
            </Box>
          </Labelled>
        </Box>
        <PaymentForm
          minAmount={minAmount}
          actionComponent={<BalanceActions onRedirect={onRedirect} />}
        />
      </DataPreviewContainer>
    </PaymentFormProvider>
  );
}

interface LabelledProps {
  label: string;
  className?: string;
  testID: string;
  children: ReactNode;
}

/**
 * Takes a translation key as its label, not finished text. Shrinking lets the bonus and freebet
 * blocks share a narrow row.
 */
function Labelled({ label, className, testID, children }: LabelledProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className={cn('shrink', className)} testID={testID}>
      <Text className="text-md leading-5 text-card-foreground">{t(label)}</Text>
      {children}
    </Box>
  );
}

/**
 * Has to be rendered inside PaymentFormProvider, since it takes the amount from that form and not
 * from props.
 */
function BalanceActions({ onRedirect }: RedirectProps) {
  const { t } = useRazoruzuTranslation();
  const { getValues } = usePaymentForm();
  // The field is read at the moment of the press, so the latest amount counts. If readAmount gives
  // 50, a deposit calls onRedirect(PROFILE_ROUTES.DEPOSIT, 50); if it gives null or undefined, the
  // amount is 0.
  const redirectTo = (route: RouteEntry) => onRedirect(route, readAmount(getValues('amount')) ?? 0);

  return (
    <Box className="flex-row flex-wrap gap-4">
      <Button
        size="big"
        variant="outlineWhite"
        title={t('vm_common:account.balance.withdraw.title')}
        onPress={() => redirectTo(PROFILE_ROUTES.WITHDRAW)}
        buttonStyle={HALF_OF_ROW}
        testID={paymentTestProps.withdrawButton}
      />
      <Button
        size="big"
        title={t('vm_common:account.balance.deposit.title')}
        onPress={() => redirectTo(PROFILE_ROUTES.DEPOSIT)}
        buttonStyle={HALF_OF_ROW}
        testID={paymentTestProps.depositButton}
      />
    </Box>
  );
}
