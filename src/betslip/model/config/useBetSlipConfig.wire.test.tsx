/*
 * Mounts readers of the slip settings against a test operator and checks the values they get, the
 * number of requests and the reporting of a failure.
 */
import { getQueryClient, QueryProvider } from '@/kit/query';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { initialBetSlipConfig } from './schemas';
import { useBetSlipConfig, useBonusPriceThresholds } from './useBetSlipConfig';

const operator = withOperator();
const rendered = jest.fn();

function Reader() {
  rendered({ ...useBetSlipConfig(), ...useBonusPriceThresholds() });
  return null;
}

/**
 * Two readers are mounted so that the counts show whether they share one query.
 */
async function loadedConfig(): Promise<unknown> {
  await mount(
    <QueryProvider>
      <Reader />
      <Reader />
    </QueryProvider>,
  );
  // isFetched also turns true after a failed request, so this wait serves the failure case too.
  await eventually(() => expect(rendered.mock.lastCall[0].isFetched).toBe(true));
  return rendered.mock.lastCall[0];
}

// The settings never go stale, so a filled cache would answer the next test without a request.
afterEach(() => getQueryClient().clear());

test("the operator's settings reach every reader by one request", async () => {
  expect(await loadedConfig()).toMatchObject({
    isBuilderConfigured: true,
    predefinedStakes: expect.arrayContaining([{ id: 10, title: '10 PLN' }]),
    boosterThreshold: '1.35',
    taxFreeThreshold: '1.50',
  });
  expect(await operator.control.requests()).toHaveLength(1);
});

// Of the stakes, 'abc' is dropped and '5' becomes the number 5; the unusable bonuses fall back to
// the default.
test('an odd setting costs only itself, and no answer leaves the defaults', async () => {
  const path = '/online-api/v2/betslip/config';
  const body = { accumulator: null, predefinedStakes: ['abc', '5'], bonuses: 5, builder: {} };
  await operator.control.fail({ path, body });
  expect(await loadedConfig()).toMatchObject({
    ...initialBetSlipConfig,
    isBuilderConfigured: true,
    predefinedStakes: [{ id: 5, title: '5 PLN' }],
  });

  getQueryClient().clear();
  // The single report counted below must come from the second failure alone.
  forgetRecordedCalls();
  await operator.control.fail({ path, body: 'Oops' });
  expect(await loadedConfig()).toMatchObject(initialBetSlipConfig);
  expect(recordedCalls('reporter')).toHaveLength(1);
});
