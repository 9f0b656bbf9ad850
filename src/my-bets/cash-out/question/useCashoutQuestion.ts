import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { cashOut } from '../cashOut';
import { showPaid } from '../outcome/showPaid';
import { cashoutRequestOf } from '../requestKeys';
import { getCashoutBody } from '../rules';
import { useCashoutAcceptChanges } from '../useCashoutAcceptChanges';
import { useFallenOffer } from './useFallenOffer';
import { useRequestGuard } from './useRequestGuard';

type LabelKey =
  | 'sb_myBets:cashoutModalButton'
  | 'sb_myBets:autoCashout.modals.cashoutNow.yesCashoutButton';

/**
 * What both questions about a cash-out share: whether a changed offer may be paid, the "yes", which
 * names the live amount, and its guard.
 */
export function useCashoutQuestion(labelKey: LabelKey) {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const guard = useRequestGuard(cashoutRequestOf(myBetId), {
    running: t('sb_myBets:cashoutRunning'),
    late: t('sb_myBets:cashoutLate'),
    unknown: t('sb_myBets:cashoutUnknown'),
  });
  const [acceptChanges, setAcceptChanges, readAcceptChanges] = useCashoutAcceptChanges();
  // The button sends the amount that it shows, also when the store holds another one by then.
  const body = useBet((slip) => getCashoutBody(slip, acceptChanges));
  const { isResting, fallenFrom, hearing } = useFallenOffer(body && Number(body.cashoutAmount));
  const amounts = {
    previousAmount: getCurrencyFormat(fallenFrom),
    cashoutAmount: getCurrencyFormat(body?.cashoutAmount),
    currency: CURRENCY.PLN,
  };

  return {
    guard,
    notice: fallenFrom === undefined ? undefined : t('sb_myBets:cashoutOfferFell', amounts),
    hearing,
    acceptance: { value: acceptChanges, onChange: setAcceptChanges },
    yes: {
      disabled: !body || isResting,
      children: body ? t(labelKey, amounts) : t('sb_myBets:cashoutUnavailable'),
      onPress: () => {
        if (body) void cashOut({ ...body, acceptedCashOutChanges: readAcceptChanges() }, showPaid);
      },
    },
  };
}
