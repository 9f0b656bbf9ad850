import { useRazoruzuTranslation } from '@/app/i18n';
import { useCouponsChatConsumer } from '@/coupons';
import { openModal } from '@/kit/modals';
import { Share } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { useMyBetItemProps } from '../model/MyBetItemProps';
import { ShareMyBetModal } from './ShareMyBetModal';
import { useShareWays } from './useShareWays';

export function ShareMyBetButton() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const { byLink, onChat } = useShareWays();
  // The chat's room loads while the card is shown, so that sharing need not wait for it.
  useCouponsChatConsumer(onChat);
  if (!byLink && !onChat) return null;

  return (
    <IconButton
      icon={Share}
      width={24}
      height={24}
      aria-label={t('sb_myBets:shareCoupon.modal.title')}
      onPress={() =>
        openModal(MY_BET_MODAL_KEYS.SHARE_MY_BET, <ShareMyBetModal myBetId={myBetId} />)
      }
      testID="share-my-bet-button"
    />
  );
}
