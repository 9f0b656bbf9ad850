/*
 * Offers to cash out the current bet, showing the amount and opening the confirming modal; no
 * request is sent from here. Without a cashout status nothing is drawn, and with a status but no
 * amount the button is disabled and says so.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useMoneyRequest } from '@/app/money';
import { openModal } from '@/kit/modals';
import { Button } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { getCashoutOfferAmount } from '../model/figures';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';
import { CashoutModal } from './CashoutModal';
import { cashoutRequestOf } from './requestKeys';

export function CashoutButton() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const isVisible = useBet(({ bet }) => Boolean(bet.cashoutOffer?.cashoutStatus));
  const amount = useBet(getCashoutOfferAmount);
  // The request is looked up by the bet's id instead of being kept in local state, so the button
  // also shows one started elsewhere.
  const isRunning = useMoneyRequest(cashoutRequestOf(myBetId)).status === 'running';
  if (!isVisible) return null;

  // Only null disables the button; an amount of 0 would leave it active.
  return (
    <Button
      variant="success"
      className="flex-1"
      textClassName="font-semibold"
      disabled={amount === null}
      loading={isRunning}
      testID={`cashoutButton-${amount === null ? 'disabled' : 'active'}-${myBetId}`}
      onPress={() => openModal(MY_BET_MODAL_KEYS.CASHOUT, <CashoutModal myBetId={myBetId} />)}
    >
      {amount === null ? (
        t('sb_myBets:cashoutUnavailable')
      ) : (
        <>
          {`${t('sb_myBets:cashout')} `}
          <Amount value={amount} />
        </>
      )}
    </Button>
  );
}
