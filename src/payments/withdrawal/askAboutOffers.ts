import { z } from 'zod';
import { translate } from '@/app/i18n';
import { cancelOfferAsync, OfferType } from '@/bonuses';
import { openModalAsync } from '@/kit/modals';
import type { Refusal } from '../exchange/exchange';

const OFFERS_RUNNING = 66;

const RunningOffers = z.array(z.object({ offerId: z.number(), offerType: z.string() }));

/**
 * Running offers stand in the way of a withdrawal. The customer may cancel them and withdraw in one
 * go: only then is the withdrawal repeated. False when the refusal is about something else.
 */
export async function askAboutOffers(
  { responseCode, referenceObject }: Refusal,
  repeat: () => Promise<void>,
): Promise<boolean> {
  const offers = RunningOffers.safeParse(referenceObject).data;
  if (responseCode !== OFFERS_RUNNING || !offers) return false;

  async function cancelAndRepeat() {
    const cancellations = offers?.flatMap(({ offerId, offerType }) => {
      const isBonus = offerType === OfferType.BONUS;
      return isBonus || offerType === OfferType.FREE_BET
        ? [cancelOfferAsync({ isBonus, offerId })]
        : [];
    });
    await Promise.allSettled(cancellations ?? []);
    await repeat();
  }

  let work = Promise.resolve();
  await openModalAsync('withdrawal-cancel-bonus', {
    header: translate('vm_common:withdrawals.warningModal.title'),
    content: translate(questionAbout(offers.map(({ offerType }) => offerType))),
    actionButtons: [
      {
        children: translate('vm_common:account.balance.withdraw.title'),
        onPress: () => (work = cancelAndRepeat()),
        testID: 'withdrawal-cancel-offers',
      },
      {
        children: translate('vm_core:core.cancel'),
        variant: 'outline',
        testID: 'withdrawal-keep-offers',
      },
    ],
  });
  // The question can be closed while the work goes on.
  await work;
  return true;
}

function questionAbout(types: string[]) {
  if (!types.includes(OfferType.FREE_BET)) return 'vm_common:withdrawals.warningModal.bonus';
  return types.includes(OfferType.BONUS)
    ? 'vm_common:withdrawals.warningModal.freebetAndBonus'
    : 'vm_common:withdrawals.warningModal.freebet';
}
