/*
 * Shows a translated line of text and a small gift icon side by side, pushed to the end of the
 * row.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { GiftFilled } from '@/ui/icons';

/** What waits at the end of the progress bar. */
export function RegistrationGift() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-row items-center justify-end gap-1 px-2 py-1">
      <Text className="text-sm leading-4 text-primary">
        {t('vm_common:registrationForm.progressBar.bonusText')}
      </Text>
      <GiftFilled width={16} height={16} />
    </Box>
  );
}
