/*
 * Draws the slip's top row: the number of selections, the title, a button that clears the slip and
 * one that collapses it. The counter and the clear button need at least one selection, and the
 * collapse button needs a surrounding modal, so one header serves both the sheet and the panel.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { betSlipCounterSelector, useBetSlipStore } from '@/betslip/model';
import { useCloseModal, useModalKey } from '@/kit/modals';
import { Box, Text, TouchableView } from '@/kit/ui';
import { ChevronDownIcon, Close } from '@/ui/icons';
import { ModalTitle } from '@/ui/modal';
import { IconButton } from '@/ui/primitives';
import { Colors } from '@/ui/theme';
import { Counter } from '../marks';

export function BetSlipHeader() {
  const { t } = useRazoruzuTranslation();
  const count = useBetSlipStore(betSlipCounterSelector);
  // A key is there only inside a modal. On the desktop panel it is undefined, and there is nothing
  // to collapse.
  const isInSheet = useModalKey() !== undefined;
  // Called outside a modal too, because a hook may not depend on a condition; the result is used
  // by the collapse button alone.
  const close = useCloseModal();

  return (
    <Box className="h-12 flex-row items-center gap-2 pr-1 pl-3">
      {count > 0 && <Counter count={count} testID="betslipCounter" />}
      <ModalTitle as="h2" numberOfLines={1} className="flex-1 text-xl font-semibold">
        {t('sb_betSlip:myCoupon')}
      </ModalTitle>
      {count > 0 && (
        <TouchableView
          className="h-11 flex-row items-center gap-1.5 px-2"
          onPress={() => useBetSlipStore.getState().clearBetSlip()}
          testID="clearAllButton"
        >
          <Text className="text-md text-muted-foreground">{t('sb_betSlip:clearAll')}</Text>
          <Close width={12} color={Colors.gray1} />
        </TouchableView>
      )}
      {isInSheet && (
        <IconButton
          icon={ChevronDownIcon}
          width={20}
          hitSlop={0}
          aria-label={t('sb_betSlip:collapse')}
          className="size-11 items-center justify-center"
          onPress={close}
          testID="betSlipCloseIcon"
        />
      )}
    </Box>
  );
}
