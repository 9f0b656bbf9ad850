import { debounce } from './debounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('flush makes the waiting call once; after cancel there is none to make', () => {
  const run = jest.fn();
  const debounced = debounce(run, 300);

  debounced('1');
  debounced('12');
  debounced.flush();
  debounced.flush();
  jest.runAllTimers();

  debounced('123');
  debounced.cancel();
  debounced.flush();
  jest.runAllTimers();
  expect(run.mock.calls).toEqual([['12']]);
});
