import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Button } from '@/ui/button';
import { FeatureFlagGuard } from '@/ui/feature-guard';
import { useBetSlipStore } from '../slip/store';
import { betSlipIsSystemSelector } from '../slip/tabs';
import type { IconOf } from './placedBetCoupon';
import { useBetSlipSharePlacedBet } from './useBetSlipSharePlacedBet';

/** The success screen's way to the chat. It draws, so it is imported from here, not from the door. */
export function BetslipSharePlacedBet({ iconOf }: { iconOf: IconOf }) {
  const isSystem = useBetSlipStore(betSlipIsSystemSelector);
  if (isSystem) return null;
  return (
    <FeatureFlagGuard feature={FEATURES.SHARE_PLACED_BET_ON_CHAT_ENABLED}>
      <ShareButton iconOf={iconOf} />
    </FeatureFlagGuard>
  );
}

// A component of its own: its hook keeps a chat page loaded for as long as it is mounted.
function ShareButton({ iconOf }: { iconOf: IconOf }) {
  const { t } = useRazoruzuTranslation();
  const { share, canShare } = useBetSlipSharePlacedBet(iconOf);
  return (
    <Button
      size="big"
      variant="outlineWhite"
      testID="share-on-chat-button"
      title={t('sb_betSlip:shareOnChatButton')}
      disabled={!canShare}
      onPress={() => void share()}
    />
  );
}
