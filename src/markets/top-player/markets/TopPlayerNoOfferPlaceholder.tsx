/*
 * Fills the place of the markets list with a message and a link that opens the player picker, so
 * the customer can move on to another player.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text, TouchableView } from '@/kit/ui';
import { useOpenTopPlayerPickerModal } from '../picker/useOpenTopPlayerPickerModal';

export function TopPlayerNoOfferPlaceholder() {
  const { t } = useRazoruzuTranslation();
  const openPicker = useOpenTopPlayerPickerModal();

  // The full stop is a separate text beside the link, so it is neither underlined nor part of the
  // press area.
  return (
    <Box testID="top-player-no-offer" className="h-64 items-center justify-center px-4">
      <Text className="text-center leading-6 text-muted-foreground">
        {t('sb_sports:advancedPlayer.topPlayer.noOfferForThisPlayer')}
      </Text>
      <Box className="flex-row">
        <TouchableView hitSlop={10} onPress={openPicker}>
          <Text className="leading-6 text-primary underline">
            {t('sb_sports:advancedPlayer.topPlayer.checkOtherPlayers')}
          </Text>
        </TouchableView>
        <Text className="leading-6 text-muted-foreground">.</Text>
      </Box>
    </Box>
  );
}
