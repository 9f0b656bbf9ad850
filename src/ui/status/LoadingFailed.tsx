import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Button, Text } from '@/kit/ui';

interface LoadingFailedProps {
  /** What could not be loaded, in a short sentence. Without it, one that fits any list. */
  title?: string;
  /** Asks again. Meanwhile the caller shows that it is loading. */
  onRetry: () => unknown;
  icon?: ReactNode;
  className?: string;
  testID?: string;
}

export function LoadingFailed({
  title,
  onRetry,
  icon,
  className,
  testID = 'loading-failed',
}: LoadingFailedProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box
      role="alert"
      aria-live="polite"
      className={cn('items-center gap-4', className)}
      testID={testID}
    >
      {icon}
      <Text className="text-center text-xl leading-6 font-medium">
        {title ?? t('sb_base:loadingFailed')}
      </Text>
      <Button variant="outline" size="big" className="px-6" onPress={() => void onRetry()}>
        {t('sb_base:tryAgain')}
      </Button>
    </Box>
  );
}
