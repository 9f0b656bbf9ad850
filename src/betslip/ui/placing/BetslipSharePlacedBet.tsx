import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipHasCouponSelector,
  useBetSlipPlace,
  useBetSlipSharePlacedBet,
} from '@/betslip/model';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Button } from '@/kit/ui';
import { FeatureFlagGuard } from '@/ui/feature-guard';

/** The success screen's way to the chat, which cannot show every kind of bet. */
export function BetslipSharePlacedBet() {
  const { sentSlip } = useBetSlipPlace();
  if (!sentSlip || !betSlipHasCouponSelector(sentSlip)) return null;
  return (
    <FeatureFlagGuard feature={FEATURES.SHARE_PLACED_BET_ON_CHAT_ENABLED}>
      <ShareButton />
    </FeatureFlagGuard>
  );
}

// A component of its own: its hook keeps a chat page loaded for as long as it is mounted.
function ShareButton() {
  const { t } = useRazoruzuTranslation();
  const { data: details } = useSportHierarchyDetails();
  const { share, status } = useBetSlipSharePlacedBet((sport) => details.get(sport)?.icon);
  return (
    <Button
      size="big"
      variant="outline"
      loading={status === 'sharing'}
      disabled={status === 'shared'}
      onPress={() => void share()}
      testID="share-on-chat-button"
    >
      {t('sb_betSlip:shareOnChatButton')}
    </Button>
  );
}
