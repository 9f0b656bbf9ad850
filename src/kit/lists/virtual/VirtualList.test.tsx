/*
 * Drives the virtual lists without a real layout: the tests send size and scroll events
 * themselves, then look at the mounted rows, the `scrollTo` calls or the props of the cells. Fake
 * timers move batched rendering and row motion forward on demand. The `scrollTo` spy sits on the
 * prototype shared by all tests, so it is cleared before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { AnimatedBox } from '../../motion';
import type { ListHandle } from '../types';
import { VirtualList } from './VirtualList';
import { VirtualSectionList, type VirtualSectionListHandle } from './VirtualSectionList';

const ROWS = Array.from({ length: 500 }, (_, index) => `row ${index}`);
const rowProps = {
  testID: 'list',
  keyExtractor: (row: string) => row,
  renderItem: ({ item }: { item: string }) => <Text>{item}</Text>,
};
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
});
afterEach(() => jest.useRealTimers());

const SIZE = { width: 360, height: 500 };
const CONTENT = { width: 360, height: ROWS.length * 50 };

function layOutList() {
  const list = screen.getByTestId('list');
  fireEvent(list, 'layout', { nativeEvent: { layout: SIZE } });
  fireEvent(list, 'contentSizeChange', CONTENT.width, CONTENT.height);
}

function tellScroll(y: number, layoutMeasurement = SIZE, contentSize = CONTENT) {
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement },
  });
}

function renderBatches() {
  // Each step has its own `act`, so React commits the updates of one batch before the timers of
  // the next run.
  for (let batch = 0; batch < 10; batch++) act(() => jest.advanceTimersByTime(100));
}

function scroll(y: number) {
  // The sizes go first, so that they are known when the offset arrives.
  layOutList();
  tellScroll(y);
  renderBatches();
}

test('only a few screens of rows are mounted, and the end is announced when it comes near', () => {
  const onEndReached = jest.fn();
  render(<VirtualList {...rowProps} data={ROWS} itemHeight={50} onEndReached={onEndReached} />);

  // Offset 10,000 in a height of 500 shows rows 200 to 209.
  scroll(200 * 50);
  expect(screen.getByText('row 205')).toBeOnTheScreen();
  expect(screen.getAllByText(/^row/).length).toBeLessThan(70);
  expect(onEndReached).not.toHaveBeenCalled();

  // 24,500 plus the visible 500 is exactly the content's height of 25,000.
  scroll(490 * 50);
  expect(screen.queryByText('row 205')).toBeNull();
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

test('in the browser, where a row that only moves says nothing, the rows below a grown one stay', () => {
  const layOut = (text: string, y: number, height: number) =>
    fireEvent(screen.getByText(text), 'layout', {
      nativeEvent: { layout: { x: 0, y, width: 360, height } },
    });
  render(<VirtualList {...rowProps} data={ROWS} />);
  ROWS.slice(0, 10).forEach((row, index) => layOut(row, index * 50, 50));
  scroll(0);

  // Row 1 now ends at 50 + 5000 = 5050. Rows 2 to 9 shift down by 4950, but as in the browser no
  // layout event tells of it.
  layOut('row 1', 50, 5000);
  // Row 2 should now start at 5050 and row 9 at 5050 + 7 * 50 = 5400, both within the visible 500.
  // Places remembered from the old events would put them far above.
  scroll(5050);
  expect(screen.getByText('row 2')).toBeOnTheScreen();
  expect(screen.getByText('row 9')).toBeOnTheScreen();
});

test('a scroll that the browser tells once another screen covers the list moves no rows', () => {
  const none = { width: 0, height: 0 };
  render(<VirtualList {...rowProps} data={ROWS} itemHeight={50} />);
  scroll(200 * 50);
  // Taken at its word, offset 0 would mean the top of the list, and row 205 would be unmounted.
  // The normal sizes that follow stand for the list being uncovered.
  tellScroll(0, none, none);
  layOutList();
  renderBatches();
  expect(screen.getByText('row 205')).toBeOnTheScreen();
});

test('a row of fixed height is found below the header; one outside the list is not sought', () => {
  const list = createRef<ListHandle>();
  const header = <Text>header</Text>;
  render(
    <VirtualList
      {...rowProps}
      ref={list}
      data={ROWS}
      itemHeight={50}
      ListHeaderComponent={header}
    />,
  );
  fireEvent(screen.getByText('header'), 'layout', { nativeEvent: { layout: { height: 120 } } });

  // One past the last row, so it must add no `scrollTo` call; the next target is 120 + 100 * 50 =
  // 5120.
  list.current?.scrollToIndex({ index: 500 });
  list.current?.scrollToIndex({ index: 100 });
  expect(scrollTo.mock.calls).toMatchObject([[{ y: 5120 }]]);
});

test('a section list finds a row by the fixed heights of rows and headers', () => {
  const list = createRef<VirtualSectionListHandle>();
  const sections = [{ data: ROWS.slice(0, 100) }, { data: ROWS.slice(100) }];
  render(
    <VirtualSectionList
      {...rowProps}
      ref={list}
      sections={sections}
      itemHeight={50}
      sectionHeaderHeight={30}
    />,
  );

  // There are only two sections, so index 2 must not scroll.
  list.current?.scrollToLocation({ sectionIndex: 2, itemIndex: 0 });
  // The first section takes 30 + 100 * 50 = 5030 and the second header another 30. Item 1 at 5060
  // is therefore the first row below that header.
  list.current?.scrollToLocation({ sectionIndex: 1, itemIndex: 1 });
  expect(scrollTo.mock.calls).toMatchObject([[{ y: 5060 }]]);
});

test('a moved row takes the time of its distance, above the rows that it passes', () => {
  const motion = {
    duration: (places: number) => 400 + 10 * places,
    isRaised: (row: string) => row === 'd',
  };
  const list = (data: string[]) => <VirtualList {...rowProps} data={data} animatedCells={motion} />;
  const cells = () => screen.UNSAFE_getAllByType(AnimatedBox).map((cell) => cell.props);
  const durations = () => cells().map((cell) => cell.layout.getDuration());
  render(list(['a', 'b', 'c', 'd']));

  // The row's text is its key, so each cell survives the reordering and can compare its new index
  // with the old. Row d moves three places, for 400 + 30 ms, and the others one. Raised at index
  // 0, d gets a `zIndex` of 0 + 1.
  screen.rerender(list(['d', 'a', 'b', 'c']));
  expect(durations()).toEqual([430, 410, 410, 410]);
  expect(cells().map((cell) => cell.style.at(-1).zIndex)).toEqual([
    1,
    undefined,
    undefined,
    undefined,
  ]);

  // Longer than the slowest move of 430 ms, so each cell has taken its new index as its resting
  // place and counts zero places moved.
  act(() => jest.advanceTimersByTime(500));
  expect(durations()).toEqual([400, 400, 400, 400]);
});
