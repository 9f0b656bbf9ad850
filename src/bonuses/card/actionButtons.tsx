/*
 * Holds the two buttons that change an offer. Each passes the ids of its offer to the request in
 * changeOffers and runs it through useOneAtATime, so that repeated presses do not start it twice.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOneAtATime } from '@/kit/hooks';
import { Button } from '@/kit/ui';
import { activateOfferAsync, cancelOfferAsync } from '../activation/changeOffers';
import type { OfferItem } from '../model/offerItem';
import { getOfferTexts } from '../model/offerTexts';

export function ActivateOfferButton({ offer }: { offer: OfferItem }) {
  const { t } = useRazoruzuTranslation();
  // Drives only the spinner; keeping out a second press is left to useOneAtATime.
  const [isActivating, setIsActivating] = useState(false);
  const { isBonus, offerQueueId, offerId } = offer;

  const activate = useOneAtATime(async () => {
    setIsActivating(true);
    await activateOfferAsync({ isBonus, queueId: offerQueueId, offerId });
    setIsActivating(false);
  });

  return (
    <Button size="big" loading={isActivating} onPress={() => activate()} testID="offer-activate">
      {t(getOfferTexts(isBonus).activate)}
    </Button>
  );
}

export function CancelOfferButton({ offer }: { offer: OfferItem }) {
  const { t } = useRazoruzuTranslation();
  const { isBonus, turnoverBonusId, turnoverBalanceFreebetId, offerId } = offer;

  // The first id that is not empty or 0 is sent: with no turnoverBonusId and a
  // turnoverBalanceFreebetId of 12, that is 12.
  const cancel = useOneAtATime(() =>
    cancelOfferAsync({
      isBonus,
      offerId: turnoverBonusId || turnoverBalanceFreebetId || offerId,
    }),
  );

  return (
    <Button size="big" variant="ghost" onPress={() => cancel()} testID="offer-cancel">
      {t(getOfferTexts(isBonus).deactivate)}
    </Button>
  );
}
