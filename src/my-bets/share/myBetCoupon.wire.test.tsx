/*
 * Loads a tab's bets through the mounted subscription, turns each stored slip into a chat coupon
 * and checks that coupon against the chat's schema. One bet in each tab is expected to fail the
 * check.
 */
import { SharedBetDataSchema } from '@/coupons';
import { eventually } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { isSystemBet } from '../model/status';
import { useMyBetsStore } from '../model/store';
import { mountList, storedIds } from '../testing/mountList';
import { myBetCoupon } from './myBetCoupon';

const operator = withOperator();

test.each(['OPEN', 'COMPLETED'] as const)(
  "every kind of bet under %s passes the chat's check as the socket sends it, but for a system",
  async (tab) => {
    await signIn('jan');
    await operator.control.sampleBets({ id: 101 });
    const { list } = await mountList(6, tab);
    list().loadMore();
    // The mount has waited for 6 slips; the second page must bring the store to 9 before the slips
    // are read.
    await eventually(() => expect(storedIds()).toHaveLength(9));

    const slips = Object.values(useMyBetsStore.getState().items);
    const refused = slips.filter((slip) => {
      const coupon = myBetCoupon(slip, { language: 'pl', sportHierarchyDetails: new Map() });
      return !SharedBetDataSchema.safeParse(coupon).success;
    });
    // This pins two facts at once: exactly one slip is refused, and it is a system bet.
    expect(refused.map(isSystemBet)).toEqual([true]);
  },
);
