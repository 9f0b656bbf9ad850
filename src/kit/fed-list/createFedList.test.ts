import { createFedList, fedListStatusSelector, startSettleDeadline } from './createFedList';

const item = (id: string, value = 0) => ({ id, value });
const create = () => createFedList<ReturnType<typeof item>>();

test.each([
  { id: 'n', index: 0, ids: 'nabc' },
  { id: 'n', index: -1, ids: 'nabc' },
  { id: 'n', index: 99, ids: 'abcn' },
  { id: 'n', index: undefined, ids: 'abcn' },
  { id: 'a', index: 1, ids: 'bac' },
])('activating $id at $index gives $ids', ({ id, index, ids }) => {
  const list = create();
  list.getState().setItems([item('a'), item('b'), item('c')]);
  list.getState().activate(item(id, 7), index);

  expect(list.getState().ids?.join('')).toBe(ids);
  expect(list.getState().items.get(id)?.value).toBe(7);
});

test('an update leaves the ids alone, and an unknown id changes nothing', () => {
  const list = create();
  const { setItems, update, deactivate } = list.getState();
  setItems([item('a'), item('b')]);
  const before = list.getState();

  update('x', () => item('x'));
  deactivate('x');
  expect(list.getState()).toBe(before);

  update('a', () => item('a', 1));
  expect(list.getState().ids).toBe(before.ids);
  deactivate('a');
  expect(list.getState().ids).toEqual(['b']);
});

test('only a full list or the deadline ends the loading', () => {
  jest.useFakeTimers();
  const list = create();
  const status = () => fedListStatusSelector(list.getState());

  startSettleDeadline(list, 50)();
  startSettleDeadline(list, 100);
  list.getState().activate(item('a'));
  jest.advanceTimersByTime(99);
  expect(status()).toBe('loading');
  jest.advanceTimersByTime(1);
  expect(status()).toBe('unavailable');
  list.getState().setItems([]);
  expect(status()).toBe('empty');
  list.getState().activate(item('a'));
  expect(status()).toBe('ready');
  jest.useRealTimers();
});
