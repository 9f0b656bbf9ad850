/*
 * Puts one offer before the customer with a button to take it and one to leave it. Taking it asks
 * the server first and reports the answer only on success, while leaving it reports the answer at
 * once. The modal never closes itself: `onAnswer` has to do that.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { TrackingManager } from '@/app/tracking/events';
import { Box } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { activateOfferAsync } from '../activation/changeOffers';
import { OfferItemAmount } from '../card/OfferItemAmount';
import { OfferItemBody } from '../card/OfferItemBody';
import type { OfferItem } from '../model/offerItem';
import { getOfferTexts } from '../model/offerTexts';
import { OFFER_TABS } from '../model/vocabulary';

interface Props {
  offer: OfferItem;
  /** The offer is active, or was left in the queue. */
  onAnswer: () => void;
}

export function OfferModal({ offer, onAnswer }: Props) {
  const { t } = useRazoruzuTranslation();
  // Holds back the decline button while the activation is under way, so that an offer cannot be
  // left while it is being taken.
  const [isActivating, setIsActivating] = useState(false);
  const { isBonus, offerQueueId, offerId } = offer;
  const texts = getOfferTexts(isBonus);

  async function accept() {
    // Activation goes by the queue id, so without one no request is sent and the modal stays open.
    if (!offerQueueId) return;
    setIsActivating(true);
    const isActive = await activateOfferAsync({ isBonus, queueId: offerQueueId, offerId });
    setIsActivating(false);
    // After a failed activation the modal stays open with the offer unanswered, and the customer
    // can try again or decline.
    if (!isActive) return;
    TrackingManager.logBonusAwarded(offer);
    onAnswer();
  }

  return (
    <Modal
      isDark
      isClosable={false}
      header={offer.offerName || t(texts.title)}
      content={
        <Box className="gap-4">
          <OfferItemAmount offer={offer} />
          <OfferItemBody offer={offer} tab={OFFER_TABS.QUEUE} />
        </Box>
      }
      actionButtons={[
        {
          children: t(texts.accept),
          variant: 'success',
          disableClosing: true,
          onPress: accept,
          testID: 'offer-accept',
        },
        {
          children: t(texts.decline),
          variant: 'outline',
          disableClosing: true,
          disabled: isActivating,
          onPress: onAnswer,
          testID: 'offer-decline',
        },
      ]}
    />
  );
}
