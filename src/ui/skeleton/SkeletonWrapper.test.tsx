/*
 * Drives the wrapper with fake timers through its outcomes: skeleton, content and what stands
 * there without content. The tables mount a section, let a given time pass and compare the first
 * text on screen. The later tests add a simulated screen that gains and loses the focus, because
 * the wait counts only while the screen has it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { createScreen } from '@/testing/createScreen';
import { SkeletonWrapper } from '.';

type Props = ComponentProps<typeof SkeletonWrapper>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Inside act, so that the state a timer sets is rendered before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * getByText throws unless exactly one text matches, so this also proves that skeleton, content and
 * fallback are not on screen together.
 */
const shown = () => screen.getByText(/./).children[0];

const section = (props: Props) => (
  <SkeletonWrapper
    layoutSkeleton={<Text>skeleton</Text>}
    fallback={<Text>fallback</Text>}
    {...props}
  >
    <Text>content</Text>
  </SkeletonWrapper>
);

// The rows with 4999 and 5000 ms enclose the default time-out; 9000 ms stands for a wait well past
// it.
test.each<[Props, number, string]>([
  [{}, 9000, 'content'],
  [{ isEmptyData: true }, 0, 'fallback'],
  [{ isLoading: true, isEmptyData: true }, 4999, 'skeleton'],
  [{ isLoading: true }, 5000, 'fallback'],
  [{ isLoading: true, timeout: 2000 }, 2000, 'fallback'],
  [{ isLoading: true, holdUntilSettled: true }, 9000, 'skeleton'],
  [{ isLoading: true, resetFallbackOnData: true }, 9000, 'skeleton'],
  [{ isLoading: true, resetFallbackOnData: true, isEmptyData: true }, 5000, 'fallback'],
])('%j shows after %i ms its %s', (props, ms, expected) => {
  render(section(props));
  wait(ms);
  expect(shown()).toBe(expected);
});

// With onRetry the default wait is 8000 ms, and a time-out brings the failure message where the
// fallback would stand.
test.each<[Props, number, string]>([
  [{ isLoading: true, isEmptyData: true }, 7999, 'skeleton'],
  [{ isLoading: true, isEmptyData: true }, 8000, 'Nie udało się wczytać danych'],
  [{ isEmptyData: true }, 0, 'fallback'],
  [{ hasFailed: true, failedTitle: 'No bets came' }, 0, 'No bets came'],
  [{ hasFailed: true, isLoading: true }, 0, 'skeleton'],
])('of a list that can be asked for again, %j shows after %i ms "%s"', (props, ms, expected) => {
  render(section({ onRetry: jest.fn(), ...props }));
  wait(ms);
  // The failure message has a title and a button text, so shown() would throw here; the title
  // comes first.
  expect(screen.getAllByText(/./)[0]?.children[0]).toBe(expected);
});

test('a retry and a return to the screen bring the skeletons back, and a late answer its content', () => {
  const { Screen, focus, blur } = createScreen();
  const onRetry = jest.fn();
  const failed = () => screen.queryByTestId('loading-failed');
  render(section({ isLoading: true, onRetry }), { wrapper: Screen });

  wait(8000);
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('skeleton');

  // The retry started a new attempt, so the full 8000 ms must pass again although isLoading never
  // changed.
  wait(8000);
  expect(failed()).toBeOnTheScreen();
  act(blur);
  act(focus);
  expect(shown()).toBe('skeleton');

  wait(8000);
  expect(failed()).toBeOnTheScreen();
  screen.rerender(section({ onRetry }));
  expect(shown()).toBe('content');
});

test('the wait starts anew on return to the screen, and late data still shows', () => {
  const { Screen, focus, blur } = createScreen();
  render(section({ isLoading: true }), { wrapper: Screen });
  wait(4000);
  act(blur);
  // The blur dropped the timer after 4000 ms, and the 9000 ms away count for nothing. After the
  // return a full 5000 ms are due: 4999 and then 1.
  wait(9000);
  act(focus);
  wait(4999);
  expect(shown()).toBe('skeleton');
  wait(1);
  expect(shown()).toBe('fallback');

  screen.rerender(section({}));
  expect(shown()).toBe('content');
});

test('a function is called when it falls due and at each return, never once data is there', () => {
  const { Screen, focus, blur } = createScreen();
  const fallback = jest.fn();
  render(section({ isLoading: true, fallback }), { wrapper: Screen });
  wait(5000);
  act(blur);
  act(focus);
  // One call at the time-out and one at the return. A function gives nothing to draw, so the
  // skeleton stays.
  expect(fallback).toHaveBeenCalledTimes(2);
  expect(shown()).toBe('skeleton');

  act(blur);
  screen.rerender(section({ fallback }));
  act(focus);
  expect(fallback).toHaveBeenCalledTimes(2);
});
