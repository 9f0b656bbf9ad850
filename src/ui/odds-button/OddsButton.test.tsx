/*
 * Drives the button through sequences of prices and checks which mark it shows, for how long, and
 * what a press does. The clock is faked, so the three seconds of a mark pass only through wait.
 * Most checks rest on rerendering the same mounted button, because the mark comes from comparing a
 * price with the one before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { ThemeProvider } from '../theme';
import { OddsButton, type OddsButtonProps } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (props: OddsButtonProps) =>
  render(<OddsButton {...props} />, { wrapper: ThemeProvider });
const change = (props: OddsButtonProps) => screen.rerender(<OddsButton {...props} />);
/**
 * Gives undefined when neither arrow is there. Hidden elements are included so that the search
 * does not depend on what a screen reader can reach.
 */
const arrow = () =>
  ['up', 'down'].find((way) =>
    screen.queryByTestId(`odds-arrow-${way}`, { includeHiddenElements: true }),
  );

// In the last row 3 is remembered although it is not marked, so 2 counts as a fall even though it
// is above the 1.5 of the start. A zero or a lock, by contrast, empties the memory.
test.each<[string, OddsButtonProps[], string | undefined]>([
  ['the first price', [{ odds: 1.5 }], undefined],
  ['a rise', [{ odds: 1.5 }, { odds: 1.6 }], 'up'],
  ['a fall after a rise', [{ odds: 1.5 }, { odds: 1.7 }, { odds: 1.6 }], 'down'],
  ['the first price after none', [{ odds: 1.5 }, { odds: 0 }, { odds: 2 }], undefined],
  [
    'the first price after a lock',
    [{ odds: 1.5 }, { odds: 1.6, isLocked: true }, { odds: 2 }],
    undefined,
  ],
  ['a change with marking off', [{ odds: 1.5 }, { odds: 2, isChangeOddsType: false }], undefined],
  [
    'a fall once marking is on again',
    [{ odds: 1.5 }, { odds: 3, isChangeOddsType: false }, { odds: 2 }],
    'down',
  ],
])('the arrow for %s', (_, steps, expected) => {
  // Mounting without a price makes the first step a change of props too, and with nothing
  // remembered it must still show no arrow.
  show({});
  steps.forEach(change);
  expect(arrow()).toBe(expected);
});

test('a mark lasts three seconds from the last change, also through a lock', () => {
  show({ odds: 1.5 });
  change({ odds: 1.6 });
  wait(2000);
  change({ odds: 1.7 });
  expect(screen.getByTestId('odds-edge')).toHaveStyle({
    borderTopColor: '#30CB49',
    // It may go while the button is pressed.
    pointerEvents: 'none',
  });

  // The rise to 1.7 started the three seconds anew, so 1000 + 1999 leaves the arrow one
  // millisecond. The locked 1.8 neither makes a new mark nor ends the old one, though it does take
  // the edge away.
  wait(1000);
  change({ odds: 1.8, isLocked: true });
  wait(1999);
  expect(arrow()).toBe('up');
  expect(screen.queryByTestId('odds-edge')).toBeNull();
  wait(1);
  expect(arrow()).toBeUndefined();
});

test('a price and its arrow arrive in one commit', () => {
  const onRender = jest.fn();
  const button = (odds: number) => (
    <Profiler id="odds" onRender={onRender}>
      <OddsButton odds={odds} />
    </Profiler>
  );
  render(button(1.5), { wrapper: ThemeProvider });
  // Drops the commits of mounting, so that the count below is of the price change alone. An arrow
  // set from an effect would need a second commit.
  onRender.mockClear();

  screen.rerender(button(1.6));
  expect(arrow()).toBe('up');
  expect(onRender).toHaveBeenCalledTimes(1);
});

test('a press clears the mark and is handed on without its event', () => {
  const onPress = jest.fn();
  show({ odds: 1.5, onPress });
  change({ odds: 1.6, onPress, active: true });

  fireEvent.press(screen.getByRole('button', { name: '1.60', selected: true }), {});
  // One call with an empty list of arguments: the event must not reach the caller's handler.
  expect(onPress.mock.calls).toEqual([[]]);
  expect(arrow()).toBeUndefined();
});

test.each([{ isLocked: true }, { isBlocked: true }])(
  '%j hides price and name and takes no press',
  (state) => {
    const onPress = jest.fn();
    show({ odds: 1.5, additionalText: 'Legia', onPress, ...state });

    fireEvent.press(screen.getByRole('button', { disabled: true }));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.queryByText(/1\.50|Legia/)).toBeNull();
  },
);
