/*
 * Draws the button that copies the card's bet into the slip, or nothing while the feature is off
 * or the bet cannot be repeated.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Button } from '@/kit/ui';
import { RotateIcon } from '@/ui/icons';
import { useBet } from '../model/MyBetItemProps';
import { canRepeatBet } from './rules';
import { useRepeatMyBet } from './useRepeatMyBet';

export function RepeatMyBetButton() {
  const { t } = useRazoruzuTranslation();
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.REPEAT_MY_BET_ENABLED));
  const canRepeat = useBet(canRepeatBet);
  const repeat = useRepeatMyBet();
  // The hooks above must run in every render, so this early return has to stay below them.
  if (!isEnabled || !canRepeat) return null;

  return (
    <Button
      variant="ghost"
      icon={<RotateIcon width={24} height={24} />}
      onPress={() => repeat()}
      testID="repeat-my-bet-button"
    >
      {t('sb_myBets:restoreCopy.restoreCopyButton')}
    </Button>
  );
}
