/*
 * Runs the hook under fake timers and logs both callbacks in one list, so that their order and
 * number can be compared. `press` stands for a tap, `rerender` for the owner passing new
 * properties, and `slide` lets the time of one animation pass.
 */
import { act, renderHook } from '@testing-library/react-native';
import { TAB_ANIMATION_DURATION, useTabSelection } from './useTabSelection';

type Options = Partial<Parameters<typeof useTabSelection>[0]>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `tabIds` is a new array in each render unless the options replace it, so the hook has to compare
 * ids, not arrays, or a mere render would end a slide.
 */
function strip(initialProps: Options = {}) {
  const heard: string[] = [];
  const { result, rerender, unmount } = renderHook(
    (options: Options) =>
      useTabSelection({
        tabIds: ['a', 'b', 'c'],
        isSliding: true,
        onWillChange: (id) => heard.push(`will ${id}`),
        onChange: (id) => heard.push(`did ${id}`),
        ...options,
      }),
    { initialProps },
  );
  return {
    heard,
    rerender,
    unmount,
    selected: () => result.current.selectedId,
    press: (id: string) => act(() => result.current.select(id)),
  };
}
type Strip = ReturnType<typeof strip>;

const slide = () => act(() => jest.advanceTimersByTime(TAB_ANIMATION_DURATION));

// "gone" is no tab, so index 1 gives b; index 7 is out of range, so the first tab is taken.
test.each<[Options, string]>([
  [{ activeTab: 'c', defaultIndex: 1 }, 'c'],
  [{ activeTab: 'gone', defaultIndex: 1 }, 'b'],
  [{ defaultIndex: 7 }, 'a'],
])('with %j it starts at %s and says nothing', (options, id) => {
  const tabs = strip(options);
  slide();
  expect([tabs.selected(), tabs.heard]).toEqual([id, []]);
});

test('of two quick presses only the second is finished', () => {
  const tabs = strip();
  tabs.press('b');
  tabs.press('c');
  expect([tabs.selected(), tabs.heard]).toEqual(['c', ['will b', 'will c']]);

  slide();
  expect(tabs.heard).toEqual(['will b', 'will c', 'did c']);
});

test.each<[string, Options, (tabs: Strip) => void]>([
  ['the tab is selected already', { activeTab: 'b' }, () => {}],
  ['nothing slides', { isSliding: false }, () => {}],
  ['the tabs change', {}, (tabs) => tabs.rerender({ tabIds: ['a', 'b'] })],
  ['the strip goes', {}, (tabs) => tabs.unmount()],
])('a change is finished at once, and once, when %s', (_when, options, happen) => {
  const tabs = strip(options);
  tabs.press('b');
  happen(tabs);
  expect(tabs.heard).toEqual(['will b', 'did b']);
  // A timer left running would add a second "did b" here.
  slide();
  expect(tabs.heard).toHaveLength(2);
});

test("the owner's own choice is reported like a press, its echo of a press is not", () => {
  const tabs = strip({ activeTab: 'a' });
  tabs.rerender({ activeTab: 'b' });
  slide();
  tabs.press('c');
  slide();
  // c is selected already, so its echo reports nothing.
  tabs.rerender({ activeTab: 'c' });
  slide();
  expect(tabs.heard).toEqual(['will b', 'did b', 'will c', 'did c']);
});

test('a late echo does not undo the next press', () => {
  const tabs = strip({ activeTab: 'a' });
  tabs.press('b');
  slide();
  tabs.press('c');
  // b comes back while the change to c still waits; taken for the owner's own choice, it would
  // select b again.
  tabs.rerender({ activeTab: 'b' });
  slide();
  expect([tabs.selected(), tabs.heard.at(-1)]).toEqual(['c', 'did c']);
});

test('when the selected tab goes the default is chosen, and stays when the tab is back', () => {
  const tabs = strip({ defaultIndex: 1 });
  tabs.press('c');
  tabs.rerender({ defaultIndex: 1, tabIds: ['a', 'b'] });
  // c is back, but b was stored as the choice when c went.
  tabs.rerender({ defaultIndex: 1 });
  expect(tabs.selected()).toBe('b');
});
