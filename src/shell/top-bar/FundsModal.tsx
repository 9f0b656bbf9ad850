/*
 * Lists the main, bonus and freebet balances in a modal whose button leads to the deposit screen.
 * The modal's frame holds no balance itself: Balances reads the store, and BalanceRow lays out and
 * formats one amount.
 */
import type { ReactElement } from 'react';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PROFILE_ROUTES } from '@/app/routes';
import { fundsButtonTestProps as testIds } from '@/app/testIds';
import { cn, useCSSVariable } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { balancesSelector, useBalanceStoreWithEq } from '@/session/balance';
import { Freebet } from '@/ui/icons';
import { Modal } from '@/ui/modal';

export function FundsModal() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  return (
    <Modal
      header={t('vm_core:core.navigation.funds.modal.modalTitle')}
      content={<Balances />}
      actionButtons={[
        {
          children: t('vm_core:core.navigation.funds.modal.button'),
          // The router is called only on the press; calling it while building the button would
          // navigate during the render.
          onPress: () => router(PROFILE_ROUTES.DEPOSIT.navigate),
          testID: testIds.actionBtn,
        },
      ]}
    />
  );
}

/**
 * Subscribes to the store on its own, so a balance that changes while the modal is open updates
 * the rows without rendering FundsModal again.
 */
function Balances() {
  const { t } = useRazoruzuTranslation();
  // One selector gives the three amounts together, so the rows show the same state of the store.
  const { balance, bonusBalance, freebetBalance } = useBalanceStoreWithEq(balancesSelector);
  // The icon takes its colour as a prop and not as a class, so the variable has to be read into a
  // value.
  const green = useCSSVariable('--color-success');

  return (
    <Box testID="funds-modal-content">
      <BalanceRow
        title={t('vm_core:core.navigation.funds.modal.funds')}
        amount={balance}
        amountTestID={testIds.balance}
      />
      <BalanceRow
        title={t('vm_core:core.navigation.funds.modal.bonus')}
        amount={bonusBalance}
        className="border-y border-border"
        titleTestID="funds-bonus-title"
        amountTestID={testIds.bonus}
      />
      <BalanceRow
        icon={<Freebet width={16} height={16} color={green} />}
        title={t('vm_core:core.navigation.funds.modal.freebet')}
        amount={freebetBalance}
        titleTestID="funds-freebet-title"
        amountTestID={testIds.freebet}
      />
    </Box>
  );
}

interface BalanceRowProps {
  icon?: ReactElement;
  title: string;
  /**
   * The bare number. The row formats it and prints the currency beside it, so callers pass neither
   * text nor unit.
   */
  amount: number;
  className?: string;
  /**
   * Left out for the main balance, whose title then carries no test id.
   */
  titleTestID?: string;
  amountTestID: string;
}

/**
 * A row without an icon simply begins with its title. The title takes up the free width, which
 * pushes the amounts to the right edge, where they line up from row to row.
 */
function BalanceRow({ icon, title, amount, className, ...ids }: BalanceRowProps) {
  return (
    <Box className={cn('min-h-[54px] flex-row items-center gap-1', className)}>
      {icon}
      <Text className="flex-1" testID={ids.titleTestID}>
        {title}
      </Text>
      <Box className="flex-row items-end gap-2">
        <Text className="font-bold text-primary" testID={ids.amountTestID}>
          {getCurrencyFormat(amount)}
        </Text>
        <Text testID={testIds.currency}>{CURRENCY.PLN}</Text>
      </Box>
    </Box>
  );
}
