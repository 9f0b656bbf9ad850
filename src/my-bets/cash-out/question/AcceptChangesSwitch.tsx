import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { Switch } from '@/ui/switch';

interface Props {
  value: boolean;
  onChange: (next: boolean) => void;
}

/** Whether the operator may pay an offer that has changed on the way. */
export function AcceptChangesSwitch(props: Props) {
  const { t } = useRazoruzuTranslation();
  const label = t('sb_myBets:acceptCashoutChanges');

  return (
    <Box className="flex-row items-center justify-between gap-4">
      <Text aria-hidden className="shrink leading-5">
        {label}
      </Text>
      <Box className="scale-80">
        <Switch {...props} testID="acceptCashoutChangesSwitch" aria-label={label} />
      </Box>
    </Box>
  );
}
