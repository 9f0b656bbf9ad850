import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useShareBetOnChat } from '@/coupons';
import { previousModalKeySelector, useCloseModal, useModalsStore } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { BetModalScope } from '../model/BetModalScope';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';
import { getChatType } from '../model/status';
import { shareMyBetLink } from './shareMyBetLink';
import { ShareMyBetSummaryBox } from './ShareMyBetSummaryBox';
import { useMyBetChatShareData } from './useMyBetChatShareData';
import { useShareWays } from './useShareWays';

export function ShareMyBetModal({ myBetId }: { myBetId: string }) {
  return (
    <BetModalScope myBetId={myBetId} variant="details">
      <ShareChoice />
    </BetModalScope>
  );
}

function ShareChoice() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const { byLink, onChat } = useShareWays();
  const chatType = useBet(getChatType);
  const chat = useShareBetOnChat();
  const getCoupon = useMyBetChatShareData();
  const close = useCloseModal();
  // Read once, or the arrow would vanish while the modal slides out.
  const [isOverDetails] = useState(
    () => previousModalKeySelector(useModalsStore.getState()) === MY_BET_MODAL_KEYS.DETAILS,
  );

  return (
    <Modal
      header={t('sb_myBets:shareCoupon.modal.title')}
      onBack={isOverDetails ? close : undefined}
      content={
        <Box className="gap-3">
          <Text
            className="text-lg leading-5.5 text-base-100"
            testID="share-my-bet-modal-description"
          >
            {t('sb_myBets:shareCoupon.modal.description')}
          </Text>
          <ShareMyBetSummaryBox />
        </Box>
      }
      actionsClassName="flex-row gap-2"
      actionButtons={[
        {
          children: t('sb_myBets:shareCoupon.modal.shareLinkButton'),
          variant: 'outline',
          className: 'flex-1',
          disabled: !byLink,
          disableClosing: true,
          onPress: () => shareMyBetLink(myBetId),
          testID: 'copy-link-button',
        },
        {
          children: t('sb_myBets:shareCoupon.modal.shareOnChatButton'),
          className: 'flex-1',
          disabled: !onChat || !chatType,
          disableClosing: true,
          onPress: () => chat.share(getCoupon(myBetId)),
          testID: 'share-on-chat-button',
        },
      ]}
    />
  );
}
