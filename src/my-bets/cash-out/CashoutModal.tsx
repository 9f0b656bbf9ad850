import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { Switch } from '@/ui/switch';
import { OpenBetModalScope } from './OpenBetModalScope';
import { useCashoutAcceptChanges } from './useCashoutAcceptChanges';
import { useCashoutConfirmation } from './useCashoutConfirmation';
import { useIsArmed } from './useIsArmed';

export function CashoutModal({ myBetId }: { myBetId: string }) {
  return (
    <OpenBetModalScope myBetId={myBetId}>
      <Confirmation />
    </OpenBetModalScope>
  );
}

function Confirmation() {
  const { t } = useRazoruzuTranslation();
  const [acceptChanges, setAcceptChanges] = useCashoutAcceptChanges();
  const confirmation = useCashoutConfirmation(acceptChanges);
  const isArmed = useIsArmed();
  const choice = t('sb_myBets:acceptCashoutChanges');

  return (
    <Modal
      header={t('sb_myBets:cashout')}
      content={
        <Box className="gap-4">
          <Text className="leading-5 text-muted-foreground">
            {t('sb_myBets:cashoutInformation')}
          </Text>
          <Box className="flex-row items-center justify-between gap-4">
            <Text className="shrink leading-5">{choice}</Text>
            <Box className="scale-80">
              <Switch
                testID="acceptCashoutChangesSwitch"
                aria-label={choice}
                value={acceptChanges}
                onChange={setAcceptChanges}
              />
            </Box>
          </Box>
        </Box>
      }
      actionButtons={[
        {
          ...confirmation,
          disabled: confirmation.disabled || !isArmed,
          testID: 'cashoutConfirmButton',
          children: t('sb_myBets:cashoutModalButton'),
        },
        { variant: 'outline', children: t('sb_myBets:cashoutCancel') },
      ]}
    />
  );
}
