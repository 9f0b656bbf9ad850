export type PlaceButtonMode = 'locked' | 'sign-in' | 'deposit' | 'place';

interface Situation {
  isLocked: boolean;
  isSignedIn: boolean;
  isBalancesLoading: boolean;
  isFreebetMissing: boolean;
  isLowBalance: boolean;
}

/** What the button says and does. */
export function placeButtonOf(situation: Situation) {
  const { isLocked, isSignedIn, isBalancesLoading, isFreebetMissing } = situation;
  const isWalletUnknown = isSignedIn && (isBalancesLoading || isFreebetMissing);
  return { mode: modeOf(situation), isDisabled: isLocked || isWalletUnknown };
}

function modeOf({ isLocked, isSignedIn, isLowBalance }: Situation): PlaceButtonMode {
  if (isLocked) return 'locked';
  if (!isSignedIn) return 'sign-in';
  return isLowBalance ? 'deposit' : 'place';
}
