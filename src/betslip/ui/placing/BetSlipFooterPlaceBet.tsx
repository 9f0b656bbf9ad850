import { Text as Span } from 'react-native';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AUTH_ROUTES, PROFILE_ROUTES } from '@/app/routes';
import {
  betSlipIsPlaceBetLockedSelector,
  betSlipWinOfStakeSelector,
  type PlaceButtonMode,
  placeButtonOf,
  useAwaitedFunds,
  useBetSlipLowBalance,
  useBetSlipPlace,
  useBetSlipStore,
  useUnreadTerms,
  useWorthOfSmallFreebet,
} from '@/betslip/model';
import { Box, Button } from '@/kit/ui';
import { keepsFocus } from '@/platform/keyboard';
import { Amount } from '@/ui/amount';
import { useLeaveSlipFor } from '../sheet/modals';
import { type TypedFields, useTyped } from '../stake/useTypedFields';

const TITLES: Record<PlaceButtonMode, string> = {
  locked: 'sb_betSlip:betAndPlay',
  'sign-in': 'sb_betSlip:loginAndPlayFor',
  deposit: 'sb_betSlip:depositAndPlayFor',
  place: 'sb_betSlip:betAndPlayFor',
};

export function BetSlipFooterPlaceBet({ fields }: { fields: TypedFields }) {
  const { t } = useRazoruzuTranslation();
  const { place } = useBetSlipPlace();
  const leaveFor = useLeaveSlipFor();
  const typed = useTyped(fields);
  const win = useBetSlipStore(betSlipWinOfStakeSelector(typed));
  const { isUnread, hearing } = useUnreadTerms();
  const isAwaited = useAwaitedFunds() !== null;
  const { mode, isDisabled } = placeButtonOf({
    isLocked: useBetSlipStore(betSlipIsPlaceBetLockedSelector),
    isSignedIn: useAuthStore(isSignedInSelector),
    isWalletUnknown: isAwaited,
    isUnread,
    isFreebetTooSmall: useWorthOfSmallFreebet(typed) !== null,
    isLowBalance: useBetSlipLowBalance(typed),
  });

  function press() {
    if (mode === 'sign-in') leaveFor(AUTH_ROUTES.LOGIN);
    if (mode === 'deposit') leaveFor(PROFILE_ROUTES.DEPOSIT);
    if (mode === 'place') place(fields.read());
  }

  return (
    <Box {...keepsFocus} {...hearing}>
      <Button size="big" disabled={isDisabled} onPress={press} testID="betPlacementButton">
        {t(TITLES[mode])}
        {mode !== 'locked' && (
          <Span className="font-bold"> {win === null ? '…' : <Amount value={win} />}</Span>
        )}
      </Button>
    </Box>
  );
}
