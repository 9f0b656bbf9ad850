import { CURRENCY } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';

interface LimitInputAddonProps {
  isTimeUnit: boolean;
  /** What the input holds: in Polish 16 and 24 take different words for "hours". */
  value: string;
}

/** The unit at the right end of a limit's input. */
export function LimitInputAddon({ isTimeUnit, value }: LimitInputAddonProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="h-full justify-center pr-3">
      <Text className="text-sm text-muted-foreground">
        {isTimeUnit
          ? t('vm_common:account.limits.session_time.unit.hour', { count: Number(value) })
          : CURRENCY.PLN}
      </Text>
    </Box>
  );
}
