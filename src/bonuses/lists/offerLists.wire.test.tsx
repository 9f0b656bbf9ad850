/*
 * Tests the offer lists and the waiting count against the test operator. Offers are given on the
 * operator's side, and the hooks must then find them through paging, a refresh or the trigger.
 */
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useFeaturesStore } from '@/app/flags';
import { useNotificationQueueStore } from '@/app/popups';
import { getQueryClient } from '@/kit/query';
import { eventually } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { refetchOffers } from '../model/offerQueries';
import { offerTrigger } from '../popup/offerTrigger';
import { useOffer } from './useOffer';
import { useWaitingOfferCount } from './useWaitingOfferCount';

const operator = withOperator();
/**
 * Must be the customer whom beforeEach signs in, or the lists stay empty.
 */
const KAROL = 107;
const give = (offerType: 'TURNOVER_BONUS' | 'TURNOVER_BALANCE_FREEBET', offerValue = 10) =>
  operator.control.giveOffer({ id: KAROL, offerType, offerValue });

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(async () => {
  useFeaturesStore.setState({
    features: { calendarEnabled: 'true', calendarOfferName: 'swiateczn' },
  });
  await signIn('karol');
});
afterEach(async () => {
  getQueryClient().clear();
  // Makes every test also fail if the operator has recorded a complaint.
  expect(await operator.control.complaints()).toEqual([]);
});

test('the eleventh bonus comes with the next page, bonuses before free bets', async () => {
  // Values 1 to 11 make each bonus recognisable and the sums telling: the first ten give 55, and
  // the free bet adds 0.5.
  for (let count = 1; count <= 11; count++) await give('TURNOVER_BONUS', count);
  await give('TURNOVER_BALANCE_FREEBET', 0.5);
  const offers = await mountHook(() => useOffer({ activeTab: 'queue' }));
  await eventually(() => expect(offers().potentialWin).toBe(55.5));

  // The end of the list can come while it is being refreshed.
  void refetchOffers();
  // Makes sure that the refresh is still running when the next page is asked for.
  await eventually(() => expect(getQueryClient().isFetching()).toBe(1));
  offers().fetchMore();
  await eventually(() => expect(offers().potentialWin).toBe(66.5));
  // Pages are joined one after another, so bonus 11 stands behind the free bet of the first page.
  expect(
    offers()
      .queue.slice(9)
      .map(({ offerValue }) => offerValue),
  ).toEqual([10, 0.5, 11]);

  // The second page held a single bonus, so this call must send nothing. The offsets are the first
  // load, the refresh and the next page.
  offers().fetchMore();
  const pages = (await operator.control.requests()).filter(({ path }) => path.includes('/bonus/'));
  expect(pages.map(({ path }) => path.split('/').at(-1))).toEqual(['0', '0', '10']);
});

test('a new offer is counted once the trigger has looked for it, and may pop up', async () => {
  const { register, markShown } = useNotificationQueueStore.getState();
  register('bonusFreebets');
  markShown('bonusFreebets');
  const count = await mountHook(useWaitingOfferCount);
  await eventually(() => expect(getQueryClient().isFetching()).toBe(0));
  await give('TURNOVER_BALANCE_FREEBET');
  // The cached queue knows nothing of the new offer until the trigger fetches it.
  expect(count()).toBe(0);

  offerTrigger(20);
  await eventually(() => expect(count()).toBe(1));
  await eventually(() =>
    expect(useNotificationQueueStore.getState().currentNotificationId).toBe('bonusFreebets'),
  );
});
