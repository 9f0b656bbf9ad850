import { z } from 'zod';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createPersistedStore } from './createPersistedStore';

const launch = () =>
  createPersistedStore<{ stake: number; isBusy: boolean }>(
    {
      name: 'stakes',
      version: 3,
      migrate: (saved, version) => (version === 2 ? { stake: saved } : {}),
      schema: z.object({ stake: z.number().optional() }),
      pick: ({ stake }) => ({ stake }),
    },
    () => ({ stake: 2, isBusy: false }),
  );

beforeEach(() => {
  localStorage.clear();
  forgetRecordedCalls();
});

test('only the picked fields are written, and they are there at the next launch', () => {
  const store = launch();
  store.setState({ isBusy: true });
  expect(localStorage.getItem('stakes')).toBeNull();

  store.setState({ stake: 10 });
  expect(launch().getState()).toEqual({ stake: 10, isBusy: false });
});

test.each([
  ['an older version is carried over', '{"state":5,"version":2}', 5, 0],
  ['a wrong shape is left behind', '{"state":{"stake":"5"},"version":3}', 2, 1],
  ['a torn text is left behind', '{"state":{"token":S101', 2, 1],
])('%s', (_, saved, stake, reportCount) => {
  localStorage.setItem('stakes', saved);

  expect(launch().getState().stake).toBe(stake);
  const reports = recordedCalls('reporter', 'captureException');
  expect(reports).toHaveLength(reportCount);
  expect(String(reports[0]?.args[0])).not.toContain('S101');
});
