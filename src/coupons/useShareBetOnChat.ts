/*
 * Posts bets as coupons to the page of the newest chat room and tells the customer the outcome by
 * toast. `share` checks a coupon, then posts it at once if the room is loaded, or else queues it
 * with a promise. The queue is emptied by the room's loading, by a deadline or by the effect's
 * cleanup, and each of them settles the promises in it.
 */
import { useEffect, useRef } from 'react';
import { useFeaturesStore } from '@/app/flags';
import { translate } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import { showToast } from '@/kit/toasts';
import { type CouponDraft, type SharedBetData, SharedBetDataSchema } from './coupon';
import { type CouponsChat, useCouponsChat, useCouponsChatConsumer } from './CouponsChatProvider';
import { isChatMissingSelector } from './isChatMissing';
import { createMessage } from './message';
import { couponsChatIsLoadedSelector, couponsChatPageSelector } from './rooms';

interface WaitingShare {
  coupon: SharedBetData;
  settle: (isPosted: boolean) => void;
}

/** A room that has not loaded by then will not load, and the customer must be told. */
const ROOM_DEADLINE_MS = 20_000;

/** `share` gives true once the coupon is in the room. It waits while the room is loading. */
export function useShareBetOnChat() {
  const chat = useCouponsChat('useShareBetOnChat');
  const waiting = useRef<WaitingShare[]>([]);
  useCouponsChatConsumer();

  useEffect(() => {
    // The array is the same for the life of the hook and is emptied in place, so the subscription,
    // the cleanup and the deadlines all see one queue.
    const queue = waiting.current;
    const stop = chat.store.subscribe(couponsChatIsLoadedSelector, (isLoaded) => {
      if (isLoaded && queue.length > 0) {
        // `post` runs first, as an argument, and reads the queue while it is still full. One
        // message carries all the coupons, so they share one toast and one result.
        settleAll(
          queue,
          post(
            chat,
            queue.map(({ coupon }) => coupon),
          ),
        );
      }
    });
    return () => {
      stop();
      // Without this, callers would wait forever on a promise that nobody can settle. It calls no
      // `fail`, so no toast appears.
      settleAll(queue, false);
    };
  }, [chat]);

  async function share(given: CouponDraft | undefined) {
    const { data: coupon, error } = SharedBetDataSchema.safeParse(given);
    if (!coupon) return fail(error, 'incorrect data for postMessage');
    // Fails before queueing, as waiting could not help. With no reason given, the toast shows but
    // nothing is reported.
    if (isChatMissingSelector(useFeaturesStore.getState())) return fail();
    if (couponsChatIsLoadedSelector(chat.store.getState())) return post(chat, [coupon]);
    const queue = waiting.current;
    const deadline = setTimeout(() => {
      // Ends every waiting share with a single toast. Each of them then clears its own timer.
      settleAll(queue, fail());
      chat.tell({ type: 'share-missed' });
    }, ROOM_DEADLINE_MS);
    const isPosted = await new Promise<boolean>((settle) => queue.push({ coupon, settle }));
    clearTimeout(deadline);
    return isPosted;
  }

  return { share };
}

/**
 * `splice(0)` empties the queue before the first `settle` runs, so no share is settled twice.
 */
function settleAll(queue: WaitingShare[], isPosted: boolean) {
  for (const { settle } of queue.splice(0)) settle(isPosted);
}

function post({ store }: CouponsChat, coupons: SharedBetData[]) {
  const page = couponsChatPageSelector(store.getState())?.current;
  if (!page) return fail();
  try {
    page.send(createMessage(coupons));
  } catch (error) {
    return fail(error, 'failed to execute postMessage');
  }
  showToast.success(translate('sb_chat:shareCoupon.messages.success'));
  return true;
}

/**
 * Gives false so that callers can return it directly. Only a failure with a reason is reported.
 */
function fail(error?: unknown, reason?: string) {
  showToast.error(translate('sb_chat:shareCoupon.messages.error'));
  if (reason) captureException(error, { tags: { type: `[useShareBetToChat] ${reason}` } });
  return false;
}
