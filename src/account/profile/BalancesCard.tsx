/*
 * Sums up the customer's money in one card, with the main balance large on top and the bonus and
 * freebet balances below a line. The local Balance draws each figure: it selects the amount by
 * type from the shared balance store and has it written in the current language. While the
 * balances load, a dash takes the place of the amount.
 */
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import {
  balanceSelector,
  BalanceType,
  isBalancesLoadingSelector,
  useBalanceStore,
} from '@/session/balance';
import { Amount } from '@/ui/amount';

export function BalancesCard() {
  return (
    <Box className="gap-4 rounded-lg border border-border bg-card p-4">
      <Balance
        type={BalanceType.MAIN}
        labelKey="vm_core:core.navigation.funds.modal.funds"
        amountClassName="text-[28px] leading-9 font-bold text-primary"
        testID="profile-balance"
      />
      <Box className="flex-row gap-4 border-t border-border pt-4">
        <Balance
          type={BalanceType.BONUS}
          labelKey="vm_core:core.navigation.funds.modal.bonus"
          testID="profile-bonus"
        />
        <Balance
          type={BalanceType.FREE_BET}
          labelKey="vm_core:core.navigation.funds.modal.freebet"
          testID="profile-freebet"
        />
      </Box>
    </Box>
  );
}

interface BalanceProps {
  type: BalanceType;
  labelKey: string;
  /**
   * Added after the default classes; the main balance uses it for its larger, coloured figure.
   */
  amountClassName?: string;
  testID: string;
}

/**
 * The label stays in place during loading and only the amount is replaced.
 */
function Balance({ type, labelKey, amountClassName, testID }: BalanceProps) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const amount = useBalanceStore(balanceSelector(type));
  // Drives aria-busy as well as the dash, so assistive technology can tell that the figure is not
  // final.
  const isLoading = useBalanceStore(isBalancesLoadingSelector);

  return (
    <Box className="grow basis-auto gap-1" aria-busy={isLoading}>
      <Text className="text-md text-card-foreground">{t(labelKey)}</Text>
      <Text className={cn('text-xl font-semibold', amountClassName)} testID={testID}>
        {/* Not "0,00": nobody should think for a moment that their money is gone. */}
        {isLoading ? '–' : <Amount value={amount} language={language} />}
      </Text>
    </Box>
  );
}
