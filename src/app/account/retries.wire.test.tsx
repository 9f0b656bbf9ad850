/*
 * Counts how often the shared query client sends a failing query: once for the platform's own
 * codes and a 404, three times for a 503.
 */
import { getQueryClient } from '@/kit/query';
import { withOperator } from '@/testing/operator';
import { UserApiClient } from './client';

const operator = withOperator();

afterEach(() => getQueryClient().clear());

test.each([
  [{ code: 500 }, 1],
  [{ code: 904 }, 1],
  [{ status: 404 }, 1],
  [{ status: 503 }, 3],
])('a query that is answered with %j is sent %d time(s)', async (answer, count) => {
  const path = '/notification/count';
  const { pathname } = new URL(UserApiClient.getUri({ url: path }));
  await operator.control.fail({ method: 'GET', path: pathname, times: count, ...answer });
  const queryFn = jest.fn(() => UserApiClient.get(path));

  // `prefetchQuery` swallows the final error, so the count can be checked without a catch.
  await getQueryClient().prefetchQuery({
    queryKey: ['count'],
    queryFn,
    retryDelay: 0,
  });
  expect(queryFn).toHaveBeenCalledTimes(count);
});
