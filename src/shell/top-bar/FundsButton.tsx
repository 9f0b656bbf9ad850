/*
 * Shows the main balance in the top bar and opens a modal with the single balances on a press.
 * Until the balances are loaded, a skeleton holds its place.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { fundsButtonTestProps as testIds } from '@/app/testIds';
import { openModal, useUnmountModals } from '@/kit/modals';
import { Box, FittingText, getHitSlop, Text, TouchableView } from '@/kit/ui';
import {
  balanceSelector,
  BalanceType,
  isBalancesLoadingSelector,
  useBalanceStore,
} from '@/session/balance';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader } from '@/ui/skeleton';
import { FundsModal } from './FundsModal';

/**
 * Opening and unmounting must name the same key, or the modal would outlive the button that opened
 * it.
 */
const FUNDS_MODAL = 'funds-modal';
/**
 * Shared by the skeleton and the button, so that the bar does not jump when one replaces the
 * other. The hit slop is worked out from it too.
 */
const HEIGHT = 34;

export function FundsButton() {
  const { t } = useRazoruzuTranslation();
  const isLoading = useBalanceStore(isBalancesLoadingSelector);
  // Only the main balance is selected here; bonus and freebet money appear in the modal and are
  // not added to this amount.
  const balance = useBalanceStore(balanceSelector(BalanceType.MAIN));
  // When the session ends the balances are reset, and the modal would show a false 0,00.
  useUnmountModals(FUNDS_MODAL);

  // Must stay below the hooks: React needs the same hooks in the same order on each render,
  // loading or not.
  if (isLoading) return <SkeletonLoader height={HEIGHT} minWidth={100} />;
  return (
    <TouchableView
      hitSlop={getHitSlop({ height: HEIGHT })}
      className="min-w-25 shrink justify-center rounded-sm border-[0.5px] border-border pr-1 pl-2"
      style={{ height: HEIGHT }}
      onPress={() => openModal(FUNDS_MODAL, <FundsModal />)}
      testID={testIds.button}
    >
      <Text className="text-xs leading-2.5 text-muted-foreground" testID={testIds.title}>
        {t('vm_core:core.navigation.funds.buttonLabel').toUpperCase()}
      </Text>
      <Box className="flex-row items-center justify-between">
        <FittingText className="shrink text-md leading-4">
          <Text className="text-md font-bold text-primary" testID={testIds.balance}>
            {getCurrencyFormat(balance)}
          </Text>{' '}
          <Text className="text-md" testID={testIds.currency}>
            {CURRENCY.PLN}
          </Text>
        </FittingText>
        <Chevron direction="down" size={10} style={{ padding: 3 }} />
      </Box>
    </TouchableView>
  );
}
