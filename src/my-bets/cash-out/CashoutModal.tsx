import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { Switch } from '@/ui/switch';
import { OpenBetModalScope } from './OpenBetModalScope';
import { QuestionContent } from './question/QuestionContent';
import { useCashoutQuestion } from './question/useCashoutQuestion';
import { useCashoutAcceptChanges } from './useCashoutAcceptChanges';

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
  const { guard, notice, yes } = useCashoutQuestion(acceptChanges, 'sb_myBets:cashoutModalButton');
  const leave = guard.leaveBy(useCloseModal());
  const choice = t('sb_myBets:acceptCashoutChanges');

  return (
    <Modal
      header={t('sb_myBets:cashout')}
      isClosable={!guard.isRunning}
      onClose={leave}
      content={
        <QuestionContent text={t('sb_myBets:cashoutInformation')} notice={guard.notice ?? notice}>
          <Box className="flex-row items-center justify-between gap-4">
            <Text aria-hidden className="shrink leading-5">
              {choice}
            </Text>
            <Box className="scale-80">
              <Switch
                testID="acceptCashoutChangesSwitch"
                aria-label={choice}
                value={acceptChanges}
                onChange={setAcceptChanges}
              />
            </Box>
          </Box>
        </QuestionContent>
      }
      actionButtons={[
        {
          ...yes,
          variant: 'success',
          loading: guard.isRunning,
          disableClosing: true,
          onPress: guard.answerBy(yes.onPress),
          testID: 'cashoutConfirmButton',
        },
        {
          variant: 'outline',
          disabled: guard.isRunning,
          disableClosing: true,
          onPress: leave,
          children: t('sb_myBets:cashoutCancel'),
        },
      ]}
    />
  );
}
