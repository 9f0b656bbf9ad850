import { showToast } from './showToast';
import { useToastStore } from './store';

const messages = () => useToastStore.getState().toasts.map(({ message }) => message);

afterEach(() => useToastStore.setState({ toasts: [] }));

test('message and type win over the options, and equal toasts are not merged', () => {
  const options = { title: 'Done', type: 'error', message: 'other' };
  showToast.success('saved', options);
  showToast.success('saved', options);

  const toast = { type: 'success', message: 'saved', title: 'Done' };
  expect(useToastStore.getState().toasts).toMatchObject([toast, toast]);
});

test('a fourth toast takes the place of one that is leaving, else of the oldest', () => {
  const [, second = ''] = ['1', '2', '3'].map((message) => showToast.info(message));
  showToast.hide(second);
  showToast.info('4');
  expect(messages()).toEqual(['1', '3', '4']);

  showToast.info('5');
  expect(messages()).toEqual(['3', '4', '5']);
});
