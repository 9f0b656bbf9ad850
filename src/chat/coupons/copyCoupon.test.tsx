/*
 * Answers the coupon request with a fixed bet and checks the order in which copyCoupon closes the
 * slip and fills it, and then where its toast leads.
 */
import axios from 'axios';
import { useBetSlipStore } from '@/betslip/model';
import { openBetSlip } from '@/betslip/ui';
import { useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { copyCoupon } from './copyCoupon';

const openModals = () => useModalsStore.getState().modals.map(({ key }) => key);

test('a bet that comes late does not replace the open slip under a finger; its toast leads there', async () => {
  const item = { eventId: 'of#op:match:2', marketId: 'of#op:match:2#1', selectionId: '1' };
  axios.defaults.adapter = async (config) => {
    const answer = { status: 200, statusText: 'OK', headers: {}, config };
    return { ...answer, data: { betType: 'single', items: [item] } };
  };
  openBetSlip();
  const seen: string[][] = [];
  // Each change of the slip's store records the modals open at that moment, so [[]] demands
  // exactly one change, made when no modal was open.
  const stop = useBetSlipStore.subscribe(() => seen.push(openModals()));
  await copyCoupon('1');
  stop();
  expect(seen).toEqual([[]]);

  const [toast] = useToastStore.getState().toasts;
  toast?.links?.[0]?.callback?.();
  expect(openModals()).toEqual(['betSlip']);
});
