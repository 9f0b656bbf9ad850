/*
 * Feeds made-up scroll and pull events to the scroll helpers and moves a faked clock to the
 * millisecond on either side of each delay.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from '../theme';
import { InfiniteQueryProvider, ScrollList, useRefreshControl } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** Scrolls a square view of 300 over square content. */
function scrollTo(offset: number, content = 1000) {
  // Both axes get the same numbers, so one helper serves the vertical list and the horizontal row.
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: offset, y: offset },
      layoutMeasurement: { width: 300, height: 300 },
      contentSize: { width: content, height: content },
    },
  });
}

test('the next page is asked for once, when scrolling has come to rest near the end', () => {
  const fetchMore = jest.fn();
  render(<InfiniteQueryProvider testID="list" fetchMore={fetchMore} />);
  // The end begins at 1000 - 20 = 980. An offset of 679 shows down to 979 and asks for nothing;
  // 680 just reaches it, and 690 restarts the wait of 300.
  scrollTo(679);
  wait(1000);
  scrollTo(680);
  wait(200);
  scrollTo(690);
  wait(299);
  expect(fetchMore).not.toHaveBeenCalled();
  wait(1);
  expect(fetchMore.mock.calls).toEqual([[]]);

  // Unmounting drops a request that is still waiting.
  scrollTo(700);
  screen.unmount();
  wait(1000);
  expect(fetchMore).toHaveBeenCalledTimes(1);
});

// Half a unit beyond the view of 300 does not count as more to the right.
test.each([
  [0, 300.5, []],
  [0, 1000, ['scrollRight']],
  [100, 1000, ['scrollLeft', 'scrollRight']],
  [700, 1000, ['scrollLeft']],
])('at %d in a row of %d the arrows are %j', (offset, content, arrows) => {
  render(
    <ScrollList testID="list" showArrows enableVerticalScroll={false}>
      {null}
    </ScrollList>,
  );
  scrollTo(offset, content);
  expect(['scrollLeft', 'scrollRight'].filter((id) => screen.queryByTestId(id))).toEqual(arrows);
});

test('a pull spins for half a second and then hands out a new key', () => {
  const { result } = renderHook(() => useRefreshControl(), { wrapper: ThemeProvider });
  act(() => {
    result.current.RefreshControl.props.onRefresh();
  });
  wait(499);
  expect(result.current).toMatchObject({
    uniqueKey: 1,
    RefreshControl: { props: { refreshing: true } },
  });
  wait(1);
  // The faked clock stands still between the timer and this line, so Date.now() gives the very key
  // that was set.
  expect(result.current).toMatchObject({
    uniqueKey: Date.now(),
    RefreshControl: { props: { refreshing: false } },
  });
});
