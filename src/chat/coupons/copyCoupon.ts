import { z } from 'zod';
import { BETSLIP_URL } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { translate } from '@/app/i18n';
import { useBetSlipStore } from '@/betslip/model';
import { closeBetSlip, openBetSlip } from '@/betslip/ui';
import { parseOrReport } from '@/kit/data';
import { showToast } from '@/kit/toasts';
import { EventID, MarketID, prepareRefIdFromIds, SelectionID } from '@/vocabulary';

const BetSlipCouponChatResponse = z
  .object({
    betType: z.string(),
    items: z.array(z.object({ eventId: EventID, marketId: MarketID, selectionId: SelectionID })),
  })
  .transform(({ betType, items }) => ({
    betSlipType: betType,
    refIds: items.map((item) => prepareRefIdFromIds(item.eventId, item.marketId, item.selectionId)),
  }));

/** Puts a bet that somebody has shared in place of what the slip holds. */
export async function copyCoupon(barcode: string): Promise<void> {
  const bet = await fetchCoupon(barcode);
  if (bet?.refIds.length) {
    // The coupon may come late, when a finger is about to place what the open slip still shows.
    closeBetSlip();
    useBetSlipStore.getState().restoreBetToBetSlip(bet);
    // The chat hides the slip's banner.
    const toSlip = { text: 'sb_chat:openSlip', callback: () => openBetSlip(), hideOnPress: true };
    showToast.success(translate('sb_chat:betRepeatSuccess'), { links: { 0: toSlip } });
  } else {
    showToast.error(translate('sb_chat:betRepeatError'));
  }
}

async function fetchCoupon(barcode: string) {
  try {
    const { data } = await sendToGateway(`${BETSLIP_URL}/copy/${encodeURIComponent(barcode)}`);
    return parseOrReport(BetSlipCouponChatResponse, data, 'ChatCouponError');
  } catch {
    // A coupon that is gone, or no connection: the toast says all there is to say.
    return undefined;
  }
}
