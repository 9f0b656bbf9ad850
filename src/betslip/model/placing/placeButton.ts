export type PlaceButtonMode = 'locked' | 'sign-in' | 'deposit' | 'place';

interface Situation {
  isLocked: boolean;
  isSignedIn: boolean;
  isWalletUnknown: boolean;
  isUnread: boolean;
  isFreebetTooSmall: boolean;
  isLowBalance: boolean;
}

/** What the button says and does. */
export function placeButtonOf(situation: Situation) {
  const mode = modeOf(situation);
  const isResting = mode === 'place' && situation.isUnread;
  return { mode, isDisabled: mode === 'locked' || situation.isWalletUnknown || isResting };
}

function modeOf(situation: Situation): PlaceButtonMode {
  if (situation.isLocked || situation.isFreebetTooSmall) return 'locked';
  if (!situation.isSignedIn) return 'sign-in';
  return situation.isLowBalance ? 'deposit' : 'place';
}
