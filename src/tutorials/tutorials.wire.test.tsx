/*
 * Tests the path of tutorials from the server's answer through the query and the store to the
 * automatic opener. A test publishes tutorials, mounts a reader together with the opener, and then
 * looks at the answer or at the saved progress. The query cache, the store and the recorded calls
 * are shared between tests, so they are reset before each.
 */
import { getQueryClient, QueryProvider } from '@/kit/query';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { storage } from '@/platform/storage';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { tutorialShouldOpenSelector, useTutorialStore } from './store';
import { TutorialAutoOpener } from './TutorialAutoOpener';
import { useTutorials } from './useTutorials';

const PATH = '/online-api/v1/tutorials';
const PAGE = { title: 'Witaj', description: 'Opis' };

const operator = withOperator();
let answer: ReturnType<typeof useTutorials>;

const tutorial = (fields: object = {}) => ({
  id: 1,
  version: 5,
  enabled: true,
  firstPage: PAGE,
  lastPage: PAGE,
  steps: [],
  ...fields,
});

/**
 * Passes out what the hook returns at each render, so that answer holds the latest one.
 */
function Reader({ onAnswer }: { onAnswer: (next: typeof answer) => void }) {
  onAnswer(useTutorials());
  return <TutorialAutoOpener type="fantasy" />;
}

async function show() {
  const tree = await mount(
    <QueryProvider>
      <Reader onAnswer={(next) => (answer = next)} />
    </QueryProvider>,
  );
  await eventually(() => expect(answer.isFetched).toBe(true));
  // Leaves time for the opener's effect, so a request that should not come would be seen too.
  await pause();
  return tree;
}

/**
 * Types that a test does not name are sent as null, which stands for no tutorial.
 */
const publish = (tutorials: object) =>
  operator.control.set({
    tutorials: { fantasy: null, whatsNew: null, onboarding: null, ...tutorials },
  });

// The query keeps its answer without limit, so without the clearing a later test would get the
// earlier one's tutorials.
beforeEach(() => {
  getQueryClient().clear();
  forgetRecordedCalls();
  useTutorialStore.setState(useTutorialStore.getInitialState());
});

// Each row gives the saved progress, the changes to the published version 5, and the expected
// shouldOpen, done and version. Saved version 4 is below 5, so done is reset and the opener asks;
// saved 6 is not, so nothing changes. A newer tutorial that is off still resets done, but is not
// asked for.
test.each([
  ['a new device', { done: false, version: -1 }, {}, [true, false, 5]],
  ['the completed version', { done: true, version: 5 }, {}, [false, true, 5]],
  ['an older version', { done: true, version: 6 }, {}, [false, true, 6]],
  ['a newer version', { done: true, version: 4 }, {}, [true, false, 5]],
  ['a newer one that is off', { done: true, version: 4 }, { enabled: false }, [false, false, 5]],
  ['version 0', { done: true, version: -1 }, { version: 0 }, [false, true, -1]],
])('whether it opens by itself: %s', async (_, saved, fields, [shouldOpen, done, version]) => {
  useTutorialStore.setState({ fantasy: { ...saved, shouldOpen: false } });
  await publish({ fantasy: tutorial(fields) });
  await show();
  expect(useTutorialStore.getState().fantasy).toEqual({ shouldOpen, done, version });
});

test('completing it withdraws the request, and the opener does not ask again', async () => {
  await publish({ fantasy: tutorial() });
  await show();
  useTutorialStore.getState().setCompletedTutorial('fantasy', true);
  // The opener reads the store without subscribing to it, so the completion does not run its
  // effect again.
  await pause();
  expect(tutorialShouldOpenSelector('fantasy')(useTutorialStore.getState())).toBe(false);
});

test('steps come in their order, without an odd one', async () => {
  const step = (low: string, order: number) => ({ low, medium: null, high: null, order });
  // The null is dropped and the rest sorted; b and c share order 2 and keep the order in which
  // they were sent.
  const steps = [step('d', 3), null, step('a', 1), step('b', 2), step('c', 2)];
  await publish({ whatsNew: tutorial({ steps }) });
  await show();
  expect(answer.tutorials?.whatsNew?.steps.map(({ low }) => low)).toEqual(['a', 'b', 'c', 'd']);
});

test('an odd tutorial costs neither the others nor the customer a wait', async () => {
  // The empty last page lacks its title and description, so onboarding fails its schema and is
  // left out while fantasy stays.
  await publish({ fantasy: tutorial(), onboarding: tutorial({ lastPage: {} }) });
  await show();
  expect(answer.tutorials).toEqual({ fantasy: expect.anything() });
});

test('a faulty document counts for nothing, is reported, and is not asked for again', async () => {
  await operator.control.fail({ path: PATH, body: 'Oops' });
  // The second mount is the point here: a failed query would by default be fetched again when a
  // new reader appears.
  await (await show()).unmount();
  await show();

  // Without data nothing is spread into the result, so there is not even a tutorials field.
  expect(answer).toEqual({ isFetched: true });
  expect(useTutorialStore.getState().fantasy.version).toBe(-1);
  expect(JSON.stringify(recordedCalls('reporter'))).toContain('[tutorial]');
  expect(await operator.control.requests({ path: PATH })).toHaveLength(1);
});

test('a restart keeps the progress, but not a request to open', () => {
  useTutorialStore.setState({ onboarding: { shouldOpen: true, done: true, version: 3 } });
  const saved = storage.getItem('tutorial') ?? '';

  // A fresh module registry stands for the restart. It has a storage of its own, which must be
  // filled before the store is loaded.
  jest.isolateModules(() => {
    require('@/platform/storage').storage.setItem('tutorial', saved);
    const { onboarding } = require('./store').useTutorialStore.getState();
    expect(onboarding).toEqual({ shouldOpen: false, done: true, version: 3 });
  });
});
