import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { READING_MS } from '@/app/money';
import { useUnifiedRouter } from '@/app/router';
import { USER_ROUTES } from '@/app/routes';
import { useAnnouncement, useHasLasted } from '@/kit/hooks';
import { useCloseModal, useIsTopModal } from '@/kit/modals';
import { Box, Button, Text } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { TotallyCashedOutIcon } from '@/ui/icons';
import { Modal } from '@/ui/modal';
import { MY_BET_TAB_STATUS } from '@/vocabulary';

export function CashoutSuccessModal({ paidCashoutAmount }: { paidCashoutAmount: number }) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const router = useUnifiedRouter();
  const close = useCloseModal();
  const isOnTop = useIsTopModal();
  const isReadable = useHasLasted(isOnTop, READING_MS);
  const amount = `${getCurrencyFormat(paidCashoutAmount, { language })} ${CURRENCY.PLN}`;
  useAnnouncement(isOnTop ? `${t('sb_myBets:cashoutCompleted')}. ${amount}` : undefined);

  /** Pressed to leave the question, it must not put away an answer that has just come. */
  function takeBackKey() {
    if (isReadable) close();
  }

  function showOpenBets() {
    close();
    router(USER_ROUTES.MY_BETS.navigate(MY_BET_TAB_STATUS.OPEN));
  }

  return (
    <Modal
      header={t('sb_myBets:cashout')}
      contentClassName="p-0"
      onBackKey={takeBackKey}
      content={
        <Box className="items-center gap-2 bg-background px-4 pt-6 pb-4">
          <TotallyCashedOutIcon width={48} height={48} />
          <Text as="h2" className="mt-2 text-center text-2xl font-semibold">
            {t('sb_myBets:cashoutCompleted')}
          </Text>
          <Text className="text-center leading-5 text-muted-foreground">
            {t('sb_myBets:cashoutCompletedDescription')}
          </Text>
          <Text className="text-5xl leading-9 font-bold text-success">
            <Amount value={paidCashoutAmount} testID="cashoutPaidAmount" />
          </Text>
          <Button
            size="big"
            className="mt-4 self-stretch"
            testID="cashoutCompletedSuccessButton"
            onPress={showOpenBets}
          >
            {t('sb_myBets:cashoutCompletedButton')}
          </Button>
        </Box>
      }
    />
  );
}
