/*
 * Checks through the shared toast store what is listed after a run of `showToast` calls, where a
 * hidden toast stays listed while it leaves.
 */
import { showToast } from './showToast';
import { useToastStore } from './store';

const messages = () => useToastStore.getState().toasts.map(({ message }) => message);

// The store outlives a test, so toasts left in it would count in the next.
afterEach(() => useToastStore.setState({ toasts: [] }));

test('message and type win over the options', () => {
  const options = { title: 'Done', type: 'error', message: 'other' };
  showToast.success('saved', options);
  expect(useToastStore.getState().toasts).toMatchObject([
    { type: 'success', message: 'saved', title: 'Done' },
  ]);
});

test('an equal toast that still shows is renewed, one that leaves is not', () => {
  const id = showToast.error('lost');
  const [first] = useToastStore.getState().toasts;
  expect(showToast.error('lost')).toBe(id);
  const [renewed] = useToastStore.getState().toasts;
  // A new object, so that its time in view begins anew.
  expect(renewed).toEqual(first);
  expect(renewed).not.toBe(first);

  showToast.info('lost');
  showToast.hide(id);
  showToast.error('lost');
  // The hidden error is still listed beside its successor; renewing it would have left two
  // entries.
  expect(useToastStore.getState().toasts.map(({ type }) => type)).toEqual([
    'error',
    'info',
    'error',
  ]);
});

test('a fourth toast takes the place of one that is leaving, else of the oldest', () => {
  const [, second = ''] = ['1', '2', '3'].map((message) => showToast.info(message));
  showToast.hide(second);
  showToast.info('4');
  // 2 was leaving, so it gives way although 1 is older; with none leaving, 1 is the next to go.
  expect(messages()).toEqual(['1', '3', '4']);

  showToast.info('5');
  expect(messages()).toEqual(['3', '4', '5']);
});
