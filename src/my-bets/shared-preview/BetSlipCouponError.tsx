/*
 * Shows a failure as a title and a description, with a button that closes the modal and, if the
 * caller passes `onRetry`, another that runs it.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Box, Button, Text } from '@/kit/ui';
import { navigation } from '@/ui/icons';

interface Props {
  title: string;
  description: string;
  testID: string;
  /** For what may go better a second time. */
  onRetry?: () => Promise<unknown>;
}

export function BetSlipCouponError({ title, description, testID, onRetry }: Props) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const [isAsking, setAsking] = useState(false);

  async function retry() {
    setAsking(true);
    // The button stays in its loading state while this promise is pending. The query's `refetch`,
    // which the shared bet modal passes, resolves with a result even when the request fails again,
    // so the button can then be pressed once more.
    await onRetry?.();
    setAsking(false);
  }

  return (
    <Box className="gap-2.5 bg-base-600 p-4" testID={testID}>
      <Box className="flex-row items-center gap-1">
        <navigation.MyBets.Active width={24} height={24} />
        <Text className="shrink text-xl font-bold text-white">{title}</Text>
      </Box>
      <Text className="text-md text-base-100">{description}</Text>
      {onRetry && (
        <Button size="big" loading={isAsking} onPress={() => void retry()}>
          {t('sb_base:tryAgain')}
        </Button>
      )}
      <Button size="big" variant="outline" onPress={() => close()}>
        {t('sb_myBets:close')}
      </Button>
    </Box>
  );
}
