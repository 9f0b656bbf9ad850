import { CURRENCY } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';

/** The unit at the right end of a limit's input. */
export function LimitInputAddon({ isTimeUnit }: { isTimeUnit: boolean }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="h-full justify-center pr-3">
      <Text className="text-sm text-muted-foreground">
        {isTimeUnit
          ? t('vm_common:account.limits.session_time.unit.hour', { count: 2 })
          : CURRENCY.PLN}
      </Text>
    </Box>
  );
}
