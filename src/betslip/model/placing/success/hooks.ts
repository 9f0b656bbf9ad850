import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { USER_ROUTES } from '@/app/routes';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { useBetSlipPlace } from '../BetSlipPlaceProvider';
import { placedBetContent, placedBetWin } from './describePlacedBet';

/** Lets the slip's sheet start closing before the screen under it changes. */
const LEAVE_DELAY_MS = 100;

export function useBetSlipPlaceSuccessContent() {
  const { t } = useRazoruzuTranslation();
  return placedBetContent(useBetSlipPlace(), t);
}

export const useBetSlipPlaceSuccessWin = () => placedBetWin(useBetSlipPlace());

/** `leave` ends the success screen, as its close button does. */
export function useBetSlipSuccessMyBetsPress(leave: () => void) {
  const router = useUnifiedRouter();

  function onPress() {
    leave();
    // Never cancelled: the caller is leaving the screen.
    setTimeout(() => router(USER_ROUTES.MY_BETS.navigate(MY_BET_TAB_STATUS.OPEN)), LEAVE_DELAY_MS);
  }

  return { onPress };
}
