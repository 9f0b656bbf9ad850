/*
 * Recognises a withdrawal refused because of running offers, and asks the customer whether to give
 * them up. `findOffersInTheWay` reads the offers from the failed response; `giveUpOffers` puts the
 * question and, if the customer agrees, has them cancelled. The caller repeats the withdrawal only
 * on true.
 */
import { isAxiosError } from 'axios';
import { z } from 'zod';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { translate } from '@/app/i18n';
import { cancelOffersAsync, OfferType } from '@/bonuses';
import { numeric } from '@/kit/data';
import { openModalAsync, resolveModal } from '@/kit/modals';

/**
 * A string, since axios types `code` as one and the comparison is strict.
 */
const OFFERS_RUNNING = '66';

const Refusal = z.object({
  referenceObject: z.array(z.object({ offerId: numeric, offerType: z.string() })),
});
type OfferInTheWay = z.infer<typeof Refusal>['referenceObject'][number];

/** Running offers stand in the way of a withdrawal. Nothing if it was refused for another reason. */
export function findOffersInTheWay(refusal: unknown): OfferInTheWay[] | undefined {
  if (!isAxiosError(refusal) || refusal.code !== OFFERS_RUNNING) return undefined;
  // A body of another shape gives undefined instead of throwing, so the caller treats it like any
  // other refusal.
  return Refusal.safeParse(refusal.response?.data).data?.referenceObject;
}

/**
 * True once the customer has let all of them go. The question names the amount: the form may show
 * another by now.
 */
export async function giveUpOffers(
  offers: readonly OfferInTheWay[],
  amount: number,
): Promise<boolean> {
  const types = offers.map(({ offerType }) => offerType);
  const isAgreed = await openModalAsync('withdrawal-cancel-bonus', {
    header: translate('vm_common:withdrawals.warningModal.title'),
    content: translate(questionAbout(types), {
      amount: getCurrencyFormat(amount),
      currency: CURRENCY.PLN,
    }),
    actionButtons: [
      {
        children: translate('vm_common:account.balance.withdraw.title'),
        onPress: () => resolveModal(true),
        testID: 'withdrawal-cancel-offers',
      },
      {
        children: translate('vm_common:withdrawals.warningModal.keep'),
        variant: 'outline',
        testID: 'withdrawal-keep-offers',
      },
    ],
  });
  if (!isAgreed) return false;
  // Typed as plain strings so that `includes` accepts the unchecked `offerType`. A bonus with id 7
  // and a free bet with id 8 become `{ offerId: 7, isBonus: true }` and `{ offerId: 8, isBonus:
  // false }`.
  const known: string[] = [OfferType.BONUS, OfferType.FREE_BET];
  return cancelOffersAsync(
    offers
      .filter(({ offerType }) => known.includes(offerType))
      .map(({ offerId, offerType }) => ({ offerId, isBonus: offerType === OfferType.BONUS })),
  );
}

/**
 * Picks the question by which kinds are present: a free bet alone gives 'freebet', with a bonus
 * 'freebetAndBonus', and without a free bet it is 'bonus'.
 */
function questionAbout(types: string[]) {
  if (!types.includes(OfferType.FREE_BET)) return 'vm_common:withdrawals.warningModal.bonus';
  return types.includes(OfferType.BONUS)
    ? 'vm_common:withdrawals.warningModal.freebetAndBonus'
    : 'vm_common:withdrawals.warningModal.freebet';
}
