/*
 * Runs the hooks of the calendar against the test operator and checks how they tell loading,
 * failure and "no gift today" apart. The tests sign in, mount a hook and poll its result, as
 * answers come in over real connections. Some of them move the date while the real timers go on.
 * The toast store, the query cache and the clock are shared, so they are reset around each test.
 */
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useFeaturesStore } from '@/app/flags';
import { setBackground } from '@/kit/background';
import { getQueryClient } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { eventually } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { refetchOffers } from '../model/offerQueries';
import { useCalendarGiftCardCountdown } from './gift-card/useCalendarGiftCardCountdown';
import { addDays } from './localDays';
import { useReceivedGifts } from './useReceivedGifts';
import { useTodaysGift } from './useTodaysGift';

const operator = withOperator();
const QUEUE = '/rest/kelvaro/offers/turnover/bonus';
/** Only the date is set; the connections need real time. */
const REAL_TIMERS = [
  'clearInterval',
  'clearTimeout',
  'nextTick',
  'performance',
  'queueMicrotask',
  'setImmediate',
  'setInterval',
  'setTimeout',
] as const;

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(() => useToastStore.setState({ toasts: [] }));
afterEach(() => {
  // Without this the moved date would leak into the next test.
  jest.useRealTimers();
  getQueryClient().clear();
});

test('without the document of the actions there is none today, which is no failure', async () => {
  useFeaturesStore.setState({ features: { calendarEnabled: 'true', calendarOfferName: 'none' } });
  await signIn('karol');
  await operator.control.fail({ path: '/cdn', status: 404, times: 5 });
  const gift = await mountHook(useTodaysGift);
  // A 404 must end as a settled answer: neither loading nor failed, only nothing to open.
  await eventually(() =>
    expect(gift()).toMatchObject({ isLoading: false, hasFailed: false, isOpenable: false }),
  );
});

test("yesterday's queue does not tell that there is no gift today", async () => {
  useFeaturesStore.setState({ features: { calendarEnabled: 'true', calendarOfferName: 'none' } });
  await signIn('karol');
  const gift = await mountHook(useTodaysGift);
  await eventually(() => expect(gift()).toMatchObject({ isLoading: false, hasFailed: false }));

  // The queue loaded above now belongs to an earlier day, so it may no longer answer for today.
  jest.useFakeTimers({ now: addDays(new Date(), 2), doNotFake: [...REAL_TIMERS] });
  setBackground(true);
  await eventually(() => expect(gift().isLoading).toBe(true));
  // Set only now, so that the first load above succeeds and the cache holds a queue when the
  // refresh fails.
  await operator.control.fail({ path: QUEUE, code: 999 });
  void refetchOffers();
  await eventually(() => expect(gift()).toMatchObject({ isLoading: false, hasFailed: true }));
  // The failure is told through hasFailed alone.
  expect(useToastStore.getState().toasts).toEqual([]);

  void gift().retry();
  await eventually(() => expect(gift()).toMatchObject({ isLoading: false, hasFailed: false }));
});

test.each([
  ['no end', undefined, '04:00:00'],
  ['an end at noon of the next day', new Date(2030, 11, 7, 12), '04:00:00'],
  ['an end this evening', new Date(2030, 11, 6, 22), '02:00:00'],
])('at eight in the evening a gift with %s is counted down', async (_, end, timeLeft) => {
  // Months count from 0, so this is 6 December at 20:00. Midnight is four hours away and limits
  // the first two cases; an end at 22:00 comes sooner and leaves two.
  jest.useFakeTimers({ now: new Date(2030, 11, 6, 20), doNotFake: [...REAL_TIMERS] });
  const countdown = await mountHook(() => useCalendarGiftCardCountdown(end?.getTime()));
  expect(countdown()).toBe(timeLeft);
});

test('received gifts that do not load are told by the calendar, not by a toast on any screen', async () => {
  await signIn('karol');
  await operator.control.fail({ path: QUEUE, code: 500, times: 2 });
  const received = await mountHook(useReceivedGifts);
  await eventually(() => expect(received()).toMatchObject({ isLoadingError: true }));
  expect(useToastStore.getState().toasts).toEqual([]);

  await received().refetch();
  await eventually(() => expect(received()).toMatchObject({ isKnown: true }));
  // Gifts are loaded by now, so this covers a failed refresh, while the first part covers a failed
  // first load.
  await operator.control.fail({ path: QUEUE, code: 500, times: 2 });
  await received().refetch();
  expect(useToastStore.getState().toasts).toEqual([]);
});
