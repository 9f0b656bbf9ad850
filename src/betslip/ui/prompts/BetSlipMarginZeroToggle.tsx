import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipHasAnyLinkedSelectionsSelector,
  betSlipIsMarginZeroSwappedSelector,
  betSlipIsSystemActiveSelector,
  InfoCodes,
  useBetSlipStore,
} from '@/betslip/model';
import { Box, Button, Text } from '@/kit/ui';
import { RotateIcon } from '@/ui/icons';
import { useBetSlipMessages } from '../messages/BetSlipMessagesProvider';

const TO_REGULAR = InfoCodes.MARGIN_ZERO_SWAPPED_TO_REGULAR;
const TO_ENHANCED = InfoCodes.MARGIN_ZERO_SWAPPED_TO_ENHANCED;

/** Exchanges the prices without a margin for the regular ones, and back. */
export function BetSlipMarginZeroToggle() {
  const { t } = useRazoruzuTranslation();
  const { addMessage, removeMessages } = useBetSlipMessages();
  const hasPartners = useBetSlipStore(betSlipHasAnyLinkedSelectionsSelector);
  const isEnhanced = useBetSlipStore(betSlipIsMarginZeroSwappedSelector);
  const isSystem = useBetSlipStore(betSlipIsSystemActiveSelector);

  useEffect(() => () => removeMessages([TO_REGULAR, TO_ENHANCED]), [removeMessages]);

  function swap() {
    const slip = useBetSlipStore.getState();
    // A second tap, because nothing has moved yet, does not swap them back.
    if (betSlipIsMarginZeroSwappedSelector(slip) !== isEnhanced) return;
    slip.swapMarginZeroSelections();
    removeMessages([isEnhanced ? TO_ENHANCED : TO_REGULAR]);
    addMessage({ errorCode: isEnhanced ? TO_REGULAR : TO_ENHANCED });
  }

  if (!hasPartners || isSystem) return null;
  return (
    <Box className="flex-row items-center justify-end gap-3">
      {isEnhanced && (
        <Text numberOfLines={2} className="flex-1 text-md leading-4 text-muted-foreground">
          {t('sb_betSlip:marginZeroSwappedToRegular')}
        </Text>
      )}
      <Button
        variant="outline"
        className="px-3"
        icon={isEnhanced ? undefined : <RotateIcon width={16} />}
        iconPosition="start"
        onPress={swap}
        testID="betSlipMarginZeroToggle"
      >
        {t(isEnhanced ? 'sb_betSlip:marginZeroSwapButton' : 'sb_betSlip:marginZeroRestoreButton')}
      </Button>
    </Box>
  );
}
