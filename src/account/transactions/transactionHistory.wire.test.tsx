/*
 * Runs the history hook against a test operator and checks which rows are gathered, which offsets
 * are requested and how a failed page is handled. openHistory mounts a component that records what
 * the hook returns, and its helpers work on the latest record. The query cache is emptied before
 * each test, so no pages pass from one test to the next.
 */
import { useEffect } from 'react';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useTransactionHistory } from './useTransactionHistory';

const operator = withOperator();
const path = '/rest/kelvaro/transaction/transfers';
const HOME_WIN = { marketId: 'of#op:match:1001#1', selectionId: '1' };

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });
beforeEach(async () => {
  getQueryClient().clear();
  await signIn('jan');
});

/**
 * The offset is the last piece but one: a path ending in "/20/40/ALL" gives "40".
 */
const offsets = async () =>
  (await operator.control.requests({ path })).map((request) => request.path.split('/').at(-2));

async function openHistory() {
  const seen: ReturnType<typeof useTransactionHistory>[] = [];
  function Reader() {
    const history = useTransactionHistory();
    // Without dependencies the effect runs after every render. void drops the number that push
    // returns, as an effect may return only a cleanup function.
    useEffect(() => void seen.push(history));
    return null;
  }
  const screen = await mount(
    <QueryProvider>
      <Reader />
    </QueryProvider>,
  );
  const rows = (count: number) =>
    eventually(() => {
      // The length alone could match while a request is still running, so both must hold.
      expect(seen.at(-1)).toMatchObject({ isFetching: false, history: { length: count } });
    });
  return { ...screen, rows, fetchMore: () => seen.at(-1)?.fetchMore() };
}

test('a win between two pages repeats no row, and the pages end with the last', async () => {
  const { rows, fetchMore } = await openHistory();
  await rows(20);
  await operator.control.addBet({ id: 101, selections: [HOME_WIN] });
  await operator.control.bet({ entityId: '50001', status: 'WIN' });
  fetchMore();
  // The win moves the list by one row, so offset 20 brings one known row and 19 new ones: 20 + 19
  // = 39. Offset 40 then brings the last 6, which makes 45.
  await rows(39);
  fetchMore();
  await rows(45);
  fetchMore();
  await rows(45);
  expect(await offsets()).toEqual(['0', '20', '40']);
});

test('an end that is reached during a refresh is not forgotten, a failed page not repeated', async () => {
  const first = await openHistory();
  await first.rows(20);
  await first.unmount();

  // The first page is still cached, and the delay keeps its refresh running while fetchMore is
  // called.
  await operator.control.fail({ path, delay: 50 });
  const { rows, fetchMore } = await openHistory();
  fetchMore();
  await rows(40);
  await operator.control.fail({ path, code: 500 });
  fetchMore();
  // The second "0" is the refresh. "40" is there once although it failed: only the next fetchMore
  // asks for it again.
  await eventually(async () => expect(await offsets()).toEqual(['0', '0', '20', '40']));
  await rows(40);
  fetchMore();
  await rows(45);
});
