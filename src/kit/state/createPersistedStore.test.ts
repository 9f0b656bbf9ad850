/*
 * Plays restarts of a persisted store: each call of `launch` builds a new store over the same
 * `localStorage`, so what a later one restores must have come from the saved text. Refused writes
 * and unfit texts are then put in its way.
 */
import { z } from 'zod';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createPersistedStore } from './createPersistedStore';

const launch = (mayBeOld = false) =>
  createPersistedStore<{ stake: number; isBusy: boolean }>(
    {
      name: 'stakes',
      mayBeOld,
      version: 3,
      // Version 2 kept the bare number, so 5 becomes `{ stake: 5 }`; for other versions the empty
      // record leaves the initial 2.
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
  ['nothing is left that could be taken for the present state', false, 2],
  ['or, where an old one is better than none, that', true, 5],
])('on a full phone a start loses nothing; after a change %s', (_, mayBeOld, stake) => {
  launch().setState({ stake: 5 });
  const setItem = jest.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('No room');
  });
  // This start restores 5 and must not write it back: with `mayBeOld` false the refused write
  // would remove the entry, and the next launch would find 2.
  launch(mayBeOld);
  const store = launch(mayBeOld);
  expect(store.getState().stake).toBe(5);

  store.setState({ stake: 7 });
  setItem.mockRestore();
  expect(launch().getState().stake).toBe(stake);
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
  // Without a report this looks at the text "undefined"; it matters for the torn text, since a
  // syntax error may quote its source.
  expect(String(reports[0]?.args[0])).not.toContain('S101');
});
