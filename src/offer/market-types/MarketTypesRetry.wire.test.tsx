/*
 * Fails the market types endpoint until the readers' query gives up, then checks that the
 * background retry fills the shared cache. `Reader` starts the fetch, because the query in
 * `MarketTypesRetry` is disabled and only watches.
 */
import { getQueryClient, QueryProvider } from '@/kit/query';
import { recordedCalls } from '@/platform/recorder';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { MarketTypesRetry, useMarketTypes } from '.';

const operator = withOperator();
const rendered = jest.fn();

function Reader() {
  rendered(useMarketTypes().getMarketTypeById('1'));
  return null;
}

afterEach(() => getQueryClient().clear());

test('the dictionary reaches a screen that has given up on it, and is reported once', async () => {
  getQueryClient().setQueryDefaults([], { retryDelay: 0 });
  // Three failures use up the query (one try, two retries) and bring the single report; the fourth
  // meets the background retry, whose next request is the fifth and succeeds.
  await operator.control.fail({ path: '/online-api/v1/market-types', status: 503, times: 4 });
  await mount(
    <QueryProvider>
      <MarketTypesRetry />
      <Reader />
    </QueryProvider>,
  );
  await eventually(() => expect(rendered.mock.lastCall[0]).toBeDefined());
  expect(await operator.control.requests()).toHaveLength(5);
  expect(recordedCalls('reporter')).toHaveLength(1);
});
